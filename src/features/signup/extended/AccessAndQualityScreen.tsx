import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';
import type { OnboardingParams } from './params';

export function AccessAndQualityScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  return (
    <SignupPage
      picture="onBoarding-6"
      pictureSize={[350, 150]}
      title="We’re excited you’re here. We work hard to give you the best experience possible."
      text={
        'At Orvanta, there are no hidden fees or surprise bills. In fact, if you need some extra help, you can name your price for our services.\n\nThis is only possible because our amazing members believe everyone should have access to great care and contribute extra when they can.'
      }
      footer={
        <PrimaryButton text="Continue" onPress={() => navigation.push(Screens.PROFILE_IMAGE_SCREEN, route.params)} />
      }
    />
  );
}
