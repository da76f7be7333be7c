import type { Body, Query } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { shownStatus } from 'ov-mobile-shared/src/appointments/status';
import { request } from './request';

const shown = (appointment: Appointment): Appointment => ({
  ...appointment,
  status: shownStatus(appointment.status),
});

/** The member's appointments. */
export const AppointmentService = {
  requestAppointment: (body: Body<'REQUEST_APPOINTMENT'>) => request(ApiEndpoints.REQUEST_APPOINTMENT, { body }),

  getAppointmentsV2: async (queryParams: Query<'GET_ALL_APPOINTMENTS_V2'>) => {
    const reply = await request(ApiEndpoints.GET_ALL_APPOINTMENTS_V2, { queryParams });
    return isErrorReply(reply) ? reply : { ...reply, results: (reply.results ?? []).map(shown) };
  },

  patchAppointment: (appointmentId: Id, body: Body<'PATCH_APPOINTMENT'>) =>
    request(ApiEndpoints.PATCH_APPOINTMENT, { pathParams: { appointmentId }, body }),

  associateSessionPostPayment: (appointmentId: Id, body: Body<'ASSOCIATE_POST_PAYMENT'>) =>
    request(ApiEndpoints.ASSOCIATE_POST_PAYMENT, { pathParams: { appointmentId }, body }),

  getProgressReportAppointments: async (queryParams: Query<'GET_PROGRESS_REPORT_APPOINTMENTS'>) => {
    const reply = await request(ApiEndpoints.GET_PROGRESS_REPORT_APPOINTMENTS, { queryParams });
    return isErrorReply(reply) ? reply : reply.map(shown);
  },

  rescheduleNoShowAppointment: (appointmentId: Id, body: Body<'RESCCHDULE_NO_SHOW'>) =>
    request(ApiEndpoints.RESCCHDULE_NO_SHOW, { pathParams: { appointmentId }, body }),
};
