import type { RouteTable } from '../../services/routing';
import type { RewardParams } from './onboarding/KelvoRewardPointScreen';
import type { PartParams, QuestionsParams } from './questions/useCourse';

export interface KelvoScreens {
  KELVO_ON_BOARDING_PROGRESS_SCREEN: undefined;
  KELVO_TYPE_HOME_SCREEN: PartParams;
  KELVO_QUESTIONS_SCREEN: QuestionsParams;
  KELVO_REWARD_POINT_SCREEN: RewardParams;
}

export const kelvoRoutes: RouteTable<KelvoScreens> = {
  KELVO_ON_BOARDING_PROGRESS_SCREEN: {
    load: async () => (await import('./onboarding/KelvoOnBoardingProgressScreen')).KelvoOnBoardingProgressScreen,
  },
  KELVO_TYPE_HOME_SCREEN: {
    load: async () => (await import('./onboarding/KelvoTypeHomeScreen')).KelvoTypeHomeScreen,
  },
  KELVO_QUESTIONS_SCREEN: {
    load: async () => (await import('./questions/KelvoQuestionsScreen')).KelvoQuestionsScreen,
    locked: true,
  },
  KELVO_REWARD_POINT_SCREEN: {
    load: async () => (await import('./onboarding/KelvoRewardPointScreen')).KelvoRewardPointScreen,
    locked: true,
  },
};
