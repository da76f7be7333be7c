/*
 * Puts the Sendbird SDK behind the app's chat interface, turning its live objects into plain
 * records and its events into calls of the registered handlers. `connect` has to come first: it
 * clears what another member left, loads the SDK once and signs in. Calls then look their channel
 * up by address and convert the answer. The imports from the SDK are types alone, so that its code
 * stays out of the app's start.
 */
import type { BaseChannel, SendbirdChatWith, User } from '@sendbird/chat';
import type { GroupChannelListOrder, GroupChannelModule } from '@sendbird/chat/groupChannel';
import type { BaseMessage, MessageRequestHandler } from '@sendbird/chat/message';
import type { OpenChannelModule } from '@sendbird/chat/openChannel';
import type { ChatUser, Id, SendBirdGroupChannel, SendBirdMessage } from '../api/records';
import { appStorage, chatCache, clearChats } from './appStorage';
import type { ChannelHandler, ChatQuery, ChatService, ConnectionHandler, UserFilter } from './chatService';

type Sdk = SendbirdChatWith<[GroupChannelModule, OpenChannelModule]>;

/** Whose chats the service keeps on the phone. */
const OWNER = 'member.chatsOf';

/** The chat service itself. Its SDK is large and loads with the first `connect`; before that nothing else works. */
export class HostedChat implements ChatService {
  /**
   * Callers add and remove handlers here directly. Both sets exist before the SDK does, so
   * handlers may register before `connect`.
   */
  readonly channelHandlers = new Set<ChannelHandler>();
  readonly connectionHandlers = new Set<ConnectionHandler>();
  /**
   * Stays set after `disconnect`, so a later `connect` uses the same SDK and adds no second set of
   * event handlers.
   */
  private loaded: Sdk | undefined;

  constructor(private appId: string) {}

  /**
   * Reads as closed until the SDK has loaded.
   */
  get connectionState() {
    return this.loaded?.connectionState ?? 'CLOSED';
  }

  /**
   * Makes a new record at each read, so compare users by `userId` and not by identity.
   */
  get currentUser() {
    const user = this.loaded?.currentUser;
    return user ? toUser(user) : undefined;
  }

  async connect(userId: Id, token: string) {
    // The app may have ended before another member's chats could go, or was started by this one's sign-in link.
    if ((await appStorage.get(OWNER)) !== userId) {
      // A failure here is only logged and does not keep the new member from signing in.
      await this.disconnect().catch(console.warn);
      // Written after the clearing: if the app ends in between, the next `connect` clears again.
      // Written before signing in: whatever gets cached from then on already has its owner on
      // record.
      await appStorage.set(OWNER, userId);
    }
    this.loaded ??= await this.load();
    await this.loaded.connect(userId, token);
  }

  reconnect() {
    this.loaded?.reconnect();
  }

  /**
   * With no SDK loaded, the optional calls do nothing and only `clearChats` has an effect. The
   * stored owner stays, so the same member signing in again causes no further clearing.
   */
  async disconnect() {
    // What it keeps on the phone goes also when it can't be reached, or was not since the app's start.
    try {
      // A rejection still reaches the caller, but only after the `finally` block has run.
      await this.loaded?.disconnect();
    } finally {
      // Its own failure is caught, or `clearChats` would be skipped.
      await this.loaded?.clearCachedData().catch(console.warn); // of the last member only
      await clearChats();
    }
  }

  async updateCurrentUserInfo(nickname: string) {
    return toUser(await this.sdk.updateCurrentUserInfo({ nickname }));
  }

  async setChannelInvitationPreference(autoAccept: boolean) {
    await this.sdk.setChannelInvitationPreference(autoAccept);
  }

  createMyGroupChannelListQuery(params: { limit: number; includeEmpty: boolean }) {
    // The enum is imported as a type only; using its value would pull the SDK into the start.
    // Hence the string with a cast.
    const order = 'latest_last_message' as GroupChannelListOrder;
    const query = this.sdk.groupChannel.createMyGroupChannelListQuery({ ...params, order });
    return paged(query, () => query.next(), toChannel);
  }

  async getGroupChannel(channelUrl: Id) {
    return toChannel(await this.groupChannel(channelUrl));
  }

  async createGroupChannel(name: string, channelUrl: Id, invitedUserIds: Id[]) {
    // With `isDistinct` the service gives back an existing channel of the same members instead of
    // making a second one, so go by the `url` in the result.
    const params = { name, channelUrl, invitedUserIds, isDistinct: true };
    return toChannel(await this.sdk.groupChannel.createChannel(params));
  }

  async inviteWithUserIds(channelUrl: Id, userIds: Id[]) {
    return toChannel(await (await this.groupChannel(channelUrl)).inviteWithUserIds(userIds));
  }

  async acceptInvitation(channelUrl: Id) {
    return toChannel(await (await this.groupChannel(channelUrl)).acceptInvitation());
  }

