import type { Id } from 'ov-mobile-shared/src/api/records';
import type { AppAction } from '../core/actions';
import * as Type from './actionTypes';
import { type LiveChatMessageRecord, withMessage, withoutMessage } from './liveMessages';
import { LiveChatConnectionStatus } from './status';
import type { ChatState } from './types';
import { withOne, withoutOne, withUnsent } from './unsent';

/** The part of the slice that the live chat window shows. */
export function liveChat(state: ChatState, action: AppAction): ChatState {
  switch (action.type) {
    case Type.LIVE_CHAT_INITIALIZE:
      return { ...state, liveChatWith: action.payload.provider.connectionId };
    case Type.LIVE_CHAT_INITIALIZING: {
      const { connectionStatus, channelUrl } = action.payload;
      const liveChatMessages = withUnsent([], state.unsent[channelUrl ?? '']);
      return { ...state, liveChatConnectionStatus: connectionStatus, channelUrl, liveChatMessages };
    }
    case Type.LIVE_CHAT_READY: {
      const { connectionStatus, channelUrl, chatMessages } = action.payload;
      const liveChatMessages = withUnsent(chatMessages, state.unsent[channelUrl ?? '']);
      return { ...state, liveChatConnectionStatus: connectionStatus, channelUrl, liveChatMessages };
    }
    case Type.LIVE_CHAT_INIT_FAILED:
      return { ...state, liveChatConnectionStatus: action.payload.connectionStatus };
    case Type.LIVE_CHAT_EXIT:
      return {
        ...state,
        liveChatConnectionStatus: LiveChatConnectionStatus.connecting,
        channelUrl: null,
        liveChatMessages: [],
      };
    case Type.LIVE_CHAT_SEND_ATTACHMENT:
    case Type.LIVE_CHAT_DELIVER: {
      const { channelUrl, message } = action.payload;
      // One that is sent again is the newest now.
      const others = inChannel(state, channelUrl, (messages) => withoutMessage(messages, message._id));
      return withUnsentMessage(others, channelUrl, { ...message, sending: true, failed: false });
    }
    case Type.LIVE_CHAT_DRAFT_KEPT: {
      const { connectionId, text } = action.payload;
      const { [connectionId]: before = '', ...others } = state.drafts;
      // A chat that closes because its member signs out leaves nothing to the next one.
      if (text === before || !state.liveChatWith) return state;
      return { ...state, drafts: text ? { ...others, [connectionId]: text } : others };
    }
    case Type.LIVE_CHAT_MESSAGE_FAILED: {
      const { channelUrl, message } = action.payload;
      return withUnsentMessage(state, channelUrl, { ...message, sending: false, failed: true });
    }
    case Type.LIVE_CHAT_ADD_MESSAGE: {
      const { channelUrl, message, replaces } = action.payload;
      const next = { ...state, unsent: withoutOne(state.unsent, channelUrl, replaces) };
      return inChannel(next, channelUrl, (messages) => withMessage(messages, message, replaces));
    }
    case Type.LIVE_CHAT_MESSAGE_RECEIVED: {
      const { channelUrl, message } = action.payload;
      return inChannel(state, channelUrl, (messages) => withMessage(messages, message));
    }
    default:
      return state;
  }
}

function withUnsentMessage(state: ChatState, channelUrl: Id, message: LiveChatMessageRecord): ChatState {
  const next = { ...state, unsent: withOne(state.unsent, channelUrl, message) };
  return inChannel(next, channelUrl, (messages) => withMessage(messages, message, message._id));
}

/** Changes the list if it is this channel's: what happens in another chat never shows in the open one. */
function inChannel(
  state: ChatState,
  channelUrl: Id,
  change: (messages: LiveChatMessageRecord[]) => LiveChatMessageRecord[],
): ChatState {
  if (state.channelUrl !== channelUrl) return state;
  return { ...state, liveChatMessages: change(state.liveChatMessages ?? []) };
}
