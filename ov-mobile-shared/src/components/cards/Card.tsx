import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { useRevealed } from '../page/reveal';
import { Press, type PressProps } from '../press/Press';

export type CardProps = Omit<PressProps, 'style' | 'children'> & {
  /** An aside is `quiet`; what the app says itself is `tinted`. */
  look?: 'plain' | 'quiet' | 'tinted';
  /** Makes it an answer: one of several that exclude each other, or with the role `checkbox` one of any number. */
  isChosen?: boolean;
  /** Of the chosen card. */
  tone?: 'blue' | 'pink';
  /** Pictures and rows reach the edges. */
  flush?: boolean;
  /** Buttons of its own. In a card that can be pressed they stand here: nobody finds a button inside another one. */
  buttons?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function Card(props: CardProps) {
  const { look = 'plain', isChosen, tone = 'blue', flush = false, buttons, style, children, ...press } = props;
  const content = [styles.content, flush ? styles.flush : styles.padded];
  const answer = isChosen !== undefined && ({ role: 'radio', 'aria-checked': isChosen } as const);
  return (
    <View ref={useRevealed(isChosen)} style={[common.card, styles.card, styles[look], isChosen && styles[tone], style]}>
      {press.onPress ? (
        <Press {...answer} {...press} style={content}>
          {children}
        </Press>
      ) : (
        <View testID={press.testId} style={content}>
          {children}
        </View>
      )}
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%' },
  plain: {},
  quiet: { backgroundColor: colors.highContrastBG, boxShadow: [] },
  tinted: { backgroundColor: colors.primaryColorBG, boxShadow: [] },
  blue: { backgroundColor: colors.primaryColorBG, boxShadow: `inset 0 0 0 2px ${colors.mainBlue}` },
  pink: { backgroundColor: colors.secondaryColorBG, boxShadow: `inset 0 0 0 2px ${colors.mainPink}` },
  // The corners are cut here: cut outside, the shadow would go too.
  content: { flexGrow: 1, borderRadius: 12 },
  flush: { overflow: 'hidden' },
  padded: { gap: 12, padding: 16 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
