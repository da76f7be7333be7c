import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { pick } from './pick';

/** How wide a way to pay is. */
export const WIDE_PICK = 132;

type PickProps = {
  /** "24", "$10"; of a way to pay the line below its name. */
  title?: string;
  text?: string;
  /** A way to pay: larger, its name first. */
  wide?: boolean;
  /** Before the title of a wide one: an icon, the picture of a card. */
  sign?: ReactNode;
  isChosen: boolean;
  onPress: () => void;
  tone?: 'blue' | 'pink';
  disabled?: boolean;
  testId?: string;
  style?: StyleProp<ViewStyle>;
};

/** An amount, a way to pay: a small answer in a row. The row has the role `radiogroup`. */
export function Pick(props: PickProps) {
  const { title, text, wide = false, sign, isChosen, onPress, tone = 'blue', disabled, testId, style } = props;
  const ink = isChosen ? (tone === 'blue' ? 'primaryText' : 'darkerPink') : disabled ? 'lowContrast' : undefined;
  const large = title && (
    <Text face="manropeBold" size={wide ? 'note' : 'TextH4'} color={ink}>
      {title}
    </Text>
  );
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      disabled={disabled}
      testId={testId}
      onPress={onPress}
      style={[pick.tile, wide && styles.wide, disabled && pick.off, isChosen && pick[tone], style]}
    >
      {!wide && large}
      {text && (
        <Text
          face={wide ? 'manropeMedium' : undefined}
          size={wide ? 'note' : 'small'}
          color={ink ?? (wide ? undefined : 'mediumContrast')}
        >
          {text}
        </Text>
      )}
      {wide && (
        <View style={styles.last}>
          {sign}
          {large}
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  wide: {
    width: WIDE_PICK,
    minHeight: 104,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  last: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
});
