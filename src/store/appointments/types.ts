import type { Appointment, Id, Iso, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

/** An appointment with what every screen shows of it, in the device's time zone. */
export interface ShownAppointment extends Appointment {
  /** "07". */
  date: string;
  /** "Mar". */
  month: string;
  /** "2025". */
  year: string;
  /** "9:30 am". */
  startText: string;
  endText: string;
  profilePicture: Appointment['participantImage'];
  avatar: string | null;
  addedInCalendar: boolean;
}

export interface AppointmentCalendarEvent {
  title: string;
  startDate: Iso;
  endDate: Iso;
  notes: string;
  appointmentId: Id;
  onSave?: () => void;
}

export interface AppointmentsState {
  isLoading: boolean;
  isSilentLoading: boolean;
  isCurrentLoading: boolean;
  isPastLoading: boolean;
  isPendingLoading: boolean;
  error: boolean;
  errorMsg: string | null;
  /** Those of the three lists, each once. */
  appointments: ShownAppointment[];
  currentAppointments: ShownAppointment[];
  pastAppointments: ShownAppointment[];
  pendingAppointments: ShownAppointment[];
  allServices: ServiceOffering[];
  /** Whether the last load of a list failed; one that was never asked for has no entry. */
  failed: { [List in ListName | 'allServices']?: boolean };
}
export type ListName = 'currentAppointments' | 'pastAppointments' | 'pendingAppointments';

interface ListAsked {
  payload: { size: number; refresh: boolean };
}
export interface PageFetched {
  payload: { appointments: ShownAppointment[]; initialFetch: boolean };
}

export interface AppointmentsActions {
  [Type.APPOINTMENTS_FETCH]: Asking;
  [Type.APPOINTMENTS_FETCH_SILENT]: Asking;
  [Type.APPOINTMENTS_FETCH_CURRENT]: ListAsked;
  [Type.APPOINTMENTS_FETCH_PAST]: ListAsked;
  [Type.APPOINTMENTS_FETCH_PENDING]: ListAsked;
  [Type.APPOINTMENTS_CURRENT_FETCHED]: PageFetched;
  [Type.APPOINTMENTS_PAST_FETCHED]: PageFetched;
  [Type.APPOINTMENTS_PENDING_FETCHED]: PageFetched;
  [Type.APPOINTMENTS_FETCH_CURRENT_FAILED]: { errorMsg: string };
  [Type.APPOINTMENTS_FETCH_PAST_FAILED]: { errorMsg: string };
  [Type.APPOINTMENTS_FETCH_PENDING_FAILED]: { errorMsg: string };
  [Type.APPOINTMENTS_FETCH_FAILED]: { errorMsg: string };
  [Type.APPOINTMENTS_FETCHED]: { payload: { appointments: ShownAppointment[] } };
  [Type.APPOINTMENTS_ADD_TO_CALENDER]: { payload: AppointmentCalendarEvent };
  [Type.APPOINTMENTS_ADDED_TO_CALENDER]: object;
  [Type.FETCH_ALL_SERVICES]: Asking;
  [Type.ALL_SERVICES_FAILED]: { payload?: { errorMsg: string } };
  [Type.ALL_SERVICES_FETCHED]: { payload: ServiceOffering[] };
}
