import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { useSecondsLeft } from '../marks/useSecondsLeft';
import { column } from '../page/column';
import { Text } from '../text/Text';
import { WaitingHints } from './WaitingHints';
import { WaitingStatus } from './WaitingStatus';
import { type AwaitedAppointment, waitingStateOf } from './waitingState';

interface WaitingRoomProps {
  appointment: AwaitedAppointment;
  isAnalysed: boolean;
  isConnected: boolean;
  /** Of the first time. */
  connectedAt?: number;
  isLost: boolean;
  /** The member's own picture, which stands at the right of the title. */
  besidePicture: { width: number; height: number };
  markAsNoShow: () => Promise<boolean>;
  /** The back end knows that nobody came. */
  onLeft: () => void;
}

/** For how long a provider may be late. */
const GRACE = 300_000;

export function WaitingRoom(props: WaitingRoomProps) {
  const { appointment, isAnalysed, isConnected, connectedAt = 0, isLost, besidePicture } = props;
  const [openedAt] = useState(Date.now);
  const start = Date.parse(appointment.startTime ?? '');
  const toStart = useSecondsLeft(start);
  const ofGrace = useSecondsLeft(Math.max(start, openedAt, connectedAt) + GRACE);

  const [report, setReport] = useState<'running' | 'taken'>();
  const leave = async () => {
    if (report === 'running') return;
    if (report !== 'taken') {
      setReport('running');
      const isTaken = await props.markAsNoShow();
      setReport(isTaken ? 'taken' : undefined);
      if (!isTaken) return;
    }
    props.onLeft();
  };

  return (
    <View style={styles.room}>
      <View
        style={[column, styles.welcome, { height: besidePicture.height + 20, paddingRight: besidePicture.width + 16 }]}
      >
        <Text role="heading" face="serifProBold" size="TextH3" maxFontSizeMultiplier={1.4}>
          {'Welcome to\nWaiting Room'}
        </Text>
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={[column, styles.content]}>
        <WaitingStatus
          state={waitingStateOf({ appointment, toStart, ofGrace, isConnected, isLost })}
          providerName={appointment.practitionerName}
          toStart={toStart}
          ofGrace={ofGrace}
          isLeaving={report === 'running'}
          onLeave={() => void leave()}
        />
        <WaitingHints reconnects={isLost} isAnalysed={isAnalysed} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  welcome: { justifyContent: 'center', pointerEvents: 'none' },
  scroll: { flex: 1, backgroundColor: colors.screenBG },
  content: { paddingBottom: 24 },
});
