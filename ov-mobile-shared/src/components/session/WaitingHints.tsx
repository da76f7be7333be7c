import { StyleSheet, View } from 'react-native';
import { Card } from '../cards/Card';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

const hints = {
  reconnecting: {
    name: 'refresh-cw',
    text: 'We’ll automatically connect you to your appointment when they arrive. If you get disconnected, you will be reconnected automatically.',
  },
  tooLong: {
    name: 'message-circle',
    text: 'If it’s taking too long, you may want to leave and reach out to them to see what the issue is.',
  },
  noAppointment: {
    name: 'calendar',
    text: 'If you don’t have an appointment scheduled with them, then you’ll have to do that first.',
  },
  analysis: {
    name: 'file-text',
    text: 'We transcribe and analyze sessions to help provide excellent care. You can turn this off anytime in your settings.',
  },
} satisfies Record<string, Glyph & { text: string }>;

interface WaitingHintsProps {
  /** Somebody who was in the session comes back to it by himself. */
  reconnects?: boolean;
  isAnalysed?: boolean;
}

/** What helps somebody who waits for a session. */
export function WaitingHints({ reconnects = false, isAnalysed = false }: WaitingHintsProps) {
  const shown = [
    reconnects && hints.reconnecting,
    hints.tooLong,
    hints.noAppointment,
    isAnalysed && hints.analysis,
  ].filter((hint) => hint !== false);
  return (
    <Card look="quiet">
      <View role="list" style={styles.list}>
        {shown.map(({ text, ...icon }) => (
          <View key={text} role="listitem" style={styles.hint}>
            <Icon {...icon} size={20} color="neutral100Icon" />
            <Text size="note" style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  hint: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
