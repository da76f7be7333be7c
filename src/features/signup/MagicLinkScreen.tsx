import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { Email_Input_Error, Email_Input_Label } from 'ov-mobile-shared/src/constants/formLabels';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { EMAIL_REGEX } from '../../services/constants/patterns';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';
import { magicLoginRequest, type SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';
import { useCheckedText } from './parts/useCheckedText';

const useSignIn = connectAuth(({ auth }) => ({ isLoading: auth.isLoading }));

const firstLink = {
  title: 'Please confirm your email,\n so we can save your\nprogress in the app.',
  text: 'We’ll send you a link to log in securely.',
};
const newLink = {
  title: 'This link doesn’t work\nany more.',
  text: 'Please confirm your email, and we’ll send you a new one.',
};

/** Asks for the address to which the sign-in link goes: of a new member, or of one who comes back. */
export function MagicLinkScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const answers = route.params ?? {};
  const { isLoading, loginWithMagic, resetAuth, logout } = useSignIn();
  const { check, field } = useCheckedText(EMAIL_REGEX);

  useEffect(() => {
    splashScreen.hide();
    resetAuth();
  }, [resetAuth]);

  const send = () => {
    Keyboard.dismiss();
    if (!check()) return AlertUtil.showErrorMessage('Invalid email address');
    loginWithMagic({ request: magicLoginRequest(answers, field.value) }, ({ kind }) => {
      if (kind !== 'done') return;
      if (answers.suicidal) navigation.replace(Screens.EMERGENCY_SERVICE_SCREEN);
      else navigation.push(Screens.SENT_MAGIC_LINK_SCREEN, { ...answers, email: field.value });
    });
  };

  /** Whoever was signed in before is somebody else. Without that member's token the welcome screen stays. */
  const startAnew = () => {
    logout();
    navigation.reset({ routes: [{ name: Screens.WELCOME_SCREEN }] });
  };

  return (
    <SignupPage
      onBack={answers.screenRef === 'EnterName' ? () => navigation.goBack() : undefined}
      isLoading={isLoading}
      {...(answers.isLinkRefused ? newLink : firstLink)}
      footer={
        <>
          <FloatingInputField
            labelText={Email_Input_Label}
            labelErrorText={Email_Input_Error}
            inputIconType="SimpleLineIcons"
            inputIconName="envelope"
            keyboardType="email-address"
            returnKeyType="send"
            {...field}
            submitEditing={send}
          />
          <PrimaryButton text="Confirm Email" onPress={send} />
          {!answers.nickname && <TextLink text="I don't have an account." onPress={startAnew} />}
          <Text size="captionText" color="mediumContrast" center>
            Your email is confidential and never shared.
          </Text>
        </>
      }
    />
  );
}
