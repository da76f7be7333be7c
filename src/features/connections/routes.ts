import type { RouteTable } from '../../services/routing';
import type { Member } from '../../store/auth/types';
import type { ChatbotProfileParams } from './chatbot/ChatbotProfileScreen';
import type { MemberProfileParams } from './MemberProfileScreen';
import type { MatchMakerDetailParams } from './matchmaker/MatchMakerDetailScreen';
import type { ProviderDetailParams } from './provider/ProviderDetailScreen';

export interface ConnectionsScreens {
  PENDING_CONNECTIONS_SCREEN: { data?: Member | null } | undefined;
  CONNECTIONS_SCREEN: object | undefined;
  PROVIDER_DETAIL_SCREEN: ProviderDetailParams | undefined;
  PROVIDER_LIST_SCREEN: object | undefined;
  MATCH_MAKER_DETAIL_SCREEN: MatchMakerDetailParams | undefined;
  MEMBER_PROFILE_SCREEN: MemberProfileParams | undefined;
  CHATBOT_PROFILE: ChatbotProfileParams;
}

export const connectionsRoutes: RouteTable<ConnectionsScreens> = {
  PENDING_CONNECTIONS_SCREEN: {
    load: async () => (await import('./PendingConnectionScreen')).PendingConnectionScreen,
  },
  CONNECTIONS_SCREEN: { load: async () => (await import('./ConnectionScreen')).ConnectionScreen },
  PROVIDER_DETAIL_SCREEN: {
    load: async () => (await import('./provider/ProviderDetailScreen')).ProviderDetailScreen,
  },
  PROVIDER_LIST_SCREEN: { load: async () => (await import('./matchmaker/ProviderListScreen')).ProviderListScreen },
  MATCH_MAKER_DETAIL_SCREEN: {
    load: async () => (await import('./matchmaker/MatchMakerDetailScreen')).MatchMakerDetailScreen,
  },
  MEMBER_PROFILE_SCREEN: { load: async () => (await import('./MemberProfileScreen')).MemberProfileScreen },
  CHATBOT_PROFILE: { load: async () => (await import('./chatbot/ChatbotProfileScreen')).ChatbotProfileScreen },
};
