import { styles as fieldStyles } from 'ov-mobile-shared/src/components/fields/field';
import { Input, type InputHandle } from 'ov-mobile-shared/src/components/fields/Input';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useTextScale } from 'ov-mobile-shared/src/components/text/useLines';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInputProps, useWindowDimensions, View } from 'react-native';
import { type CardField, type CardFormData, isComplete, isFull, pictureOfNumber, typed } from './CardInputUtilities';

interface CreditCardInputProps {
  card: CardFormData;
  onChange: (card: CardFormData) => void;
}

type Look = TextInputProps & { label: string };

const FIELDS: Record<CardField, Look> = {
  name: {
    label: 'Cardholder Name',
    placeholder: 'Full Name',
    autoComplete: 'cc-name',
    testID: 'cardholder-name-input',
  },
  number: {
    label: 'Card number',
    placeholder: '1234 5678 1234 5678',
    autoComplete: 'cc-number',
    keyboardType: 'number-pad',
    testID: 'number-input',
  },
  expiry: {
    label: 'Expiration',
    placeholder: 'MM/YY',
    autoComplete: 'cc-exp',
    keyboardType: 'number-pad',
    testID: 'expiry-input',
  },
  cvc: {
    label: 'CVC',
    placeholder: 'CVC',
    autoComplete: 'cc-csc',
    keyboardType: 'number-pad',
    secureTextEntry: true,
    textContentType: 'password',
    testID: 'cvc-input',
  },
  postalCode: {
    label: 'Billing zip',
    placeholder: '345678',
    autoComplete: 'postal-code',
    keyboardType: 'number-pad',
    testID: 'postalCode-input',
  },
};
const ORDER = Object.keys(FIELDS) as CardField[];

/** The one form in which a payment card is typed. Its owner keeps what is in it. */
export function CreditCardInput({ card, onChange }: CreditCardInputProps) {
  const inputs = useRef<{ [Field in CardField]?: InputHandle | null }>({});
  const [focused, setFocused] = useState<CardField>();
  const { width } = useWindowDimensions();
  const isNarrow = width < 360;
  // The number needs the whole line: its picture stands above it.
  const isTight = width < 300 * useTextScale();

  const moveOn = (field: CardField) => inputs.current[ORDER[ORDER.indexOf(field) + 1] ?? field]?.focus();
  const change = (field: CardField, text: string) => {
    const values = { ...card.values, [field]: typed(field, text, card) };
    onChange({ valid: ORDER.every((one) => isComplete(one, values)), values });
    if (values[field].length > card.values[field].length && isFull(field, values)) moveOn(field);
  };

  const draw = (field: CardField) => {
    const { label, ...rest } = FIELDS[field];
    const value = card.values[field];
    const isThird = field !== 'name' && field !== 'number';
    const isTyped = focused !== field || (field === 'expiry' && value.length === 5);
    const isWrong = isTyped && value !== '' && !isComplete(field, card.values);
    return (
      <Pressable
        key={field}
        accessible={false}
        tabIndex={-1}
        role="none"
        onPress={() => inputs.current[field]?.focus()}
        style={[
          fieldStyles.card,
          isWrong && fieldStyles.wrong,
          focused === field && fieldStyles.focused,
          isThird && styles.third,
          field === 'cvc' && isNarrow && styles.short,
        ]}
      >
        <View style={[styles.texts, isNarrow && styles.narrow]}>
          <Text
            aria-hidden
            face="manropeBold"
            size="inputLabel"
            maxFontSizeMultiplier={isNarrow ? 1 : isThird ? 1.15 : undefined}
          >
            {label}
          </Text>
          <Input
            {...rest}
            maxFontSizeMultiplier={isThird ? 1.4 : field === 'number' ? 1.6 : undefined} // all of it has to show
            ref={(input) => {
              inputs.current[field] = input;
            }}
            aria-label={isWrong ? `${label}, please check` : label}
            value={value}
            onChangeText={(text) => change(field, text)}
            onFocus={() => setFocused(field)}
            onBlur={() => setFocused((now) => (now === field ? undefined : now))}
            returnKeyType={field === 'postalCode' ? 'done' : 'next'}
            submitBehavior={field === 'postalCode' ? 'blurAndSubmit' : 'submit'}
            onSubmitEditing={() => moveOn(field)}
            autoCorrect={false}
            style={[fieldStyles.input, isWrong && { color: colors.errorText }]}
          />
        </View>
        {field === 'number' && <Brand number={value} isAbove={isTight} />}
      </Pressable>
    );
  };

  return (
    <View style={styles.form}>
      {draw('name')}
      {draw('number')}
      <View style={styles.row}>
        {draw('expiry')}
        {draw('cvc')}
        {draw('postalCode')}
      </View>
    </View>
  );
}

function Brand({ number, isAbove }: { number: string; isAbove: boolean }) {
  const picture = pictureOfNumber(number);
  return (
    <View pointerEvents="none" style={isAbove ? styles.above : styles.brand}>
      {picture ? <Picture name={picture} size={[36, 23]} /> : <Icon name="credit-card" size={24} color="primaryIcon" />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  third: { width: undefined, flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 0 },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0, paddingHorizontal: 12, paddingVertical: 6 },
  narrow: { paddingHorizontal: 7 },
  short: { flexGrow: 0.7 },
  brand: { paddingRight: 16 },
  above: { position: 'absolute', top: 6, right: 8 },
});
