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
  /** Between the value and the slider, where they have a page for themselves. */
  gap?: number;
  /** Of the value, in points. */
  size?: number;
};

/** An answer between two words. */
export function RatingScale({ label, min, max, value, lowLabel, highLabel, onChange, gap, size }: RatingScaleProps) {
  return (
    <View style={{ gap }}>
      <Text
        aria-hidden
        face="manropeExtraBold"
        size="TextH1"
        color="secondaryIcon"
        center
        style={!!size && { fontSize: size, lineHeight: size * 1.2, letterSpacing: 0 }}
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
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  end: { flexShrink: 1 },
});
