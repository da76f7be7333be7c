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
  member.connections = {
    active: [connection, ...active],
    past: past.filter(isOther),
    requested: requested.filter(isOther),
    pending: pending.filter(isOther),
  };
  if (connection.type !== 'CHAT_GROUP' && connection.type !== 'CHAT_BOT')
    noteActivity(member, 'CONNECTED', name, connectionId);
  world.tell('connected', { memberId, connectionId });
  return connection;
}

/** Connects two people; another member of this world gets the connection too. */
export function connectPeople(world: World, memberId: Id, otherId: Id): Connection {
  const now = { joinedDate: fromNow(0), lastModified: fromNow(0) };
  const [me, other] = [personOf(world, memberId), personOf(world, otherId)];
  if (!me || !other || memberId === otherId) return refuse('This person could not be found.', 'NOT_FOUND');
  if (world.members.byId.has(otherId)) connect(world, otherId, connectionWith(me, otherId, now));
  return connect(world, memberId, connectionWith(other, memberId, now));
}

/** Ends a connection of any kind, for both sides. */
export function disconnect(world: World, memberId: Id, connectionId: Id): Connection {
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
  const other = connectionId === memberId ? undefined : world.members.byId.get(connectionId);
  if (other?.connections.active.some((one) => one.connectionId === memberId)) disconnect(world, connectionId, memberId);
  return connection;
}

/** A contact ends the connection: the member is told. */
export function disconnectBy(world: World, memberId: Id, contactId: Id): void {
  const { name } = disconnect(world, memberId, contactId);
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
