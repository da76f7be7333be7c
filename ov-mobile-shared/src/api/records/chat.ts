import type { Id, Ms } from './common.ts';
import type { ConnectionType } from './connections.ts';

export interface ChatUser {
  userId: Id;
  nickname: string;
  /** Whole address. */
  profileUrl: string;
  metaData: { type: ConnectionType };
}
export interface SendBirdGroupChannel {
  url: Id;
  /** One-to-one. */
  isDistinct: boolean;
  members: ChatUser[];
  unreadMessageCount: number;
  lastMessage: SendBirdMessage | null;
}
export interface SendBirdMessage {
  messageId: Id;
  messageType: 'user' | 'file' | 'admin';
  message: string;
  createdAt: Ms;
  /** Not for admin messages. */
  sender?: ChatUser | null;
  /** File messages: the stored address and the MIME type. */
  url?: string | null;
  type?: string | null;
  errorCode?: number | null;
}

/**
 * The calls of the sandbox's chat service, each an acknowledged event of the socket namespace "/chat".
 * Beside them the server sends `message` for what others write.
 */
export interface ChatCalls {
  'chat:updateCurrentUserInfo': { request: { nickname: string }; reply: ChatUser };
  'chat:listChannels': {
    request: { limit: number; skip: number };
    reply: { channels: SendBirdGroupChannel[]; hasNext: boolean };
  };
  'chat:getChannel': { request: { channelUrl: Id }; reply: SendBirdGroupChannel };
  'chat:previousMessages': {
    /** Without `before`: from the newest on. */
    request: { channelUrl: Id; limit: number; before?: Ms };
    reply: SendBirdMessage[];
  };
  'chat:sendUserMessage': { request: { channelUrl: Id; text: string }; reply: SendBirdMessage };
  'chat:sendFileMessage': { request: { channelUrl: Id; fileUrl: string; mimeType: string }; reply: SendBirdMessage };
  'chat:acceptInvitation': { request: { channelUrl: Id }; reply: SendBirdGroupChannel };
  'chat:markAsRead': { request: { channelUrl: Id }; reply: null };
}
/** What an acknowledgement brings: the reply, or the chat service's error. */
export type ChatReply<T> = { reply: T } | { error: { code: number; message: string } };
export interface ChatServerEvents {
  message: { channel: SendBirdGroupChannel; message: SendBirdMessage };
  /** The member has read it on another device. */
  channel: SendBirdGroupChannel;
}
/**
 * Handshake query of the namespace "/chat". A refusal carries the chat service's error ({code, message}) as its data;
 * an expired token has the code 400302. A client of this protocol is always in the namespace "/" too: there, what comes
 * without a `type` is no member's presence.
 */
export interface ChatHandshake {
  userId: Id;
  token: string;
}
