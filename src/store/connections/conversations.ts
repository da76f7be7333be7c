import type { ChatMessage, Id } from 'ov-mobile-shared/src/api/records';
import {
  CHAT_ADD_MESSAGE,
  LIVE_CHAT_ADD_MESSAGE,
  LIVE_CHAT_MARK_AS_READ,
  LIVE_CHAT_MEDIA_FAILED,
  LIVE_CHAT_MEDIA_SENT,
  LIVE_CHAT_MESSAGE_RECEIVED,
  LIVE_CHAT_READY,
  LIVE_CHAT_SEND_ATTACHMENT,
} from '../chat/actionTypes';
import { getArtificialLoadingMediaMessage } from '../chat/placeholder';
import type { AppAction } from '../core/actions';
import { change, changeContacts, isContact, shownText, unread } from './lists';
import type { Connection, ConnectionsState } from './types';

/** How the contacts follow what is said with them. */
export function conversations(state: ConnectionsState, action: AppAction): ConnectionsState {
  switch (action.type) {
    case CHAT_ADD_MESSAGE: {
      const { type, text, createdAt } = action.payload;
      if (type === 'typing') return state;
      return changeContacts(state, isContact(action.meta.contact.connectionId), {
        lastMessage: typeof text === 'string' ? text : null,
        lastMessageTimestamp: createdAt,
        lastMessageTimestampUnix: createdAt,
        lastMessageUnread: false,
      });
    }
    case LIVE_CHAT_ADD_MESSAGE:
    case LIVE_CHAT_MESSAGE_RECEIVED: {
      const { message, channelUrl } = action.payload;
      const isReceived = action.type === LIVE_CHAT_MESSAGE_RECEIVED;
      return withLastMessage(
        state,
        channelUrl,
        {
          messageId: message._id,
          messageType: message.type ?? 'user',
          message: message.text ?? '',
          createdAt: message.createdAt,
        },
        { isUnread: isReceived, sender: isReceived && action.payload.isDistinct ? message.user._id : undefined },
      );
    }
    case LIVE_CHAT_MARK_AS_READ: {
      const { channelUrl } = action.payload;
      const channels = change(state.channels, ({ url }) => url === channelUrl, { unreadMessageCount: 0 });
      return changeContacts({ ...state, channels }, isIn(channelUrl), unread(0));
    }
    case LIVE_CHAT_READY: {
      const { channelUrl, chatMessages: messages } = action.payload;
      return { ...state, activeConnections: change(state.activeConnections, isIn(channelUrl), { messages }) };
    }
    case LIVE_CHAT_SEND_ATTACHMENT: {
      const { channelUrl } = action.payload.channel;
      const placeholder = getArtificialLoadingMediaMessage(action.payload, action.payload.meta);
      const next = withLastMessage(state, channelUrl, {
        messageId: placeholder._id,
        messageType: 'file',
        message: '',
        createdAt: placeholder.createdAt,
      });
      return changeMessages(next, channelUrl, (messages = []) => [placeholder, ...messages]);
    }
    case LIVE_CHAT_MEDIA_SENT: {
      const { _id, channelUrl, location: url } = action.payload;
      return changeMessages(state, channelUrl, (messages) =>
        messages?.map((message) =>
          message._id === _id && message.fileMeta
            ? { ...message, fileMeta: { ...message.fileMeta, loading: false, url } }
            : message,
        ),
      );
    }
    case LIVE_CHAT_MEDIA_FAILED:
      return changeMessages(state, action.payload.channelUrl, (messages) =>
        messages?.filter(({ _id }) => _id !== action.payload._id),
      );
    default:
      return state;
  }
}

const isIn = (channelUrl: string | null) => (entry: Connection) => !!channelUrl && entry.channelUrl === channelUrl;

/** A message was sent or received: the conversation shows it, and moves up in the lists. */
export function withLastMessage(
  state: ConnectionsState,
  channelUrl: Id,
  message: Pick<ChatMessage, 'messageId' | 'messageType' | 'message' | 'createdAt'>,
  { isUnread = false, sender }: { isUnread?: boolean; sender?: Id } = {},
): ConnectionsState {
  const count = (before = 0) => (isUnread ? before + 1 : 0);
  const channels = change(
    state.channels,
    ({ url }) => url === channelUrl,
    ({ unreadMessageCount }) => ({ lastMessage: message, unreadMessageCount: count(unreadMessageCount) }),
  );
  return changeContacts(
    { ...state, channels },
    (entry) => entry.channelUrl === channelUrl || (sender !== undefined && entry.connectionId === sender),
    (entry) => ({
      channelUrl,
      lastMessage: shownText(message),
      lastMessageTimestamp: message.createdAt,
      lastMessageTimestampUnix: message.createdAt,
      ...unread(count(entry.unreadMessageCount)),
    }),
  );
}

/** Changes the messages that are kept of a live conversation. */
function changeMessages(
  state: ConnectionsState,
  channelUrl: string,
  edit: (messages: Connection['messages']) => Connection['messages'],
): ConnectionsState {
  const changes = ({ messages }: Connection) => ({ messages: edit(messages) });
  return { ...state, activeConnections: change(state.activeConnections, isIn(channelUrl), changes) };
}
