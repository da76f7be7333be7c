import type { Id } from 'ov-mobile-shared/src/api/records';
import type { AppAction } from '../core/actions';
import {
  LIVE_CHAT_ADD_MESSAGE,
  LIVE_CHAT_DRAFT_KEPT,
  LIVE_CHAT_EXIT,
  LIVE_CHAT_INIT_FAILED,
  LIVE_CHAT_INITIALIZE,
  LIVE_CHAT_INITIALIZING,
  LIVE_CHAT_MEDIA_FAILED,
  LIVE_CHAT_MEDIA_SENT,
  LIVE_CHAT_MEDIA_UPLOAD_PROGRESS,
  LIVE_CHAT_MESSAGE_FAILED,
  LIVE_CHAT_MESSAGE_RECEIVED,
  LIVE_CHAT_READY,
  LIVE_CHAT_SEND_ATTACHMENT,
  LIVE_CHAT_SEND_TEXT,
} from './actionTypes';
import { withMessage, withoutMessage, withProgress, withSentFile } from './liveMessages';
import { getArtificialLoadingMediaMessage } from './placeholder';
import { LiveChatConnectionStatus } from './status';
import type { ChatState, LiveChatMessageRecord } from './types';
import { withoutText, withText, withUnsent } from './unsentTexts';

/** The part of the slice that the live chat window shows. */
export function liveChat(state: ChatState, action: AppAction): ChatState {
  switch (action.type) {
    case LIVE_CHAT_INITIALIZE:
      return { ...state, liveChatWith: action.payload.provider.connectionId };
    case LIVE_CHAT_INITIALIZING: {
      const { connectionStatus, channelUrl } = action.payload;
      const liveChatMessages = withUnsent([], state.unsentTexts[channelUrl ?? '']);
      return { ...state, liveChatConnectionStatus: connectionStatus, channelUrl, liveChatMessages };
    }
    case LIVE_CHAT_READY: {
      const { connectionStatus, channelUrl, chatMessages } = action.payload;
      const liveChatMessages = withUnsent(chatMessages, state.unsentTexts[channelUrl ?? '']);
      return { ...state, liveChatConnectionStatus: connectionStatus, channelUrl, liveChatMessages };
    }
    case LIVE_CHAT_INIT_FAILED:
      return { ...state, liveChatConnectionStatus: action.payload.connectionStatus };
    case LIVE_CHAT_EXIT:
      return {
        ...state,
        liveChatConnectionStatus: LiveChatConnectionStatus.connecting,
        channelUrl: null,
        liveChatMessages: [],
      };
    case LIVE_CHAT_SEND_TEXT: {
      const { channelUrl, message } = action.payload;
      // One that is sent again is the newest now.
      const others = inChannel(state, channelUrl, (messages) => withoutMessage(messages, message._id));
      return withUnsentText(others, channelUrl, { ...message, sending: true, failed: false });
    }
    case LIVE_CHAT_DRAFT_KEPT: {
      const { connectionId, text } = action.payload;
      const { [connectionId]: before = '', ...others } = state.drafts;
      if (text === before) return state;
      return { ...state, drafts: text ? { ...others, [connectionId]: text } : others };
    }
    case LIVE_CHAT_MESSAGE_FAILED: {
      const { channelUrl, message } = action.payload;
      return withUnsentText(state, channelUrl, { ...message, sending: false, failed: true });
    }
    case LIVE_CHAT_ADD_MESSAGE: {
      const { channelUrl, message, replaces } = action.payload;
      const next = { ...state, unsentTexts: withoutText(state.unsentTexts, channelUrl, replaces) };
      return inChannel(next, channelUrl, (messages) => withMessage(messages, message, replaces));
    }
    case LIVE_CHAT_MESSAGE_RECEIVED: {
      const { channelUrl, message } = action.payload;
      return inChannel(state, channelUrl, (messages) => withMessage(messages, message));
    }
    case LIVE_CHAT_SEND_ATTACHMENT: {
      const placeholder = getArtificialLoadingMediaMessage(action.payload, action.payload.meta);
      return inChannel(state, action.payload.channel.channelUrl, (messages) => withMessage(messages, placeholder));
    }
    case LIVE_CHAT_MEDIA_UPLOAD_PROGRESS: {
      const { _id, channel, meta, progress } = action.payload;
      const placeholder = getArtificialLoadingMediaMessage(action.payload, meta);
      return inChannel(state, channel.channelUrl, (messages) =>
        withProgress(withMessage(messages, placeholder), _id, progress),
      );
    }
    case LIVE_CHAT_MEDIA_SENT:
      return inChannel(state, action.payload.channelUrl, (messages) => withSentFile(messages, action.payload));
    case LIVE_CHAT_MEDIA_FAILED:
      return inChannel(state, action.payload.channelUrl, (messages) => withoutMessage(messages, action.payload._id));
    default:
      return state;
  }
}

function withUnsentText(state: ChatState, channelUrl: Id, text: LiveChatMessageRecord): ChatState {
  const next = { ...state, unsentTexts: withText(state.unsentTexts, channelUrl, text) };
  return inChannel(next, channelUrl, (messages) => withMessage(messages, text, text._id));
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
