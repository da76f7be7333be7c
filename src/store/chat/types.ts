import type { Payload } from 'ov-mobile-shared/src/api/contract';
import type { BlockType, ChatbotContentBlock, FileRef, Id, Ms } from 'ov-mobile-shared/src/api/records';
import type { Connection } from '../connections/types';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';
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
  [Type.CHAT_REQUEST_INITIALIZE]: WithChatbot & {
    payload: Pick<ChatState, 'isConnectedBefore' | 'watermark' | 'conversationContext' | 'pendingAutoReply'> & {
      contact: Connection;
    };
  };
  [Type.CHAT_INITIALIZING]: WithChatbot & { payload: object };
  [Type.CHAT_UPDATE_CONNECTION_STATUS]: { payload: { status: number } };
  [Type.CHAT_INIT_FAILED]: WithChatbot & { payload: { errorMsg: string } };
  [Type.CHAT_RESPONSE_RECEIVED]: WithChatbot & { payload: ChatbotMessageRecord };
  [Type.CHAT_TOKEN_EXPIRED]: object;
  [Type.CHAT_INIT_SUCCESSFUL]: WithChatbot & {
    payload: Pick<
      ChatState,
      'conversationContext' | 'connectionStatus' | 'contact' | 'watermark' | 'isConnectedBefore'
    > & { conversationHistory: ChatbotMessageRecord[] };
  };
  [Type.CHAT_FETCH_NEXT_MSG]: Asking & WithChatbot & { payload: { _id: Id; createdAt: Ms } };
  [Type.CHAT_SEND_MESSAGE]: Asking & WithChatbot & { payload: ChatbotReply };
  [Type.CHAT_HIDE_SINGLE_CHOICES]: object;
  [Type.CHAT_SEND_MESSAGE_IN_PROGRESS]: Answer;
  [Type.CHAT_SEND_MESSAGE_FAILED]: Answered;
  [Type.CHAT_SEND_MESSAGE_SUCCESSFUL]: Answered;
  [Type.CHAT_REPLY_AWAITED]: { payload: boolean };
  [Type.CHAT_TYPING_DETECTED]: Answer;
  [Type.CHAT_ADD_MESSAGE]: Answer;
  [Type.CHAT_ANSWER_BEGUN]: { payload: { connectionId: Id; question: string; answer: unknown } };
  [Type.CHAT_AUTO_REPLY_REGISTERED]: { payload: { _id: Id } };
  [Type.CHAT_LOAD_EARLIER]: Asking & WithChatbot & { payload: { watermark: number } };
  [Type.CHAT_LOADING_EARLIER]: WithChatbot & { payload: object };
  [Type.CHAT_LOADED_EARLIER]: WithChatbot & { payload: { conversationHistory: ChatbotMessageRecord[]; failed?: true } };
  [Type.CHAT_PAUSE]: object;
  [Type.CHAT_RESUME]: object;
  [Type.CHAT_EXIT]: WithChatbot;
  [Type.CHAT_GROUP_UPDATED]: {
    payload: { channelUrl: Id; groupName: string; profilePicture: Connection['profilePicture'] };
  };
  [Type.LIVE_CHAT_INITIALIZE]: { payload: { provider: Partial<Connection> & { connectionId: Id } } };
  /** The member is back in the open chat. */
  [Type.LIVE_CHAT_SEEN]: object;
  [Type.LIVE_CHAT_INITIALIZING]: { payload: { connectionStatus: number; channelUrl: Id | null } };
  [Type.LIVE_CHAT_READY]: {
    payload: { connectionStatus: number; chatMessages: LiveChatMessageRecord[]; channelUrl: Id | null };
  };
  [Type.LIVE_CHAT_INIT_FAILED]: LiveChatStatus;
  [Type.LIVE_CHAT_MARK_AS_READ]: { payload: { channelUrl: Id } };
  /** `replaces` is the id that the message had before the chat service took it. */
  [Type.LIVE_CHAT_ADD_MESSAGE]: { payload: OneMessage['payload'] & { replaces: Id } };
  [Type.LIVE_CHAT_MESSAGE_FAILED]: OneMessage;
  /** `isOwn`: the member wrote it on another device. */
  [Type.LIVE_CHAT_MESSAGE_RECEIVED]: { payload: OneMessage['payload'] & { isDistinct: boolean; isOwn?: boolean } };
  [Type.LIVE_CHAT_SEND_MESSAGE]: Asking & { payload: LiveChatSendPayload };
  [Type.LIVE_CHAT_DELIVER]: Asking & OneMessage;
  [Type.LIVE_CHAT_DRAFT_KEPT]: { payload: { connectionId: Id; text: string } };
  [Type.LIVE_CHAT_SEND_ATTACHMENT]: OneMessage;
  [Type.LIVE_CHAT_EXIT]: object;
  [Type.LIVE_CHAT_DATA_SHARE_PROMPT_ANSWERED]: { payload: { value: string; msgToRender: string } };
  [Type.UPDATE_SESSION_DETAILS]: { payload: Pick<ChatState, 'sessionId' | 'providerId' | 'providerName'> };
  [Type.SENDBIRD_CONNECTED]: object;
  [Type.SENDBIRD_RECONNECT]: object;
  [Type.SENDBIRD_RECONNECTING]: object;
  [Type.SENDBIRD_CONNECTING]: object;
  [Type.SENDBIRD_CONNECT_FAILED]: object;
}
