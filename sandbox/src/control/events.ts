// What the control page can let happen in the app of somebody who is signed in.

import { personById, strangers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { AppNotification, Connection, Id, ServerEvents } from 'ov-mobile-shared/src/api/records.ts';
import { book, tellMember } from '../appointments/course.ts';
import { channelsOf, post } from '../chat/channels.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { joinCall, leaveCall } from '../members/calls.ts';
import { disconnectBy, findConnection, renameContact, suggest } from '../members/contacts.ts';
import { joinGroup, leaveGroup } from '../members/groups.ts';
import { assignArticle } from '../members/learning.ts';
import { sendNotification } from '../members/notifications.ts';
import { tellOfRequest, tellWhoIsOnline } from '../members/sockets.ts';

/** Lets it happen; false: the member has switched such notifications off. */
type Happen = (world: World, memberId: Id) => unknown;

const none = (what: string) => refuse(`There is no ${what} for this at the moment.`);

function contact(world: World, memberId: Id): Connection & { channelUrl: Id } {
  const people = channelsOf(world, memberId).filter(({ type }) => type === 'PRACTITIONER' || type === 'PATIENT');
  return people.find(({ connectionId }) => !world.members.byId.has(connectionId)) ?? none('contact');
}
const group = (world: World, memberId: Id) =>
  [...world.members.groups.values()].find(
    ({ channelUrl, members }) =>
      members.some(({ userId }) => userId === memberId) && !world.members.calls.has(channelUrl),
  ) ?? none('group');
const booking = (world: World, memberId: Id) =>
  world.appointments.bookings
    .filter(({ appointment }) => ['BOOKED', 'PROPOSED'].includes(appointment.status))
    .filter((one) => one.memberId === memberId && Date.parse(one.appointment.endTime) > Date.now())
    .sort((a, b) => a.appointment.startTime.localeCompare(b.appointment.startTime))[0] ?? none('appointment');

const about =
  (kind: Parameters<typeof tellMember>[2]): Happen =>
  (world, memberId) =>
    tellMember(world, booking(world, memberId), kind);
const notify =
  (notificationType: string, title: string, subtitle: string, more?: (world: World, memberId: Id) => object): Happen =>
  (world, memberId) => {
    const notification: AppNotification = { notificationType, title, subtitle, ...more?.(world, memberId) };
    return sendNotification(world, memberId, notification);
  };
const event =
  <Event extends keyof ServerEvents>(
    name: Event,
    payload: (world: World, memberId: Id) => ServerEvents[Event],
  ): Happen =>
  (world, memberId) =>
    world.notify(memberId, name, payload(world, memberId));
const currentVisit = (world: World, memberId: Id) => ({
  appointmentId: booking(world, memberId).appointment.appointmentId,
});

/** Somebody who is not in the group yet, and somebody who is. */
const guest = 'zoe';
const someMember = (world: World, memberId: Id) => {
  const { channelUrl, members } = group(world, memberId);
  const other = members.find(({ userId }) => userId !== memberId && !world.members.byId.has(userId)) ?? none('group');
  return { channelUrl, userId: other.userId };
};

type Buttons = Record<string, Happen>;

/** Every event that the app listens to, by what a member would call it. */
export const events: Record<string, Buttons> = {
  Chats: {
    'A contact writes': (world, memberId) => {
      const { channelUrl, connectionId } = contact(world, memberId);
      post(world, channelUrl, connectionId, { kind: 'user', text: 'I was just thinking of you. How is your day?' });
    },
    'Somebody writes in a group': (world, memberId) => {
      const { channelUrl, userId } = someMember(world, memberId);
      post(world, channelUrl, userId, { kind: 'user', text: 'Who is coming next time?' });
    },
    'A contact changes name': (world, memberId) => {
      const { connectionId, name, profilePicture } = contact(world, memberId);
      const { name: first } = personById(connectionId);
      renameContact(world, connectionId, name === first ? `${first} (away)` : first, profilePicture);
    },
    'A contact disconnects': (world, memberId) => {
      disconnectBy(world, memberId, contact(world, memberId).connectionId);
    },
    'A contact comes or goes': (world, memberId) => {
      const { online } = world.members;
      const { connectionId } = contact(world, memberId);
      if (!online.delete(connectionId)) online.add(connectionId);
      tellWhoIsOnline(world);
    },
    'Somebody would like to connect': (world, memberId) => {
      const person = strangers.find(({ id }) => !findConnection(world, memberId, id)) ?? none('stranger');
      return tellOfRequest(world, memberId, suggest(world, memberId, person));
    },
    'A request was accepted': event('app-refresh-update', () => ({ shouldUpdateConnections: true })),
    'The list of who is online': event('online-users', (world) => [...world.members.online]),
  },
  Appointments: {
    'A provider answers a request': (world, memberId) => {
      const open = world.appointments.bookings.find(
        (one) => one.memberId === memberId && one.appointment.status === 'PROPOSED',
      );
      const { appointment } = open ?? none('request');
      if (open) book(world, open, 'PRACTITIONER');
      const message = `${appointment.participantName} has confirmed your appointment.`;
      world.notify(memberId, 'appt-changed', { data: { message } });
    },
    'A provider proposes a time': about('APPOINTMENT_REQUESTED'),
    'A provider confirms': about('APPOINTMENT_CONFIRMED'),
    'A provider changes the time': about('APPOINTMENT_NEEDS_ACTION'),
    'A provider cancels': about('APPOINTMENT_CANCELLED'),
    'Reminder, a day before': about('APPOINTMENT_REMINDER'),
    'Reminder, minutes before': about('APPOINTMENT_PRE_REMINDER'),
    'The provider is waiting': about('PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT'),
    'The session begins': about('INCOMING_TELESESSION'),
    'The provider calls': event('incomingTelesession', (world, memberId) => {
      const { participantId, participantName, sessionId = '' } = booking(world, memberId).appointment;
      return { from: { name: participantName, userId: participantId }, sessionId };
    }),
  },
  Groups: {
    'A group call starts': (world, memberId) => {
      const { channelUrl, userId } = someMember(world, memberId);
      joinCall(world, channelUrl, userId);
    },
    'All group calls end': (world) => {
      for (const [channelUrl, { callers }] of world.members.calls)
        for (const caller of callers) leaveCall(world, caller, channelUrl);
    },
    'Somebody joins': (world, memberId) => joinGroup(world, group(world, memberId).channelUrl, guest),
    'Somebody leaves': (world, memberId) => {
      const { channelUrl, userId } = someMember(world, memberId);
      leaveGroup(world, channelUrl, userId);
    },
    'Somebody is removed': (world, memberId) => {
      const { channelUrl, userId } = someMember(world, memberId);
      leaveGroup(world, channelUrl, userId, 'GROUP_MEMBER_REMOVED');
    },
    'A group is created': notify('GROUP_CREATED', 'A new group', 'You are part of it.', (world, memberId) => {
      const { channelUrl, name } = group(world, memberId);
      return { metadata: { channelUrl, name, type: 'CHAT_GROUP' } };
    }),
  },
  Learning: {
    'An article is assigned': (world, memberId) => {
      assignArticle(world, memberId, 'article-five-things-you-can-see', 'Maya Okafor');
      const subtitle = 'Maya Okafor thought of you.';
      const title = 'Something to read';
      return sendNotification(world, memberId, { notificationType: 'CONTENT_ASSIGNED', title, subtitle });
    },
    'The older notice of it': event('content-assigned', () => ({ assignedBy: 'Maya Okafor' })),
    'A chatbot is assigned': notify('CONVERSATION_ASSIGNED', 'A new conversation', 'It is waiting in your chats.'),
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
