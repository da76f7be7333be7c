/*
 * Tells the member that a real person will be there for them, and leads on to the exclusion
 * criteria. It asks nothing and adds nothing: the answers so far are copied into a new object,
 * which is simply empty when the screen was opened without params.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { SignupPage } from '../parts/SignupPage';

export function RealPersonScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="onBoarding-3"
      pictureSize={[350, 249]}
      title="You’ll be connected to a real person in the app."
      text="Your matchmaker is here to support and guide you. Reach out with any questions, if that’s your style."
      footer={
        <PrimaryButton
          text="Continue"
          onPress={() => navigation.push(Screens.EXCLUSION_CRITERIA_SCREEN, { ...route.params })}
        />
      }
    />
  );
}
