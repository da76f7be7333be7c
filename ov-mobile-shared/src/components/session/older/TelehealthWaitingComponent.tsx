import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../api/records';
import { Avatar } from '../../avatar/Avatar';
import { PrimaryButton } from '../../buttons/PrimaryButton';
import { Page } from '../../page/Page';
import { Animation } from '../../pictures/Animation';
import { BottomSheet } from '../../sheet/BottomSheet';
import { Text } from '../../text/Text';
import { WaitingHints } from '../WaitingHints';
import { send, usePoll, useSocketEvent } from './telesessionEvents';

interface TelehealthWaitingComponentProps {
  appointmentId: Id;
  userId: Id;
  /** The provider's. */
  name: string;
  avatar?: string | null;
  isLoading: boolean;
  /** The member has been in the session already. */
  endSessionBtn: boolean;
  /** It is ending. */
  sessionEnded: boolean;
  goBack: () => void;
  telesessionStarted: () => void;
  telesessionRejected: () => void;
  /** It is over already. */
  telesessionNotReady: () => void;
  callEnded: () => void;
  markAsNoShow: () => void;
}

const PERIOD = 2000;

/** Waits for a session that the real-time connection tells of. */
export function TelehealthWaitingComponent(props: TelehealthWaitingComponentProps) {
  const { appointmentId, userId, name, avatar, isLoading, endSessionBtn, sessionEnded } = props;
  const [isPolling, setIsPolling] = useState(true);
  const [isNoShowOpen, setIsNoShowOpen] = useState(false);
  const isHandedOver = useRef(false);
  const isRejected = useRef(false);

  const start = () => {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    setIsPolling(false);
    props.telesessionStarted();
  };
  useSocketEvent('telesession-joined', start);
  useSocketEvent('session-rejected-to-join', () => {
    if (!isRejected.current) props.telesessionRejected();
    isRejected.current = true;
  });
  useSocketEvent('check-if-joined', (asked) => {
    if (asked.appointmentId === appointmentId) send('joined-ack', { appointmentId });
  });
  useSocketEvent('check-session-response', (answer) => {
    if (answer.appointmentId !== appointmentId || isHandedOver.current) return;
    if (answer.code === 200) start();
    if (answer.code === 400 || answer.code === 500) setIsPolling(false);
    if (answer.code === 500) props.telesessionNotReady();
  });
  usePoll(
    () => {
      send('joined-silent', { appointmentId, userId });
      send('check-session', { appointmentId, userId });
    },
    PERIOD,
    isPolling,
  );
  const sayGoodbye = useEffectEvent(() => {
    if (!isHandedOver.current) send('telesession-disconnect', { appointmentId, userId });
  });
  useEffect(() => () => sayGoodbye(), []);

  return (
    <Page
      isLoading={isLoading}
      onBack={props.goBack}
      whom={<Avatar user={{ name, profilePicture: avatar, type: 'PRACTITIONER' }} size={40} />}
      title={name}
    >
      <View style={styles.welcome}>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          {'Welcome to the\nWaiting Room'}
        </Text>
        <Animation name="waiting-room" size={[270, 180]} />
      </View>
      <WaitingHints reconnects />
      <View style={styles.buttons}>
        {endSessionBtn && (
          <PrimaryButton look="bad" text="End Session" disabled={sessionEnded} onPress={props.callEnded} />
        )}
        <PrimaryButton look="bad" text="Mark as No Show" onPress={() => setIsNoShowOpen(true)} />
      </View>
      <BottomSheet
        title="Mark Provider as No Show to this appointment?"
        isOpen={isNoShowOpen}
        onClosed={() => setIsNoShowOpen(false)}
        footer={
          <>
            <PrimaryButton look="bad" text="Mark as No Show" isLoading={isLoading} onPress={props.markAsNoShow} />
            <PrimaryButton text="Keep waiting" onPress={() => setIsNoShowOpen(false)} />
          </>
        }
      >
        <Text color="mediumContrast" center>
          Payment for this appointment will be refunded to your wallet if provider didn't show up
        </Text>
      </BottomSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 24, paddingBottom: 24 },
  buttons: { gap: 12, marginTop: 24 },
});
