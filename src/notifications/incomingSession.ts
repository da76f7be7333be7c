import type { Id } from 'ov-mobile-shared/src/api/records';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { Alert } from 'react-native';
import { doorTo } from '../flows/session';
import { AuthStore } from '../services/AuthStore';
import { NavigationService } from '../services/NavigationService';
import { Screens } from '../services/Screens';

interface IncomingSession {
  from: { name: string; userId: Id };
  sessionId: Id;
  sessionToken?: string;
}

/** Asks whether to join. There is no way around an answer. */
export function showIncomingAlert(session: IncomingSession) {
  const answer = async (act: () => unknown) => {
    await AuthStore.deleteIncomingSessionNotification().catch(console.warn);
    await act();
  };
  const reject = () => {
    const socket = SocketClient.getInstance().getConnectedSocket();
    if (socket.connected) socket.emit('tele-session-rejected', { sessionId: session.sessionId });
  };
  Alert.alert(
    'New Telehealth Session',
    `${session.from.name} wants to have a telesession with you`,
    [
      { text: 'Reject', style: 'cancel', onPress: () => void answer(reject).catch(console.warn) },
      { text: 'Accept & Join', onPress: () => void answer(() => navigateToTelehealth(session)).catch(console.warn) },
    ],
    { cancelable: false },
  );
}

export async function navigateToTelehealth({ from, sessionId, sessionToken }: IncomingSession) {
  const screen = await doorTo(Screens.VIDEO_CALL);
  const appointment = { participantId: from.userId, participantName: from.name };
  NavigationService.navigateTo(screen, { appointment, sessionId, token: sessionToken });
}
