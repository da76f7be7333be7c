import type { BookingWebViewParams } from '../../flows/booking';
import type { RouteTable } from '../../services/routing';
import type { AppointmentSubmittedParams } from './AppointmentSubmitted';
import type { AppointmentDetailsParams } from './NewApptDetailsScreen';

export interface AppointmentsScreens {
  APPOINTMENTS_SCREEN: undefined;
  NEW_APPT_DETAILS_SCREEN: AppointmentDetailsParams;
  APPOINTMENT_SUBMITTED: AppointmentSubmittedParams | undefined;
  BOOK_APPOINTMENT_WEBVIEW_SCREEN: BookingWebViewParams | undefined;
  PATIENT_PROHIBITIVE_SCREEN: undefined;
  TYPE_FORM_SCREEN: { name: string; formUrl: string };
}

export const appointmentsRoutes: RouteTable<AppointmentsScreens> = {
  APPOINTMENTS_SCREEN: { load: async () => (await import('./AppointmentsScreen')).AppointmentsScreen },
  NEW_APPT_DETAILS_SCREEN: { load: async () => (await import('./NewApptDetailsScreen')).NewApptDetailsScreen },
  APPOINTMENT_SUBMITTED: {
    load: async () => (await import('./AppointmentSubmitted')).AppointmentSubmitted,
    locked: true,
  },
  BOOK_APPOINTMENT_WEBVIEW_SCREEN: {
    load: async () => (await import('./BookAppointmentWebViewScreen')).BookAppointmentWebViewScreen,
  },
  PATIENT_PROHIBITIVE_SCREEN: {
    load: async () => (await import('./PatientProhibitiveScreen')).PatientProhibitiveScreen,
  },
  TYPE_FORM_SCREEN: { load: async () => (await import('./TypeFormScreen')).TypeFormScreen },
};
