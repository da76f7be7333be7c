import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { useAppointmentChange } from '../../flows/appointments';
import { giveWayTo, vanish } from '../../flows/places';
import type { TelesessionDetails } from '../../flows/session';
import { AppointmentService } from '../../services/AppointmentService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';

const useStore = connectAppointments(() => ({}));

const CANCELLED = 'This appointment has been cancelled.';

/** How a session's screen ends: it tells the back end, then gives way to the rating. */
export function useSessionEnd({ route, navigation }: ScreenProps<TelesessionDetails>, startedAt?: string) {
  const { fetchAppointments } = useStore();
  const change = useAppointmentChange();
  const completedAt = useRef<string>(undefined);
  const { appointment } = route.params;
  const { appointmentId = '' } = appointment;

  /** Tells why there is nothing to rate: it was refused, or the session was called off, and the screen is gone. */
  const complete = async () => {
    let refusal: string | undefined;
    const done = await change(
      () => AppointmentService.patchAppointment(appointmentId, { action: 'COMPLETE_APPOINTMENT' }),
      { list: 'PAST', isReached: ({ appointmentId: id, status }) => id === appointmentId && status !== 'BOOKED' },
      ({ message }) => {
        refusal = message;
      },
    );
    if (!done) return refusal;
    if ('status' in done && (done.status === 'CANCELLED' || done.status === 'NO_SHOW')) {
      vanish({ route, navigation });
      return CANCELLED;
    }
    completedAt.current = new Date().toISOString();
  };

  /** The provider did not come. Tells whether the back end knows; where the session was called off, the screen is gone. */
  const markAsNoShow = async () => {
    const done = await change(() => AppointmentService.patchAppointment(appointmentId, { action: 'NO_SHOW' }), {
      list: 'PAST',
      isReached: ({ appointmentId: id, status }) =>
        id === appointmentId && (status === 'NO_SHOW' || status === 'CANCELLED'),
    });
    if (!done || !('status' in done && done.status === 'CANCELLED')) return !!done;
    vanish({ route, navigation });
    AlertUtil.showErrorMessage(CANCELLED);
    return false;
  };

  const openRating = () => {
    fetchAppointments();
    giveWayTo({ route, navigation }, Screens.COMPLETED_SESSION, {
      ...route.params,
      providerId: appointment.participantId,
      name: appointment.participantName,
      startedAt,
      completedAt: completedAt.current ?? new Date().toISOString(),
    });
  };
  return { complete, markAsNoShow, openRating };
}
