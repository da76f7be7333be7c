/*
 * Lets a member choose an amount by typing or by steps of one, while the parent keeps the amount
 * itself. Typed text is turned into a number and checked before the parent hears of it, and a
 * local copy of the text lives on only as long as it means the parent's amount. Leaving the field
 * drops that copy and lifts an amount that is too small. Button presses are counted so that
 * ReadOut gets a new id with each.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { accents, colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import { typedAmount } from '../choices/typedAmount';
import { Input } from '../fields/Input';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { ReadOut } from '../text/ReadOut';
import { Text } from '../text/Text';

type Amount = number | '';

type AddFundsBoxProps = {
  fundTitle: string;
  /** Dollars, or empty while the member has cleared the field. */
  fundAmount: Amount;
  /**
   * From typing it gets an amount above 0 and up to MOST, or the empty one; on leaving the field,
   * least or 1.
   */
  setCustomAmount: (amount: Amount) => void;
  /**
   * The parent does the adding. It should be by 1, as the box reckons with that when it disables
   * the buttons.
   */
  incrementAmount: () => void;
  decrementAmount: () => void;
  /** A smaller amount is raised to it once the field is left. */
  least?: number;
};

/**
 * In dollars, for typing and for the More button alike.
 */
const MOST = 1000;

/** A typed amount; nothing typed and 0 are the empty one. */
const amountOf = (text: string): Amount => Number(text) || (Number.isNaN(Number(text)) ? Number.NaN : '');

export function AddFundsBox(props: AddFundsBoxProps) {
  const { fundTitle, fundAmount, setCustomAmount, incrementAmount, decrementAmount, least = 0 } = props;
  // What is typed stays as it is while it means the amount: "0." is on its way to "0.5".
  const [typed, setTyped] = useState('');
  // After "1." the parent holds 1, so the text stays. If More then makes it 2, the text no longer
  // matches and "2" is shown.
  const text = amountOf(typed) === fundAmount ? typed : String(fundAmount);

  // The buttons change a field that a screen reader isn't at.
  const [steps, setSteps] = useState(0);
  // Wraps a button's callback and counts the press; typing sets the count back to 0.
  const step = (take: () => void) => () => {
    take();
    setSteps(steps + 1);
  };
  const change = (next: string) => {
    setSteps(0);
    const amount = amountOf(next);
    // NaN fails both comparisons, so "ten" is refused here just like "-5" and "1001". Neither the
    // text nor the amount changes then.
    if (amount !== '' && !(amount > 0 && amount <= MOST))
      return AlertUtil.showErrorMessage(`Input amount should be less than or equal to $${MOST}`);
    // Some texts count as numbers in JavaScript but not as amounts, such as "1e2" or "9.999". They
    // are ignored without a message.
    if (next !== '' && typedAmount(next, '') === '') return;
    setTyped(next);
    setCustomAmount(amount);
  };
  // With a least of 5, a 3 becomes 5. Without one, an empty field becomes 1, but 0.5 stays.
  // Clearing the text also tidies it: "1.50" turns into "1.5".
  const leave = () => {
    setTyped('');
    if (fundAmount === '' || fundAmount < least) setCustomAmount(least || 1);
  };
  // The whole amount has to show: it is large enough at any size of texts.
  const isLong = text.length > 4;
  const look = [styles.amount, isLong && styles.long];
  // 1.5 can still go down to 0.5, but 1 can't go down to 0. An empty amount counts as 0 in both
  // checks, so only More works.
  const canDecrease = Number(fundAmount) - 1 > 0;
  // At 999.5 the button is already off, since a full step would pass MOST.
  const canIncrease = Number(fundAmount) + 1 <= MOST;

  // The input is as wide as its text: "1000" gets 26 × 4 + 8 = 112, and "999.99" in the smaller
  // type 18.5 × 6 + 8 = 119. An empty field keeps the width of one digit, so it can still be
  // tapped.
  return (
    <View style={styles.column}>
      <Text face="manropeMedium" color="mediumContrast" center style={styles.title}>
        {fundTitle}
      </Text>
      <ReadOut id={steps} text={`$${fundAmount}`} />
      <View style={styles.frame}>
        <Step icon="minus" label="Less" disabled={!canDecrease} onPress={step(decrementAmount)} />
        <View style={styles.panel}>
          <Text face="manropeBold" maxFontSizeMultiplier={1} style={look}>
            $
          </Text>
          <Input
            aria-label={fundTitle}
            keyboardType="number-pad"
            value={text}
            onChangeText={change}
            onBlur={leave}
            maxFontSizeMultiplier={1}
            style={[look, styles.input, { width: (isLong ? 18.5 : 26) * Math.max(1, text.length) + 8 }]}
          />
        </View>
        <Step icon="plus" label="More" disabled={!canIncrease} onPress={step(incrementAmount)} />
      </View>
    </View>
  );
}

type StepProps = { icon: 'minus' | 'plus'; label: string; disabled?: boolean; onPress: () => void };

/**
 * The negative margin is on the side facing the panel, and zIndex keeps the button above the
 * panel's edge. The panel's padding of 28 holds the amount clear of the 24 that are covered.
 */
function Step({ icon, label, disabled, onPress }: StepProps) {
  return (
    <Press
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.step, icon === 'minus' ? { marginRight: -24 } : { marginLeft: -24 }]}
    >
      <Icon name={icon} size={28} color={disabled ? 'neutral50Icon' : 'primaryIcon'} />
    </Press>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: 16 },
  frame: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  panel: {
    flexShrink: 1,
    width: 250,
    minHeight: 120,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  amount: { ...mediaTexts.manropeBold, fontSize: 40, lineHeight: 52, letterSpacing: 0, color: colors.highContrast },
  long: { fontSize: 28 },
  input: { flexShrink: 1, maxWidth: 150, minHeight: 60, padding: 0 },
  // Both buttons reach 24 into the panel.
  step: {
    zIndex: 1,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 32,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
});
