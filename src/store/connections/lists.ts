import type { GroupSummary, Id, SendBirdGroupChannel, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import { toDate } from 'ov-mobile-shared/src/services/times';
import { groupConnection } from './groupConnection';
import type { Connection, ConnectionsState } from './types';

const CURRENT = ['activeConnections', 'activeConnectionsV2', 'archivedConnections'] as const;

/** How the member's contacts stand. `isLoading` alone doesn't tell: the answer to any other list ends it. */
export function contactsStatus({ isLoading, failed }: ConnectionsState): 'loading' | 'failed' | undefined {
  if (isLoading || failed.activeConnections === undefined) return 'loading';
  return failed.activeConnections ? 'failed' : undefined;
}

/** The back end may write the second one as a text. */
const lastTime = ({ lastMessageTimestampUnix, lastMessageTimestamp }: Connection) =>
  lastMessageTimestampUnix || toDate(lastMessageTimestamp ?? 0).getTime();

/** Sorts the list itself, the conversation with the newest message first. */
export function sortConnections(list: Connection[]): Connection[];
export function sortConnections(list: undefined): undefined;
export function sortConnections(list: Connection[] | undefined) {
  return list?.sort((one, other) => lastTime(other) - lastTime(one));
}

/** What the list of chats shows: connections and joined groups, each once, with what the chat service knows of them. */
export function v2ActiveConnection(
  connections: Connection[],
  channels: SendBirdGroupChannel[],
  groups: GroupSummary[],
): Connection[] {
  const entries = new Map(connections.map((connection) => [connection.connectionId, connection]));
  for (const group of groups.filter(({ joinedGroup }) => joinedGroup))
    entries.set(group.channelUrl, groupConnection(group, entries.get(group.channelUrl)));
  const byUrl = new Map(channels.map((channel) => [channel.url, channel]));
  return [...entries.values()].map((entry) => {
    const channel = entry.type === 'CHAT_BOT' ? undefined : byUrl.get(entry.channelUrl ?? '');
    return channel ? withChannel(entry, channel) : entry;
  });
}

function withChannel(entry: Connection, { lastMessage: last, unreadMessageCount }: SendBirdGroupChannel): Connection {
  const { lastMessageTimestampUnix: known } = entry;
  return update(entry, {
    lastMessage: last ? shownText(last) : entry.lastMessage,
    lastMessageTimestamp: last?.createdAt ?? known,
    lastMessageTimestampUnix: last && known ? Math.max(last.createdAt, known) : known,
    ...unread(unreadMessageCount),
  });
}

export const shownText = ({ messageType, message }: Pick<SendBirdMessage, 'messageType' | 'message'>) =>
  messageType === 'file' ? 'Attachment' : message;

export const unread = (count: number) => ({ unreadMessageCount: count, lastMessageUnread: count > 0 });

/** Changes some entries of a list. What stays the same remains the same object, up to the list itself. */
export function change<Entry extends object>(
  list: Entry[],
  isMeant: (entry: Entry) => boolean,
  changes: Partial<Entry> | ((entry: Entry) => Partial<Entry>),
): Entry[] {
  let changed = list;
  list.forEach((entry, index) => {
    if (!isMeant(entry)) return;
    const next = update(entry, typeof changes === 'function' ? changes(entry) : changes);
    if (next === entry) return;
    if (changed === list) changed = [...list];
    changed[index] = next;
  });
  return changed;
}

function update<Entry extends object>(entry: Entry, changes: Partial<Entry>): Entry {
  for (const name in changes) if (changes[name] !== entry[name]) return { ...entry, ...changes };
  return entry;
}

export const isContact = (id: string) => (entry: Connection) => entry.connectionId === id;

/** The contact that somebody is, by their user id. The care team's entry has the member's own: it is nobody. */
export const isPerson = (userId: Id | undefined) => (entry: Connection) =>
  entry.connectionId === userId && entry.type !== 'CARE_TEAM';

/** Changes a contact in every list that shows current ones. */
export function changeContacts(
  state: ConnectionsState,
  isMeant: (entry: Connection) => boolean,
  changes: Partial<Connection> | ((entry: Connection) => Partial<Connection>),
): ConnectionsState {
  const next = { ...state };
  for (const list of CURRENT) {
    next[list] = change(state[list], isMeant, changes);
    if (next[list] !== state[list]) sortConnections(next[list]);
  }
  return next;
}
