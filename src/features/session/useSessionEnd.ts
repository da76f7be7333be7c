import { useRef } from 'react';
import { giveWayTo } from '../../flows/places';
import type { TelesessionDetails } from '../../flows/session';
import { AppointmentService } from '../../services/AppointmentService';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';

const useStore = connectAppointments(() => ({}));

/** How a session's screen ends: it tells the back end, then gives way to the rating. */
export function useSessionEnd({ route, navigation }: ScreenProps<TelesessionDetails>, startedAt?: string) {
  const { fetchAppointments } = useStore();
  const completedAt = useRef<string>(undefined);
  const { appointment } = route.params;

  /** Tells why that was refused, if it was. */
  const complete = async () => {
    let refusal: string | undefined;
    const reply = await ask(
      () => AppointmentService.patchAppointment(appointment.appointmentId ?? '', { action: 'COMPLETE_APPOINTMENT' }),
      ({ message }) => {
        refusal = message;
      },
    );
    if (reply) completedAt.current = new Date().toISOString();
    return refusal;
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
  return { complete, openRating };
}
