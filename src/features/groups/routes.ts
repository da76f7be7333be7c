import type { Id, Money } from 'ov-mobile-shared/src/api/records';
import type { RouteTable } from '../../services/routing';
import type { AddMembersParams } from './AddMembersScreen';
import type { AllGroupsParams } from './AllGroupsScreen';
import type { CallParams } from './callPartner';
import type { CommunityPaymentParams } from './contributions/CommunityPaymentScreen';
import type { GroupGiftParams } from './contributions/GroupContributionScreen';
import type { OfferParams } from './contributions/offer';
import type { GroupDetailParams } from './GroupDetailScreen';

export interface GroupsScreens {
  ALL_GROUPS_SCREEN: AllGroupsParams;
  GROUP_DETAIL_SCREEN: GroupDetailParams;
  NEW_GROUP_DETAILS_SCREEN: { channelUrl: Id };
  GROUP_ACTIVITY_SCREEN: undefined;
  GROUP_RULES_ACCEPT_SCREEN: CallParams;
  GROUP_CALL_SCREEN: CallParams;
  CREATE_GROUP_SCREEN: undefined;
  ADD_MEMBERS_SCREEN: AddMembersParams;
  // Contributions
  GROUP_DONATION_SCREEN: CallParams;
  GROUP_CONTRIBUTION_SCREEN: GroupGiftParams;
  GROUP_REWARD_POINTS_SCREEN: GroupGiftParams;
  GROUP_PAY_IT_FORWARD_SCREEN: { customAmount: Money };
  NEW_GROUP_CONTRIBUTION_SCREEN: undefined;
  NEW_CONTRIBUTION_DONE_SCREEN: undefined;
  ON_BOARDING_CONTRIBUTION_SCREEN: OfferParams;
  MY_CONTRIBUTION_SCREEN: undefined;
  SUBSCRIPTION_REQUIRED_SCREEN: OfferParams | undefined;
  COMMUNITY_PAYMENT_SCREEN: CommunityPaymentParams;
}

export const groupsRoutes: RouteTable<GroupsScreens> = {
  ALL_GROUPS_SCREEN: { load: async () => (await import('./AllGroupsScreen')).AllGroupsScreen },
  GROUP_DETAIL_SCREEN: {
    load: async () => (await import('./GroupDetailScreen')).GroupDetailScreen,
    getId: ({ params }) => params.channelUrl,
  },
  NEW_GROUP_DETAILS_SCREEN: { load: async () => (await import('./NewGroupDetailsScreen')).NewGroupDetailsScreen },
  GROUP_ACTIVITY_SCREEN: { load: async () => (await import('./GroupActivityScreen')).GroupActivityScreen },
  GROUP_RULES_ACCEPT_SCREEN: { load: async () => (await import('./GroupRulesAcceptScreen')).GroupRulesAcceptScreen },
  GROUP_CALL_SCREEN: {
    load: async () => (await import('./GroupCallScreen')).GroupCallScreen,
    getId: ({ params }) => params.connection?.channelUrl || params.connection?.connectionId,
    locked: true,
  },
  CREATE_GROUP_SCREEN: { load: async () => (await import('./CreateGroupScreen')).CreateGroupScreen },
  ADD_MEMBERS_SCREEN: { load: async () => (await import('./AddMembersScreen')).AddMembersScreen },
  GROUP_DONATION_SCREEN: {
    load: async () => (await import('./contributions/GroupDonationScreen')).GroupDonationScreen,
  },
  GROUP_CONTRIBUTION_SCREEN: {
    load: async () => (await import('./contributions/GroupContributionScreen')).GroupContributionScreen,
  },
  GROUP_REWARD_POINTS_SCREEN: {
    load: async () => (await import('./contributions/GroupRewardPointsScreen')).GroupRewardPointsScreen,
  },
  GROUP_PAY_IT_FORWARD_SCREEN: {
    load: async () => (await import('./contributions/GroupPayItForwardScreen')).GroupPayItForwardScreen,
  },
  NEW_GROUP_CONTRIBUTION_SCREEN: {
    load: async () => (await import('./contributions/NewGroupContributionScreen')).NewGroupContributionScreen,
  },
  NEW_CONTRIBUTION_DONE_SCREEN: {
    load: async () => (await import('./contributions/NewContributionDoneScreen')).NewContributionDoneScreen,
  },
  ON_BOARDING_CONTRIBUTION_SCREEN: {
    load: async () => (await import('./contributions/OnBoardingContributionScreen')).OnBoardingContributionScreen,
  },
  MY_CONTRIBUTION_SCREEN: {
    load: async () => (await import('./contributions/MyContributionScreen')).MyContributionScreen,
  },
  SUBSCRIPTION_REQUIRED_SCREEN: {
    load: async () => (await import('./contributions/SubscriptionRequiredScreen')).SubscriptionRequiredScreen,
  },
  COMMUNITY_PAYMENT_SCREEN: {
    load: async () => (await import('./contributions/CommunityPaymentScreen')).CommunityPaymentScreen,
  },
};
