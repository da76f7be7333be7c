import { send } from 'ov-mobile-shared/src/components/session/older/telesessionEvents';
import { useState } from 'react';
import type { TelesessionDetails } from '../../../flows/session';
import { AuthStore } from '../../../services/AuthStore';
import type { ScreenProps } from '../../../services/routing';
import { useMember } from '../../../store/auth/connector';
import { useSessionEnd } from '../useSessionEnd';

/** What both screens of an older session tell the other side. */
export function useTelesession(props: ScreenProps<TelesessionDetails>, startedAt?: string) {
  const { appointment, encounterId, sessionId } = props.route.params;
  const { appointmentId = '', participantId = '' } = appointment;
  const { userId, nickname: name } = useMember();
  const { complete, markAsNoShow, openRating } = useSessionEnd(props, startedAt);
  const [sessionEnded, setSessionEnded] = useState(false);

  /** Tells whether there was a connection. */
  const join = async () => {
    const authToken = await AuthStore.getAuthToken();
    return send('telesession-join', {
      appointmentId,
      encounterId,
      sessionId,
      from: { userId, name },
      to: participantId,
      authToken,
    });
  };
  /** Tells whether there is something to rate. */
  const end = async () => {
    setSessionEnded(true);
    send('fullfil-appointment', { appointmentId, from: { userId }, authToken: await AuthStore.getAuthToken() });
    const isDone = await complete();
    setSessionEnded(false);
    return isDone;
  };
  return { appointmentId, userId, join, end, markAsNoShow, openRating, sessionEnded };
}
