import type { ChatUser, Id, SendBirdGroupChannel, SendBirdMessage } from '../api/records';

/** A list that comes in pages. */
export interface ChatQuery<T> {
  readonly hasNext: boolean;
  readonly isLoading: boolean;
  next(): Promise<T[]>;
}

/** What calls are rejected with. */
export interface ChatError extends Error {
  code: number;
}

/** Events of all channels. Each is looked up when it comes: a handler may change its functions at any time. */
export interface ChannelHandler {
  onMessageReceived?: (channel: SendBirdGroupChannel, message: SendBirdMessage) => void;
  onMessageUpdated?: (channel: SendBirdGroupChannel, message: SendBirdMessage) => void;
  onMessageDeleted?: (channel: SendBirdGroupChannel, messageId: Id) => void;
  onReadReceiptUpdated?: (channel: SendBirdGroupChannel) => void;
  onTypingStatusUpdated?: (channel: SendBirdGroupChannel) => void;
  onChannelChanged?: (channel: SendBirdGroupChannel) => void;
  onChannelHidden?: (channel: SendBirdGroupChannel) => void;
  onUserJoined?: (channel: SendBirdGroupChannel, user: ChatUser) => void;
  onUserLeft?: (channel: SendBirdGroupChannel, user: ChatUser) => void;
  onUserEntered?: (channel: SendBirdGroupChannel, user: ChatUser) => void;
}

export interface ConnectionHandler {
  onReconnectStarted?: () => void;
  onReconnectSucceeded?: () => void;
  onReconnectFailed?: () => void;
}

/** The live chat, as far as the app uses it. Calls take channels by address and are rejected with a `ChatError`. */
export interface ChatService {
  readonly connectionState: 'OPEN' | 'CONNECTING' | 'CLOSED';
  readonly currentUser: ChatUser | undefined;
  readonly channelHandlers: Set<ChannelHandler>;
  readonly connectionHandlers: Set<ConnectionHandler>;

  connect(userId: Id, token: string): Promise<void>;
  /** Takes a closed connection up again. */
  reconnect(): void;
  /** Ends the session and removes what was kept of it on the device. */
  disconnect(): Promise<void>;
  updateCurrentUserInfo(nickname: string): Promise<ChatUser>;
  setChannelInvitationPreference(autoAccept: boolean): Promise<void>;

  createMyGroupChannelListQuery(params: { limit: number; includeEmpty: boolean }): ChatQuery<SendBirdGroupChannel>;
  getGroupChannel(channelUrl: Id): Promise<SendBirdGroupChannel>;
  createGroupChannel(name: string, channelUrl: Id, userIds: Id[]): Promise<SendBirdGroupChannel>;
  inviteWithUserIds(channelUrl: Id, userIds: Id[]): Promise<SendBirdGroupChannel>;
  acceptInvitation(channelUrl: Id): Promise<SendBirdGroupChannel>;
  leave(channelUrl: Id): Promise<void>;
  hide(channelUrl: Id): Promise<void>;
  markAsRead(channelUrl: Id): Promise<void>;

  /** Newest first. */
  createPreviousMessageListQuery(channelUrl: Id, limit: number): Promise<ChatQuery<SendBirdMessage>>;
  sendUserMessage(channelUrl: Id, text: string): Promise<SendBirdMessage>;
  /** The file is already in the media store. */
  sendFileMessage(channelUrl: Id, file: { fileUrl: string; mimeType: string }): Promise<SendBirdMessage>;
  deleteMessage(channelUrl: Id, messageId: Id): Promise<void>;
  /** How many members have not read a message yet. */
  getReadReceipt(channelUrl: Id, messageId: Id): Promise<number>;

  createUserListQuery(params: UserFilter & { limit: number }): ChatQuery<ChatUser>;
  createBlockedUserListQuery(limit: number): ChatQuery<ChatUser>;
  blockUser(userId: Id): Promise<void>;
  unblockUser(userId: Id): Promise<void>;

  createOpenChannelListQuery(params: { limit: number; urlKeyword: string }): ChatQuery<SendBirdGroupChannel>;
  getOpenChannel(channelUrl: Id): Promise<SendBirdGroupChannel>;
  createOpenChannel(name?: string): Promise<SendBirdGroupChannel>;
  enter(channelUrl: Id): Promise<void>;
  exit(channelUrl: Id): Promise<void>;
  createParticipantListQuery(channelUrl: Id, limit: number): Promise<ChatQuery<ChatUser>>;
}

export interface UserFilter {
  userIdsFilter?: Id[];
  metaDataKeyFilter?: string;
  metaDataValuesFilter?: string[];
}
