import type { Payload } from 'ov-mobile-shared/src/api/contract';
import type { BlockType, ChatbotContentBlock, FileRef, Id, Ms } from 'ov-mobile-shared/src/api/records';
import type { Connection } from '../connections/types';
import type { Asking } from '../core/outcome';
import type {
  CHAT_ADD_MESSAGE,
  CHAT_ANSWER_BEGUN,
  CHAT_AUTO_REPLY_REGISTERED,
  CHAT_EXIT,
  CHAT_FETCH_NEXT_MSG,
  CHAT_GROUP_UPDATED,
  CHAT_HIDE_SINGLE_CHOICES,
  CHAT_INIT_FAILED,
  CHAT_INIT_SUCCESSFUL,
  CHAT_INITIALIZING,
  CHAT_LOAD_EARLIER,
  CHAT_LOADED_EARLIER,
  CHAT_LOADING_EARLIER,
  CHAT_PAUSE,
  CHAT_REPLY_AWAITED,
  CHAT_REQUEST_INITIALIZE,
  CHAT_RESPONSE_RECEIVED,
  CHAT_RESUME,
  CHAT_SEND_MESSAGE,
  CHAT_SEND_MESSAGE_FAILED,
  CHAT_SEND_MESSAGE_IN_PROGRESS,
  CHAT_SEND_MESSAGE_SUCCESSFUL,
  CHAT_TOKEN_EXPIRED,
  CHAT_TYPING_DETECTED,
  CHAT_UPDATE_CONNECTION_STATUS,
  LIVE_CHAT_ADD_MESSAGE,
  LIVE_CHAT_DATA_SHARE_PROMPT_ANSWERED,
  LIVE_CHAT_DELIVER,
  LIVE_CHAT_DRAFT_KEPT,
  LIVE_CHAT_EXIT,
  LIVE_CHAT_INIT_FAILED,
  LIVE_CHAT_INITIALIZE,
  LIVE_CHAT_INITIALIZING,
  LIVE_CHAT_MARK_AS_READ,
  LIVE_CHAT_MESSAGE_FAILED,
  LIVE_CHAT_MESSAGE_RECEIVED,
  LIVE_CHAT_READY,
  LIVE_CHAT_SEEN,
  LIVE_CHAT_SEND_ATTACHMENT,
  LIVE_CHAT_SEND_MESSAGE,
  SENDBIRD_CONNECT_FAILED,
  SENDBIRD_CONNECTED,
  SENDBIRD_CONNECTING,
  SENDBIRD_RECONNECT,
  SENDBIRD_RECONNECTING,
  UPDATE_SESSION_DETAILS,
} from './actionTypes';
import type { LiveChatMessageRecord } from './liveMessages';

/** A message of a chatbot conversation, as the screens show it. */
export interface ChatbotMessageRecord {
  _id: Id;
  /** Of an answered full page: its questions. */
  text?: string | AnsweredQuestion[];
  createdAt: Ms;
  /** The time as it shows. */
  timestamp?: string;
  type: BlockType | 'message' | 'single-message' | 'typing' | 'event';
  user: { _id: Id; name: string; avatar?: string };
  from?: { id: Id; name: string };
  /** The first one selects the answer panel. */
  attachments?: ChatbotAttachment[];
  quickReplies?: { type: 'radio' | 'checkbox'; keepIt: false; values: { title: string; value: string }[] };
  ratingScale?: ChatbotContentBlock['ratingScale'];
  dctId?: Id;
  fullPageQuestions?: ChatbotContentBlock[];
  dctContentBlocks?: QuestionBlock[];
  educationSlug?: Id;
  isFullPageDct?: boolean;
  contactId?: Id;
  patientId?: Id;
}
/** What the member answers, as the screen hands it over. It shows among the messages at once. */
export interface ChatbotReply extends ChatbotMessageRecord {
  type: 'message';
  text: string | AnsweredQuestion[];
  from: { id: Id; name: string };
}
export interface ChatbotAttachment {
  contentType: string;
  content?: Omit<Partial<ChatbotContentBlock>, 'choices'> & {
    choices?: string[];
    /** Of the article: without a title there is none, and without this it is not known whether there is one. */
    contentfulData?: { title?: string; contentLengthduration?: string | null };
    delay?: number;
    label?: string;
  };
  dataType?: string;
}
export type QuestionBlock = Omit<ChatbotContentBlock, 'choices'> & {
  choices?: string[];
  dctQuestion: Pick<ChatbotMessageRecord, 'text' | 'attachments'>;
  answers: (string | number)[];
};
export type AnsweredQuestion = Pick<QuestionBlock, 'type' | 'cbId' | 'answers'>;

