import { TelehealthSessionComponent } from 'ov-mobile-shared/src/components/session/older/TelehealthSessionComponent';
import { useKeepAwake } from 'ov-mobile-shared/src/platform/keepAwake';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { useEffect, useEffectEvent, useState } from 'react';
import { leave } from '../../../flows/places';
import type { TelesessionDetails } from '../../../flows/session';
import { OPENTOK_APIKEY } from '../../../services/constants/services';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useStepOut } from '../useStepOut';
import { useTelesession } from './useTelesession';

/** For how long a lost provider is waited for here. */
const PATIENCE = 30_000;

export function VideoCallScreen(props: ScreenProps<TelesessionDetails>) {
  const { route, navigation } = props;
  const { appointment, sessionId, token } = route.params;
  const [startedAt] = useState(() => new Date().toISOString());
  const { appointmentId, userId, join, end, openRating, sessionEnded } = useTelesession(props, startedAt);
  const stepOut = useStepOut(navigation, true);
  const [isOffline, setIsOffline] = useState(false);
  const [isProviderLost, setIsProviderLost] = useState(false);
  useKeepAwake();

  const rejoin = useEffectEvent(async () => {
    await join();
    setIsOffline(false);
  });
  useEffect(() => {
    const client = SocketClient.getInstance();
    client.registerConnectivityCallbacks(
      Screens.VIDEO_CALL,
      () => setIsOffline(true),
      () => void rejoin(),
    );
    return () => client.unregisterConnectivityCallbacks(Screens.VIDEO_CALL);
  }, []);

  const waitElsewhere = () =>
    navigation.replace(Screens.WAITING_ROOM_SCREEN, { ...route.params, connectedToSession: true, endSessionBtn: true });
  const loseHope = useEffectEvent(waitElsewhere);
  useEffect(() => {
    if (!isProviderLost) return;
    const timer = setTimeout(() => loseHope(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isProviderLost]);

  return (
    <TelehealthSessionComponent
      apiKey={String(OPENTOK_APIKEY)}
      sessionId={sessionId}
      token={token}
      appointmentId={appointmentId}
      userId={userId}
      name={appointment.participantName ?? ''}
      avatar={appointment.participantImage}
      hasConnectivityIssues={isOffline || isProviderLost}
      sessionEnded={sessionEnded}
      disconnect={() => setIsProviderLost(true)}
      recover={() => setIsProviderLost(false)}
      navigateToCompleted={openRating}
      navigateToLiveChat={() => stepOut(appointment.participantId)}
      navigateToWaitingRoomScreen={waitElsewhere}
      callEnded={end}
      onReplaced={() => leave(navigation)}
    />
  );
}
