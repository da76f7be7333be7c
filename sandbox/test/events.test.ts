/*
 * Checks what the sandbox pushes to a member's app over the socket, and that the records read
 * through the API agree with it. A test signs in, opens a socket with `listen`, and then sets
 * something off: by a button of the control page, by moving the clock, or by what another member
 * does. Pushes arrive on their own time, so tests wait with `until` before they compare. Listening
 * has to begin before the deed, or its event may be gone unheard. The open socket is shared state
 * of the file, closed after each test.
 */
import { makeNotificationSettings } from 'ov-mobile-shared/src/api/examples/members';
import { groupIds } from 'ov-mobile-shared/src/api/examples/people';
import type { AppNotification, ServerEvents } from 'ov-mobile-shared/src/api/records';
import io from 'socket.io-client';
import { addressOf, control, signIn, startSandbox } from './sandbox';

startSandbox();

/**
 * The `Record` type makes the compiler demand one entry per event: an event added to
 * `ServerEvents` but not here, or misspelt here, fails the type check. Only the keys matter at run
 * time, for subscribing in `listen` and for finding the missing ones in the first test.
 */
const everyEvent: Record<keyof ServerEvents, true> = {
  'online-users-update': true,
  'app-notification-received': true,
  'app-refresh-update': true,
  'refresh-connections': true,
  'user-disconnected-by': true,
  'appt-changed': true,
  'group-call-check-response': true,
  incomingTelesession: true,
  'content-assigned': true,
  reminder_notification: true,
  'online-users': true,
  'telesession-joined': true,
  'session-rejected-to-join': true,
  telesessionError: true,
  'telesession-disconnected': true,
  'appointment-fullfilled': true,
  'check-if-joined': true,
  'check-session-response': true,
};

/**
 * Holds just the socket opened last, so a test that called `listen` twice would leave its first
 * one open.
 */
let socket: SocketIOClient.Socket | undefined;
afterEach(() => {
  socket?.close();
});

/** Opens a member's app and keeps what it hears. */
async function listen(userId = 'alex') {
  // Without `forceNew`, socket.io may reuse the connection it has for this address, and a test
  // could get one that belongs to an earlier member or is closed already.
  const opened = io(addressOf(''), { query: { userId, type: 'PATIENT' }, forceNew: true });
  socket = opened;
  const heard: [event: string, payload: unknown][] = [];
  // The handlers are attached before the first `await`, so what the server sends right on
  // connecting is heard too. An event without an argument is kept with the payload `undefined`.
  for (const event of Object.keys(everyEvent)) opened.on(event, (payload: unknown) => heard.push([event, payload]));
  // The condition is tried before the first pause, so one that holds already costs no time. There
  // is no limit in here: a condition that is never met shows up as the test's timeout.
  const until = async (condition: () => boolean) => {
    while (!condition()) await new Promise((wake) => setTimeout(wake, 5));
  };
  // The first event proves that the connection stands, so a test may set things off at once. It
  // also means that `heard` is not empty at the start: search it, don't count on positions.
  await until(() => heard.length > 0);
  return { heard, until, socket: opened };
}

test('the control page can let the app hear every event', async () => {
  const alex = await signIn('alex');
  await alex('UPDATE_NOTIFICATION_SETTINGS', { body: makeNotificationSettings() });
  const { heard, until } = await listen();
  const page = await (await fetch(addressOf('/sandbox'))).text();
  let group = '';
  // In the page's text a group's name comes before the events that belong to it, so the last group
  // seen applies to each event after it. After `Groups`, the value `A group call starts` is sent
  // as that event in that group. Awaiting each one keeps the order of the page.
  for (const [, name, value = ''] of page.matchAll(/name="(group|event)" value="([^"]+)"/g))
    if (name === 'group') group = value;
    else await control('event', { group, event: value });
  const missing = () => Object.keys(everyEvent).filter((name) => !heard.some(([event]) => event === name));
  await until(() => missing().length === 0);
});

