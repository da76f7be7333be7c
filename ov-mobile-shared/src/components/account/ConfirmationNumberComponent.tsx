import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { VERIFICATION_CODE_TYPE } from '../../constants/session';
import { AlertUtil } from '../../services/AlertUtil';
import { legacyFaces } from '../../styles/text';
import { GradientButton } from '../buttons/GradientButton';
import { Page } from '../page/Page';
import { Text } from '../text/Text';
import type { AccountAuth } from './accountAuth';
import { type ResendContext, type ResendReply, VerificationCodeComponent } from './VerificationCodeComponent';

interface ConfirmationNumberComponentProps {
  auth: AccountAuth;
  verifyCode: (request: { emailOrPhone: string; codeType: string; code: string; userType: string }) => void;
  resendVerificationCode: (context: ResendContext) => Promise<ResendReply>;
  /** Where the code went: to this address, else to the phone number. */
  email?: string;
  phoneNumber?: string;
  codeType: keyof typeof VERIFICATION_CODE_TYPE;
  userType: string;
  /** The form is left by somebody who is not signed in. */
  resetAuth: () => void;
  /** The account is verified: the host goes on. */
  resetAction: () => void;
  clearErrors: () => void;
  backClicked: () => void;
  navigateToPatientOnBoardingScreen: (params: { isOnboarded?: boolean; data: AccountAuth['data'] }) => void;
  navigateToNewPasswordScreen: (params: { email?: string; recoveryCode: string }) => void;
}

/** Confirms an address or a number by the code that was sent to it. */
export function ConfirmationNumberComponent({ auth, userType, ...host }: ConfirmationNumberComponentProps) {
  const [{ email, phoneNumber = '', codeType }] = useState(host);
  const [code, setCode] = useState('');
  const digits = useRef<{ submit: () => void }>(null);
  const emailOrPhone = email || phoneNumber;

  const tell = useEffectEvent(({ isLoading, error, errorMsg, isAuthenticated, codeVerified, data }: AccountAuth) => {
    if (isLoading) return;
    if (error) {
      AlertUtil.showErrorMessage(errorMsg ?? undefined);
      host.clearErrors();
    } else if (codeType === VERIFICATION_CODE_TYPE.ONE_TIME_PASSWORD) {
      if (isAuthenticated) host.navigateToPatientOnBoardingScreen({ isOnboarded: data?.isOnboarded, data });
    } else if (codeVerified && codeType === VERIFICATION_CODE_TYPE.ACCOUNT_VERIFICATION) {
      AlertUtil.showSuccessMessage('Account verified successfully');
      host.resetAction();
    } else if (codeVerified) {
      AlertUtil.showSuccessMessage('Code verification successful');
      host.navigateToNewPasswordScreen({ email, recoveryCode: code });
    }
  });
  useEffect(() => tell(auth), [auth]);

  const leave = useEffectEvent(() => {
    if (!auth.isAuthenticated) host.resetAuth();
  });
  useEffect(() => () => leave(), []);

  const verify = (typed: string) => {
    setCode(typed);
    host.verifyCode({ emailOrPhone, codeType, code: typed, userType });
  };

  return (
    <Page
      onBack={host.backClicked}
      title={email ? 'Confirm Email ' : 'Confirm Number '}
      isLoading={auth.isLoading}
      background="white"
      style={styles.page}
    >
      <Text color="mediumContrast" center style={styles.text}>
        Please enter the 4-digit verification code we sent to your email/number.
      </Text>
      <VerificationCodeComponent
        ref={digits}
        context={{ emailOrPhone, verificationCodeType: codeType }}
        submit={verify}
        resendVerificationCode={host.resendVerificationCode}
      />
      <GradientButton text="Submit" testId="submit-btn" onPress={() => digits.current?.submit()} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  text: { ...legacyFaces.roboto, fontSize: 15, lineHeight: 20, margin: 20 },
});
