import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import { CLOSED, conversation } from './conversationReducer';
import { liveChat } from './liveChatReducer';
import type { ChatState } from './types';
import { interrupted } from './unsent';

export const DEFAULT_CHAT_LOCAL_CONTEXT: ChatState = {
  ...CLOSED,
  channelUrl: null,
  unsent: {},
  drafts: {},
  begunAnswers: {},
  sendbirdStatus: 0,
};

export function chat(state = DEFAULT_CHAT_LOCAL_CONTEXT, action: AppAction): ChatState {
  switch (action.type) {
    case STATE_RESTORED: {
      const stored = restored(state, action.payload.chat, [
        'conversationContext',
        'typingText',
        'initTyping',
        'sendingMessage',
        'replyAwaited',
        'isLoadingEarlier',
        'sendbirdStatus',
        'liveChatConnectionStatus',
        'liveChatWith',
      ]);
      return { ...stored, unsent: interrupted(stored.unsent) };
    }
    case Type.SENDBIRD_CONNECT_FAILED:
      return { ...state, sendbirdStatus: 0 };
    case Type.SENDBIRD_CONNECTING:
      return { ...state, sendbirdStatus: 1 };
    case Type.SENDBIRD_CONNECTED:
      return { ...state, sendbirdStatus: 2 };
    case Type.SENDBIRD_RECONNECTING:
      return { ...state, sendbirdStatus: 3 };
    case Type.UPDATE_SESSION_DETAILS: {
      const { sessionId, providerId, providerName } = action.payload;
      return { ...state, sessionId, providerId, providerName };
    }
    default:
      return liveChat(conversation(state, action), action);
  }
}
