// Channels as their members see them, and what happens when somebody writes.

import { SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type {
  ChatServerEvents,
  ChatUser,
  Connection,
  Id,
  SendBirdGroupChannel,
  SendBirdMessage,
} from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { joinCall } from '../members/calls.ts';
import { disconnectBy, nameIn, noteMessage, personOf } from '../members/contacts.ts';
import { sendNotification } from '../members/notifications.ts';
import { memberOf } from '../members/state.ts';
import { answerTo, answerToFile } from './answers.ts';
import { type Channel, lastText, type Message } from './records.ts';

/** A signed-in client. `host` is the server's name for it, which whole addresses begin with. */
export interface Client {
  world: World;
  memberId: Id;
  host: string;
  emit<Event extends keyof ChatServerEvents>(event: Event, payload: ChatServerEvents[Event]): unknown;
  end(): void;
}

/** All signed-in clients, in every world. They outlive a reset. */
export const clients = new Set<Client>();

/** Ends a world's sessions, as the real service does when it closes or a token runs out. */
export function endChats(world: World): void {
  for (const client of clients) if (client.world === world) client.end();
}

const DEFAULT_PICTURE = 'profileImages/testUser_defaultAvatar.png';
const addressOf = (host: string, key: string) => (key.includes('://') ? key : `http://${host}/media/${key}`);

/** The member's connections that have a channel. */
export const channelsOf = (world: World, memberId: Id): (Connection & { channelUrl: Id })[] =>
  memberOf(world, memberId).connections.active.filter(
    (connection): connection is Connection & { channelUrl: Id } =>
      Boolean(connection.channelUrl) && connection.type !== 'CHAT_BOT',
  );

export function contentsOf({ chat }: World, url: Id): Channel {
  const known = chat.get(url);
  if (known) return known;
  const made: Channel = { messages: [], readAt: new Map(), accepted: new Set() };
  chat.set(url, made);
  return made;
}

/** Who is in the channel behind a connection. */
const idsIn = (world: World, memberId: Id, { type, connectionId, channelUrl }: Connection): Id[] =>
  world.members.groups.get(channelUrl ?? '')?.members.map(({ userId }) => userId) ??
  (type === 'CARE_TEAM' ? [...memberOf(world, memberId).careTeam, memberId] : [memberId, connectionId]);

export function describe(client: Client, connection: Connection & { channelUrl: Id }) {
  const { world, memberId, host } = client;
  const { messages, readAt } = contentsOf(world, connection.channelUrl);
  const members = idsIn(world, memberId, connection).map((id) => userOf(client, id));
  const asMessage = ({ id, kind, from, text, at, file }: Message): SendBirdMessage => ({
    messageId: id,
    messageType: kind,
    message: text,
    createdAt: at,
    ...(kind !== 'admin' && { sender: userOf(client, from) }),
    ...(file && { url: addressOf(host, file.address), type: file.type }),
  });
  const last = messages.at(-1);
  const channel: SendBirdGroupChannel = {
    url: connection.channelUrl,
    isDistinct: connection.type !== 'CHAT_GROUP' && connection.type !== 'CARE_TEAM',
    members,
    unreadMessageCount: messages.filter(({ from, at }) => from !== memberId && at > (readAt.get(memberId) ?? 0)).length,
    lastMessage: last ? asMessage(last) : null,
  };
  return { channel, asMessage };
}

/** A user has one nickname and one picture, in anonymous groups too: it is for the app to hide them there. */
export function userOf({ world, host }: Pick<Client, 'world' | 'host'>, id: Id): ChatUser {
  const { name = 'Someone', type = 'PATIENT', picture = null } = personOf(world, id) ?? {};
  return { userId: id, nickname: name, profileUrl: addressOf(host, picture ?? DEFAULT_PICTURE), metaData: { type } };
}

/** Puts a message into a channel and tells everybody else who is there. */
export function post(
  world: World,
  url: Id,
  from: Id,
  content: Pick<Message, 'kind' | 'text' | 'file'>,
  by?: Client,
): Message {
  const { messages } = contentsOf(world, url);
  // Pages of a channel are told apart by their moments.
  const at = Math.max(Date.now(), (messages.at(-1)?.at ?? 0) + 1);
  const message: Message = { id: `message-${crypto.randomUUID()}`, from, at, ...content };
  messages.push(message);
  noteMessage(world, url, lastText(message), at);
  for (const client of clients) {
    if (client.world !== world || client === by || !world.members.byId.has(client.memberId)) continue;
    const connection = channelsOf(world, client.memberId).find(({ channelUrl }) => channelUrl === url);
    if (!connection) continue;
    const { channel, asMessage } = describe(client, connection);
    client.emit('message', { channel, message: asMessage(message) });
  }
  notifyMembers(world, url, message);
  return message;
}

function notifyMembers(world: World, url: Id, message: Message): void {
  if (!message.from) return;
  for (const memberId of world.members.byId.keys()) {
    const connection = channelsOf(world, memberId).find(({ channelUrl }) => channelUrl === url);
    if (!connection || memberId === message.from) continue;
    const sender = nameIn(world, url, message.from);
    const inGroup = connection.type === 'CHAT_GROUP';
    sendNotification(world, memberId, {
      title: inGroup ? `New message received in group ${connection.name}` : `New message from ${sender}`,
      subtitle: lastText(message),
      notificationType: inGroup ? 'GROUP_MESSAGE_RECEIVED' : 'CHAT_MESSAGE_RECEIVED',
      // A tap opens the chat that these fields describe.
      metadata: {
        senderId: inGroup || connection.type === 'CARE_TEAM' ? connection.connectionId : message.from,
        senderName: sender,
        channelUrl: url,
        name: connection.name,
        // Half of them come without it.
        ...(contentsOf(world, url).messages.length % 2 === 1 && { type: connection.type }),
      },
    });
  }
}

/** People without an app of their own answer after two seconds; a few texts make them do other things. */
export function letAnswer(
  world: World,
  memberId: Id,
  connection: Connection & { channelUrl: Id },
  sent: Message,
): void {
  const others = idsIn(world, memberId, connection).filter((id) => !world.members.byId.has(id));
  const turn = contentsOf(world, connection.channelUrl).messages.length;
  const contact = personOf(world, others[turn % others.length] ?? '');
  if (!contact) return;
  const isStaff = contact.type !== 'PATIENT';
  const inGroup = connection.type === 'CHAT_GROUP' || connection.type === 'CARE_TEAM';
  world.after(2 * SECOND, () => {
    // The member may have left or ended the connection meanwhile.
    const isThere = world.members.byId.has(memberId) && channelsOf(world, memberId).includes(connection);
    if (!isThere) return;
    if (sent.text === '/bye' && !inGroup) disconnectBy(world, memberId, contact.id);
    else if (sent.text === '/call' && inGroup) joinCall(world, connection.channelUrl, contact.id);
    else {
      const text = sent.kind === 'file' ? answerToFile(isStaff) : answerTo(sent.text, isStaff, Math.floor(turn / 2));
      post(world, connection.channelUrl, contact.id, { kind: 'user', text });
    }
  });
}
