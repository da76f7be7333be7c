import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../api/records';
import { VideoSession, VideoSubscribers } from '../../../platform/VideoSession';
import { accents, colors } from '../../../styles/colors';
import { Avatar } from '../../avatar/Avatar';
import { Page } from '../../page/Page';
import { useSystemBack } from '../../page/useSystemBack';
import { Animation } from '../../pictures/Animation';
import { Text } from '../../text/Text';
import { CallControls } from '../CallControls';
import { EndSheet } from '../EndSheet';
import { OwnVideo, useOwnVideoSize } from '../OwnVideo';
import { useVideoCall } from '../useVideoCall';
import { send, usePoll, useSocketEvent } from './telesessionEvents';

interface TelehealthSessionComponentProps {
  apiKey: string;
  sessionId: Id;
  token: string;
  appointmentId: Id;
  userId: Id;
  /** The provider's. */
  name: string;
  avatar?: string | null;
  hasConnectivityIssues: boolean;
  /** It is ending. */
  sessionEnded: boolean;
  /** The provider is gone, and nobody knows for how long. */
  disconnect: () => void;
  /** The provider is back. */
  recover: () => void;
  navigateToCompleted: () => void;
  navigateToLiveChat: () => void;
  navigateToWaitingRoomScreen: () => void;
  /** Reports the end; tells whether that was taken. */
  callEnded: () => Promise<boolean>;
  onReplaced: () => void;
}

const PERIOD = 1000;

/** A session whose course the real-time connection tells. */
export function TelehealthSessionComponent(props: TelehealthSessionComponentProps) {
  const { apiKey, sessionId, token, appointmentId, userId, name, avatar, hasConnectivityIssues, sessionEnded } = props;
  const { height: ownHeight } = useOwnVideoSize();
  const [isAwaiting, setIsAwaiting] = useState(false);
  const [isEndOpen, setIsEndOpen] = useState(false);
  /** The provider knows that the member is gone, or the session is over. */
  const hasLeft = useRef(false);
  const call = useVideoCall({ onConnectionDestroyed: () => setIsAwaiting(true), onReplaced: props.onReplaced });
  useSystemBack(() => {}); // nobody leaves a session by accident

  const complete = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    props.navigateToCompleted();
  };
  const recover = () => {
    setIsAwaiting(false);
    props.recover();
  };
  useSocketEvent('appointment-fullfilled', complete);
  useSocketEvent('telesession-disconnected', (notice) => {
    setIsAwaiting(false);
    if (notice?.willBeBack) stepOut(props.navigateToWaitingRoomScreen);
    else props.disconnect();
  });
  useSocketEvent('check-if-joined', (asked) => {
    if (asked.appointmentId === appointmentId) send('joined-ack', { appointmentId });
  });
  useSocketEvent('check-session-response', ({ appointmentId: checked, code }) => {
    if (checked !== appointmentId || !isAwaiting) return;
    if (code === 200) return recover();
    setIsAwaiting(false);
    if (code === 500) complete();
    else props.disconnect();
  });
  usePoll(() => send('check-session', { appointmentId, userId }), PERIOD, isAwaiting);

  const sayGoodbye = (willBeBack: boolean) => {
    if (!hasLeft.current) send('telesession-disconnect', { appointmentId, userId, willBeBack });
    hasLeft.current = true;
  };
  // Whoever has lost the provider waits for him elsewhere.
  const close = useEffectEvent(() => sayGoodbye(hasConnectivityIssues));
  useEffect(() => () => close(), []);
  const stepOut = (next: () => void) => {
    sayGoodbye(true);
    next();
  };
  const end = async () => {
    setIsEndOpen(false);
    setIsAwaiting(false);
    if (await props.callEnded()) complete();
  };

  return (
    <Page
      scroll={false}
      whom={<Avatar user={{ name, profilePicture: avatar, type: 'PRACTITIONER' }} size={40} />}
      title={name}
    >
      {hasConnectivityIssues && (
        <View aria-live="polite" style={styles.band}>
          <Text>Reconnecting...</Text>
        </View>
      )}
      <View style={styles.fill}>
        <VideoSession
          key={call.attempt}
          {...call.session}
          apiKey={apiKey}
          sessionId={sessionId}
          token={token}
          style={StyleSheet.absoluteFill}
        >
          <VideoSubscribers name={name} onConnected={recover} onDisconnected={props.disconnect} style={styles.fill} />
          <OwnVideo {...call.sent} style={styles.own} />
        </VideoSession>
        {(isAwaiting || call.streams.length === 0) && (
          <View
            role="progressbar"
            aria-label="Waiting for other participant"
            accessible
            style={[styles.waiting, { paddingTop: ownHeight + 20 }]}
          >
            <Text face="manropeBold" center>
              Waiting for other participant...
            </Text>
            <Animation name="quibly-loading" size={150} />
          </View>
        )}
        <CallControls {...call.controls} onEnd={() => setIsEndOpen(true)} />
      </View>
      <EndSheet
        isOpen={isEndOpen}
        onClosed={() => setIsEndOpen(false)}
        onBeBack={() => stepOut(props.navigateToLiveChat)}
        onEnd={() => void end()}
        isEnding={sessionEnded}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  own: { position: 'absolute', top: 10, right: 10 },
  band: { height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.highContrastBG },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 124, // the controls
    backgroundColor: accents.loaderVeil,
  },
});
