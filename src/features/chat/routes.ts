import type { RouteTable } from '../../services/routing';

export interface ChatScreens {
  CHAT_CONTACT_LIST: object | undefined;
}

export const chatRoutes: RouteTable<ChatScreens> = {
  CHAT_CONTACT_LIST: { load: async () => (await import('./ChatListScreen')).ChatListScreen },
};
