/*
 * Prepares a lookup from a message to the name and picture of its sender. sendersOf does the work
 * that all messages share once and returns a function to call per message. Where the picture comes
 * from depends on the chat: the member list, the pictures by user id, or the partner.
 */
import type { GroupDetails, Id, Key } from 'ov-mobile-shared/src/api/records';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { decodeNickname } from 'ov-mobile-shared/src/services/nicknames';
import type { ChatPartner } from '../../flows/liveChat';
import type { LiveChatMessageRecord } from '../../store/chat/liveMessages';

export interface Sender {
  name: string;
  /** A whole address. */
  picture: string;
}
export type FindSender = (message: LiveChatMessageRecord) => Sender;

/** How the senders of a chat are shown. In an anonymous group nothing but the group's own list tells who they are. */
export function sendersOf(
  { type, profilePicture }: Pick<ChatPartner, 'type' | 'profilePicture'>,
  group: GroupDetails | null | undefined,
  pictures: Record<Id, Key>,
): FindSender {
  const members = new Map(group?.groupAnonymous ? group.members?.map((member) => [member.userId, member]) : []);
  return ({ user }) => {
    if (group?.groupAnonymous) {
      // Somebody missing from the list becomes "Anonymous User"; the name in the message itself is
      // not used.
      const member = members.get(user._id);
      return {
        name: member?.name || 'Anonymous User',
        picture: getAvatar({ profilePicture: member?.profilePicture }),
      };
    }
    const name = decodeNickname(user.name);
    if (type === 'CHAT_GROUP') return { name, picture: getAvatar({ profilePicture: pictures[user._id] }) };
    // Outside groups the picture is the partner's, whatever user the message carries.
    return { name, picture: getAvatar({ type, profilePicture }) };
  };
}
