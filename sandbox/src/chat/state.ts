import { findPerson } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { ChatMessage, Id, Ms } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { noteMessage } from '../members/contacts.ts';
import { type Talk, talks } from './seeds.ts';

export interface Message {
  id: Id;
  kind: ChatMessage['messageType'];
  /** Empty: an admin message. */
  from: Id;
  text: string;
  at: Ms;
  /** A whole address, or a media key. */
  file?: { address: string; type: string };
}
export interface Channel {
  /** Oldest first, each at a moment of its own. */
  messages: Message[];
  /** When each member has last read it. */
  readAt: Map<Id, Ms>;
  /** Who has accepted the invitation that the text "/refuse" asks for. */
  accepted: Set<Id>;
}
/** Channels by their address. Who is in them is known by the connections and the groups. */
export type ChatState = Map<Id, Channel>;

/** The list of chats says this instead of a text. */
export const lastText = ({ kind, text }: Message) => (kind === 'file' ? 'Attachment' : text);

const types: Record<string, string> = { png: 'image/png', mp4: 'video/mp4', pdf: 'application/pdf' };

function makeChannel({ hoursAgo, lines, unread = 0 }: Talk): Channel {
  const channel: Channel = { messages: [], readAt: new Map(), accepted: new Set() };
  let at = Date.now() - hoursAgo * HOUR;
  const written = lines.trim() ? lines.trim().split('\n').reverse() : [];
  for (const [n, line] of written.entries()) {
    const [, from = '', text = ''] = /^([\w-]+): (.*)$/.exec(line) ?? [];
    if (!from) at -= DAY;
    else {
      const file = /^\[(.*)\]$/.exec(text)?.[1];
      channel.messages.unshift({
        id: `message-${written.length - n}`,
        kind: file ? 'file' : from === 'admin' ? 'admin' : 'user',
        from: findPerson(from) ? from : '',
        text: file ?? text,
        at: Math.round(at),
        ...(file && { file: { address: `chatMedia/${file}`, type: types[file.slice(-3)] ?? '' } }),
      });
      // Long texts take longer to write.
      at -= MINUTE * (1 + text.length / 40);
    }
  }
  const read = channel.messages.at(-1 - unread)?.at ?? 0;
  for (const id of new Set(channel.messages.map(({ from }) => from))) channel.readAt.set(id, Date.now());
  return { ...channel, readAt: channel.readAt.set('alex', read) };
}

export function makeChatState(world: World): ChatState {
  const state: ChatState = new Map(Object.entries(talks).map(([url, talk]) => [url, makeChannel(talk)]));
  for (const [url, { messages }] of state) {
    const last = messages.at(-1);
    if (last) noteMessage(world, url, lastText(last), last.at);
  }
  return state;
}
