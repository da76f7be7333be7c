import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { Bubble } from '../marks/Bubble';
import { Animation } from '../pictures/Animation';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';
import { useTold } from '../text/useTold';
import { convertSecondsToTimeValue, type WaitingRoomState } from './waitingState';

interface WaitingStatusProps {
  state: WaitingRoomState;
  providerName?: string;
  toStart: number;
  ofGrace: number;
  isLeaving: boolean;
  onLeave: () => void;
}

/** How it stands with the provider who is waited for. */
export function WaitingStatus({ state, providerName = '', toStart, ofGrace, isLeaving, onLeave }: WaitingStatusProps) {
  switch (state) {
    case 'waiting':
    case 'refundProcessed':
      return (
        <View style={styles.status}>
          <Animation name="waiting-room" size={SCENE} />
        </View>
      );
    case 'countdown':
      return (
        <View style={styles.status}>
          <Animation name="waiting-room" size={SCENE} />
          <Text size="lead" color="mediumContrast" center>
            Your appointment starts in
          </Text>
          <TimeLeft seconds={toStart} />
        </View>
      );
    case 'grace':
      return (
        <View style={styles.status}>
          <Picture name="runninglate" size={136} />
          <Title text={`${providerName} is running late.`} />
          <TimeLeft seconds={ofGrace} />
          <Note text="If they do not join after 5 minutes, you will receive a full refund." />
        </View>
      );
    case 'noShowOffer':
      return (
        <View style={styles.status}>
          <Bubble name="credit-card" />
          <Title text={`We apologize that ${providerName} is late.`} />
          <Note text="Please let the care team know that you’re waiting for them. You’ll be refunded if this appointment doesn’t happen." />
          <PrimaryButton look="bad" text="Leave waiting room" isLoading={isLeaving} onPress={onLeave} />
        </View>
      );
    case 'connectionLost':
      return (
        <View style={styles.status}>
          <Picture name="runninglate" size={136} />
          <Title text="Connection lost." />
          <Note text="We’ll automatically reconnect you when your connection improves." />
          <Card>
            <View style={styles.wifi}>
              <Picture name="webcam" size={56} />
              <Text size="note" style={styles.beside}>
                Make sure your wi-fi connection supports video
              </Text>
            </View>
          </Card>
        </View>
      );
  }
}

const SCENE = [270, 180] as const;

function Title({ text }: { text: string }) {
  useTold(text);
  return (
    <Text role="heading" aria-live="polite" face="serifProBold" size="TextH4" center style={styles.title}>
      {text}
    </Text>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text size="note" color="mediumContrast" center style={styles.note}>
    {text}
  </Text>
);

const TimeLeft = ({ seconds }: { seconds: number }) => (
  <Text role="timer" face="manropeBold" size="TextH3" center style={styles.time}>
    {convertSecondsToTimeValue(seconds)}
  </Text>
);

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 8, paddingTop: 16, paddingBottom: 24 },
  title: { maxWidth: 290 },
  note: { maxWidth: 330, marginBottom: 8 },
  time: { letterSpacing: 0, fontVariant: ['tabular-nums'] },
  wifi: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1 },
});
