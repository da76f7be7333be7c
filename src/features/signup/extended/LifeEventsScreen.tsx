import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { Question } from './Question';
import { toChoices } from './useSystemConfig';

export function LifeEventsScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  return (
    <Question
      onBack={() => navigation.goBack()}
      picture="life-events"
      title="Can you give us more context?"
      text="Please select anything you’re going through right now."
      choices={toChoices(route.params?.systemConfig?.contexts)}
      onContinue={(contexts) => navigation.push(Screens.REAL_PERSON_SCREEN, { ...route.params, contexts })}
    />
  );
}
