import type { Money, RewardEntry } from 'ov-mobile-shared/src/api/records';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { FeedbackParams } from '../review';

export type ContributionParams = FeedbackParams & {
  /** The member did not want to give any. */
  feedbackSkipped?: boolean;
  /** Dollars that were given. */
  amount?: Money;
  rewardType?: RewardEntry['type'];
  reference?: RewardEntry['reference'];
  rewardAmount?: number;
  rewardUnit?: string;
};

/** After the contribution comes the feedback, unless there is one or the member did not want to. */
export function goOnToFeedback(navigation: Navigation, params: ContributionParams) {
  if (params.feedbackSkipped || params.appointment.feedback) navigation.replace(Screens.QUIBLY_QUESTION_SCREEN);
  else navigation.replace(Screens.PRIVATE_FEEDBACK_SCREEN, params);
}