  async leave(channelUrl: Id) {
    await (await this.groupChannel(channelUrl)).leave();
  }

  async hide(channelUrl: Id) {
    await (await this.groupChannel(channelUrl)).hide({});
  }

  async markAsRead(channelUrl: Id) {
    await (await this.groupChannel(channelUrl)).markAsRead();
  }

  async createPreviousMessageListQuery(channelUrl: Id, limit: number) {
    const channel = await this.groupChannel(channelUrl);
    // `reverse` puts the newest message first within a page; each further page goes back in time.
    const query = channel.createPreviousMessageListQuery({ limit, reverse: true });
    return paged(query, () => query.load(), toMessage);
  }

  async sendUserMessage(channelUrl: Id, message: string) {
    return sent((await this.groupChannel(channelUrl)).sendUserMessage({ message }));
  }

  async sendFileMessage(channelUrl: Id, file: { fileUrl: string; mimeType: string }) {
    return sent((await this.groupChannel(channelUrl)).sendFileMessage(file));
  }

  async deleteMessage(channelUrl: Id, messageId: Id) {
    const channel = await this.groupChannel(channelUrl);
    // The SDK deletes a message object, not an ID, so the message is fetched first.
    await channel.deleteMessage(await this.message(channel, messageId));
  }

  async getReadReceipt(channelUrl: Id, messageId: Id) {
    const channel = await this.groupChannel(channelUrl);
    return channel.getUnreadMemberCount(await this.message(channel, messageId));
  }

  createUserListQuery(params: UserFilter & { limit: number }) {
    const query = this.sdk.createApplicationUserListQuery(params);
    return paged(query, () => query.next(), toUser);
  }

  createBlockedUserListQuery(limit: number) {
    const query = this.sdk.createBlockedUserListQuery({ limit });
    return paged(query, () => query.next(), toUser);
  }

  blockUser(userId: Id) {
    return this.sdk.blockUserWithUserId(userId);
  }

  unblockUser(userId: Id) {
    return this.sdk.unblockUserWithUserId(userId);
  }

  createOpenChannelListQuery(params: { limit: number; urlKeyword: string }) {
    const query = this.sdk.openChannel.createOpenChannelListQuery(params);
    return paged(query, () => query.next(), toChannel);
  }

  async getOpenChannel(channelUrl: Id) {
    // Open channels come out with an address only; see `toChannel`.
    return toChannel(await this.sdk.openChannel.getChannel(channelUrl));
  }

  async createOpenChannel(name?: string) {
    return toChannel(await this.sdk.openChannel.createChannel({ name }));
  }

  async enter(channelUrl: Id) {
    await (await this.sdk.openChannel.getChannel(channelUrl)).enter();
  }

  async exit(channelUrl: Id) {
    await (await this.sdk.openChannel.getChannel(channelUrl)).exit();
  }

  async createParticipantListQuery(channelUrl: Id, limit: number) {
    const channel = await this.sdk.openChannel.getChannel(channelUrl);
    const query = channel.createParticipantListQuery({ limit });
    return paged(query, () => query.next(), toUser);
  }

  /**
   * Throws before the first `connect`. Async methods turn that into a rejection, but those that
   * are not async, such as `blockUser` and `createUserListQuery`, throw at the call itself.
   */
  private get sdk(): Sdk {
    if (!this.loaded) throw new Error('The chat service is not connected');
    return this.loaded;
  }

  /**
   * Callers hold plain records, so the live channel is looked up for each call.
   */
  private groupChannel(channelUrl: Id) {
    return this.sdk.groupChannel.getChannel(channelUrl);
  }

  private async message(channel: BaseChannel, messageId: Id) {
    // The app keeps message IDs as strings and the SDK takes numbers: "42" becomes 42 here, and
    // `toMessage` turns it back.
    const place = { channelUrl: channel.url, channelType: channel.channelType, messageId: Number(messageId) };
    return (await this.sdk.message.getMessage(place)) as BaseMessage;
  }

