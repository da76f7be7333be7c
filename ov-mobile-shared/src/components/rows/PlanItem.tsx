import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { Card } from '../cards/Card';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type PlanItemProps = {
  title: string;
  /** How it stands, in words; the strip at the left edge has its colour. */
  status?: string;
  /** After the status: what it brings. */
  reward?: string;
  color?: Color;
  /** Of the words, where the strip's colour is too pale for them. */
  textColor?: Color;
  onPress?: () => void;
  /** At the end: a button of its own, often a `Sign`. */
  button?: ReactNode;
  testId?: string;
};

/** Something that the member has planned, or may plan. */
export function PlanItem(props: PlanItemProps) {
  const { title, status, reward, color = 'neutral50Icon', textColor = 'mediumContrast' } = props;
  const words = (
    <>
      {(status || reward) && (
        <View style={styles.status}>
          {status && (
            <Text face="manropeBold" size="small" color={textColor}>
              {status}
            </Text>
          )}
          {reward && (
            <Text size="small" color="lowContrast">
              {reward}
            </Text>
          )}
        </View>
      )}
      <Text face="manropeBold" size="entryTitle">
        {title}
      </Text>
    </>
  );
  return (
    <Card flush>
      <View style={styles.row}>
        <View style={[styles.strip, { backgroundColor: colorOf(color) }]} />
        {props.onPress ? (
          <Press testId={props.testId} onPress={props.onPress} style={styles.words}>
            {words}
          </Press>
        ) : (
          <View testID={props.testId} style={styles.words}>
            {words}
          </View>
        )}
        {props.button}
      </View>
    </Card>
  );
}

const signs = {
  add: { icon: 'plus', color: 'successText' },
  remove: { icon: 'minus', color: 'errorText' },
} as const;

/** Says that a press adds or removes something, or that it is chosen. With `onPress` it is that button. */
export function Sign({
  kind,
  label,
  onPress,
}: {
  kind: 'add' | 'remove' | 'chosen';
  label: string;
  onPress?: () => void;
}) {
  const sign =
    kind === 'chosen' ? (
      <Icon name="check" size={26} color="successText" />
    ) : (
      <View style={[styles.sign, { backgroundColor: colorOf(signs[kind].color) }]}>
        <Icon name={signs[kind].icon} size={16} color="white" />
      </View>
    );
  return onPress ? (
    <Press aria-label={label} onPress={onPress} style={styles.touch}>
      {sign}
    </Press>
  ) : (
    <View accessible role="img" aria-label={label} style={styles.touch}>
      {sign}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  strip: { width: 4, height: 40, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
  words: { flex: 1, paddingLeft: 8, paddingVertical: 14 },
  status: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  sign: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
