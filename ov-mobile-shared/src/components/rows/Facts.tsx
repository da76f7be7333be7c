import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

/** Short facts in one line, with a dot before each but the first of a line. */
export function Facts({ facts }: { facts: readonly (string | false | null | undefined)[] }) {
  return (
    <View style={styles.clip}>
      <View style={styles.row}>
        {facts.filter(Boolean).map((fact) => (
          <View key={String(fact)} style={styles.fact}>
            <View style={styles.dot} />
            <Text size="note" color="mediumContrast" style={styles.text}>
              {fact}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/** A small line that begins with its sign: how long something takes, how many members there are. */
export function SignedText({ text, ...icon }: Glyph & { text: string }) {
  return (
    <View style={styles.signed}>
      <Icon {...icon} size={16} color="primaryIcon" />
      <Text size="small" color="mediumContrast" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

// The dots of what stands first on a line lie outside, and are cut off.
const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -20 },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: 4, height: 4, marginHorizontal: 8, borderRadius: 2, backgroundColor: colors.neutral100Icon },
  text: { flexShrink: 1 },
  signed: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
