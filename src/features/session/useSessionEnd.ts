import type { Appointment, AppointmentStatus } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { useAppointmentChange } from '../../flows/appointments';
import { leave } from '../../flows/places';
import type { TelesessionDetails } from '../../flows/session';
import { AppointmentService } from '../../services/AppointmentService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';

const useStore = connectAppointments(() => ({}));

const CANCELLED = 'This appointment has been cancelled.';
const MOVED = 'This appointment has been moved to another time.';
/** Why a session does not take place, where its appointment says so. */
const CALLED_OFF: { [Status in AppointmentStatus]?: string } = {
  CANCELLED,
  NO_SHOW: CANCELLED,
  NEEDS_ACTION: MOVED,
  PROPOSED: MOVED,
};

/** How a session's screen ends: it tells the back end, then gives way to the rating. */
export function useSessionEnd({ route, navigation }: ScreenProps<TelesessionDetails>, startedAt?: string) {
  const { fetchAppointments } = useStore();
  const change = useAppointmentChange();
  const completedAt = useRef<string>(undefined);
  const { appointment } = route.params;
  const { appointmentId = '' } = appointment;

  /** Whether the session is over, or will never be, as its appointment stands by now. */
  const isOver = ({ status, startTime }: Appointment) =>
    CALLED_OFF[status] === MOVED
      ? Date.parse(startTime) !== Date.parse(appointment.startTime ?? '')
      : status === 'FULFILLED' || status in CALLED_OFF;

  const openRating = () => {
    fetchAppointments();
    navigation.replace(Screens.COMPLETED_SESSION, {
      ...route.params,
      providerId: appointment.participantId,
      name: appointment.participantName,
      startedAt,
      completedAt: completedAt.current ?? new Date().toISOString(),
    });
  };

  /** For a session that `isOver`: to its rating, or away, with the reason. */
  const finish = (status: AppointmentStatus) => {
    if (status === 'FULFILLED') return openRating();
    leave(navigation);
    AlertUtil.showErrorMessage(CALLED_OFF[status]);
  };

  /** Tells whether there is something to rate. If not, the member was told why. */
  const complete = async () => {
    const done = await change(
      () => AppointmentService.patchAppointment(appointmentId, { action: 'COMPLETE_APPOINTMENT' }),
      (one) => one.appointmentId === appointmentId && isOver(one),
    );
    if (!done) return false;
    completedAt.current = new Date().toISOString();
    if (!('appointmentId' in done) || done.status === 'FULFILLED') return true;
    finish(done.status);
    return false;
  };

  /** The provider did not come. Tells whether the back end knows; where the session was called off, the screen is gone. */
  const markAsNoShow = async () => {
    const done = await change(
      () => AppointmentService.patchAppointment(appointmentId, { action: 'NO_SHOW' }),
      (one) => one.appointmentId === appointmentId && isOver(one),
    );
    if (!done) return false;
    if (!('appointmentId' in done) || done.status === 'NO_SHOW') return true;
    finish(done.status);
    return false;
  };

  return { complete, markAsNoShow, openRating, isOver, finish };
}
