import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';

export function EnterEmailScreen({ navigation }: ScreenProps) {
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      title="Please confirm your email, so we can save your progress in the app."
      text="We’ll send you a link to log in securely."
      footer={
        <>
          <PrimaryButton
            text="Continue"
            testId="continue"
            // The next screen stands in the sign-in stack: `navigate` changes over to it.
            onPress={() => navigation.navigate(Screens.PRIVACY_DISCLOSURE_SCREEN)}
          />
          <Text size="captionText" color="mediumContrast" center>
            Your email is confidential and never shared.
          </Text>
        </>
      }
    />
  );
}