  /**
   * Sets up the SDK and hooks up all events before `connect` signs in, so that none of them comes
   * too early to be passed on.
   */
  private async load(): Promise<Sdk> {
    const chat = await import('./chatSdk');
    // With the local cache on, the SDK keeps chats in the store from `chatCache`; that is why
    // `disconnect` has something to clear.
    const sdk = chat.SendbirdChat.init({
      appId: this.appId,
      modules: [new chat.GroupChannelModule(), new chat.OpenChannelModule()],
      localCacheEnabled: true,
      useMMKVStorageStore: chatCache(),
    });

    // Goes through the set at the time of the event, so handlers added after loading are heard
    // too.
    const toChannels = (tell: (handler: ChannelHandler) => void) => this.channelHandlers.forEach(tell);
    sdk.groupChannel.addGroupChannelHandler(
      'app',
      new chat.GroupChannelHandler({
        // Where a handler lacks the function, `?.` skips the arguments as well and nothing is
        // converted. Each handler that has it gets records of its own.
        onMessageReceived: (channel, message) =>
          toChannels((handler) => handler.onMessageReceived?.(toChannel(channel), toMessage(message))),
        onMessageUpdated: (channel, message) =>
          toChannels((handler) => handler.onMessageUpdated?.(toChannel(channel), toMessage(message))),
        // The ID becomes a string to match `messageId` in the app's records.
        onMessageDeleted: (channel, messageId) =>
          toChannels((handler) => handler.onMessageDeleted?.(toChannel(channel), String(messageId))),
        // The app's read receipts go by another name in the SDK.
        onUnreadMemberStatusUpdated: (channel) =>
          toChannels((handler) => handler.onReadReceiptUpdated?.(toChannel(channel))),
        onTypingStatusUpdated: (channel) =>
          toChannels((handler) => handler.onTypingStatusUpdated?.(toChannel(channel))),
        onChannelChanged: (channel) => toChannels((handler) => handler.onChannelChanged?.(toChannel(channel))),
        onChannelHidden: (channel) => toChannels((handler) => handler.onChannelHidden?.(toChannel(channel))),
        onUserJoined: (channel, user) =>
          toChannels((handler) => handler.onUserJoined?.(toChannel(channel), toUser(user))),
        onUserLeft: (channel, user) => toChannels((handler) => handler.onUserLeft?.(toChannel(channel), toUser(user))),
      }),
    );
    sdk.openChannel.addOpenChannelHandler(
      'app',
      new chat.OpenChannelHandler({
        // Entering is the only event of open channels that is passed on.
        onUserEntered: (channel, user) =>
          toChannels((handler) => handler.onUserEntered?.(toChannel(channel), toUser(user))),
      }),
    );

    // Gives a function that looks the handlers up when the event comes, not when it is registered.
    const toConnections = (event: keyof ConnectionHandler) => () => {
      for (const handler of this.connectionHandlers) handler[event]?.();
    };
    sdk.addConnectionHandler(
      'app',
      new chat.ConnectionHandler({
        onReconnectStarted: toConnections('onReconnectStarted'),
        onReconnectSucceeded: toConnections('onReconnectSucceeded'),
        onReconnectFailed: toConnections('onReconnectFailed'),
      }),
    );
    return sdk;
  }
}

/**
 * Wraps an SDK query so that its pages come out as plain records. The function for the next page
 * is passed in because message queries call it `load` and the others `next`.
 */
function paged<Item, Record>(
  query: { hasNext: boolean; isLoading: boolean },
  next: () => Promise<Item[]>,
  convert: (item: Item) => Record,
): ChatQuery<Record> {
  return {
    // Getters, because these values change with each page; copies would stay as they were at the
    // start.
    get hasNext() {
      return query.hasNext;
    },
    get isLoading() {
      return query.isLoading;
    },
    next: async () => (await next()).map(convert),
  };
}

/**
 * The SDK reports on a sent message through callbacks. This makes a promise of them that settles
 * once the service has accepted or refused the message.
 */
function sent(request: MessageRequestHandler): Promise<SendBirdMessage> {
  return new Promise((resolve, reject) => {
    request.onSucceeded((message) => resolve(toMessage(message))).onFailed(reject);
  });
}

// The SDK's objects are live and can't be stored: the app gets plain records.

function toUser({ userId, nickname, profileUrl, metaData }: User): ChatUser {
  // The cast changes the type only; nothing is checked at run time.
  return { userId, nickname, profileUrl, metaData: metaData as ChatUser['metaData'] };
}

/**
 * Open channels have none of the group's fields, so they get empty values that let both kinds
 * share one record type.
 */
function toChannel(channel: BaseChannel): SendBirdGroupChannel {
  const { url } = channel;
  if (!channel.isGroupChannel())
    return { url, isDistinct: false, members: [], unreadMessageCount: 0, lastMessage: null };
  // `lastMessage` is null in a channel without messages, and stays so.
  const { isDistinct, members, unreadMessageCount, lastMessage } = channel;
  return {
    url,
    isDistinct,
    members: members.map(toUser),
    unreadMessageCount,
    lastMessage: lastMessage && toMessage(lastMessage),
  };
}

/**
 * Sorts messages into file, user and, for whatever remains, admin. Admin records have no sender,
 * so check `messageType` before reading one.
 */
function toMessage(message: BaseMessage): SendBirdMessage {
  const record = {
    messageId: String(message.messageId),
    message: message.message,
    createdAt: message.createdAt,
  };
  if (message.isFileMessage()) {
    const { sender, url, type } = message;
    return { ...record, messageType: 'file', sender: toUser(sender), url, type };
  }
  if (message.isUserMessage()) return { ...record, messageType: 'user', sender: toUser(message.sender) };
  return { ...record, messageType: 'admin' };
}
