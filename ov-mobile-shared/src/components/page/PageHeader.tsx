import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { Color } from '../../styles/colors';
import { BackButton } from '../buttons/BackButton';
import { ProgressBars } from '../headers/ProgressBars';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export type PageHeaderProps = {
  /** Shows the back control. */
  onBack?: () => void;
  /** A word beside the back control. */
  backText?: string;
  /** A control in the place of the back control. */
  left?: ReactNode;
  title?: string;
  /** The page has a heading of its own, which a screen reader begins with: the title only says what it belongs to. */
  isPart?: boolean;
  /** Before the title: the face of the person whom a talk is with, 40 wide. */
  whom?: ReactNode;
  /** Makes the title a button: to the profile. */
  onTitle?: () => void;
  /** In place of the title: which step of a few this is, counted from 0. */
  steps?: readonly [index: number, count: number];
  /** Controls at the right end. */
  right?: ReactNode;
};

/** Whether there is anything for the row to hold. */
export const hasHeaderRow = ({ onBack, left, title, steps, right }: PageHeaderProps) =>
  !!(onBack || left || title || steps || right);

const isWeb = Platform.OS === 'web';
/** Phones know no button in a heading: there it is a heading that can be pressed. */
const pressedTitle = isWeb ? undefined : ({ role: 'heading', accessibilityHint: 'Opens details' } as const);

export function PageHeader(props: PageHeaderProps & { color?: Color }) {
  const { onBack, backText, left, title, isPart, whom, onTitle, steps, right, color } = props;
  if (!hasHeaderRow(props)) return null;
  const words = title && (
    <Text
      role={onTitle || isPart ? undefined : 'heading'}
      face="manropeBold"
      size="TextH5"
      center={!whom}
      numberOfLines={whom ? 2 : undefined}
      color={color}
      style={styles.title}
    >
      {title}
    </Text>
  );
  return (
    <View style={styles.row}>
      <View style={[styles.side, styles.left]}>
        {onBack ? <BackButton onPress={onBack} text={backText} color={color} /> : left}
      </View>
      {steps && <ProgressBars inHeader index={steps[0]} totalBars={steps[1]} />}
      {onTitle ? (
        <View role={isWeb ? 'heading' : undefined} style={styles.title}>
          <Press {...pressedTitle} aria-label={title} onPress={onTitle} style={styles.whom}>
            {whom}
            {words}
          </Press>
        </View>
      ) : whom ? (
        <View style={styles.whom}>
          {whom}
          {words}
        </View>
      ) : (
        words
      )}
      <View style={right ? [styles.side, styles.right] : styles.side}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 12, paddingVertical: 4 },
  // Equal without controls at the right: the title stands in the middle.
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 44 },
  left: { alignItems: 'flex-start' },
  right: { flexBasis: 'auto', flexDirection: 'row', justifyContent: 'flex-end' },
  title: { flexShrink: 1 },
  whom: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 8 },
});