// The columns are the button, the appointment it is aimed at, the notification to expect and the
// state the record must have afterwards. Where the target is `undefined`, the id becomes known
// only through the notification.
test.each([
  ['A provider confirms', 'appointment-requested', 'APPOINTMENT_CONFIRMED', { status: 'BOOKED' }],
  ['A provider changes the time', 'appointment-in-two-weeks', 'APPOINTMENT_NEEDS_ACTION', { status: 'NEEDS_ACTION' }],
  [
    'A provider cancels',
    'appointment-requested',
    'APPOINTMENT_CANCELLED',
    { status: 'CANCELLED', prePayment: { amountRefunded: 100 } },
  ],
  ['A provider proposes a time', undefined, 'APPOINTMENT_REQUESTED', { status: 'NEEDS_ACTION' }],
])('“%s” changes the appointment, then tells', async (event, target, notificationType, state) => {
  const alex = await signIn('alex');
  await alex('UPDATE_NOTIFICATION_SETTINGS', { body: makeNotificationSettings() });
  const { heard, until } = await listen();
  await control('event', { group: 'Appointments', event, target });
  // The cast checks nothing: `heard` has other payloads too, some of them `undefined`, hence
  // `one?.`.
  const told = () =>
    heard.map(([, payload]) => payload as AppNotification).find((one) => one?.notificationType === notificationType);
  await until(() => Boolean(told()));
  const query = { userId: 'alex', timezone: 'UTC', page: 0, size: 100 };
  // A change may move the appointment from one list to another, so all three are fetched and
  // searched as one.
  const lists = await Promise.all(
    (['CURRENT', 'PAST', 'PENDING'] as const).map((type) =>
      alex('GET_ALL_APPOINTMENTS_V2', { query: { ...query, type } }),
    ),
  );
  const { appointmentId, startTime } = told()?.eventMeta ?? {};
  // With a target, the notification must name that very appointment. Without one this compares the
  // id with itself, and finding the record below is the real check.
  expect(target ?? appointmentId).toBe(appointmentId);
  const appointment = lists.flatMap(({ results }) => results).find((one) => one.appointmentId === appointmentId);
  // The start time in the record has to be the one that was announced, which matters most where
  // the provider changes it.
  expect(appointment).toMatchObject({ ...state, startTime });
});

test('a member hears what another one does: part, ask to be connected, found a group', async () => {
  const [alex, sam] = [await signIn('alex'), await signIn('sam')];
  const { heard, until } = await listen('sam');
  // Searching the serialised list lets one string span an event's name and its payload, as in the
  // farewell below. Earlier entries count as well, since `heard` is never emptied.
  const hears = (words: string) => until(() => JSON.stringify(heard).includes(words));
  const contact = () => alex('GET_SPECIFIC_CONNECTION', { params: { userId: 'sam' } });
  const { lastMessage } = await contact();

  await alex('DISCONNECT_PROVIDER', { params: { providerId: 'sam' } });
  await hears('"user-disconnected-by",{"userName":"Alex"}');

  const ask = () => alex('CONNECT', { params: { userId: 'sam' } });
  await ask();
  await hears('NEW_CONNECTION_REQUESTED');
  // An hour is enough for Rosa to accept Nora's request in the members' tests. Sam is played by
  // this test, so his connection must stay inactive until he answers.
  await control('time', { hours: 1 });
  expect(await contact()).toMatchObject({ isActive: false });
  const answer = (yes: string[], no: string[]) =>
    sam('PROCESS_PENDING_CONNECTIONS', { body: { acceptedConnections: yes, rejectedConnections: no } });
  await answer([], ['alex']);
  expect((await alex('GET_CONNECTIONS')).requestedConnections?.map(({ name }) => name)).toEqual(['Dara']);
  await ask();
  await answer(['alex'], []);
  // Being turned down does not bar a second request, and the last message from before the parting
  // is still there.
  expect(await contact()).toMatchObject({ isActive: true, lastMessage });

  await alex('CREATE_GROUP', { form: { group: { groupName: 'Bakers', selectedConnections: ['sam'] } } });
  await hears('GROUP_CREATED');
});

