import { type ReactNode, type Ref, useState } from 'react';
import { Animated, StyleSheet, type TextInputProps, View } from 'react-native';
import { EMAIL_REGEX } from '../../constants/patterns';
import { colors } from '../../styles/colors';
import { legacyFaces } from '../../styles/text';
import { type InputHandle, useFocus, useLabel } from '../fields/field';
import { Input } from '../fields/Input';
import { Icon } from '../icon/Icon';
import { useFollow } from '../motion/useFollow';
import { Text } from '../text/Text';

type AccountFieldProps = {
  ref?: Ref<InputHandle>;
  label: string;
  /** Takes the label's place while the text is wrong. */
  errorLabel: string;
  /** null: not checked since the text was last changed. */
  hasError: boolean | null;
  kind: 'email' | 'password' | 'new-password';
  value: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
  onSubmitEditing: () => void;
  returnKeyType: TextInputProps['returnKeyType'];
  /** Stands at the end of the line. */
  right?: ReactNode;
  testId?: string;
};

const KINDS = {
  email: { keyboardType: 'email-address', autoComplete: 'email', textContentType: 'emailAddress' },
  password: { secureTextEntry: true, autoComplete: 'current-password', textContentType: 'password' },
  'new-password': { secureTextEntry: true, autoComplete: 'new-password', textContentType: 'newPassword' },
} as const satisfies Record<AccountFieldProps['kind'], TextInputProps>;

/** A text field of the account forms: underlined, its label floating above what is typed. */
export function AccountField({
  label,
  errorLabel,
  hasError,
  kind,
  onBlur,
  right,
  testId,
  value,
  ...input
}: AccountFieldProps) {
  const { hasFocus, reports } = useFocus(onBlur);
  const words = useLabel(hasError && errorLabel);
  const raised = useFollow(hasFocus || value ? 1 : 0, 150);
  return (
    <View style={[styles.field, hasFocus && styles.focused]}>
      <Animated.View
        {...words}
        style={{
          pointerEvents: 'none',
          transform: [{ translateY: raised.interpolate({ inputRange: [0, 1], outputRange: [28, 0] }) }],
        }}
      >
        <Text color={hasError ? 'lightRed' : 'inputPlaceholder'} style={styles.label}>
          {hasError ? errorLabel : label}
        </Text>
      </Animated.View>
      <View style={styles.line}>
        <Input
          {...input}
          {...KINDS[kind]}
          value={value}
          autoCapitalize="none"
          autoCorrect={false}
          submitBehavior="submit"
          {...reports}
          aria-label={hasError ? `${label}, ${errorLabel}` : label}
          testID={testId}
          style={styles.input}
        />
        {hasError !== null && (
          <Icon name={hasError ? 'x-circle' : 'check-circle'} size={20} color={hasError ? 'lightRed' : 'successIcon'} />
        )}
        {right}
      </View>
    </View>
  );
}

/** A text with its check, which runs when the field is left and again when the form is sent. */
export function useCheckedText(isValid: (text: string) => boolean) {
  const [value, setValue] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);
  const check = () => {
    setHasError(!isValid(value));
    return isValid(value);
  };
  const onChangeText = (text: string) => {
    setValue(text);
    setHasError(null);
  };
  return { value, check, field: { value, hasError, onChangeText, onBlur: check } };
}

/** An email address, without what a keyboard puts around it. */
export function useCheckedEmail() {
  const { field, ...email } = useCheckedText((text) => EMAIL_REGEX.test(text));
  return { ...email, field: { ...field, onChangeText: (text: string) => field.onChangeText(text.trim()) } };
}

const styles = StyleSheet.create({
  field: { borderBottomWidth: 1, borderColor: colors.inputBorder },
  focused: { borderColor: colors.blue3 },
  label: { ...legacyFaces.roboto, fontSize: 15, lineHeight: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    ...legacyFaces.roboto,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    padding: 0,
    fontSize: 15,
    color: colors.inputValue,
  },
});
