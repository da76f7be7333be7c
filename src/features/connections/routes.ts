import type { RouteTable } from '../../services/routing';
import type { Member } from '../../store/auth/types';

export interface ConnectionsScreens {
  PENDING_CONNECTIONS_SCREEN: { data?: Member | null } | undefined;
}

export const connectionsRoutes: RouteTable<ConnectionsScreens> = {
  PENDING_CONNECTIONS_SCREEN: {
    load: async () => (await import('./PendingConnectionScreen')).PendingConnectionScreen,
  },
};