export type ConversationContext = Payload<'GET_CHAT_TOKEN'>;

export interface ChatState {
  /** The chatbot of the open conversation. */
  contact: Connection | null;
  from: null;
  connectionStatus: number;
  /** Newest first, as the live ones. */
  chatMessages: ChatbotMessageRecord[];
  liveChatMessages?: LiveChatMessageRecord[];
  conversationContext: ConversationContext | null;
  typingText: string | null;
  initTyping: string | null;
  sendingMessage: boolean;
  /** From an answer, or the wish to go on, until the chatbot's next message shows: no panel takes anything meanwhile. */
  replyAwaited: boolean;
  isConnectedBefore: boolean;
  pendingAutoReply: { _id: Id } | null;
  watermark: number;
  loadEarlier: boolean;
  isLoadingEarlier: boolean;
  sessionId: Id | null;
  providerId: Id | null;
  providerName: string | null;
  /** The contact whose live chat this is. */
  liveChatWith?: Id;
  /** Of the open live chat. */
  channelUrl: Id | null;
  /** What the member has sent in all live chats and was not taken yet, by channel, in the order of sending. */
  unsent: Record<Id, LiveChatMessageRecord[]>;
  /** What the member has begun to write, by connection. */
  drafts: Record<Id, string>;
  /** What the member has begun to answer to a chatbot's open question, by connection. */
  begunAnswers: Record<Id, { question: string; answer: unknown }>;
  chatPaused: boolean;
  /** The chat service: 0 not connected, 1 connecting, 2 connected, 3 reconnecting. */
  sendbirdStatus: 0 | 1 | 2 | 3;
  liveChatConnectionStatus?: number;
}

/** What the live chat's window sends: words, or a file. */
export interface LiveChatSendPayload {
  message: LiveChatMessageRecord | { hasFile: true; fileData: FileRef };
  channelUrl: Id;
}

interface WithChatbot {
  meta: { contact: Connection };
}
interface OneMessage {
  payload: { message: LiveChatMessageRecord; channelUrl: Id };
}
interface Answer extends WithChatbot {
  payload: ChatbotMessageRecord;
}
interface Answered extends WithChatbot {
  payload: ChatbotMessageRecord & { response: object };
}
interface LiveChatStatus {
  payload: { connectionStatus: number };
}

