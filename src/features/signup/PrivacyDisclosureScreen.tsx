import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { LinkText } from 'ov-mobile-shared/src/components/text/LinkText';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { PrivacyDrawer } from './PrivacyDrawer';
import { SignupPage } from './parts/SignupPage';

export function PrivacyDisclosureScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const [privacyDrawer, setPrivacyDrawer] = useState(false);
  const goOn = () => navigation.push(Screens.CHOOSE_PATH_SCREEN, route.params);
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="lock"
      title="We always keep your information secure."
      text="We will never share your information without your consent, ever."
      footer={
        <>
          <Text size="captionText" color="mediumContrast" center>
            By clicking continue, you accept the Orvanta Health{' '}
            <LinkText onPress={() => navigation.push(Screens.PRIVACY_POLICY_SCREEN)}>Privacy Policy</LinkText> and{' '}
            <LinkText onPress={() => navigation.push(Screens.TERMS_OF_SERVICE_SCREEN)}>Terms and Conditions.</LinkText>
          </Text>
          <PrimaryButton text="Continue" onPress={goOn} />
          <PrivacyDrawer isOpen={privacyDrawer} onClosed={() => setPrivacyDrawer(false)} onAgreed={goOn} />
        </>
      }
    />
  );
}
