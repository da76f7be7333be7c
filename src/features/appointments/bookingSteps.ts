import type { Appointment, EligibleProvider, Id, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import type { SelectedSchedule } from 'ov-mobile-shared/src/appointments/schedule';
import type { ServiceProvider, ServiceWithProviders } from './services';

/**
 * What the steps of a booking hand on: provider, service, day and time, review. After a provider who did not come, the
 * session knows only the ids of provider and service.
 */
export interface BookingFlowParams {
  selectedProvider?: Partial<EligibleProvider> | Id;
  selectedService?: Partial<ServiceOffering> | Id;
  selectedSchedule?: SelectedSchedule;
  /** Why the member wants to come. It is kept when an earlier step is gone back to. */
  primaryConcern?: string;
  /** The one that gets another time. */
  originalAppointment?: Appointment;
  /** Nobody had come to it: the new time is booked at once. */
  isNoShowReschedule?: boolean;
  /** The member looks for a provider first, and for a service then. */
  isProviderFlow?: boolean;
  /** A kind of provider to look for. */
  selectedFilter?: string | null;
  /** Of the chosen service. */
  selectedServiceProviders?: ServiceProvider[];
  memberSelectedStates?: string[];
  selectedItem?: ServiceWithProviders;
}

export const recordOf = <Shown extends object>(chosen: Shown | Id | undefined): Shown | undefined =>
  typeof chosen === 'string' ? undefined : chosen;
