import { StyleSheet } from 'react-native';
import { accents, type Color, colorOf, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { useRevealed } from '../page/reveal';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type PressChipProps = { text: string; onPress: () => void; testId?: string } & (
  | {
      isChosen: boolean;
      /** Of the chosen chip. */
      color?: Color;
      /** One of several that exclude each other; they stand in a view with the role `radiogroup`. */
      single?: boolean;
      removes?: undefined;
    }
  /** A press takes it away. */
  | { removes: true; isChosen?: undefined; color?: undefined; single?: undefined }
);

/** A filter or a short answer, to press. */
export function PressChip({ text, onPress, testId, isChosen, color, single, removes }: PressChipProps) {
  return (
    <Press
      ref={useRevealed(isChosen)}
      role={removes ? 'button' : single ? 'radio' : 'checkbox'}
      aria-label={removes && `Remove ${text}`}
      aria-checked={isChosen}
      testId={testId}
      onPress={onPress}
      style={[
        styles.chip,
        isChosen && styles.chosen,
        isChosen && color && { borderColor: colorOf(color), backgroundColor: colorOf(color) },
      ]}
    >
      <Text
        face={isChosen ? 'manropeBold' : 'manropeMedium'}
        size="cardName"
        color={isChosen ? 'white' : 'highContrast'}
        style={styles.text}
      >
        {text}
      </Text>
      {removes && <Icon name="minus-circle" size={18} color="primaryIcon" />}
    </Press>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.mainBlue, backgroundColor: colors.mainBlue },
  text: { flexShrink: 1 },
});
