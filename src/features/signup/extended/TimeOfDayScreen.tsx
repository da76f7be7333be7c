/*
 * Asks at which times of day the member plans to use the services, and adds the answer to the
 * params.
 */
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { Question } from './Question';
import { toChoices } from './useSystemConfig';

/**
 * The choices come from the configuration carried in the params, not from a request made here.
 * That is why there is neither a loading state nor a retry.
 */
export function TimeOfDayScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  return (
    <Question
      onBack={() => navigation.goBack()}
      picture="time-day"
      title="When do you plan on using Orvanta Health services?"
      text="Let us know how we can best fit into your life. Select all that apply:"
      choices={toChoices(route.params?.systemConfig?.usageTimePlan)}
      onContinue={(usageTimePlan) =>
        navigation.push(Screens.SIGNUP_NOTIFICATION_SCREEN, { ...route.params, usageTimePlan })
      }
    />
  );
}
