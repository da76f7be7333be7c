import type { TelesessionDetails } from '../../flows/session';
import type { RouteTable } from '../../services/routing';
import type { CompletedSessionParams, FeedbackParams } from './review';
import type { SessionRewardParams } from './SessionRewardScreen';
import type { TelesessionParams } from './TelehealthWelcomeScreen';

export interface SessionScreens {
  TELEHEALTH_WELCOME: TelesessionParams | undefined;
  TELE_SESSION_V2: TelesessionDetails;
  COMPLETED_SESSION: CompletedSessionParams;
  PRIVATE_FEEDBACK_SCREEN: FeedbackParams;
  SEND_FEEDBACK_SCREEN: FeedbackParams;
  SESSION_REWARD_SCREEN: SessionRewardParams;
  QUIBLY_QUESTION_SCREEN: undefined;
}

export const sessionRoutes: RouteTable<SessionScreens> = {
  TELEHEALTH_WELCOME: { load: async () => (await import('./TelehealthWelcomeScreen')).TelehealthWelcomeScreen },
  TELE_SESSION_V2: {
    load: async () => (await import('./TelehealthSessionV2Screen')).TelehealthSessionV2Screen,
    locked: true,
  },
  COMPLETED_SESSION: { load: async () => (await import('./CompletedSessionScreen')).CompletedSessionScreen },
  PRIVATE_FEEDBACK_SCREEN: { load: async () => (await import('./PrivateFeedbackScreen')).PrivateFeedbackScreen },
  SEND_FEEDBACK_SCREEN: { load: async () => (await import('./SendFeedbackScreen')).SendFeedbackScreen },
  SESSION_REWARD_SCREEN: { load: async () => (await import('./SessionRewardScreen')).SessionRewardScreen },
  QUIBLY_QUESTION_SCREEN: { load: async () => (await import('./QuiblyQuestionScreen')).QuiblyQuestionScreen },
};
