/*
 * Answers the requests about a member's connections: listing, asking, accepting, rejecting,
 * archiving and ending them. A request sits in `requested` of the one who asks and, if the other
 * is a member too, in `pending` of the other; accepting it makes the connection active on both
 * sides. The moves between those lists are left to the functions of contacts and groups, which
 * keep the two sides in step. Whoever isn't a member here has no app to answer with, so a timer
 * says yes for him.
 */
import { connectionWith } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Connection, Id, PersonSummary } from 'ov-mobile-shared/src/api/records.ts';
import { type Handlers, pageOf } from '../core/handlers.ts';
import { check, checkSelf, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { connectPeople, disconnect, findConnection, forgetRequests, personOf, suggest } from './contacts.ts';
import { joinGroup, leaveGroup } from './groups.ts';
import { tellOfRequest } from './sockets.ts';
import { memberOf } from './state.ts';

/** As it is now: a group's entry tells whether a call is running. */
const asNow = (world: World, connection: Connection): Connection =>
  connection.type === 'CHAT_GROUP'
    ? { ...connection, groupCallActive: world.members.calls.has(connection.connectionId) }
    : connection;

/** Says yes to somebody who has asked, and who hears of it. */
function accept(world: World, id: Id, askerId: Id): void {
  // Connecting comes before the notice, so that the asker finds the new connection when he
  // refreshes. It also clears the request from the lists of both.
  connectPeople(world, id, askerId);
  world.notify(askerId, 'app-refresh-update', { shouldUpdateConnections: true });
}

/**
 * Connections without a message count as oldest and so end up last.
 */
const lastHeard = ({ lastMessageTimestamp }: Connection) => lastMessageTimestamp ?? 0;

export const connectionHandlers = {
  GET_CONNECTIONS({ world, memberId }) {
    const { active, past, requested } = memberOf(world, memberId).connections;
    const activeConnections = active.map((connection) => asNow(world, connection));
    return { activeConnections, pastConnections: past, requestedConnections: requested };
  },

  GET_CONNECTIONSV2({ world, memberId, query }) {
    // Groups and connections without a name are left out. Filtering makes a new list, so sorting
    // it doesn't disturb the member's own order.
    const shown = memberOf(world, memberId)
      .connections.active.filter(({ type, name }) => name && type !== 'CHAT_GROUP')
      .filter(({ archived }) => archived === (query.type === 'ARCHIVED'))
      .sort((a, b) => lastHeard(b) - lastHeard(a));
    // The total counts what is left after filtering, not just this page.
    return { results: pageOf(shown, query.pageNumber, query.pageSize), total: shown.length };
  },

  GET_SPECIFIC_CONNECTION({ world, memberId, params: { userId } }) {
    const { past, requested } = memberOf(world, memberId).connections;
    const active = findConnection(world, memberId, userId);
    // An active connection wins over a request, and a request over a past connection with the same
    // person.
    const found = active ?? [...requested, ...past].find(({ connectionId }) => connectionId === userId);
    if (!found) return refuse('This connection does not exist anymore.', 'NOT_FOUND');
    // Past and requested connections get false here, as `active` is undefined for them while
    // `found` no longer can be.
    return { ...asNow(world, found), isActive: found === active };
  },

  PENDING_CONNECTIONS: ({ world, memberId }) => memberOf(world, memberId).connections.pending,

  PROCESS_PENDING_CONNECTIONS({ world, memberId, body }) {
    check(body, { acceptedConnections: [''], rejectedConnections: [''] });
    const { connections } = memberOf(world, memberId);
    // Ids that nobody has asked with are passed over without an error, so a member can't connect
    // himself to somebody by "accepting" him. The list is read afresh on each call, because
    // accepting replaces it.
    const isPending = (id: Id) => connections.pending.some(({ connectionId }) => connectionId === id);
    for (const id of body.acceptedConnections.filter(isPending))
      if (world.members.groups.has(id)) joinGroup(world, id, memberId);
      else accept(world, memberId, id);
    // Filtered only after the acceptances: a person named in both lists is connected by now, no
    // longer pending, and so isn't rejected.
    for (const id of body.rejectedConnections.filter(isPending)) {
      // Clears the asker's side as well; otherwise he would still count as waiting and could not
      // ask again.
      forgetRequests(world, memberId, id);
      world.notify(id, 'app-refresh-update', { shouldUpdateConnections: true });
    }
    return {};
  },

  CONNECT({ world, memberId, params: { userId } }) {
    const { connections } = memberOf(world, memberId);
    const person = personOf(world, userId);
    if (!person || userId === memberId) return refuse('This person could not be found.', 'NOT_FOUND');
    // Past connections don't count, so two people can find each other again. Asking twice changes
    // nothing.
    const isKnown = [...connections.active, ...connections.requested].some(
      ({ connectionId }) => connectionId === userId,
    );
    if (isKnown) return {};
    const other = world.members.byId.get(userId);
    // The other has asked already, so this request is the answer, and both are connected at once.
    if (other?.connections.requested.some(({ connectionId }) => connectionId === memberId)) {
      accept(world, memberId, userId);
      return {};
    }
    // There is no channel yet while the request is open.
    connections.requested.push(connectionWith(person, memberId, { channelUrl: null }));
    // This is how the other one sees the asker: his request shows name and picture of `me`.
    const me = personOf(world, memberId);
    // Another member answers for himself.
    if (other && me) tellOfRequest(world, userId, suggest(world, userId, me));
    else
      world.after(5 * SECOND, () => {
        // The request may be gone after five seconds, for example because the two got connected in
        // another way. The lists are replaced by then, but `connections` still holds the present
        // ones. The contact is the one who accepts, so the member hears of it.
        if (connections.requested.some(({ connectionId }) => connectionId === userId)) accept(world, userId, memberId);
      });
    return {};
  },

  DISCONNECT_PROVIDER({ world, memberId, params: { providerId } }) {
    // Groups and people come in through the same parameter; only the known groups tell them apart.
    // Leaving a group concerns one member, while `disconnect` ends the connection for both people.
    if (world.members.groups.has(providerId)) leaveGroup(world, providerId, memberId);
    else disconnect(world, memberId, providerId);
    return {};
  },

  ARCHIVE_CONNECTION({ world, memberId, params }) {
    const connection = findConnection(world, memberId, params.connectionId);
    if (!connection) return refuse('You are not connected.', 'NOT_FOUND');
    // The connection stays among the active ones and only moves to the other list of
    // `GET_CONNECTIONSV2`. Requested and past connections can't be archived.
    connection.archived = true;
    return {};
  },

  GET_CARE_TEAM({ world, memberId, params }) {
    checkSelf(params.memberId, memberId);
    const { careTeam } = memberOf(world, memberId);
    // Without a team the answer is empty, rather than a list with only the member in it.
    if (careTeam.length === 0) return [];
    // The member himself comes last. Somebody of the team without an active connection gets an
    // entry made on the spot, which isn't stored; an id that belongs to nobody yields an empty
    // list, which `flatMap` drops.
    return [...careTeam, memberId].flatMap((id) => {
      const person = personOf(world, id);
      return (
        findConnection(world, memberId, id === memberId ? '' : id) ?? (person ? connectionWith(person, memberId) : [])
      );
    });
  },

  INVITE_MEMBER({ body }) {
    check(body, { name: '', email: '' });
    return { message: `We have invited ${body.name}.` };
  },
  INVITE_PROVIDER({ body }) {
    check(body, { name: '', email: '' });
    return { message: `We have invited ${body.name}.` };
  },

  USERS_SUMMARY({ world, body }) {
    check(body, { memberIds: [''], providerIds: [''] });
    // An id named in both lists appears once, and unknown ids are left out, so the answer can be
    // shorter than the question.
    const people = [...new Set([...body.memberIds, ...body.providerIds])].flatMap((id): PersonSummary[] => {
      const person = personOf(world, id);
      if (!person) return [];
      const { name, type, designation, picture } = person;
      const shown = { ...(designation && { designation }), ...(picture && { profilePicture: picture }) };
      return [{ userAccountId: id, id, name, userNickName: name, type, ...shown }];
    });
    // The type of a person decides on the list, not the list in which the id was sent. Whoever is
    // neither patient nor provider lands among the admins, so a new type goes there too until it
    // is named here.
    const isProvider = ({ type }: PersonSummary) => type === 'PRACTITIONER' || type === 'MATCH_MAKER';
    return {
      adminDetailsList: people.filter((one) => one.type !== 'PATIENT' && !isProvider(one)),
      memberDetailList: people.filter(({ type }) => type === 'PATIENT'),
      providerDetailList: people.filter(isProvider),
    };
  },
} satisfies Partial<Handlers>;
