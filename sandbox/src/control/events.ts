// What the control page can let happen in the app of somebody who is signed in.

import { personById, strangers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Appointment, Connection, Id, ServerEvents } from 'ov-mobile-shared/src/api/records.ts';
import { callOff, confirm, tellMember } from '../appointments/course.ts';
import { move, propose } from '../appointments/provider.ts';
import type { Booking } from '../appointments/records.ts';
import { post } from '../chat/channels.ts';
import { assignChatbot } from '../chatbots/conversation.ts';
import { scripts } from '../chatbots/scripts.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { joinCall, leaveCall } from '../members/calls.ts';
import { connectPeople, disconnectBy, findConnection, renameContact, suggest } from '../members/contacts.ts';
import { createGroup, joinGroup, leaveGroup, putIntoGroup } from '../members/groups.ts';
import { assignArticle } from '../members/learning.ts';
import { sendNotification } from '../members/notifications.ts';
import type { Group } from '../members/records.ts';
import { tellOfRequest, tellWhoIsOnline } from '../members/sockets.ts';
import { memberOf } from '../members/state.ts';
import { contactsOf, groupsOf, openBookingsOf } from './targets.ts';

/** Lets it happen, to the target if there is one; false: the member has switched such notifications off. */
type Happen = (world: World, memberId: Id, target?: Id) => unknown;

/**
 * Stands behind `??` in the lookups below. They count on `refuse` not returning, so whatever they
 * return has been found.
 */
const none = (what: string) => refuse(`There is no ${what} for this at the moment.`);

/**
 * With a target, the contact of that id is taken, whoever it is. Without one, it is the first who
 * is neither a matchmaker nor a member of this world: the contact has to act here, and members act
 * for themselves.
 */
function contact(world: World, memberId: Id, target?: Id): Connection & { channelUrl: Id } {
  const people = contactsOf(world, memberId);
  const found = target
    ? people.find(({ connectionId }) => connectionId === target)
    : people.find(({ connectionId, type }) => type !== 'MATCH_MAKER' && !world.members.byId.has(connectionId));
  return found ?? none('contact');
}
/**
 * An empty target counts as none, and the first group is taken.
 */
const group = (world: World, memberId: Id, target?: Id) =>
  groupsOf(world, memberId).find(({ channelUrl }) => !target || channelUrl === target) ?? none('group');
/**
 * A target is matched by its id alone. The statuses matter only without one, and then pick the
 * first open booking that has one of them; if none are named, `BOOKED` and `PROPOSED` will do.
 */
function booking(world: World, memberId: Id, target?: Id, ...statuses: Appointment['status'][]): Booking {
  const wanted = statuses.length > 0 ? statuses : ['BOOKED', 'PROPOSED'];
  const fits = ({ appointment: { appointmentId, status } }: Booking) =>
    target ? appointmentId === target : wanted.includes(status);
  return openBookingsOf(world, memberId).find(fits) ?? none('appointment');
}

/**
 * Makes a button that tells the member of a booking. `of` holds the member and the target and goes
 * on to `booking`; what `tellMember` returns is passed back.
 */
const about =
  (kind: Parameters<typeof tellMember>[2]): Happen =>
  (world, ...of) =>
    tellMember(world, booking(world, ...of), kind);
/**
 * Makes a button that sends one event as it is. The type parameter ties the payload to the event's
 * name, and the payload is worked out at each press, so it shows the world as it is then.
 */
const event =
  <Event extends keyof ServerEvents>(
    name: Event,
    payload: (...of: Parameters<Happen>) => ServerEvents[Event],
  ): Happen =>
  (world, memberId, target) =>
    world.notify(memberId, name, payload(world, memberId, target));
/**
 * Shared by the events of the older video session that name an appointment; two of them add a
 * `code` to it.
 */
