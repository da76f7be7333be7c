import type { Id } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { NavigationService } from '../services/NavigationService';
import { type RouteName, Screens } from '../services/Screens';
import { useMember } from '../store/auth/connector';
import type { Member } from '../store/auth/types';
import { connectConnections } from '../store/connections/connector';
import type { Connection } from '../store/connections/types';
import type { Patient } from '../store/profile/types';

/** Somebody to chat with. A notification or a profile knows little more than who it is. */
export type ChatPartner = Partial<Connection> & { connectionId: Id };

export interface LiveChatWindowParams {
  connection: ChatPartner;
  /** For the profile of a provider or matchmaker; made from the connection when it is missing. */
  provider?: Partial<Connection> & { userId?: Id; avatar?: string | null };
  patient?: Member | Patient | null;
  referrer?: RouteName;
  fromNotification?: boolean;
}

const useChatService = connectConnections(({ chat }) => ({ isConnected: chat.sendbirdStatus === 2 }));

const openWindow = (params: LiveChatWindowParams) =>
  NavigationService.navigateTo(Screens.LIVE_CHAT_WINDOW_SCREEN, params);

/**
 * Opens the live chat with a person, the care team or a group; for a group, `groupConnection` makes the record. While
 * the chat service is away the member is told so. `open` is for a screen that has its own way there.
 */
export function useOpenLiveChat(open = openWindow) {
  const member = useMember();
  const { isConnected } = useChatService();
  return (connection: ChatPartner) => {
    if (!isConnected) return AlertUtil.showErrorMessage('Please wait until chat service is connected');
    open({
      connection,
      provider: { ...connection, userId: connection.connectionId },
      patient: member,
      referrer: Screens.TAB_VIEW,
    });
  };
}
