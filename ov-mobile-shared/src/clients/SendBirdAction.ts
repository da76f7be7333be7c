import type { ChatUser, Id, SendBirdGroupChannel, SendBirdMessage } from '../api/records';
import type { ChatQuery } from '../platform/chatService';
import { createChatService } from '../platform/createChatService';
import { decodeNickname } from '../services/nicknames';

const QUERY_LIMIT = 50;
const SMALL_QUERY_LIMIT = 30;
const OPEN_CHANNEL_LIMIT = 20;
const SESSION_TOKEN_EXPIRED = 400302;

let appId = '';

/** To be set before the chat service is first used. */
export function setSendbirdAppId(id: string) {
  console.log('Initializing Sendbird AppId');
  appId = id;
}

export const getSendbirdAppId = () => appId;

/** All that most calls need to know of one. */
type Channel = Pick<SendBirdGroupChannel, 'url'>;

type List = 'users' | 'userDetails' | 'blocked' | 'openChannels' | 'participants' | `messages of ${Id}`;

/** What the member does in the live chat. Lists come page by page, one at a time of each kind. */
export class SendBirdAction {
  private static instance: SendBirdAction | undefined;
  readonly sb = createChatService(getSendbirdAppId());
  private queries = new Map<List, ChatQuery<unknown>>();

  private constructor() {}

  static getInstance(): SendBirdAction {
    SendBirdAction.instance ??= new SendBirdAction();
    return SendBirdAction.instance;
  }

  async connect(userId: Id, nickname: string, accessToken: string): Promise<ChatUser> {
    try {
      await this.sb.connect(userId, accessToken);
    } catch (error) {
      if ((error as { code?: number }).code === SESSION_TOKEN_EXPIRED)
        console.log('Sendbird Session token expired. Fetching a new token...');
      throw error;
    }
    return this.sb.updateCurrentUserInfo(decodeNickname(nickname));
  }

  disconnect() {
    return this.sb.disconnect();
  }

  getCurrentUser() {
    return this.sb.currentUser;
  }

  isCurrentUser(user: ChatUser | null | undefined) {
    return !!user && user.userId === this.sb.currentUser?.userId;
  }

  /** Starts a new list each time; `getUserList` goes on with it. */
  getUsersListByMetaData(key: string, value: string) {
    const filter = { metaDataKeyFilter: key, metaDataValuesFilter: [value], limit: QUERY_LIMIT };
    return this.nextPage('users', true, () => this.sb.createUserListQuery(filter));
  }

  getUserDetails(userId: Id, reset = false) {
    const filter = { userIdsFilter: [userId], limit: QUERY_LIMIT };
    return this.nextPage('userDetails', reset, () => this.sb.createUserListQuery(filter));
  }

  getUserList(reset = false) {
    return this.nextPage('users', reset, () => this.sb.createUserListQuery({ limit: QUERY_LIMIT }));
  }

  getBlockedList(reset = false) {
    return this.nextPage('blocked', reset, () => this.sb.createBlockedUserListQuery(SMALL_QUERY_LIMIT));
  }

  blockUser({ userId }: ChatUser, block = true) {
    return block ? this.sb.blockUser(userId) : this.sb.unblockUser(userId);
  }

  getChannel(channelUrl: Id, isOpenChannel = true) {
    return isOpenChannel ? this.sb.getOpenChannel(channelUrl) : this.sb.getGroupChannel(channelUrl);
  }

  getOpenChannelList(reset = false, urlKeyword = '') {
    const params = { limit: OPEN_CHANNEL_LIMIT, urlKeyword };
    return this.nextPage('openChannels', reset, () => this.sb.createOpenChannelListQuery(params));
  }

  createOpenChannel(name?: string) {
    return this.sb.createOpenChannel(name);
  }

  enter(channelUrl: Id) {
    return this.sb.enter(channelUrl);
  }

  exit(channelUrl: Id) {
    return this.sb.exit(channelUrl);
  }

  getParticipantList(channelUrl: Id, reset = false) {
    const create = () => this.sb.createParticipantListQuery(channelUrl, SMALL_QUERY_LIMIT);
    return this.nextPage('participants', reset, create);
  }

  /** The first page only. */
  getGroupChannelList() {
    return this.sb.createMyGroupChannelListQuery({ limit: QUERY_LIMIT, includeEmpty: false }).next();
  }

  async createGroupChannel(name: string, channelUrl: Id, userA: Id, userB: Id) {
    const channel = await this.sb.createGroupChannel(name, channelUrl, [userA, userB]);
    this.sb.setChannelInvitationPreference(true).catch((error) => console.warn(error));
    return channel;
  }

  inviteGroupChannel(channelUrl: Id, userIds: Id[]) {
    return this.sb.inviteWithUserIds(channelUrl, userIds);
  }

  acceptInvitation({ url }: Channel) {
    return this.sb.acceptInvitation(url);
  }

  leave(channelUrl: Id) {
    return this.sb.leave(channelUrl);
  }

  hide(channelUrl: Id) {
    return this.sb.hide(channelUrl);
  }

  markAsRead({ url }: Channel) {
    this.sb.markAsRead(url).catch((error) => console.warn(error));
  }

  /** Newest first. */
  getMessageList({ url }: Channel, reset = false): Promise<SendBirdMessage[]> {
    return this.nextPage(`messages of ${url}`, reset, () => this.sb.createPreviousMessageListQuery(url, QUERY_LIMIT));
  }

  /** The first page, apart from the list that is being gone through. */
  async getNewestMessages(channelUrl: Id): Promise<SendBirdMessage[]> {
    return (await this.sb.createPreviousMessageListQuery(channelUrl, QUERY_LIMIT)).next();
  }

  /** How many members have not read a message that the member sent. */
  async getReadReceipt({ url }: SendBirdGroupChannel, { messageId, sender }: SendBirdMessage) {
    return this.isCurrentUser(sender) ? this.sb.getReadReceipt(url, messageId) : 0;
  }

  sendUserMessage(channel: Channel, text: string) {
    return this.sb.sendUserMessage(channel.url, text);
  }

  /** The file is already in the media store. */
  sendFileMessage(channel: Channel, file: { fileUrl: string; mimeType: string }) {
    return this.sb.sendFileMessage(channel.url, file);
  }

  async deleteMessage({ url }: SendBirdGroupChannel, { messageId, sender }: SendBirdMessage) {
    if (!this.isCurrentUser(sender)) throw new Error('You have not ownership in this message.');
    await this.sb.deleteMessage(url, messageId);
  }

  private async nextPage<T>(list: List, reset: boolean, create: () => ChatQuery<T> | Promise<ChatQuery<T>>) {
    const running = reset ? undefined : (this.queries.get(list) as ChatQuery<T> | undefined);
    const query = running ?? (await create());
    this.queries.set(list, query);
    return query.hasNext && !query.isLoading ? query.next() : [];
  }
}
