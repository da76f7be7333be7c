import type { Body, Query } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { request } from './request';

/** The member's appointments. */
export const AppointmentService = {
  requestAppointment: (body: Body<'REQUEST_APPOINTMENT'>) => request(ApiEndpoints.REQUEST_APPOINTMENT, { body }),

  getAppointmentsV2: (queryParams: Query<'GET_ALL_APPOINTMENTS_V2'>) =>
    request(ApiEndpoints.GET_ALL_APPOINTMENTS_V2, { queryParams }),

  patchAppointment: (appointmentId: Id, body: Body<'PATCH_APPOINTMENT'>) =>
    request(ApiEndpoints.PATCH_APPOINTMENT, { pathParams: { appointmentId }, body }),

  associateSessionPostPayment: (appointmentId: Id, body: Body<'ASSOCIATE_POST_PAYMENT'>) =>
    request(ApiEndpoints.ASSOCIATE_POST_PAYMENT, { pathParams: { appointmentId }, body }),

  getProgressReportAppointments: (queryParams: Query<'GET_PROGRESS_REPORT_APPOINTMENTS'>) =>
    request(ApiEndpoints.GET_PROGRESS_REPORT_APPOINTMENTS, { queryParams }),

  rescheduleNoShowAppointment: (appointmentId: Id, body: Body<'RESCCHDULE_NO_SHOW'>) =>
    request(ApiEndpoints.RESCCHDULE_NO_SHOW, { pathParams: { appointmentId }, body }),
};
