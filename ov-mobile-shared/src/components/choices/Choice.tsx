import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { Folded } from '../cards/Fold';
import { Icon } from '../icon/Icon';
import { useRevealed } from '../page/reveal';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { CheckMark } from './CheckMark';
import { pick } from './pick';

type ChoiceProps = {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** Any number may be chosen; a check box says so. */
  several?: boolean;
  /** In the middle, as the short answers of a `Pair`. */
  center?: boolean;
  tone?: 'blue' | 'pink';
  disabled?: boolean;
  testId?: string;
};

/** An answer. Those that exclude each other stand in a view with the role `radiogroup`; "Yes" and "No" in a `Pair`. */
export function Choice(props: ChoiceProps) {
  const { text, isChosen, onPress, several = false, center, tone = 'blue', disabled, testId } = props;
  const isFolded = useContext(Folded);
  return (
    <Press
      ref={useRevealed(isChosen)}
      role={several ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      disabled={disabled}
      testId={testId}
      onPress={onPress}
      style={[pick.row, styles.choice, isFolded && styles.folded, isChosen && (isFolded ? wide[tone] : pick[tone])]}
    >
      <Text
        face={isChosen ? 'manropeBold' : 'manropeMedium'}
        color={disabled ? 'lowContrast' : isChosen ? inks[tone] : 'highContrast'}
        center={center}
        style={styles.text}
      >
        {text}
      </Text>
      {several ? (
        <CheckMark isOn={isChosen} tone={tone} />
      ) : (
        isFolded && isChosen && <Icon name="check" size={20} color={inks[tone]} />
      )}
    </Press>
  );
}

const inks = { blue: 'primaryText', pink: 'darkerPink' } as const;

// Without an edge of its own the answer gets one inside.
const wide = StyleSheet.create({
  blue: { backgroundColor: colors.primaryColorBG, boxShadow: `inset 0 0 0 2px ${colors.mainBlue}` },
  pink: { backgroundColor: colors.secondaryColorBG, boxShadow: `inset 0 0 0 2px ${colors.mainPink}` },
});

const styles = StyleSheet.create({
  choice: { justifyContent: 'center' },
  folded: { minHeight: 52, borderWidth: 0, borderTopWidth: 1, borderRadius: 0, borderColor: colors.borderColor },
  text: { flexGrow: 1, flexShrink: 1 },
});
