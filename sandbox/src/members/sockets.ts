/*
 * Answers what a member's app sends over its socket: who is online, group calls and video
 * sessions. The handlers are attached once for each connection, but what they read and change lies
 * in the world, so several sockets of one member share it. Some answers go straight back on the
 * socket; others follow later through the world's timers and are addressed to the member.
 */
import { careTeamChannel, strangers } from 'ov-mobile-shared/src/api/examples/people.ts';
import { SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, PendingConnection } from 'ov-mobile-shared/src/api/records.ts';
import type { MemberSocket } from '../core/sockets.ts';
import type { World } from '../core/world.ts';
import { joinCall, leaveCall, leaveCallsUnlessBack } from './calls.ts';
import { suggest } from './contacts.ts';
import { sendNotification } from './notifications.ts';

/**
 * Example people who are set as online, together with members who have a socket. The Set drops
 * whoever is in both.
 */
const onlineUsers = (world: World): Id[] => [...new Set([...world.members.online, ...world.listeners.keys()])];

export function tellWhoIsOnline(world: World): void {
  for (const memberId of world.listeners.keys()) world.notify(memberId, 'online-users-update', onlineUsers(world));
}

export function tellOfRequest(world: World, memberId: Id, connectionPending: PendingConnection): void {
  sendNotification(world, memberId, {
    title: 'Somebody would like to connect',
    subtitle: `${connectionPending.name} is looking forward to meeting you.`,
    notificationType: 'NEW_CONNECTION_REQUESTED',
    metadata: { connectionPending },
  });
}

/**
 * The care team's channel is open to its own member; any other needs membership in the group. An
 * unknown group gives undefined, which counts as no.
 */
const mayCall = (world: World, memberId: Id, channelUrl: Id) =>
  channelUrl === careTeamChannel(memberId) ||
  world.members.groups.get(channelUrl)?.members.some(({ userId }) => userId === memberId);

/** Answers one of a member's connections. What it sends comes from outside. */
export function welcome(world: World, memberId: Id, socket: MemberSocket): void {
  const welcomed = world.members.welcomed.has(memberId);
  tellWhoIsOnline(world);
  socket.on('disconnect', () => {
    tellWhoIsOnline(world);
    // Another socket of the same member may still be open, and then the calls go on.
    if (!world.listeners.has(memberId)) leaveCallsUnlessBack(world, memberId);
  });

  // A minute after the sign-in somebody would like to connect. Tests, which have worlds of their own, say when.
  if (!world.name && !welcomed && world.members.byId.has(memberId)) {
    // Marked now and not when the timer fires, or a second connection within the minute would
    // start a second timer.
    world.members.welcomed.add(memberId);
    world.after(60 * SECOND, () => {
      // Looked up only when the time has come, so connections made during the minute count.
      const member = world.members.byId.get(memberId);
      const person = strangers.find(({ id }) => !member?.connections.active.some((one) => one.connectionId === id));
      // A request that is already waiting goes first. Otherwise the first stranger without an
      // active connection is suggested, and if there is none, nothing is sent.
      const pending = member?.connections.pending[0] ?? (member && person && suggest(world, memberId, person));
      if (pending) tellOfRequest(world, memberId, pending);
    });
  }

  socket.on('get-online-users', () => socket.emit('online-users', onlineUsers(world)));
  socket.on('check-users-online-status', (ids, acknowledge) => {
    if (typeof acknowledge === 'function' && Array.isArray(ids))
      acknowledge(ids.filter((id) => onlineUsers(world).includes(id)));
  });

  socket.on('check-group-call-active', (payload) => {
    // A missing payload becomes the text "undefined" instead of throwing, and is answered like any
    // channel without a call.
    const channelUrl = String(payload?.channelUrl);
    socket.emit('group-call-check-response', { channelUrl, active: world.members.calls.has(channelUrl) });
  });
  socket.on('group-call-joined', (payload) => {
    const channelUrl = String(payload?.channelUrl);
    if (mayCall(world, memberId, channelUrl)) joinCall(world, channelUrl, memberId);
  });
  socket.on('group-call-left', (payload) => {
    if (payload?.channelUrl) leaveCall(world, memberId, String(payload.channelUrl));
  });

  answerOlderSession(world, memberId, socket);
}

/** The video session that ran over the app's own connection. */
function answerOlderSession(world: World, memberId: Id, socket: MemberSocket): void {
  const { visits } = world.members;
  // Finds only the member's own bookings, so somebody else's appointmentId is treated like an
  // unknown one.
  const appointmentOf = (payload: { appointmentId: Id } | undefined) =>
    world.appointments.bookings.find(
      (booking) => booking.memberId === memberId && booking.appointment.appointmentId === payload?.appointmentId,
    )?.appointment;

  socket.on('telesession-join', (payload) => {
    const appointment = appointmentOf(payload);
    if (!appointment) return socket.emit('telesessionError', {});
    const { appointmentId, sessionId } = appointment;
    // visits holds the state of each session: 300 from the join on, 200 once joined, 500 when it
    // is over. After 500 a join is turned down.
    if (visits.get(appointmentId) === 500) return socket.emit('session-rejected-to-join', {});
    visits.set(appointmentId, 300);
    world.after(3 * SECOND, () => world.notify(memberId, 'check-if-joined', { appointmentId }));
    // For these sessions the second timer never starts: the question after three seconds still
    // comes, but the code stays at 300.
    if (sessionId?.endsWith('-late')) return;
    world.after(5 * SECOND, () => {
      visits.set(appointmentId, 200);
      world.notify(memberId, 'telesession-joined', {});
    });
  });
  socket.on('check-session', (payload) => {
    const appointment = appointmentOf(payload);
    const appointmentId = String(payload?.appointmentId);
    // 400 means that the member has no such appointment. One that nobody has joined yet reads as
    // 300, the same as waiting.
    const code = appointment ? (visits.get(appointmentId) ?? 300) : 400;
    socket.emit('check-session-response', { appointmentId, code });
  });
  socket.on('telesession-disconnect', (payload) => {
    // With willBeBack the code is left alone, so the member can join again.
    if (appointmentOf(payload) && !payload.willBeBack) visits.set(payload.appointmentId, 500);
  });
  socket.on('fullfil-appointment', (payload) => {
    if (appointmentOf(payload)) visits.set(payload.appointmentId, 500);
  });
}