test('nobody is expected at an appointment that is over', async () => {
  const alex = await signIn('alex');
  await alex('UPDATE_NOTIFICATION_SETTINGS', { body: makeNotificationSettings() });
  const { heard, until } = await listen();
  const kinds = () => heard.map(([, payload]) => (payload as AppNotification | undefined)?.notificationType);
  await control('time', { hours: 24 });
  // This one is about tomorrow's.
  await until(() => kinds().includes('APPOINTMENT_PRE_REMINDER'));
  // Absence proves something only once the jump's notifications have come in. The reminder awaited
  // above is the sign for that.
  expect(kinds()).not.toContain('PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT');
});

test('what nobody has agreed to is off at its start, paid back and told', async () => {
  const alex = await signIn('alex');
  const { balance } = await alex('GET_WALLET');
  const { heard, until } = await listen();
  const cancelled = () =>
    heard
      .map(([, payload]) => payload as AppNotification)
      .filter((one) => one?.notificationType === 'APPOINTMENT_CANCELLED')
      .map(({ eventMeta }) => eventMeta?.appointmentId);
  await control('time', { hours: 10 * 24 });
  await until(() => cancelled().length === 3);
  // The order of the cancellations is not part of the promise, so the ids are sorted first.
  expect(cancelled().sort()).toEqual(['appointment-requested', 'appointment-to-confirm', 'appointment-to-pay']);
  // Two sums come back for three appointments: a balance of 20 has to end at 230.
  expect((await alex('GET_WALLET')).balance).toBe(balance + 100 + 110);
});

test('the control page bars a member from booking, and lets him again', async () => {
  const alex = await signIn('alex');
  for (const [event, isPatientProhibitive] of [
    ['Booking is turned off', true],
    ['Booking is turned on again', false],
  ] as const) {
    await control('event', { group: 'Appointments', event, member: 'alex' });
    expect(await alex('GET_PROFILE')).toMatchObject({ isPatientProhibitive });
  }
});

test('a group’s call starts while another one runs, and an assigned chatbot is there', async () => {
  const alex = await signIn('alex');
  const counts = async () => {
    const { activeConnections } = await alex('GET_CONNECTIONS');
    // Calls running and contacts in all. With 20 contacts at the start, the last line expects `[2,
    // 21]`: one more call, and one more contact, which is the chatbot.
    return [activeConnections.filter(({ groupCallActive }) => groupCallActive).length, activeConnections.length];
  };
  const [calls = 0, contacts = 0] = await counts();
  expect(calls).toBe(1);
  await control('event', { group: 'Groups', event: 'A group call starts', member: 'alex' });
  await control('event', { group: 'Learning', event: 'A chatbot is assigned', member: 'alex' });
  expect(await counts()).toEqual([2, contacts + 1]);
});

test('one group never gets through to its call', async () => {
  const alex = await signIn('alex');
  const params = { channelUrl: groupIds.newParents };
  await alex('JOIN_PUBLIC_GROUP', { params });
  const { sessionId } = await alex('START_OR_JOIN_GROUP_CALL', { params, query: { isCareTeam: false } });
  // The request itself succeeds; the failure shows only in the ending of the session id, which is
  // `-group` for a call that works.
  expect(sessionId).toMatch(/-error$/);
});

test('a group’s call runs until the last one has left', async () => {
  const alex = await signIn('alex');
  const { heard, until, socket } = await listen();
  const call = { channelUrl: groupIds.eveningWalkers };
  const states = () => heard.flatMap(([event, payload]) => (event === 'group-call-check-response' ? [payload] : []));
  const isActive = async () => {
    const { activeConnections } = await alex('GET_CONNECTIONS');
    return activeConnections.find(({ connectionId }) => connectionId === call.channelUrl)?.groupCallActive;
  };
  const { sessionId } = await alex('START_OR_JOIN_GROUP_CALL', { params: call, query: { isCareTeam: false } });
  expect(sessionId).toMatch(/-group$/);
  expect(await isActive()).toBe(true);
  socket.emit('group-call-joined', call);
  socket.emit('group-call-left', call);
  // Leaving without naming a group must do no harm: the states expected below have no entry for
  // it.
  socket.emit('group-call-left');
  await until(() => states().length === 2);
  expect(states()).toEqual([
    { ...call, active: true },
    { ...call, active: false },
  ]);
  expect(await isActive()).toBe(false);
});
