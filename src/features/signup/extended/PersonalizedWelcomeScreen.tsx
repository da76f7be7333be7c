/*
 * Greets the member and leads to the choice of goals, passing the earlier answers on untouched.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { SignupPage } from '../parts/SignupPage';

export function PersonalizedWelcomeScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  // Params can be undefined, and so can the nickname. With "Sam" the title starts "Welcome, Sam!",
  // without one just "Welcome!", since the comma is part of the optional piece.
  const nickname = route.params?.nickname;
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="onBoarding-4"
      pictureSize={[350, 248]}
      title={`Welcome${nickname ? `, ${nickname}` : ''}!\nWe want to help you reach your goals.`}
      text="We’ve helped hundreds of people through personalized clinical and virtual care. We’re going to ask you a few questions to get started."
      footer={
        <PrimaryButton text="Continue" onPress={() => navigation.push(Screens.SELECT_GOALS_SCREEN, route.params)} />
      }
    />
  );
}
