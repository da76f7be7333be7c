import type { Body } from 'ov-mobile-shared/src/api/contract';
import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime, timeZoneName } from 'ov-mobile-shared/src/services/times';
import { useEffect, useState } from 'react';
import { AppointmentService } from '../services/AppointmentService';
import { ask, askAndLook, type Failure, quietly } from '../services/ask';
import { connectAppointments } from '../store/appointments/connector';
import { useMember } from '../store/auth/connector';

const useStore = connectAppointments(() => ({}));
const useLists = connectAppointments(({ appointments }) => ({ appointments: appointments.appointments }));

/**
 * An appointment as the store knew it when the screen was opened, which may be older than what it was opened with, and
 * what has been loaded of it since.
 */
export function useNews(appointmentId: Id | undefined) {
  const { appointments, fetchAppointmentsSilently } = useLists();
  const known = appointments.find((one) => one.appointmentId === appointmentId);
  const [before] = useState(known);
  useEffect(() => void fetchAppointmentsSilently(), [fetchAppointmentsSilently]);
  return { before, news: known === before ? undefined : known };
}

type Sought = (appointment: Appointment) => boolean;

const LISTS = ['PENDING', 'CURRENT', 'PAST'] as const;

/** Loads one of the lists past the store. */
function useList() {
  const { userId } = useMember();
  return (type: (typeof LISTS)[number], onFailure?: (failure: Failure) => void) => {
    const query = { userId, timezone: timeZoneName(), type, page: 0, size: 100 };
    return ask(() => AppointmentService.getAppointmentsV2(query), onFailure);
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
  const { fetchAppointmentsSilently } = useStore();
  const load = useList();
  const find = async (isSought: Sought) => {
    const lists = await Promise.all(LISTS.map((type) => load(type, quietly)));
    return lists.flatMap((list) => list?.results ?? []).find(isSought);
  };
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

/**
 * Says yes to a provider's request, and only to what the member has seen: a list can be an hour old. `look` gives the
 * request as it stands now, `accept` takes one that is paid and gives the appointment that it becomes. Both give nothing
 * once the member was told why.
 */
export function useAcceptance() {
  const { fetchAppointmentsSilently } = useStore();
  const load = useList();
  const answer = useAppointmentAnswer();

  const look = async (seen: KnownAppointment): Promise<KnownAppointment | undefined> => {
    const pending = await load('PENDING', seen.prePayment ? quietly : undefined);
    const found = pending?.results.find(({ appointmentId }) => appointmentId === seen.appointmentId);
    // What has become of a paid one the answer to "yes" tells. Nobody should pay twice, or for what is called off.
    if (!found && seen.prePayment) return seen;
    if (!pending) return;
    if (found && Date.parse(found.startTime) === Date.parse(seen.startTime)) return { ...seen, ...found };
    fetchAppointmentsSilently();
    if (!found) return void AlertUtil.showErrorMessage('This appointment has changed.');
    const time = formatTime(found.startTime, 'dddd, MMMM D, h:mm a');
    AlertUtil.showMessage(`This appointment has been moved to ${time}: please confirm it again`, { name: time });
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
