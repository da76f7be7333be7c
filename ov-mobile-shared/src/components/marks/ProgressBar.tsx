import { StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { Text } from '../text/Text';
import { progressOf } from './progress';

type ProgressBarProps = {
  /** From 0 to 100. */
  percent: number;
  /** What goes on, for screen readers; the `text` serves too. */
  label?: string;
  /** Shows the number: at the end of the bar, or below it beside the `text`. */
  hasNumber?: boolean;
  /** Stands below: "1 of 2 Completed". */
  text?: string;
  color?: Color;
  /** Of what is not done yet. */
  track?: Color;
  height?: number;
  /** Without round ends, where it reaches from edge to edge. */
  square?: boolean;
};

export function ProgressBar(props: ProgressBarProps) {
  const { percent, text, label = text, hasNumber, color = 'primaryIcon', height = 8, square } = props;
  const { track = 'highContrastBG' } = props;
  const { value, says } = progressOf(percent, label);
  const borderRadius = square ? 0 : height / 2;
  const number = hasNumber && (
    <Text size="small" color="mediumContrast">
      {Math.round(value)}%
    </Text>
  );
  return (
    <View {...says}>
      <View style={styles.row}>
        <View style={[styles.track, { height, borderRadius, backgroundColor: colorOf(track) }]}>
          <View style={{ width: `${value}%`, height, borderRadius, backgroundColor: colorOf(color) }} />
        </View>
        {!text && number}
      </View>
      {text && (
        <View style={styles.below}>
          <Text face="manropeBold" size="small" style={styles.text}>
            {text}
          </Text>
          {number}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1, overflow: 'hidden' },
  below: { flexDirection: 'row', gap: 12, marginTop: 8 },
  text: { flex: 1 },
});
