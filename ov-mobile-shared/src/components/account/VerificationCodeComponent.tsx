import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ErrorResponse } from '../../api/reply';
import { RESEND_CODE_TIMEOUT } from '../../constants/session';
import { AlertUtil } from '../../services/AlertUtil';
import { accents, colors } from '../../styles/colors';
import { legacyFaces } from '../../styles/text';
import type { InputHandle } from '../fields/field';
import { Input } from '../fields/Input';
import { Countdown } from '../marks/Countdown';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export interface ResendContext {
  emailOrPhone: string;
  verificationCodeType: string;
}
export type ResendReply = ErrorResponse | { status?: number; message?: string; successMessage?: string };

interface VerificationCodeComponentProps {
  /** Lets the owner's button hand the code in. */
  ref?: Ref<{ submit: () => void }>;
  context: ResendContext;
  submit: (code: string) => void;
  resendVerificationCode: (context: ResendContext) => Promise<ResendReply>;
}

const EMPTY = ['', '', '', ''];
const endOfPause = () => Date.now() + Number(RESEND_CODE_TIMEOUT) * 1000;

/** Four fields for the four digits of a code, and a way to have it sent again. */
export function VerificationCodeComponent({
  ref,
  context,
  submit,
  resendVerificationCode,
}: VerificationCodeComponentProps) {
  const [digits, setDigits] = useState(EMPTY);
  const [focused, setFocused] = useState<number>();
  /** Until then no other code can be asked for. */
  const [pause, setPause] = useState<number | undefined>(endOfPause);
  const inputs = useRef<(InputHandle | null)[]>([]);

  const handIn = () => {
    if (digits.includes('')) AlertUtil.showErrorMessage('Please enter 4 digit code');
    else submit(digits.join(''));
  };
  useImperativeHandle(ref, () => ({ submit: handIn }));

  const put = (place: number, digit: string) =>
    setDigits((all) => all.map((old, index) => (index === place ? digit : old)));

  const write = (index: number, digit: string) => {
    put(index, digit);
    if (digit) inputs.current[index + 1]?.focus();
  };

  const eraseBefore = (index: number) => {
    if (digits[index] || index === 0) return;
    put(index - 1, '');
    inputs.current[index - 1]?.focus();
  };

  const resend = async () => {
    setPause(endOfPause());
    setDigits(EMPTY);
    const reply = await resendVerificationCode(context).catch(() => ({ status: 0, message: undefined }));
    const refusal = refusalIn(reply);
    if (refusal) AlertUtil.showErrorMessage(refusal);
    else AlertUtil.showSuccessMessage(('successMessage' in reply && reply.successMessage) || 'Code sent');
    setPause(refusal ? undefined : endOfPause());
  };

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {digits.map((digit, index) => (
          <Input
            // biome-ignore lint/suspicious/noArrayIndexKey: a field is its place
            key={index}
            ref={(input) => {
              inputs.current[index] = input;
            }}
            value={digit}
            onChangeText={(text) => write(index, text)}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && eraseBefore(index)}
            onSubmitEditing={() => (index === 3 ? handIn() : inputs.current[index + 1]?.focus())}
            onFocus={() => setFocused(index)}
            onBlur={() => setFocused(undefined)}
            submitBehavior="submit"
            returnKeyType={index === 3 ? 'send' : 'next'}
            keyboardType="number-pad"
            maxLength={1}
            aria-label={`Digit ${index + 1} of 4`}
            testID={`input-code-field-${index}`}
            style={[styles.digit, index === focused && styles.focused]}
          />
        ))}
      </View>
      <Press disabled={!!pause} onPress={resend} testId="resend-verification-code-btn" style={styles.resend}>
        <Text color={pause ? 'lowContrast' : 'primaryText'} center style={styles.text}>
          Re-send Code
        </Text>
      </Press>
      {pause && (
        <Countdown
          until={pause}
          text={(seconds) => ` ${seconds} `}
          onEnd={() => setPause(undefined)}
          color="mediumContrast"
          center
          style={styles.text}
        />
      )}
    </View>
  );
}

function refusalIn(reply: ResendReply): string | undefined {
  const SOMETHING = 'Something went wrong, please try later';
  if ('errors' in reply) return reply.errors[0]?.endUserMessage || SOMETHING;
  if (reply.status !== undefined && reply.status !== 200) return reply.message || SOMETHING;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', maxWidth: '85%', gap: 20 },
  digit: {
    ...legacyFaces.roboto,
    flexShrink: 1,
    width: 48,
    height: 75,
    padding: 0,
    fontSize: 36,
    textAlign: 'center',
    color: colors.blueGrey,
    borderBottomWidth: 1,
    borderColor: accents.digitLine,
  },
  focused: { borderColor: colors.blue3 },
  resend: { minHeight: 44, justifyContent: 'center', marginTop: 20, paddingHorizontal: 16 },
  text: { ...legacyFaces.roboto, fontSize: 15, lineHeight: 20 },
});
