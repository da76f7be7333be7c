import { StyleSheet, View } from 'react-native';
import { accents, type Color, colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';

export type IconButtonProps = Glyph & {
  /** What a press does, for those who can't see the icon. */
  label: string;
  onPress?: () => void;
  size?: number;
  color?: Color;
  /** White and round, to stand on a picture. */
  onPicture?: boolean;
  /** It does something just now: a filter that holds. */
  isActive?: boolean;
  /** Marks it with a dot; the `label` says what is new. */
  hasNews?: boolean;
  disabled?: boolean;
  testId?: string;
};

/** A button without words, as in the header of a page. */
export function IconButton(props: IconButtonProps) {
  const { name, type, label, onPress, onPicture = false, isActive, hasNews, disabled, testId } = props;
  const { size = onPicture ? 22 : 24, color = onPicture ? 'highContrast' : 'primaryIcon' } = props;
  return (
    <Press
      aria-label={label}
      disabled={disabled}
      testId={testId}
      onPress={onPress}
      style={[styles.button, isActive && styles.active, onPicture && styles.white]}
    >
      <Icon {...glyph(name, type)} size={size} color={disabled ? 'neutral50Icon' : color} />
      {hasNews && <View style={styles.news} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  active: { backgroundColor: colors.primaryColorBG },
  white: { ...common.card, borderRadius: 22 },
  news: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 13,
    height: 13,
    borderWidth: 3,
    borderRadius: 7,
    borderColor: colors.white,
    backgroundColor: accents.tabBadge,
  },
});
