import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { Slider } from './Slider';

type RatingScaleProps = {
  /** The question. */
  label: string;
  min?: number;
  max: number;
  /** Undefined until the member has answered. */
  value: number | undefined;
  lowLabel?: string;
  highLabel?: string;
  onChange: (value: number) => void;
  /** They have a page for themselves: the slider stands at its foot, near the thumb. */
  isAlone?: boolean;
  /** Of the value, in points. */
  size?: number;
};

/** An answer between two words. */
export function RatingScale({
  label,
  min,
  max,
  value,
  lowLabel,
  highLabel,
  onChange,
  isAlone,
  size = 56,
}: RatingScaleProps) {
  return (
    <View style={isAlone && styles.apart}>
      <Text
        aria-hidden
        face="manropeExtraBold"
        color="secondaryIcon"
        center
        style={{ fontSize: size, lineHeight: size * 1.2 }}
      >
        {value ?? '–'}
      </Text>
      <View>
        <Slider label={label} min={min} max={max} value={value} onChange={onChange} />
        <View style={styles.ends}>
          <Text size="captionText" color="mediumContrast" style={styles.end}>
            {lowLabel}
          </Text>
          <Text size="captionText" color="mediumContrast" style={[styles.end, { textAlign: 'right' }]}>
            {highLabel}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { flexGrow: 1, justifyContent: 'space-between', gap: 8 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  end: { flexShrink: 1 },
});