export interface ChatActions {
  [CHAT_REQUEST_INITIALIZE]: WithChatbot & {
    payload: Pick<ChatState, 'isConnectedBefore' | 'watermark' | 'conversationContext' | 'pendingAutoReply'> & {
      contact: Connection;
    };
  };
  [CHAT_INITIALIZING]: WithChatbot & { payload: object };
  [CHAT_UPDATE_CONNECTION_STATUS]: { payload: { status: number } };
  [CHAT_INIT_FAILED]: WithChatbot & { payload: { errorMsg: string } };
  [CHAT_RESPONSE_RECEIVED]: WithChatbot & { payload: ChatbotMessageRecord };
  [CHAT_TOKEN_EXPIRED]: object;
  [CHAT_INIT_SUCCESSFUL]: WithChatbot & {
    payload: Pick<
      ChatState,
      'conversationContext' | 'connectionStatus' | 'contact' | 'watermark' | 'isConnectedBefore'
    > & { conversationHistory: ChatbotMessageRecord[] };
  };
  [CHAT_FETCH_NEXT_MSG]: Asking & WithChatbot & { payload: { _id: Id; createdAt: Ms } };
  [CHAT_SEND_MESSAGE]: Asking & WithChatbot & { payload: ChatbotReply };
  [CHAT_HIDE_SINGLE_CHOICES]: object;
  [CHAT_SEND_MESSAGE_IN_PROGRESS]: Answer;
  [CHAT_SEND_MESSAGE_FAILED]: Answered;
  [CHAT_SEND_MESSAGE_SUCCESSFUL]: Answered;
  [CHAT_REPLY_AWAITED]: { payload: boolean };
  [CHAT_TYPING_DETECTED]: Answer;
  [CHAT_ADD_MESSAGE]: Answer;
  [CHAT_ANSWER_BEGUN]: { payload: { connectionId: Id; question: string; answer: unknown } };
  [CHAT_AUTO_REPLY_REGISTERED]: { payload: { _id: Id } };
  [CHAT_LOAD_EARLIER]: Asking & WithChatbot & { payload: { watermark: number } };
  [CHAT_LOADING_EARLIER]: WithChatbot & { payload: object };
  [CHAT_LOADED_EARLIER]: WithChatbot & { payload: { conversationHistory: ChatbotMessageRecord[]; failed?: true } };
  [CHAT_PAUSE]: object;
  [CHAT_RESUME]: object;
  [CHAT_EXIT]: WithChatbot;
  [CHAT_GROUP_UPDATED]: {
    payload: { channelUrl: Id; groupName: string; profilePicture: Connection['profilePicture'] };
  };
  [LIVE_CHAT_INITIALIZE]: { payload: { provider: Partial<Connection> & { connectionId: Id } } };
  /** The member is back in the open chat. */
  [LIVE_CHAT_SEEN]: object;
  [LIVE_CHAT_INITIALIZING]: { payload: { connectionStatus: number; channelUrl: Id | null } };
  [LIVE_CHAT_READY]: {
    payload: { connectionStatus: number; chatMessages: LiveChatMessageRecord[]; channelUrl: Id | null };
  };
  [LIVE_CHAT_INIT_FAILED]: LiveChatStatus;
  [LIVE_CHAT_MARK_AS_READ]: { payload: { channelUrl: Id } };
  /** `replaces` is the id that the message had before the chat service took it. */
  [LIVE_CHAT_ADD_MESSAGE]: { payload: OneMessage['payload'] & { replaces: Id } };
  [LIVE_CHAT_MESSAGE_FAILED]: OneMessage;
  /** `isOwn`: the member wrote it on another device. */
  [LIVE_CHAT_MESSAGE_RECEIVED]: { payload: OneMessage['payload'] & { isDistinct: boolean; isOwn?: boolean } };
  [LIVE_CHAT_SEND_MESSAGE]: Asking & { payload: LiveChatSendPayload };
  [LIVE_CHAT_DELIVER]: Asking & OneMessage;
  [LIVE_CHAT_DRAFT_KEPT]: { payload: { connectionId: Id; text: string } };
  [LIVE_CHAT_SEND_ATTACHMENT]: OneMessage;
  [LIVE_CHAT_EXIT]: object;
  [LIVE_CHAT_DATA_SHARE_PROMPT_ANSWERED]: { payload: { value: string; msgToRender: string } };
  [UPDATE_SESSION_DETAILS]: { payload: Pick<ChatState, 'sessionId' | 'providerId' | 'providerName'> };
  [SENDBIRD_CONNECTED]: object;
  [SENDBIRD_RECONNECT]: object;
  [SENDBIRD_RECONNECTING]: object;
  [SENDBIRD_CONNECTING]: object;
  [SENDBIRD_CONNECT_FAILED]: object;
}
