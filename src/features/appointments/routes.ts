import type { BookingWebViewParams } from '../../flows/booking';
import type { RouteTable } from '../../services/routing';
import type { EditMessageParams } from './AppointmentEditMessageScreen';
import type { AppointmentSubmittedParams } from './AppointmentSubmitted';
import type { AppointmentsParams } from './AppointmentsScreen';
import type { BookingFlowParams } from './bookingSteps';
import type { AppointmentDetailsParams } from './NewApptDetailsScreen';
import type { TypeFormParams } from './TypeFormScreen';

export interface AppointmentsScreens {
  APPOINTMENTS_SCREEN: AppointmentsParams | undefined;
  NEW_APPT_DETAILS_SCREEN: AppointmentDetailsParams | undefined;
  APPOINTMENT_SUBMITTED: AppointmentSubmittedParams | undefined;
  BOOK_APPOINTMENT_WEBVIEW_SCREEN: BookingWebViewParams | undefined;
  PATIENT_PROHIBITIVE_SCREEN: undefined;
  TYPE_FORM_SCREEN: TypeFormParams | undefined;
  APPT_SELECT_SERVICE_TYPE_SCREEN: object | undefined;
  APPT_SELECT_SERVICE_BY_TYPE_SCREEN: { serviceType: string } | undefined;
  APPT_SELECT_SERVICE_DETAIL_SCREEN: BookingFlowParams | undefined;
  REQUEST_APPT_SELECT_PROVIDER_SCREEN: BookingFlowParams | undefined;
  REQUEST_APPT_SELECT_SERVICE_SCREEN: BookingFlowParams | undefined;
  REQUEST_APPT_SELECT_DATE_TIME_SCREEN: BookingFlowParams | undefined;
  REQUEST_APPT_CONFIRM_DETAILS_SCREEN: BookingFlowParams | undefined;
  REQUEST_APPT_EDIT_MESSAGE_SCREEN: EditMessageParams | undefined;
}

export const appointmentsRoutes: RouteTable<AppointmentsScreens> = {
  APPOINTMENTS_SCREEN: { load: async () => (await import('./AppointmentsScreen')).AppointmentsScreen },
  NEW_APPT_DETAILS_SCREEN: {
    load: async () => (await import('./NewApptDetailsScreen')).NewApptDetailsScreen,
    getId: ({ params }) => params?.appointment?.appointmentId,
  },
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
  APPT_SELECT_SERVICE_TYPE_SCREEN: {
    load: async () => (await import('./SelectServiceTypeScreen')).SelectServiceTypeScreen,
  },
  APPT_SELECT_SERVICE_BY_TYPE_SCREEN: {
    load: async () => (await import('./SelectServiceByTypeScreen')).SelectServiceByTypeScreen,
  },
  APPT_SELECT_SERVICE_DETAIL_SCREEN: {
    load: async () => (await import('./ApptSelectServiceByTypeDetailScreen')).ApptSelectServiceByTypeDetailScreen,
  },
  REQUEST_APPT_SELECT_PROVIDER_SCREEN: {
    load: async () => (await import('./AppointmentSelectProviderScreen')).AppointmentSelectProviderScreen,
  },
  REQUEST_APPT_SELECT_SERVICE_SCREEN: {
    load: async () => (await import('./AppointmentSelectServiceScreen')).AppointmentSelectServiceScreen,
  },
  REQUEST_APPT_SELECT_DATE_TIME_SCREEN: {
    load: async () => (await import('./AppointmentSelectDateTimeScreen')).AppointmentSelectDateTimeScreen,
  },
  REQUEST_APPT_CONFIRM_DETAILS_SCREEN: {
    load: async () => (await import('./AppointmentConfirmDetailsScreen')).AppointmentConfirmDetailsScreen,
  },
  REQUEST_APPT_EDIT_MESSAGE_SCREEN: {
    load: async () => (await import('./AppointmentEditMessageScreen')).AppointmentEditMessageScreen,
  },
};
