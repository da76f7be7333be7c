import type { Body } from 'ov-mobile-shared/src/api/contract';
import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime, timeZoneName } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { AppointmentService } from '../services/AppointmentService';
import { ask, askAndLook, type Failure, quietly } from '../services/ask';
import { connectAppointments } from '../store/appointments/connector';

const useMember = connectAppointments(({ auth }) => ({ userId: auth.meta?.userId ?? '' }));
const useLists = connectAppointments(({ appointments }) => ({ appointments: appointments.appointments }));

/**
 * An appointment as the store knew it when the screen was opened, which may be older than what it was opened with, and
 * what has been loaded of it since.
 */
export function useNews(appointmentId: Id | undefined) {
  const known = useLists().appointments.find((one) => one.appointmentId === appointmentId);
  const [before] = useState(known);
  return { before, news: known === before ? undefined : known };
}

type Sought = (appointment: Appointment) => boolean;

/** Finds an appointment with the back end, whichever list it has moved to. */
function useSearch() {
  const { userId } = useMember();
  return async (isSought: Sought, onFailure: (failure: Failure) => void = quietly) => {
    const lists = (['PENDING', 'CURRENT', 'PAST'] as const).map((type) => {
      const query = { userId, timezone: timeZoneName(), type, page: 0, size: 100 };
      return ask(() => AppointmentService.getAppointmentsV2(query), onFailure);
    });
    return (await Promise.all(lists)).flatMap((list) => list?.results ?? []).find(isSought);
  };
}

/**
 * Changes the member's appointments, and loads them anew. What failed may be done all the same: on a bad line an answer
 * gets lost, and the next try is refused then. So the lists have the last word, where `isReached` finds what the member
 * wants. Gives the answer, or the appointment as it is found there, or nothing once the member was told why.
 *
 *     const change = useAppointmentChange();
 *     const done = await change(() => AppointmentService.requestAppointment(wish), isReached);
 */
export function useAppointmentChange() {
  const { fetchAppointmentsSilently } = useMember();
  const find = useSearch();
  return async <Given>(
    send: () => Promise<Reply<Given>>,
    isReached: Sought,
    onFailure?: (failure: Failure) => void,
  ): Promise<Given | Appointment | undefined> => {
    const changed = await askAndLook(send, () => find(isReached), onFailure);
    fetchAppointmentsSilently();
    return changed;
  };
}

type Answer = Extract<Body<'PATCH_APPOINTMENT'>, { action: 'ACCEPT' | 'REJECT' | 'REQUEST_CHANGES' }>;

/** The same for what a member answers to an appointment. */
export function useAppointmentAnswer() {
  const change = useAppointmentChange();
  return (appointmentId: Id, answer: Answer) =>
    change(
      () => AppointmentService.patchAppointment(appointmentId, answer),
      ({ appointmentId: id, status, startTime, serviceId }) => {
        if (id !== appointmentId) return false;
        if (answer.action === 'ACCEPT') return status === 'BOOKED';
        if (answer.action === 'REJECT') return status === 'CANCELLED';
        const wish = answer.appointmentRequestDto;
        return serviceId === wish.serviceId && Date.parse(startTime) === Date.parse(wish.startTime);
      },
    );
}

export const CANCELLED = 'This appointment has been cancelled.';

/**
 * Says yes to a provider's request, and only to what the member has seen: a list can be an hour old. `look` gives the
 * request as it stands now, `accept` takes one that is paid and gives the appointment that it becomes. Both give nothing
 * once the member was told why.
 */
export function useAcceptance() {
  const { fetchAppointmentsSilently } = useMember();
  const find = useSearch();
  const answer = useAppointmentAnswer();

  const look = async (seen: KnownAppointment): Promise<KnownAppointment | undefined> => {
    let failure: Failure | undefined;
    const found = await find(
      ({ appointmentId }) => appointmentId === seen.appointmentId,
      (one) => {
        failure = one;
      },
    );
    const isOpen = found?.status === 'NEEDS_ACTION';
    if (isOpen && Date.parse(found.startTime) === Date.parse(seen.startTime)) return { ...seen, ...found };
    // What has become of a paid one the answer to "yes" tells. Nobody should pay twice, or for what is called off.
    if (!isOpen && seen.prePayment) return seen;
    fetchAppointmentsSilently();
    if (isOpen) {
      const time = formatTime(found.startTime, 'dddd, MMMM D, h:mm a');
      const text = `This appointment has been moved to ${time}: please confirm it again`;
      AlertUtil.showMessage(text, { name: time });
    } else if (found?.status === 'CANCELLED') AlertUtil.showErrorMessage(CANCELLED);
    else AlertUtil.showErrorMessage((!found && failure?.message) || 'This appointment has changed.');
  };

  const accept = async (seen: KnownAppointment): Promise<KnownAppointment | undefined> => {
    const request = await look(seen);
    if (!request) return;
    const acceptance = { action: 'ACCEPT', confirmAppointmentData: { paymentDetails: null } } as const;
    const done = await answer(request.appointmentId, acceptance);
    return done && { ...request, ...('appointment' in done ? done.appointment : done) };
  };

  return { look, accept };
}