const currentVisit = (...of: Parameters<Happen>) => ({ appointmentId: booking(...of).appointment.appointmentId });
const barFromBooking =
  (isPatientProhibitive: boolean): Happen =>
  (world, memberId) => {
    // Changes the profile and sends no event. The target plays no part, as this concerns the
    // member and not one booking.
    memberOf(world, memberId).profile.isPatientProhibitive = isPatientProhibitive;
  };

/** Somebody who is not in the group yet, and somebody who is. */
const guest = 'zoe';
/**
 * Picks who acts in a group: the first who is not a member of this world. A group made up of
 * members alone is refused.
 */
const someMember = (world: World, { channelUrl, members }: Group) => {
  const other = members.find(({ userId }) => !world.members.byId.has(userId)) ?? none('group');
  return { channelUrl, userId: other.userId };
};

type Buttons = Record<string, Happen>;

/** Every event that the app listens to, by what a member would call it. */
export const events: Record<string, Buttons> = {
  Chats: {
    'A contact writes': (...of) => {
      // The world is needed by itself for `post`, while `of` goes on to `contact` whole.
      const [world] = of;
      const { channelUrl, connectionId } = contact(...of);
      // The contact's id is given as the sender, so the message comes from them and not from the
      // member.
      post(world, channelUrl, connectionId, { kind: 'user', text: 'I was just thinking of you. How is your day?' });
    },
    'Somebody writes in a group': (world, ...of) => {
      const { channelUrl, userId } = someMember(world, group(world, ...of));
      post(world, channelUrl, userId, { kind: 'user', text: 'Who is coming next time?' });
    },
    'A contact changes name': (world, ...of) => {
      const { connectionId, name, profilePicture } = contact(world, ...of);
      // The name from the examples is the fixed point. A contact who has it becomes `(away)`, and
      // the next press brings it back, whatever the name was in between.
      const { name: first } = personById(connectionId);
      renameContact(world, connectionId, name === first ? `${first} (away)` : first, profilePicture);
    },
    'A contact disconnects': (world, memberId, target) => {
      disconnectBy(world, memberId, contact(world, memberId, target).connectionId);
    },
    'A contact comes or goes': (world, ...of) => {
      const { online } = world.members;
      const { connectionId } = contact(world, ...of);
      // `delete` returns true if the contact was online and has now been removed; otherwise they
      // are added. So each press turns it round.
      if (!online.delete(connectionId)) online.add(connectionId);
      // Comes after the change, so that the new state is what gets told.
      tellWhoIsOnline(world);
    },
    'Somebody would like to connect': (world, memberId) => {
      // Strangers who already have a connection with the member are passed over, and when nobody
      // is left the event is refused.
      const person = strangers.find(({ id }) => !findConnection(world, memberId, id)) ?? none('stranger');
      return tellOfRequest(world, memberId, suggest(world, memberId, person));
    },
    'A request was accepted': (world, memberId) => {
      // Takes the first open request. Without one nobody is connected, but the app is still told
      // to refresh.
      const [requested] = memberOf(world, memberId).connections.requested;
      if (requested) connectPeople(world, memberId, requested.connectionId);
      world.notify(memberId, 'app-refresh-update', { shouldUpdateConnections: true });
    },
    'The list of who is online': event('online-users', (world) => [...world.members.online]),
  },
  Appointments: {
    'A provider confirms': (world, memberId, target) => confirm(world, booking(world, memberId, target, 'PROPOSED')),
    'A provider proposes a time': (world, memberId, target = 'maya-okafor') => propose(world, memberId, target),
    'A provider changes the time': (world, ...of) => move(world, booking(world, ...of)),
    'A provider cancels': (world, ...of) => callOff(world, booking(world, ...of)),
    'Reminder, a day before': about('APPOINTMENT_REMINDER'),
    'Reminder, minutes before': about('APPOINTMENT_PRE_REMINDER'),
    'The provider is waiting': about('PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT'),
    'The session begins': about('INCOMING_TELESESSION'),
    'The provider calls': event('incomingTelesession', (...of) => {
      // The provider is the caller. A booking that has no session yet sends an empty `sessionId`.
      const { participantId, participantName, sessionId } = booking(...of).appointment;
      return { from: { name: participantName, userId: participantId }, sessionId: sessionId ?? '' };
    }),
    'Booking is turned off': barFromBooking(true),
    'Booking is turned on again': barFromBooking(false),
  },
  Groups: {
    'A group call starts': (world, memberId, target) => {
      // Prefers a group in which no call is running. If all have one, `quiet` is undefined and
      // `group` falls back to the first; a chosen target goes before both.
      const quiet = groupsOf(world, memberId).find(({ channelUrl }) => !world.members.calls.has(channelUrl));
      const { channelUrl, userId } = someMember(world, group(world, memberId, target ?? quiet?.channelUrl));
      joinCall(world, channelUrl, userId);
    },
    'All group calls end': (world) => {
      // Goes through the calls of the whole world, not just those in the member's groups. Each
      // caller leaves through `leaveCall`, as they would one by one.
      for (const [channelUrl, { callers }] of world.members.calls)
        for (const caller of callers) leaveCall(world, caller, channelUrl);
    },
    'Somebody joins': (world, ...of) => joinGroup(world, group(world, ...of).channelUrl, guest),
    'Somebody leaves': (world, ...of) => {
      const { channelUrl, userId } = someMember(world, group(world, ...of));
      leaveGroup(world, channelUrl, userId);
    },
    'Somebody is removed': (world, ...of) => {
      const { channelUrl, userId } = someMember(world, group(world, ...of));
      // The same step as leaving, but with the reason given, which sets a removal apart from
      // somebody's own choice.
      leaveGroup(world, channelUrl, userId, 'GROUP_MEMBER_REMOVED');
    },
    'A group is created': (world, memberId) => {
      // The group starts out without the member, who is then put into it by the url that
      // `createGroup` returns.
      const channelUrl = createGroup(world, { name: 'Early Birds', groupOrganizer: 'maya-okafor' }, ['rosa']);
      return putIntoGroup(world, channelUrl, memberId);
    },
  },
  Learning: {
    'An article is assigned': (world, memberId) => {
      // The id is the library's: `article-` and the name of the article's file.
      assignArticle(world, memberId, 'article-five-things-you-can-see', 'Maya Okafor');
      const subtitle = 'Maya Okafor thought of you.';
      const title = 'Something to read';
      // The result is passed back, so that a member who has switched such notifications off can be
      // reported.
      return sendNotification(world, memberId, { notificationType: 'CONTENT_ASSIGNED', title, subtitle });
    },
    'The older notice of it': event('content-assigned', () => ({ assignedBy: 'Maya Okafor' })),
    'A chatbot is assigned': (world, memberId, target) => {
      // The first chatbot that the member has no connection with. A chosen target goes before it,
      // and with neither the event is refused.
      const free = Object.keys(scripts).find((id) => !findConnection(world, memberId, id));
      return assignChatbot(world, memberId, target ?? free ?? none('chatbot'));
    },
    'A reminder': event('reminder_notification', () => ({
      description: 'Time for a glass of water and a deep breath.',
    })),
  },
  'Older video session': {
    'The provider has joined': event('telesession-joined', () => ({})),
    'The provider can’t come': event('session-rejected-to-join', () => ({})),
    'It fails': event('telesessionError', () => ({})),
    'The provider leaves for a moment': event('telesession-disconnected', () => ({ willBeBack: true })),
    'The provider ends it': event('appointment-fullfilled', () => ({})),
    'Is the member there?': event('check-if-joined', currentVisit),
    'It is running': event('check-session-response', (...of) => ({ ...currentVisit(...of), code: 200 })),
    'It is over': event('check-session-response', (...of) => ({ ...currentVisit(...of), code: 500 })),
  },
};
