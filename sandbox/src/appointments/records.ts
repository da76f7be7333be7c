import type { Appointment, Id, ProviderReview } from 'ov-mobile-shared/src/api/records.ts';

export interface Review extends ProviderReview {
  /** The appointment that it is about; a second review of it takes the place of the first. */
  appointmentId?: Id;
}

export interface Booking {
  memberId: Id;
  appointment: Appointment;
}

export interface AppointmentsState {
  bookings: Booking[];
  /** By provider, newest first. */
  reviews: Map<Id, Review[]>;
}
