import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';
import type { OnboardingParams } from './params';

export function DifficultiesScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="onBoarding-2"
      pictureSize={[342, 269]}
      title="Life can be difficult. We’re here to support you when you need it."
      text="Whether you need support for mental health or addiction, or just because things are hard right now, we have the tools to help you reach your goals."
      footer={
        <PrimaryButton
          text="Continue"
          onPress={() => navigation.push(Screens.PROVIDER_INTEREST_SCREEN, route.params)}
        />
      }
    />
  );
}
