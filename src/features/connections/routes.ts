import type { RouteTable } from '../../services/routing';
import type { Member } from '../../store/auth/types';
import type { ProviderDetailParams } from './provider/ProviderDetailScreen';

export interface ConnectionsScreens {
  PENDING_CONNECTIONS_SCREEN: { data?: Member | null } | undefined;
  PROVIDER_DETAIL_SCREEN: ProviderDetailParams | undefined;
}

export const connectionsRoutes: RouteTable<ConnectionsScreens> = {
  PENDING_CONNECTIONS_SCREEN: {
    load: async () => (await import('./PendingConnectionScreen')).PendingConnectionScreen,
  },
  PROVIDER_DETAIL_SCREEN: {
    load: async () => (await import('./provider/ProviderDetailScreen')).ProviderDetailScreen,
  },
};
