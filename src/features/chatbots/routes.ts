import type { RouteTable } from '../../services/routing';
import type { Connection } from '../../store/connections/types';

export interface ChatbotsScreens {
  CHAT_INSTANCE: { contact: Connection } | undefined;
  CUSTOM_CHAT_VIEW: undefined;
  CHATBOT_LIST_SCREEN: undefined;
  CHATBOT_ACTIVITY_SCREEN: undefined;
}

export const chatbotsRoutes: RouteTable<ChatbotsScreens> = {
  CHAT_INSTANCE: {
    load: async () => (await import('./ChatInstance')).ChatInstance,
    getId: ({ params }) => params?.contact.connectionId,
  },
  CUSTOM_CHAT_VIEW: { load: async () => (await import('./CustomChatViewScreen')).CustomChatViewScreen, locked: true },
  CHATBOT_LIST_SCREEN: { load: async () => (await import('./ChatBotListScreen')).ChatBotListScreen },
  CHATBOT_ACTIVITY_SCREEN: { load: async () => (await import('./ChatBotActivity')).ChatBotActivity },
};
