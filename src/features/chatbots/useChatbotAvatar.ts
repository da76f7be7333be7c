/*
 * Gives a chatbot's avatar its user object, reading the connections in the store at render so that
 * a newer picture there wins over the one passed in.
 */
import type { AvatarProps } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { connectChat } from '../../store/chat/connector';
import type { Connection } from '../../store/connections/types';

const useConnections = connectChat(({ connections: { activeConnections, pastConnections } }) => ({
  activeConnections,
  pastConnections,
}));

/** The chatbot's face, as the connections have it by now. */
export function useChatbotAvatar(contact: Connection | undefined): AvatarProps['user'] {
  const { activeConnections, pastConnections } = useConnections();
  const pictureIn = (connections: Connection[]) =>
    connections.find(({ connectionId }) => connectionId === contact?.connectionId)?.profilePicture;
  // An empty picture counts as missing here: an active '' and a past 'b.png' give 'b.png'.
  const profilePicture = pictureIn(activeConnections) || pictureIn(pastConnections) || contact?.profilePicture;
  return { type: 'CHAT_BOT', name: contact?.name, profilePicture };
}
