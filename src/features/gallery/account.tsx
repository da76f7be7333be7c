import { AccountRecoveryComponent } from 'ov-mobile-shared/src/components/account/AccountRecoveryComponent';
import type { AccountAuth } from 'ov-mobile-shared/src/components/account/accountAuth';
import { ConfirmationNumberComponent } from 'ov-mobile-shared/src/components/account/ConfirmationNumberComponent';
import { LoginComponent } from 'ov-mobile-shared/src/components/account/LoginComponent';
import { NewPasswordComponent } from 'ov-mobile-shared/src/components/account/NewPasswordComponent';
import { ChangePasswordComponent } from 'ov-mobile-shared/src/components/settings/ChangePasswordComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

const say = (what: string) => () => AlertUtil.showSuccessMessage(what);
const prompt = { isSupported: async () => {}, authenticate: async () => {} };

const login = {
  login: ({ emailOrPhone }: { emailOrPhone: string }) => AlertUtil.showSuccessMessage(`Log in ${emailOrPhone}`),
  TouchID: prompt,
  verifyBiometricsLogin: say('Recognised'),
  resetCredentials: say('Reset'),
  forgotPasswordClicked: say('Forgot password'),
  phoneLoginClicked: say('Phone'),
  magicLinkClicked: say('Magic link'),
  signupClicked: say('Register'),
};
const host = {
  userType: 'PATIENT',
  clearErrors: () => {},
  resetAuth: () => {},
  resetAction: () => {},
  backClicked: say('Back'),
};

export function AccountPage() {
  const [auth, setAuth] = useState<AccountAuth>({});
  return (
    <>
      <Form name="LoginComponent">
        <LoginComponent {...login} userType="PATIENT" biometryType="FaceID" biometryEnabled />
      </Form>
      <Form name="for providers, with a finger that is not set up">
        <LoginComponent {...login} userType="PRACTITIONER" isProviderApp biometryType="Fingerprint" />
      </Form>
      <Form name="AccountRecoveryComponent">
        <AccountRecoveryComponent onSubmit={say('Sent')} onBackPressed={say('Back')} />
      </Form>
      <Form name="while it waits">
        <AccountRecoveryComponent isLoading onSubmit={say('Sent')} onBackPressed={say('Back')} />
      </Form>
      <Form name="ConfirmationNumberComponent, wrong with 0000 alone">
        <ConfirmationNumberComponent
          {...host}
          auth={auth}
          codeType="ACCOUNT_VERIFICATION"
          email="alex@example.com"
          verifyCode={({ code }) =>
            setAuth(code === '0000' ? { error: true, errorMsg: 'Wrong code' } : { codeVerified: true })
          }
          resendVerificationCode={async () => ({ successMessage: 'Sent again' })}
          navigateToPatientOnBoardingScreen={say('Signed in')}
          navigateToNewPasswordScreen={say('New password')}
        />
      </Form>
      <Form name="NewPasswordComponent">
        <NewPasswordComponent
          {...host}
          auth={{}}
          email="alex@example.com"
          recoveryCode="1234"
          updatePassword={say('Set')}
        />
      </Form>
      <Form name="ChangePasswordComponent">
        <ChangePasswordComponent backClicked={say('Back')} changePassword={say('Changed')} />
      </Form>
    </>
  );
}

/** These forms take a whole screen. */
function Form({ name, children }: { name: string; children: ReactNode }) {
  return (
    <Sample name={name}>
      <View style={{ height: 640, borderWidth: 1, borderColor: colors.borderColor }}>{children}</View>
    </Sample>
  );
}
