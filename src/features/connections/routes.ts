import type { RouteTable } from '../../services/routing';
import type { Member } from '../../store/auth/types';
import type { ChatbotProfileParams } from './chatbot/ChatbotProfileScreen';
import type { MemberProfileParams } from './MemberProfileScreen';
import type { CareTeamParams } from './MyCareTeamScreen';
import type { MatchMakerDetailParams } from './matchmaker/MatchMakerDetailScreen';
import type { ProviderAccessParams } from './provider/ProviderAccessScreen';
import type { ProviderDetailParams } from './provider/ProviderDetailScreen';
import type { ReviewDetailParams } from './provider/ReviewDetailScreen';

export interface ConnectionsScreens {
  PENDING_CONNECTIONS_SCREEN: { data?: Member | null } | undefined;
  CONNECTIONS_SCREEN: object | undefined;
  INVITATION: { invitationType?: string } | undefined;
  PROVIDER_DETAIL_SCREEN: ProviderDetailParams | undefined;
  PROVIDER_LIST_SCREEN: object | undefined;
  MATCH_MAKER_DETAIL_SCREEN: MatchMakerDetailParams | undefined;
  MEMBER_PROFILE_SCREEN: MemberProfileParams | undefined;
  CHATBOT_PROFILE: ChatbotProfileParams;
  MY_CARE_TEAM_SCREEN: CareTeamParams;
  PROVIDER_SEARCH: { patient?: object | null } | undefined;
  PROVIDER_ACCESS_SCREEN: ProviderAccessParams;
  REVIEW_DETAIL_SCREEN: ReviewDetailParams;
}

export const connectionsRoutes: RouteTable<ConnectionsScreens> = {
  PENDING_CONNECTIONS_SCREEN: {
    load: async () => (await import('./PendingConnectionScreen')).PendingConnectionScreen,
  },
  CONNECTIONS_SCREEN: { load: async () => (await import('./ConnectionScreen')).ConnectionScreen },
  INVITATION: { load: async () => (await import('./InvitationScreen')).InvitationScreen },
  PROVIDER_DETAIL_SCREEN: {
    load: async () => (await import('./provider/ProviderDetailScreen')).ProviderDetailScreen,
  },
  PROVIDER_LIST_SCREEN: { load: async () => (await import('./matchmaker/ProviderListScreen')).ProviderListScreen },
  MATCH_MAKER_DETAIL_SCREEN: {
    load: async () => (await import('./matchmaker/MatchMakerDetailScreen')).MatchMakerDetailScreen,
  },
  MEMBER_PROFILE_SCREEN: { load: async () => (await import('./MemberProfileScreen')).MemberProfileScreen },
  CHATBOT_PROFILE: { load: async () => (await import('./chatbot/ChatbotProfileScreen')).ChatbotProfileScreen },
  MY_CARE_TEAM_SCREEN: { load: async () => (await import('./MyCareTeamScreen')).MyCareTeamScreen },
  PROVIDER_SEARCH: { load: async () => (await import('./provider/ProviderSearch')).ProviderSearch },
  PROVIDER_ACCESS_SCREEN: {
    load: async () => (await import('./provider/ProviderAccessScreen')).ProviderAccessScreen,
  },
  REVIEW_DETAIL_SCREEN: { load: async () => (await import('./provider/ReviewDetailScreen')).ReviewDetailScreen },
};
