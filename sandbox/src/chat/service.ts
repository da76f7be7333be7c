// The chat service on the socket server's namespace "/chat": each call is one acknowledged event.

import type { ChatCalls, ChatReply, ChatServerEvents, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { Namespace, Server } from 'socket.io';
import { pause, takeFailure, untilReleased } from '../core/failures.ts';
import { readToken } from '../core/tokens.ts';
import type { World } from '../core/world.ts';
import { worldOf } from '../core/worlds.ts';
import { type Client, channelsOf, clients, contentsOf, describe, letAnswer, post, userOf } from './channels.ts';

class ChatError extends Error {
  readonly code: number;
  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }
}
const TOKEN_EXPIRED = 400302;
const NOT_ACCEPTED = 900023;

/** The member's connection behind a channel. Nobody reaches a channel that he is not in. */
function connectionOf({ world, memberId }: Client, channelUrl: Id) {
  const found = channelsOf(world, memberId).find((connection) => connection.channelUrl === channelUrl);
  if (!found) throw new ChatError(400201, 'Channel not found.');
  return found;
}

const calls: {
  [Name in keyof ChatCalls]: (client: Client, request: ChatCalls[Name]['request']) => ChatCalls[Name]['reply'];
} = {
  'chat:updateCurrentUserInfo': (client, { nickname }) => ({ ...userOf(client, client.memberId), nickname }),

  'chat:listChannels'(client, { limit, skip }) {
    const channels = channelsOf(client.world, client.memberId)
      .map((connection) => describe(client, connection).channel)
      .sort((a, b) => (b.lastMessage?.createdAt ?? 0) - (a.lastMessage?.createdAt ?? 0));
    return { channels: channels.slice(skip, skip + limit), hasNext: skip + limit < channels.length };
  },

  'chat:getChannel': (client, { channelUrl }) => describe(client, connectionOf(client, channelUrl)).channel,

  'chat:previousMessages'(client, { channelUrl, limit, before = Number.POSITIVE_INFINITY }) {
    const { asMessage } = describe(client, connectionOf(client, channelUrl));
    const earlier = contentsOf(client.world, channelUrl).messages.filter(({ at }) => at < before);
    return earlier.slice(-Math.min(limit, 100)).reverse().map(asMessage);
  },

  'chat:sendUserMessage'(client, { channelUrl, text }) {
    const connection = connectionOf(client, channelUrl);
    const { accepted } = contentsOf(client.world, channelUrl);
    if (text === '/fail') throw new ChatError(800220, 'The message could not be sent.');
    // The first of these is refused until the invitation is accepted, the second always.
    if (text === '/pending' || (text === '/refuse' && !accepted.delete(client.memberId)))
      return { messageId: '', messageType: 'user', message: text, createdAt: Date.now(), errorCode: NOT_ACCEPTED };
    if (typeof text !== 'string' || !text.trim()) throw new ChatError(400111, 'The text is missing.');
    const message = post(client.world, channelUrl, client.memberId, { kind: 'user', text }, client);
    letAnswer(client.world, client.memberId, connection, message);
    return describe(client, connection).asMessage(message);
  },

  'chat:sendFileMessage'(client, { channelUrl, fileUrl, mimeType }) {
    const connection = connectionOf(client, channelUrl);
    const file = { address: String(fileUrl), type: String(mimeType) };
    const text = file.address.slice(file.address.lastIndexOf('/') + 1);
    const message = post(client.world, channelUrl, client.memberId, { kind: 'file', text, file }, client);
    letAnswer(client.world, client.memberId, connection, message);
    return describe(client, connection).asMessage(message);
  },

  'chat:acceptInvitation'(client, { channelUrl }) {
    const connection = connectionOf(client, channelUrl);
    contentsOf(client.world, channelUrl).accepted.add(client.memberId);
    return describe(client, connection).channel;
  },

  'chat:markAsRead'(client, { channelUrl }) {
    const connection = connectionOf(client, channelUrl);
    contentsOf(client.world, channelUrl).readAt.set(client.memberId, Date.now());
    for (const other of clients)
      if (other !== client && other.world === client.world && other.memberId === client.memberId)
        other.emit('channel', describe(other, connection).channel);
    return null;
  },
};

/** Without an answer the call stays open, as when the connection has died unnoticed. */
async function answer(
  client: Client,
  name: keyof ChatCalls,
  request: unknown,
): Promise<ChatReply<unknown> | undefined> {
  const failure = await takeFailure(client.world, name);
  if (failure?.kind === 'silence') return undefined;
  if (failure?.kind === 'delay') await pause(failure.ms);
  try {
    if (failure?.kind === 'refusal')
      throw new ChatError(failure.code === 'UNAUTHORIZED' ? TOKEN_EXPIRED : 900020, failure.text);
    if (failure?.kind === 'fault') throw new ChatError(500901, 'The chat service failed.');
    if (client.world.trouble.chatClosed) throw new ChatError(800101, 'The chat service is closed.');
    const reply = calls[name](client, request as never);
    if (failure?.kind === 'hold') await untilReleased(client.world);
    return failure?.kind === 'lost' ? undefined : { reply };
  } catch (error) {
    if (!(error instanceof ChatError)) console.error(`${name}:`, error);
    const { code = 500901, message } = error as Partial<ChatError>;
    return { error: { code, message: message ?? 'The chat service failed.' } };
  }
}

/** Lets a member in whose session token is valid. */
function admit(world: World, userId: unknown, token: unknown): Id {
  if (world.trouble.chatClosed) throw new ChatError(800101, 'The chat service is closed.');
  const memberId = readToken(String(token))?.memberId;
  if (world.trouble.chatTokenExpired || !memberId || memberId !== userId || !world.members.byId.has(memberId))
    throw new ChatError(TOKEN_EXPIRED, 'The session token has expired.');
  return memberId;
}

export function openChat(io: Pick<Server, 'of'>): void {
  const chat = io.of('/chat') as Namespace<
    Record<string, (...args: unknown[]) => void>,
    Record<string, (payload: unknown) => void>
  >;
  chat.use((socket, next) => {
    try {
      const { userId, token } = socket.handshake.query;
      socket.data.memberId = admit(worldOf(socket.request), userId, token);
      next();
    } catch (error) {
      const { code, message } = error as ChatError;
      next(Object.assign(new Error(message), { data: { code, message } }));
    }
  });
  chat.on('connection', (socket) => {
    const client: Client = {
      world: worldOf(socket.request),
      memberId: socket.data.memberId,
      host: socket.request.headers.host ?? '',
      emit: (event: keyof ChatServerEvents, payload) => socket.emit(event, payload),
      end: () => socket.disconnect(),
    };
    clients.add(client);
    socket.on('disconnect', () => clients.delete(client));
    for (const name of Object.keys(calls) as (keyof ChatCalls)[])
      socket.on(name, async (request, acknowledge) => {
        if (typeof acknowledge !== 'function') return;
        const answered = await answer(client, name, request ?? {});
        if (answered) acknowledge(answered);
      });
  });
}
