import { kelvoTypes } from 'ov-mobile-shared/src/api/examples/kelvoProgramme.ts';
import type { RouteName } from '../src/services/Screens.ts';

const [reward, , , mindAndBody, plan] = kelvoTypes;

const appointment = {
  appointmentId: 'appointment-soon',
  participantId: 'maya',
  participantName: 'Maya Okafor',
  practitionerName: 'Maya Okafor',
  startTime: new Date().toISOString(),
};
const session = {
  appointment,
  sessionId: 'session-join',
  token: 'token',
  encounterId: 'encounter',
  name: 'Maya Okafor',
};

const group = { channelUrl: 'group-sober-sundays', name: 'Sober Sundays' };

/** What the screens get that can't do without it, from the demo member's world. */
export const screenParams: { [Name in RouteName]?: object } = {
  TelehealthSessionV2Screen: session,
  CompletedSessionScreen: session,
  PrivateFeedbackScreen: session,
  SendFeedbackScreen: { ...session, publicFeedback: 'I could finally say it out loud.' },
  SessionRewardScreen: { appointment },
  PublicFeedbackScreen: session,
  PostSessionContributionScreen: session,
  CommunityCongratsScreen: { ...session, amount: 10 },
  RewardPointsScreen: session,
  WaitingRoomScreen: session,
  VideoCall: session,
  chatInstance: { contact: { connectionId: 'all-questions', name: 'All questions', type: 'CHAT_BOT' } },
  LiveChatWindow: {
    connection: {
      connectionId: 'maya-okafor',
      name: 'Maya Okafor',
      type: 'PRACTITIONER',
      channelUrl: 'chat-alex-maya-okafor',
    },
  },
  ProgressReportSeeAllScreen: { section: 'RECENT_ACTIVITY', title: 'Recent Activities', data: [] },
  DCTReportViewScreen: { dctId: 'dct-how-have-you-been' },
  OutcomeDetailScreen: {
    dctId: 'dct-how-have-you-been',
    contextId: 'how-have-you-been-5',
    dctTitle: 'How have you been?',
    score: 5,
    scorable: true,
  },
  TakeAssessmentScreen: { contact: { connectionId: 'all-questions' } },
  ChatbotProfileScreen: { contact: { connectionId: 'all-questions', name: 'All questions', type: 'CHAT_BOT' } },
  ProviderDetailScreen: { provider: { userId: 'maya-okafor', name: 'Maya Okafor', type: 'PRACTITIONER' } },
  MatchMakerDetailScreen: { provider: { userId: 'leila-haddad', name: 'Leila Haddad', type: 'MATCH_MAKER' } },
  MemberProfileScreen: { userId: 'jonah', name: 'Jonah' },
  MyCareTeamScreen: { careTeam: [] },
  ProviderAccessScreen: { providerInfo: { userId: 'priya-raman', name: 'Priya Raman', type: 'PRACTITIONER' } },
  ReviewDetailScreen: { providerInfo: { userId: 'maya-okafor', name: 'Maya Okafor' } },
  KelvoTypeHomeScreen: { kelvoTypeData: reward },
  KelvoQuestionsScreen: { kelvoTypeData: reward },
  KelvoRewardPointScreen: { kelvoTypeData: reward },
  KelvoPlanOnboardingScreen: { kelvoTypeData: plan },
  KelvoScheduleActivityScreen: { selectedActivity: 'Walking' },
  KelvoCheckInActivityScreen: { selectedActivity: 'Walking' },
  KelvoSundayCheckInQuestionsScreen: { kelvoTypeData: mindAndBody },
  GroupDetailScreen: group,
  NewGroupDetailsScreen: group,
  AddMembersScreen: { group: { name: 'Early Birds', file: null } },
  GroupRulesAcceptScreen: { connection: group },
  GroupCallScreen: { connection: group },
  GroupDonationScreen: { connection: group },
  GroupContributionScreen: { groupInfo: group },
  GroupRewardPointsScreen: { groupInfo: group },
  GroupPayItForwardScreen: { customAmount: 2 },
  onBoardingContributionScreen: {},
  SubscriptionRequiredScreen: { manualSubscription: true },
  GenericPaymentScreen: {
    paymentDetails: {
      title: 'Contribution',
      subTitle: 'Confirm & Pay',
      amount: 10,
      paymentType: 'SESSION_POST_PAYMENT',
    },
  },
  SessionCostScreen: session,
};
