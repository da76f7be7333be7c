import type { Id, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import * as ChatType from '../chat/actionTypes';
import { type LiveChatMessageRecord, withMessage } from '../chat/liveMessages';
import type { AppAction } from '../core/actions';
import { change, changeContacts, isContact, isPerson, shownText, unread } from './lists';
import type { Connection, ConnectionsState } from './types';

type LastMessage = Pick<SendBirdMessage, 'messageId' | 'messageType' | 'message' | 'createdAt'>;

/** As many messages as a chat opens with. */
const KEPT = 50;

/** How the contacts follow what is said with them. */
export function conversations(state: ConnectionsState, action: AppAction): ConnectionsState {
  switch (action.type) {
    case ChatType.CHAT_ADD_MESSAGE: {
      const { type, text, createdAt } = action.payload;
      if (type === 'typing') return state;
      return changeContacts(state, isContact(action.meta.contact.connectionId), {
        lastMessage: typeof text === 'string' ? text : null,
        lastMessageTimestamp: createdAt,
        lastMessageTimestampUnix: createdAt,
        lastMessageUnread: false,
      });
    }
    case ChatType.LIVE_CHAT_ADD_MESSAGE: {
      const { channelUrl, message, replaces } = action.payload;
      const next = withLastMessage(state, channelUrl, toLast(message));
      return changeMessages(next, channelUrl, (messages) => withMessage(messages, message, replaces));
    }
    case ChatType.LIVE_CHAT_MESSAGE_RECEIVED: {
      const { channelUrl, message, isDistinct, isOwn } = action.payload;
      const sender = isDistinct && !isOwn ? message.user._id : undefined;
      const next = withLastMessage(state, channelUrl, toLast(message), { isUnread: !isOwn, sender });
      return changeMessages(next, channelUrl, (messages) => withMessage(messages, message));
    }
    case ChatType.LIVE_CHAT_MARK_AS_READ: {
      const { channelUrl } = action.payload;
      const channels = change(state.channels, ({ url }) => url === channelUrl, { unreadMessageCount: 0 });
      return changeContacts({ ...state, channels }, isIn(channelUrl), unread(0));
    }
    case ChatType.LIVE_CHAT_READY: {
      const { channelUrl, chatMessages: messages } = action.payload;
      const activeConnections = change(state.activeConnections, isIn(channelUrl), { messages });
      // It may be what was kept here: then nothing is drawn anew.
      return activeConnections === state.activeConnections ? state : { ...state, activeConnections };
    }
    default:
      return state;
  }
}

const toLast = ({ _id, type = 'user', text, createdAt }: LiveChatMessageRecord): LastMessage => ({
  messageId: _id,
  messageType: type,
  message: text ?? '',
  createdAt,
});

const isIn = (channelUrl: string | null) => (entry: Connection) => !!channelUrl && entry.channelUrl === channelUrl;

/** A message was sent or received: the conversation shows it, and moves up in the lists. */
function withLastMessage(
  state: ConnectionsState,
  channelUrl: Id,
  message: LastMessage,
  { isUnread = false, sender }: { isUnread?: boolean; sender?: Id } = {},
): ConnectionsState {
  const count = (before = 0) => (isUnread ? before + 1 : 0);
  // Events may come in another order than the messages were written in.
  const channels = change(
    state.channels,
    ({ url }) => url === channelUrl,
    ({ lastMessage: last, unreadMessageCount }) => ({
      lastMessage: last && last.createdAt > message.createdAt ? last : message,
      unreadMessageCount: count(unreadMessageCount),
    }),
  );
  return changeContacts(
    { ...state, channels },
    (entry) => entry.channelUrl === channelUrl || isPerson(sender)(entry),
    (entry) => ({
      channelUrl,
      ...((entry.lastMessageTimestampUnix ?? 0) <= message.createdAt && {
        lastMessage: shownText(message),
        lastMessageTimestamp: message.createdAt,
        lastMessageTimestampUnix: message.createdAt,
      }),
      ...unread(count(entry.unreadMessageCount)),
    }),
  );
}

/** Changes the messages that are kept of a live conversation, if it was open before. */
function changeMessages(
  state: ConnectionsState,
  channelUrl: Id,
  edit: (messages: LiveChatMessageRecord[]) => LiveChatMessageRecord[],
): ConnectionsState {
  const changes = ({ messages }: Connection) => ({ messages: messages && edit(messages).slice(0, KEPT) });
  return { ...state, activeConnections: change(state.activeConnections, isIn(channelUrl), changes) };
}
