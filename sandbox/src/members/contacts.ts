// Who knows whom. Every change of a member's connections goes through here.

import { connectionWith, makePendingConnection } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { channelOf, findPerson, type Person } from 'ov-mobile-shared/src/api/examples/people.ts';
import { fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Connection, Id, Key, Ms, PendingConnection } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { noteActivity } from './activities.ts';
import { memberOf } from './state.ts';

/** Anybody of this world as others see him: members by nickname and present picture. */
export function personOf(world: World, id: Id): Person | undefined {
  const member = world.members.byId.get(id);
  if (!member) return findPerson(id) ?? world.members.crowd.get(id);
  const { fullName, profileImage } = member.profile;
  return { id, name: fullName, type: 'PATIENT', picture: profileImage };
}

/** What the others of a group, or of a care team, call somebody: in an anonymous group by the alias. */
export function nameIn(world: World, channelUrl: Id, id: Id): string {
  const group = world.members.groups.get(channelUrl);
  const name = group?.groupAnonymous
    ? group.members.find(({ userId }) => userId === id)?.name
    : personOf(world, id)?.name;
  return name || 'Somebody';
}

/** An active connection, archived ones included. */
export const findConnection = (world: World, memberId: Id, connectionId: Id): Connection | undefined =>
  memberOf(world, memberId).connections.active.find((connection) => connection.connectionId === connectionId);

/** Makes the connection active, whatever it was before. */
export function connect(world: World, memberId: Id, connection: Connection): Connection {
  const { connectionId, name } = connection;
  const member = memberOf(world, memberId);
  const { active, past, requested, pending } = member.connections;
  const isOther = (one: { connectionId: Id }) => one.connectionId !== connectionId;
  const known = active.find((one) => !isOther(one));
  if (known) return known;
  Object.assign(member.connections, {
    active: [connection, ...active],
    past: past.filter(isOther),
    requested: requested.filter(isOther),
    pending: pending.filter(isOther),
  });
  if (connection.type !== 'CHAT_GROUP' && connection.type !== 'CHAT_BOT')
    noteActivity(member, 'CONNECTED', name, connectionId);
  world.tell('connected', { memberId, connectionId });
  return connection;
}

/** Connects two people. Whoever is a member of this world gets the connection. */
export function connectPeople(world: World, oneId: Id, otherId: Id): void {
  const now = { joinedDate: fromNow(0), lastModified: fromNow(0) };
  const [one, other] = [personOf(world, oneId), personOf(world, otherId)];
  if (!one || !other || oneId === otherId) refuse('This person could not be found.', 'NOT_FOUND');
  if (world.members.byId.has(otherId)) connect(world, otherId, connectionWith(one, otherId, now));
  if (world.members.byId.has(oneId)) connect(world, oneId, connectionWith(other, oneId, now));
}

/** Nothing is asked any longer between the two. */
export function forgetRequests(world: World, oneId: Id, otherId: Id): void {
  for (const [id, asked] of [
    [oneId, otherId],
    [otherId, oneId],
  ] as const) {
    const connections = world.members.byId.get(id)?.connections;
    if (!connections) continue;
    connections.pending = connections.pending.filter(({ connectionId }) => connectionId !== asked);
    connections.requested = connections.requested.filter(({ connectionId }) => connectionId !== asked);
  }
}

/** Moves a connection of any kind to the member's past ones. */
function part(world: World, memberId: Id, connectionId: Id): Connection {
  const member = memberOf(world, memberId);
  const { active, past } = member.connections;
  const connection = active.find((one) => one.connectionId === connectionId);
  if (!connection) return refuse('You are not connected.', 'NOT_FOUND');
  member.connections.active = active.filter((one) => one !== connection);
  member.connections.past = [
    { ...connection, lastModified: fromNow(0) },
    ...past.filter((one) => one.connectionId !== connectionId),
  ];
  if (connection.type !== 'CHAT_GROUP' && connection.type !== 'CHAT_BOT')
    noteActivity(member, 'DISCONNECTED', connection.name, connectionId);
  world.tell('disconnected', { memberId, connectionId });
  return connection;
}

/** Whether somebody with an app of his own is connected with the other. */
const knows = (world: World, id: Id, other: Id) =>
  id !== other && world.members.byId.has(id) && Boolean(findConnection(world, id, other));

/** The member ends a connection, for both sides: another member of this world is told. */
export function disconnect(world: World, memberId: Id, connectionId: Id): void {
  part(world, memberId, connectionId);
  if (knows(world, connectionId, memberId)) disconnectBy(world, connectionId, memberId);
}

/** A contact ends the connection, for both sides: the member is told. */
export function disconnectBy(world: World, memberId: Id, contactId: Id): void {
  const { name } = part(world, memberId, contactId);
  if (knows(world, contactId, memberId)) part(world, contactId, memberId);
  world.notify(memberId, 'user-disconnected-by', { userName: name });
}

/** Somebody asks to be connected with the member. */
export function suggest(world: World, memberId: Id, person: Person): PendingConnection {
  const { id, name, type, picture } = person;
  const { pending } = memberOf(world, memberId).connections;
  const known = pending.find((one) => one.connectionId === id);
  if (known) return known;
  const made = makePendingConnection({ connectionId: id, name, type, profilePicture: picture, joinedDate: fromNow(0) });
  pending.push(made);
  return made;
}

/** Lets the connections of all who share a channel follow its last message. */
export function noteMessage(world: World, channelUrl: Id, lastMessage: string | null, at: Ms): void {
  for (const { connections } of world.members.byId.values())
    for (const connection of connections.active)
      if (connection.channelUrl === channelUrl)
        Object.assign(connection, { lastMessage, lastMessageTimestamp: at, lastMessageTimestampUnix: at });
}

/** The channel of a connection; one that has none gets it now. */
export function openChannel(world: World, memberId: Id, connectionId: Id): Id | null {
  const connection = findConnection(world, memberId, connectionId);
  if (!connection || connection.type === 'CHAT_BOT') return null;
  connection.channelUrl ??= channelOf(memberId, connectionId);
  return connection.channelUrl;
}

/** A contact has another name or picture: all who know him are told. */
export function renameContact(world: World, id: Id, name: string, profilePicture: Key | null): void {
  for (const [memberId, { connections }] of world.members.byId)
    for (const connection of connections.active)
      if (connection.connectionId === id && memberId !== id) {
        Object.assign(connection, { name, profilePicture });
        world.notify(memberId, 'refresh-connections', { connectionId: id });
      }
}
