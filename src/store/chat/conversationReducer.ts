import type { AppAction } from '../core/actions';
import * as Type from './actionTypes';
import { ConversationStatus } from './status';
import type { ChatbotMessageRecord, ChatState } from './types';

/** Of the back end's history. */
const PAGE = 10;
const TYPING = 'Typing...';

/** No conversation with a chatbot is open. Whatever else the slice holds stays when one begins or ends. */
export const CLOSED = {
  contact: null,
  from: null,
  connectionStatus: ConversationStatus.closed,
  chatMessages: [],
  conversationContext: null,
  typingText: null,
  initTyping: null,
  sendingMessage: false,
  replyAwaited: false,
  isConnectedBefore: false,
  pendingAutoReply: null,
  watermark: 0,
  loadEarlier: true,
  isLoadingEarlier: false,
  sessionId: null,
  providerId: null,
  providerName: null,
  chatPaused: false,
} satisfies Partial<ChatState>;

/** The part of the slice that the chatbot's screen shows. Its `watermark` counts what the back end's history counts. */
export function conversation(state: ChatState, action: AppAction): ChatState {
  switch (action.type) {
    case Type.CHAT_REQUEST_INITIALIZE:
      return { ...state, ...CLOSED, contact: action.payload.contact };
    case Type.CHAT_EXIT:
      // Another conversation may have been opened over the one that ends.
      if (state.contact?.connectionId !== action.meta.contact.connectionId) return state;
      return { ...state, ...CLOSED };
    case Type.CHAT_INIT_SUCCESSFUL: {
      const { conversationHistory, ...opened } = action.payload;
      return {
        ...state,
        ...opened,
        chatMessages: conversationHistory,
        loadEarlier: opened.watermark >= PAGE,
        initTyping: conversationHistory.length === 0 ? TYPING : null,
      };
    }
    case Type.CHAT_INIT_FAILED:
      return {
        ...state,
        connectionStatus: ConversationStatus.failed,
        conversationContext: null,
        initTyping: null,
        sendingMessage: false,
        replyAwaited: false,
      };
    case Type.CHAT_UPDATE_CONNECTION_STATUS:
      return { ...state, connectionStatus: action.payload.status };
    case Type.CHAT_PAUSE:
      return { ...state, chatPaused: true };
    case Type.CHAT_RESUME:
      return { ...state, chatPaused: false };
    case Type.CHAT_AUTO_REPLY_REGISTERED:
      return { ...state, pendingAutoReply: action.payload };

    case Type.CHAT_REPLY_AWAITED:
      return { ...state, replyAwaited: action.payload };
    case Type.CHAT_SEND_MESSAGE:
      return withMessage(state, action.payload);
    case Type.CHAT_SEND_MESSAGE_IN_PROGRESS: {
      const isAutoReply = action.payload.text === state.pendingAutoReply?._id;
      return { ...state, sendingMessage: true, pendingAutoReply: isAutoReply ? null : state.pendingAutoReply };
    }
    case Type.CHAT_SEND_MESSAGE_SUCCESSFUL:
      return {
        ...state,
        sendingMessage: false,
        watermark: state.watermark + (action.payload.type === 'event' ? 0 : 1),
      };
    case Type.CHAT_SEND_MESSAGE_FAILED:
      return { ...state, sendingMessage: false, chatMessages: withoutAnswer(state.chatMessages, action.payload) };
    case Type.CHAT_HIDE_SINGLE_CHOICES:
      return { ...state, chatMessages: state.chatMessages.map(withoutChoices) };
    case Type.CHAT_TYPING_DETECTED:
      return { ...withMessage(state, action.payload), typingText: TYPING };
    case Type.CHAT_ADD_MESSAGE: {
      const [newest, ...others] = state.chatMessages;
      if (newest?._id === action.payload._id) return { ...state, chatMessages: [action.payload, ...others] };
      const blocks = action.payload.type === 'single-message' ? 0 : 1;
      const { [action.meta.contact.connectionId]: _, ...begunAnswers } = state.begunAnswers;
      return { ...withMessage(state, action.payload), begunAnswers, watermark: state.watermark + blocks };
    }
    case Type.CHAT_ANSWER_BEGUN: {
      const { connectionId, ...begun } = action.payload;
      return { ...state, begunAnswers: { ...state.begunAnswers, [connectionId]: begun } };
    }

    case Type.CHAT_LOAD_EARLIER:
      return { ...state, isLoadingEarlier: true };
    case Type.CHAT_LOADED_EARLIER: {
      const { conversationHistory, failed } = action.payload;
      if (failed) return { ...state, isLoadingEarlier: false };
      const page = notIn(state.chatMessages, conversationHistory);
      return {
        ...state,
        isLoadingEarlier: false,
        loadEarlier: conversationHistory.length === PAGE,
        watermark: state.watermark + page.length,
        chatMessages: [...state.chatMessages, ...page],
      };
    }
    default:
      return state;
  }
}

function withMessage(state: ChatState, message: ChatbotMessageRecord): ChatState {
  return { ...state, typingText: null, initTyping: null, chatMessages: [message, ...state.chatMessages] };
}

/** A page begins too early when the back end has taken an answer of which the app did not know yet. */
function notIn(shown: ChatbotMessageRecord[], page: ChatbotMessageRecord[]) {
  const keyOf = ({ createdAt, text }: ChatbotMessageRecord) => `${createdAt} ${text}`;
  const known = new Set(shown.map(keyOf));
  return page.filter((message) => !known.has(keyOf(message)));
}

/** The question is open again, and a page of questions still has its answers. */
function withoutAnswer(messages: ChatbotMessageRecord[], { _id, dctId, text }: ChatbotMessageRecord) {
  const others = messages.filter((message) => message._id !== _id);
  if (!Array.isArray(text)) return others;
  const page = others.find((message) => message.dctId === dctId);
  const dctContentBlocks = page?.dctContentBlocks?.map((question) => ({
    ...question,
    answers: text.find(({ cbId }) => cbId === question.cbId)?.answers ?? [],
  }));
  return others.map((message) => (message === page ? { ...message, dctContentBlocks } : message));
}

function withoutChoices(message: ChatbotMessageRecord): ChatbotMessageRecord {
  const [question, ...others] = message.attachments ?? [];
  if (question?.contentType !== 'single-select' || !question.content?.choices?.length) return message;
  return { ...message, attachments: [{ ...question, content: { ...question.content, choices: [] } }, ...others] };
}
