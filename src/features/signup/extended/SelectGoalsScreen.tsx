/*
 * Asks for the member's goals, with choices taken from the system configuration, and goes on to
 * the privacy disclosure.
 */
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { Question } from './Question';
import { useSystemConfig } from './useSystemConfig';

export function SelectGoalsScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const { config, isLoading, retry } = useSystemConfig();
  // The fallback to {} keeps the destructuring from throwing when there are no params. The loaded
  // configuration travels along below, so later screens can read it without another request.
  const { nickname, data } = route.params ?? {};
  return (
    <Question
      onBack={() => navigation.goBack()}
      isLoading={isLoading}
      picture="new-select-goals-icon2"
      title="We can help with a lot. Where should we start?"
      text="You can select more than one."
      choices={(config?.onboardingGoals ?? []).map((title) => ({ title }))}
      onRetry={retry}
      // Of all earlier answers only these two go on.
      onContinue={(onboardingGoals) =>
        navigation.push(Screens.PRIVACY_DISCLOSURE_SCREEN, { nickname, onboardingGoals, data, systemConfig: config })
      }
    />
  );
}
