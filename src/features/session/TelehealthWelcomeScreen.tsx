import { TelehealthPermissionComponent } from 'ov-mobile-shared/src/components/session/TelehealthPermissionComponent';
import { useEffect } from 'react';
import { leave } from '../../flows/places';
import type { TelesessionDetails } from '../../flows/session';
import { AuthStore } from '../../services/AuthStore';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAuth, useMember } from '../../store/auth/connector';
import type { Connection } from '../../store/connections/types';

export type TelesessionParams = Partial<TelesessionDetails> & {
  /** On the way to the call of a group or the care team. */
  groupCall?: boolean;
  connection?: Partial<Connection>;
};

const useSocket = connectAuth(({ auth }) => ({ socketConnected: auth.socketConnected }));

/** The door to every video call: asks for camera and microphone. */
export function TelehealthWelcomeScreen({ route, navigation }: ScreenProps<TelesessionParams | undefined>) {
  const { userId } = useMember();
  const { socketConnected } = useSocket();
  const { groupCall = false, connection, referrerScreen, ...session } = route.params ?? {};
  useEffect(() => () => void AuthStore.deleteTempSession().catch(console.warn), []);

  /** The system may end the app while the member is in the settings. */
  const keepSession = () => {
    if (userId) AuthStore.setSessionDetails({ ...session, groupCall, connection }, userId).catch(console.warn);
  };
  const enter = () => {
    if (groupCall) navigation.replace(Screens.GROUP_CALL_SCREEN, { connection });
    else navigation.replace(Screens.TELE_SESSION_V2, { ...session, referrerScreen } as TelesessionDetails);
  };
  return (
    <TelehealthPermissionComponent
      backClicked={() => leave(navigation)}
      socketConnected={socketConnected}
      navigatingToSettings={keepSession}
      navigateToTelehealth={enter}
    />
  );
}
