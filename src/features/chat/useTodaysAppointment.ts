import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { isStillToday, sortAppointments } from 'ov-mobile-shared/src/services/times';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import type { ChatPartner } from '../../flows/liveChat';
import { connectLiveChat } from '../../store/chat/connector';

const MINUTE = 60_000;

const useAppointments = connectLiveChat(({ appointments }) => ({ appointments: appointments.appointments }));

/** The next agreed session with a provider or matchmaker today; when it is over, the one after it. */
export function useTodaysAppointment({ type, connectionId }: ChatPartner): Appointment | undefined {
  const { appointments } = useAppointments();
  const [now, setNow] = useState(Date.now);
  const isWithStaff = type === 'PRACTITIONER' || type === 'MATCH_MAKER';
  const [next] = sortAppointments(
    appointments.filter(
      (one) => isWithStaff && one.status === 'BOOKED' && one.participantId === connectionId && isStillToday(one, now),
    ),
  );
  const end = next && Date.parse(next.endTime) + MINUTE;
  useEffect(() => {
    if (!end) return;
    const look = () => setNow(Date.now());
    const timer = setTimeout(look, end - Date.now());
    const app = AppState.addEventListener('change', look); // timers stand still in the background
    return () => {
      clearTimeout(timer);
      app.remove();
    };
  }, [end]);
  return next;
}
