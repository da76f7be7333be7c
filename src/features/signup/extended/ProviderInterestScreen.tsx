/*
 * Asks what the member wants help with first, sends the answer through useOnboarding and goes on
 * to the contribution gate. The page counts as loading both while the choices are fetched and
 * while the answer is being sent.
 */
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useOnboarding } from '../parts/useOnboarding';
import type { OnboardingParams } from './params';
import { Question } from './Question';
import { toChoices, useSystemConfig } from './useSystemConfig';

/** The last question of the longer onboarding: its answer is sent together with the picture. */
export function ProviderInterestScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  const { config, isLoading, retry } = useSystemConfig();
  // The answer is called connectionSuggestion in the request but connectionSuggestions in
  // OnboardingParams, so it is renamed on its way to the next screen.
  const { isOnboarding, onboard } = useOnboarding(({ connectionSuggestion: connectionSuggestions }) =>
    navigation.push(Screens.CONTRIBUTION_GATE_SCREEN, { ...route.params, connectionSuggestions }),
  );
  // Folds missing params, a missing picture and a skipped one into a single null.
  const profileImage = route.params?.profileImage ?? null;

  return (
    <Question
      onBack={() => navigation.goBack()}
      isLoading={isLoading || isOnboarding}
      picture="provider-interest"
      title="Is there something we can help you with right away?"
      text="We can connect you to someone to get you answers fast."
      choices={toChoices(config?.connectionSuggestions)}
      onRetry={retry}
      onContinue={(connectionSuggestion) => onboard({ providerId: null, profileImage, connectionSuggestion })}
    />
  );
}
