import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { useMinute } from 'ov-mobile-shared/src/components/times/useMinute';
import { isStillToday, sortAppointments } from 'ov-mobile-shared/src/services/times';
import type { ChatPartner } from '../../flows/liveChat';
import { connectLiveChat } from '../../store/chat/connector';

const useAppointments = connectLiveChat(({ appointments }) => ({ appointments: appointments.appointments }));

/** The next agreed session with a provider or matchmaker today; when it is over, the one after it. */
export function useTodaysAppointment({ type, connectionId }: ChatPartner): Appointment | undefined {
  const { appointments } = useAppointments();
  const now = useMinute();
  const isWithStaff = type === 'PRACTITIONER' || type === 'MATCH_MAKER';
  const [next] = sortAppointments(
    appointments.filter(
      (one) => isWithStaff && one.status === 'BOOKED' && one.participantId === connectionId && isStillToday(one, now),
    ),
  );
  return next;
}
