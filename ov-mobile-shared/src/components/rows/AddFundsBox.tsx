import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { mediaTexts } from '../../styles/text';
import { Input } from '../fields/Input';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type Amount = number | '';

type AddFundsBoxProps = {
  fundTitle: string;
  /** Dollars, or empty while the member has cleared the field. */
  fundAmount: Amount;
  setCustomAmount: (amount: Amount) => void;
  incrementAmount: () => void;
  decrementAmount: () => void;
};

const MOST = 1000;

/** A typed amount; nothing typed and 0 are the empty one. */
const amountOf = (text: string): Amount => Number(text) || (Number.isNaN(Number(text)) ? Number.NaN : '');

export function AddFundsBox(props: AddFundsBoxProps) {
  const { fundTitle, fundAmount, setCustomAmount, incrementAmount, decrementAmount } = props;
  // What is typed stays as it is while it means the amount: "0." is on its way to "0.5".
  const [typed, setTyped] = useState('');
  const text = amountOf(typed) === fundAmount ? typed : String(fundAmount);

  const change = (next: string) => {
    const amount = amountOf(next);
    if (amount !== '' && !(amount > 0 && amount <= MOST))
      return AlertUtil.showErrorMessage(`Input amount should be less than or equal to $${MOST}`);
    setTyped(next);
    setCustomAmount(amount);
  };
  const leave = () => {
    setTyped('');
    if (fundAmount === '') setCustomAmount(1);
  };
  const canDecrease = Number(fundAmount) - 1 > 0;

  return (
    <View style={styles.column}>
      <Text face="manropeMedium" color="mediumContrast" center style={styles.title}>
        {fundTitle}
      </Text>
      <View style={styles.frame}>
        <View style={[common.shadowBox, styles.box]}>
          <View style={styles.panel}>
            <Text size="TextH1">$</Text>
            <Input
              aria-label={fundTitle}
              keyboardType="number-pad"
              value={text}
              onChangeText={change}
              onBlur={leave}
              style={[styles.input, { width: 24 * Math.max(1, text.length) + 8 }]}
            />
          </View>
        </View>
        <Step icon="minus" label="Less" disabled={!canDecrease} onPress={decrementAmount} />
        <Step icon="plus" label="More" onPress={incrementAmount} />
      </View>
    </View>
  );
}

type StepProps = { icon: 'minus' | 'plus'; label: string; disabled?: boolean; onPress: () => void };

function Step({ icon, label, disabled, onPress }: StepProps) {
  return (
    <Press
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.step, icon === 'minus' ? { left: 0 } : { right: 0 }]}
    >
      <Icon name={icon} size={28} color={disabled ? 'neutral50Icon' : 'primaryIcon'} />
    </Press>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: 16 },
  // The buttons stand 40 outside the box.
  frame: { width: '100%', maxWidth: 330, paddingHorizontal: 40 },
  box: { minHeight: 150, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.highContrastBG,
    backgroundColor: colors.white,
  },
  input: {
    ...mediaTexts.manropeRegular,
    ...mediaTexts.TextH1,
    maxWidth: 130,
    height: Platform.OS === 'ios' ? 34 : 60,
    padding: 0,
    color: colors.highContrast,
    textAlign: 'center',
  },
  step: {
    position: 'absolute',
    top: 43,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.primaryColorBG,
  },
});
