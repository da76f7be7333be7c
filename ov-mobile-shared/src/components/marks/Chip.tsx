import { StyleSheet, View } from 'react-native';
import { colorOf, colors, type Tone, tones } from '../../styles/colors';
import { Text } from '../text/Text';
import { useTextScale } from '../text/useLines';

type ChipProps = {
  text: string;
  /** How something stands: `blue` is new, `good` is settled, `waiting` is open, `bad` has ended, `pink` was missed. */
  tone?: Tone;
  /** Cuts a text that is longer. Larger texts have more room. */
  maxWidth?: number;
  /** White, to stand out on the tinted ground of what is chosen. */
  onTint?: boolean;
};

/** A topic or a state, to read. */
export function Chip({ text, tone = 'plain', maxWidth, onTint = false }: ChipProps) {
  const scale = Math.min(useTextScale(), 1.5);
  return (
    <View
      style={[
        styles.chip,
        {
          maxWidth: maxWidth && maxWidth * scale,
          backgroundColor: onTint ? colors.white : colorOf(tones[tone].ground),
        },
      ]}
    >
      <Text size="small" color={tones[tone].text} numberOfLines={maxWidth && 1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 16 },
});
