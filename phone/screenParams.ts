import { kelvoTypes } from 'ov-mobile-shared/src/api/examples/kelvoProgramme.ts';
import type { RouteName } from '../src/services/Screens.ts';

const [reward, , , , plan] = kelvoTypes;

/** What the screens get that can't do without it, from the demo member's world. */
export const screenParams: { [Name in RouteName]?: object } = {
  chatInstance: { contact: { connectionId: 'all-questions', name: 'All questions', type: 'CHAT_BOT' } },
  LiveChatWindow: { connection: { connectionId: 'maya', name: 'Maya Okafor', type: 'PRACTITIONER' } },
  ProgressReportSeeAllScreen: { section: 'RECENT_ACTIVITY', title: 'Recent Activities', data: [] },
  TakeAssessmentScreen: { contact: { connectionId: 'all-questions' } },
  KelvoTypeHomeScreen: { kelvoTypeData: reward },
  KelvoQuestionsScreen: { kelvoTypeData: reward },
  KelvoRewardPointScreen: { kelvoTypeData: reward },
  KelvoPlanOnboardingScreen: { kelvoTypeData: plan },
};
