/*
 * Ties each chat screen's name to its params and to a loader that imports the screen's module when
 * it is called, not when the table is read.
 */
import type { LiveChatWindowParams } from '../../flows/liveChat';
import type { RouteTable } from '../../services/routing';

export interface ChatScreens {
  CHAT_CONTACT_LIST: object | undefined;
  LIVE_CHAT_WINDOW_SCREEN: LiveChatWindowParams;
  NEW_CHAT_UI_ITEMS_SCREEN: undefined;
}

export const chatRoutes: RouteTable<ChatScreens> = {
  CHAT_CONTACT_LIST: { load: async () => (await import('./ChatListScreen')).ChatListScreen },
  LIVE_CHAT_WINDOW_SCREEN: {
    load: async () => (await import('./LiveChatWindow')).LiveChatWindow,
    // Gives each connection a window of its own, so opening another chat doesn't reuse the one
    // already on the stack.
    getId: ({ params }) => params.connection.connectionId,
  },
  NEW_CHAT_UI_ITEMS_SCREEN: { load: async () => (await import('./NewChatUiItemsScreen')).NewChatUiItemsScreen },
};
