import io from 'socket.io-client';
import type {
  ChatCalls,
  ChatHandshake,
  ChatReply,
  ChatServerEvents,
  ChatUser,
  Id,
  SendBirdGroupChannel,
  SendBirdMessage,
} from '../api/records';
import type { ChannelHandler, ChatError, ChatQuery, ChatService, ConnectionHandler } from './chatService';
import { sandboxAddress } from './sandboxAddress';

const PATIENCE = 10_000;

/** The live chat as the local back end plays it, over the socket namespace "/chat". */
export class SandboxChat implements ChatService {
  readonly channelHandlers = new Set<ChannelHandler>();
  readonly connectionHandlers = new Set<ConnectionHandler>();
  connectionState: ChatService['connectionState'] = 'CLOSED';
  currentUser: ChatUser | undefined;
  private socket: SocketIOClient.Socket | undefined;

  async connect(userId: Id, token: string) {
    await this.disconnect();
    const query: ChatHandshake = { userId, token };
    const socket = io(`${sandboxAddress}/chat`, { query, forceNew: true });
    this.socket = socket;
    this.connectionState = 'CONNECTING';
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      await new Promise((resolve, reject) => {
        socket.once('connect', resolve);
        socket.once('connect_error', reject);
        socket.once('error', reject);
        timer = setTimeout(reject, PATIENCE, 'No answer');
      });
    } catch (error) {
      if (socket === this.socket) await this.disconnect();
      throw chatError(error);
    } finally {
      clearTimeout(timer);
    }
    this.connectionState = 'OPEN';
    this.listen(socket);
  }

  reconnect() {
    if (this.connectionState !== 'CLOSED') return;
    this.connectionState = 'CONNECTING';
    this.socket?.connect();
  }

  async disconnect() {
    this.socket?.removeAllListeners();
    this.socket?.close();
    this.connectionState = 'CLOSED';
    this.currentUser = undefined;
  }

  async updateCurrentUserInfo(nickname: string) {
    this.currentUser = await this.call('chat:updateCurrentUserInfo', { nickname });
    return this.currentUser;
  }

  createMyGroupChannelListQuery({ limit, includeEmpty }: { limit: number; includeEmpty: boolean }) {
    let skip = 0;
    return paged(async () => {
      const { channels, hasNext } = await this.call('chat:listChannels', { limit, skip });
      skip += channels.length;
      return { page: channels.filter((channel) => includeEmpty || channel.lastMessage), hasNext };
    });
  }

  getGroupChannel(channelUrl: Id) {
    return this.call('chat:getChannel', { channelUrl });
  }

  acceptInvitation(channelUrl: Id) {
    return this.call('chat:acceptInvitation', { channelUrl });
  }

  async markAsRead(channelUrl: Id) {
    await this.call('chat:markAsRead', { channelUrl });
  }

  async createPreviousMessageListQuery(channelUrl: Id, limit: number) {
    let before: number | undefined;
    return paged(async () => {
      const page = await this.call('chat:previousMessages', { channelUrl, limit, before });
      before = page.at(-1)?.createdAt;
      return { page, hasNext: page.length === limit };
    });
  }

  async sendUserMessage(channelUrl: Id, text: string) {
    return accepted(await this.call('chat:sendUserMessage', { channelUrl, text }));
  }

  async sendFileMessage(channelUrl: Id, file: { fileUrl: string; mimeType: string }) {
    return accepted(await this.call('chat:sendFileMessage', { channelUrl, ...file }));
  }

  setChannelInvitationPreference = missing;
  createGroupChannel = missing;
  inviteWithUserIds = missing;
  leave = missing;
  hide = missing;
  deleteMessage = missing;
  getReadReceipt = missing;
  blockUser = missing;
  unblockUser = missing;
  getOpenChannel = missing;
  createOpenChannel = missing;
  enter = missing;
  exit = missing;
  createParticipantListQuery = missing;
  createUserListQuery = () => paged<ChatUser>(missing);
  createBlockedUserListQuery = () => paged<ChatUser>(missing);
  createOpenChannelListQuery = () => paged<SendBirdGroupChannel>(missing);

  private listen(socket: SocketIOClient.Socket) {
    const tell = (event: keyof ConnectionHandler) => {
      for (const handler of this.connectionHandlers) handler[event]?.();
    };
    socket.on('connect', () => {
      this.connectionState = 'OPEN';
      tell('onReconnectSucceeded');
    });
    socket.on('disconnect', (reason: string) => {
      // The client comes back by itself, unless the server has closed the session.
      this.connectionState = reason === 'io server disconnect' ? 'CLOSED' : 'CONNECTING';
      if (this.connectionState === 'CONNECTING') tell('onReconnectStarted');
    });
    socket.on('error', () => {
      this.connectionState = 'CLOSED';
      tell('onReconnectFailed');
    });
    socket.on('message', ({ channel, message }: ChatServerEvents['message']) => {
      for (const handler of this.channelHandlers) handler.onMessageReceived?.(channel, message);
    });
    socket.on('channel', (channel: ChatServerEvents['channel']) => {
      for (const handler of this.channelHandlers) handler.onChannelChanged?.(channel);
    });
  }

  private call<Name extends keyof ChatCalls>(name: Name, request: ChatCalls[Name]['request']) {
    return new Promise<ChatCalls[Name]['reply']>((resolve, reject) => {
      // The socket would keep the call until it is back, when the member has already been told that it failed.
      if (!this.socket?.connected) return reject(chatError('Connection required'));
      const timer = setTimeout(() => reject(chatError('No answer')), PATIENCE);
      this.socket.emit(name, request, (answer: ChatReply<ChatCalls[Name]['reply']>) => {
        clearTimeout(timer);
        if ('error' in answer) reject(chatError(answer.error));
        else resolve(answer.reply);
      });
    });
  }
}

async function missing(): Promise<never> {
  throw chatError('The local back end does not play this part of the chat service');
}

function chatError(cause: unknown): ChatError {
  const { code = 0, message = String(cause) } = Object(cause) as Partial<ChatError>;
  return Object.assign(new Error(message), { code });
}

/** A message that the service did not take comes back with the reason. */
function accepted(message: SendBirdMessage) {
  if (message.errorCode) throw chatError({ code: message.errorCode, message: 'Message refused' });
  return message;
}

function paged<T>(load: () => Promise<{ page: T[]; hasNext: boolean }>): ChatQuery<T> {
  const query = {
    hasNext: true,
    isLoading: false,
    async next() {
      query.isLoading = true;
      try {
        const { page, hasNext } = await load();
        query.hasNext = hasNext;
        return page;
      } finally {
        query.isLoading = false;
      }
    },
  };
  return query;
}
