import type { Body } from 'ov-mobile-shared/src/api/contract';
import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { timeZoneName } from 'ov-mobile-shared/src/services/times';
import { AppointmentService } from '../services/AppointmentService';
import { ask, askAndLook, type Failure, quietly } from '../services/ask';
import { connectAppointments } from '../store/appointments/connector';

/** How an appointment stands when what was asked for is done, and in which list. */
export interface Goal {
  list: 'CURRENT' | 'PAST';
  isReached: (appointment: Appointment) => boolean;
}

const useMember = connectAppointments(({ auth }) => ({ userId: auth.meta?.userId ?? '' }));

/**
 * Changes the member's appointments, and loads them anew. What failed may be done all the same: on a bad line an answer
 * gets lost, and the next try is refused then. So the list has the last word. Gives the answer, or the appointment as it
 * is found there, or nothing once the member was told why.
 *
 *     const change = useAppointmentChange();
 *     const done = await change(() => AppointmentService.requestAppointment(wish), { list: 'CURRENT', isReached });
 */
export function useAppointmentChange() {
  const { userId, fetchAppointmentsSilently } = useMember();
  return async <Given>(
    send: () => Promise<Reply<Given>>,
    { list: type, isReached }: Goal,
    onFailure?: (failure: Failure) => void,
  ): Promise<Given | Appointment | undefined> => {
    const lookUp = async () => {
      const query = { userId, timezone: timeZoneName(), type, page: 0, size: 100 };
      const list = await ask(() => AppointmentService.getAppointmentsV2(query), quietly);
      return list?.results.find(isReached);
    };
    const changed = await askAndLook(send, lookUp, onFailure);
    fetchAppointmentsSilently();
    return changed;
  };
}

type Answer = Extract<Body<'PATCH_APPOINTMENT'>, { action: 'ACCEPT' | 'REJECT' | 'REQUEST_CHANGES' }>;

/** The same for what a member answers to an appointment. */
export function useAppointmentAnswer() {
  const change = useAppointmentChange();
  return (appointmentId: Id, answer: Answer) =>
    change(() => AppointmentService.patchAppointment(appointmentId, answer), {
      list: answer.action === 'REJECT' ? 'PAST' : 'CURRENT',
      isReached: ({ appointmentId: id, status, startTime, serviceId }) => {
        if (id !== appointmentId) return false;
        if (answer.action === 'ACCEPT') return status === 'BOOKED';
        if (answer.action === 'REJECT') return status === 'CANCELLED';
        const wish = answer.appointmentRequestDto;
        return serviceId === wish.serviceId && Date.parse(startTime) === Date.parse(wish.startTime);
      },
    });
}

/** Says yes to a request that is paid. Gives the appointment as it stands then, or nothing once the member was told why. */
export function useAcceptance() {
  const answer = useAppointmentAnswer();
  return async <Known extends { appointmentId: Id }>(appointment: Known) => {
    const acceptance = { action: 'ACCEPT', confirmAppointmentData: { paymentDetails: null } } as const;
    const done = await answer(appointment.appointmentId, acceptance);
    // The provider may have moved it meanwhile.
    return done && { ...appointment, ...('appointment' in done ? done.appointment : done) };
  };
}
