import type { TelesessionDetails } from '../../flows/session';
import type { RouteTable } from '../../services/routing';
import type { ContributionParams } from './older/contribution';
import type { WaitingRoomParams } from './older/WaitingRoomScreen';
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
  // Older screens
  PUBLIC_FEEDBACK_SCREEN: FeedbackParams;
  POST_SESSION_CONTRIBUTION_SCREEN: ContributionParams;
  COMMUNITY_CONGRATS_SCREEN: ContributionParams;
  REWARD_POINTS_SCREEN: ContributionParams;
  WAITING_ROOM_SCREEN: WaitingRoomParams;
  VIDEO_CALL: TelesessionDetails;
}

export const sessionRoutes: RouteTable<SessionScreens> = {
  TELEHEALTH_WELCOME: { load: async () => (await import('./screens')).TelehealthWelcomeScreen },
  TELE_SESSION_V2: {
    load: async () => (await import('./screens')).TelehealthSessionV2Screen,
    getId: ({ params }) => params.sessionId,
    locked: true,
  },
  COMPLETED_SESSION: { load: async () => (await import('./screens')).CompletedSessionScreen },
  PRIVATE_FEEDBACK_SCREEN: { load: async () => (await import('./screens')).PrivateFeedbackScreen },
  SEND_FEEDBACK_SCREEN: { load: async () => (await import('./screens')).SendFeedbackScreen },
  SESSION_REWARD_SCREEN: { load: async () => (await import('./screens')).SessionRewardScreen },
  QUIBLY_QUESTION_SCREEN: { load: async () => (await import('./screens')).QuiblyQuestionScreen },
  PUBLIC_FEEDBACK_SCREEN: { load: async () => (await import('./screens')).PublicFeedbackScreen },
  POST_SESSION_CONTRIBUTION_SCREEN: {
    load: async () => (await import('./screens')).PostSessionContributionScreen,
  },
  COMMUNITY_CONGRATS_SCREEN: {
    load: async () => (await import('./screens')).CommunityCongratsScreen,
  },
  WAITING_ROOM_SCREEN: { load: async () => (await import('./screens')).WaitingRoomScreen },
  VIDEO_CALL: {
    load: async () => (await import('./screens')).VideoCallScreen,
    getId: ({ params }) => params.sessionId,
    locked: true,
  },
  REWARD_POINTS_SCREEN: { load: async () => (await import('./screens')).RewardPointsScreen },
};
