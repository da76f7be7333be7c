import { findPerson } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { findConnection, noteMessage, personOf } from '../members/contacts.ts';
import { memberOf } from '../members/state.ts';
import { welcomeTo } from './answers.ts';
import { clients, post } from './channels.ts';
import { type Channel, type ChatState, lastText } from './records.ts';
import { type Talk, talks } from './seeds.ts';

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
  world.on('connected', ({ memberId, connectionId }) => {
    // They may have known each other before.
    const { channelUrl } = findConnection(world, memberId, connectionId) ?? {};
    const last = state.get(channelUrl ?? '')?.messages.at(-1);
    if (channelUrl && last) noteMessage(world, channelUrl, lastText(last), last.at);
  });
  world.on('signedUp', ({ memberId, path }) => {
    if (!path?.needAppointment && !path?.talkToMatchMaker) return;
    const matchmaker = memberOf(world, memberId).connections.active.find(({ type }) => type === 'MATCH_MAKER');
    const name = personOf(world, memberId)?.name ?? '';
    if (matchmaker?.channelUrl)
      post(world, matchmaker.channelUrl, matchmaker.connectionId, { kind: 'user', text: welcomeTo(name, path) });
  });
  const announce = (what: string) => (facts: { memberId: Id; channelUrl: Id }) => {
    const group = world.members.groups.get(facts.channelUrl);
    const name = group?.groupAnonymous ? 'Somebody' : personOf(world, facts.memberId)?.name;
    if (group) post(world, facts.channelUrl, '', { kind: 'admin', text: `${name} ${what} the group.` });
  };
  world.on('groupJoined', announce('joined'));
  world.on('groupLeft', announce('left'));
  world.on('groupDeleted', ({ channelUrl }) => state.delete(channelUrl));
  world.on('accountDeleted', ({ memberId }) => {
    for (const client of clients) if (client.world === world && client.memberId === memberId) client.end();
  });
  return state;
}
