import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { ChatState } from './types';

export const DEFAULT_CHAT_LOCAL_CONTEXT: ChatState = {
  contact: null,
  from: null,
  connectionStatus: 0,
  chatMessages: [],
  conversationContext: null,
  typingText: null,
  initTyping: null,
  sendingMessage: false,
  isConnectedBefore: false,
  pendingAutoReply: null,
  watermark: 0,
  loadEarlier: true,
  isLoadingEarlier: false,
  sessionId: null,
  providerId: null,
  providerName: null,
  channelUrl: null,
  chatPaused: false,
  sendbirdStatus: 0,
};

export function chat(state = DEFAULT_CHAT_LOCAL_CONTEXT, action: AppAction): ChatState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.chat, [
        'typingText',
        'initTyping',
        'sendingMessage',
        'isLoadingEarlier',
        'sendbirdStatus',
      ]);
    default:
      return state;
  }
}
