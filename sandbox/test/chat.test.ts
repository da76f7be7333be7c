/*
 * Talks to the chat over real socket.io connections, next to ordinary endpoint calls, to check
 * delivery, unread counts, reconnecting, tokens, paging and refusals. openChat signs a member in,
 * fetches a chat token, connects with it, and gives back functions that turn acknowledgements into
 * promises, along with heard, a list that incoming messages fill. Pushed messages arrive in their
 * own time, so tests wait with until before they read that list. Sockets are gathered in one
 * shared array, which is emptied after each test.
 */
import { groupIds } from 'ov-mobile-shared/src/api/examples/people';
import type { AppNotification, ChatCalls, ChatReply, ChatServerEvents, Id } from 'ov-mobile-shared/src/api/records';
import io from 'socket.io-client';
import { addressOf, control, signIn, startSandbox } from './sandbox';

startSandbox();

const sockets: SocketIOClient.Socket[] = [];
afterEach(() => {
  // splice(0) hands over the sockets and empties the list in one go, so the next test starts with
  // none and no socket is closed twice.
  for (const socket of sockets.splice(0)) socket.close();
});

async function open(userId: Id, token: string): Promise<SocketIOClient.Socket> {
  // forceNew gives each call its own connection. Without it the client may reuse one for the same
  // address, and two members would share a single query and token. The short delay keeps the
  // reconnecting test quick, as the library waits about a second by default.
  const socket = io(addressOf('/chat'), { query: { userId, token }, forceNew: true, reconnectionDelay: 200 });
  // Noted before the connection stands, so that a refused socket is closed after the test too.
  sockets.push(socket);
  // Whichever event comes first settles the promise. A refusal rejects with the data of the error
  // event, whose code the tests match.
  await new Promise((resolve, reject) => socket.once('connect', resolve).once('error', reject));
  return socket;
}

async function openChat(name: string) {
  const member = await signIn(name);
  const socket = await open(name, (await member('GET_SENDBIRD_TOKEN')).token);
  const heard: string[] = [];
  // One line per message with sender, text and the unread count pushed along with it, such as
  // 'Alex: How are you? (1)'.
  socket.on('message', ({ message, channel }: ChatServerEvents['message']) =>
    heard.push(`${message.sender?.nickname}: ${message.message} (${channel.unreadMessageCount})`),
  );
  /** Gives the reply; an error is thrown as its code. */
  const call = <Name extends keyof ChatCalls>(name: Name, request: ChatCalls[Name]['request']) =>
    new Promise<ChatCalls[Name]['reply']>((resolve, reject) => {
      // Rejects with the bare code instead of an Error, so tests compare with toBe(900020) and the
      // like. If no acknowledgement comes, the promise stays open.
      socket.emit(name, request, (answer: ChatReply<ChatCalls[Name]['reply']>) =>
        'error' in answer ? reject(answer.error.code) : resolve(answer.reply),
      );
    });
  const send = (channelUrl: Id, text: string) => call('chat:sendUserMessage', { channelUrl, text });
  return { member, socket, heard, call, send };
}

async function until(condition: () => boolean) {
  // Looks again every 20 ms and has no limit of its own: a condition that is never met ends in the
  // test runner's timeout.
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 20));
}

test('two members write to each other, and go on after a dropped connection', async () => {
  const [alex, sam] = [await openChat('alex'), await openChat('sam')];
  const channelUrl = 'chat-alex-sam';
  await alex.send(channelUrl, 'How are you?');
  await until(() => sam.heard.length === 1);
  // Sets Sam's unread count back to 0. Otherwise 'Hello?' would make it 2 further down instead of
  // 1.
  await sam.call('chat:markAsRead', { channelUrl });
  await sam.send(channelUrl, 'Better!');
  await until(() => alex.heard.length === 1);

  // Listens before the connection is cut, so that the new connect event can't be missed.
  const back = new Promise((resolve) => sam.socket.once('connect', resolve));
  // Closes the transport underneath. Calling close on the socket itself would count as leaving on
  // purpose, and the client would not reconnect.
  (sam.socket.io as unknown as { engine: { close(): void } }).engine.close();
  await alex.send(channelUrl, 'Hello?');
  await back;
  expect(await sam.call('chat:getChannel', { channelUrl })).toMatchObject({
    unreadMessageCount: 1,
    lastMessage: { message: 'Hello?' },
  });
  await alex.send(channelUrl, 'There you are.');
  await until(() => sam.heard.length === 2);
  // 'Hello?' is absent from what Sam heard: a message sent while he was away is not pushed later,
  // and he finds it through chat:getChannel. It still counts as unread, which is why the next one
  // shows (2).
  expect([...sam.heard, ...alex.heard]).toEqual([
    'Alex: How are you? (1)',
    'Alex: There you are. (2)',
    'Sam: Better! (1)',
  ]);
});

test('a closed service ends the sessions, and an expired token opens none', async () => {
  const { member, socket } = await openChat('alex');
  const { token } = await member('GET_SENDBIRD_TOKEN');
  const ended = new Promise((resolve) => socket.once('disconnect', resolve));
  await control('trouble', { chatClosed: true });
  // This is the client's reason for a disconnect by the server, after which it does not reconnect
  // by itself, so no retry mixes with the attempts below.
  expect(await ended).toBe('io server disconnect');
  await expect(open('alex', token)).rejects.toMatchObject({ code: 800101 });
  await control('trouble', { chatClosed: false, chatTokenExpired: true });
  await expect(open('alex', token)).rejects.toMatchObject({ code: 400302 });
  await control('trouble', { chatTokenExpired: false });
  // The same token opens a session again once the switch is off, so the expiry left no mark on it.
  // It is still bound to Alex: for Sam it fails with the code of an expired one.
  await open('alex', token);
  await expect(open('sam', token)).rejects.toMatchObject({ code: 400302 });
});

test('a contact answers, and the connection shows it', async () => {
  const { member, send, heard } = await openChat('alex');
  const { channelUrl } = await member('GET_CHANNEL_URL', { params: { connectionId: 'ines-laurent' } });
  await send(channelUrl ?? '', 'I want to end my life');
  await control('time', { hours: 1 });
  await until(() => heard.length === 1);
  // The first line heard is already the contact's answer, so Alex's own message is not pushed back
  // to the sender.
  expect(heard[0]).toMatch(/^Ines Laurent: .*988/);
  const { lastMessage } = await member('GET_SPECIFIC_CONNECTION', { params: { userId: 'ines-laurent' } });
  expect(heard[0]).toContain(lastMessage);
});

test('an anonymous group hides nobody in the chat data, and everybody in notifications', async () => {
  const { member, call } = await openChat('alex');
  const channelUrl = groupIds.quietCourage;
  const nicknames = async () => {
    const messages = await call('chat:previousMessages', { channelUrl, limit: 50 });
    // Messages without a sender add nothing, since flatMap drops the empty list, and the set folds
    // repeated names into one.
    return new Set(messages.flatMap(({ sender }) => sender?.nickname ?? []));
  };
  expect(await nicknames()).toEqual(new Set(['Ines Laurent', 'Lucia', 'Hannah']));
  expect((await call('chat:getChannel', { channelUrl })).members[0]?.nickname).toBe('Ines Laurent');
  // The same group read through the endpoint: its first member appears under an alias here, while
  // the chat data above gave the full name.
  const { members } = await member('GET_GROUP_DETAILS', { params: { channelUrl } });
  expect(members?.[0]?.name).toBe('Morning Lark');

  const app = io(addressOf(''), { query: { userId: 'alex', type: 'PATIENT' }, forceNew: true });
  sockets.push(app);
  const heard: AppNotification[] = [];
  app.on('app-notification-received', (notification: AppNotification) => heard.push(notification));
  // Events are raised only after this first update from the server, with the notification listener
  // already in place, so neither of the two can slip past.
  await new Promise((resolve) => app.once('online-users-update', resolve));
  await control('event', { group: 'Groups', event: 'A group call starts', member: 'alex', target: channelUrl });
  await control('event', { group: 'Chats', event: 'Somebody writes in a group', member: 'alex', target: channelUrl });
  await until(() => heard.length === 2);
  // Searching the whole payload as text covers nested fields too, wherever a name might turn up.
  expect(JSON.stringify(heard)).toContain('Morning Lark has started it');
  expect(JSON.stringify(heard)).not.toContain('Ines');
});

test('messages come in pages, newest first', async () => {
  const { call } = await openChat('alex');
  // Without a value the key is left out altogether, which asks for the newest page.
  const page = (before?: number) =>
    call('chat:previousMessages', { channelUrl: 'chat-alex-jonah', limit: 50, ...(before && { before }) });
  const first = await page();
  // The last message of a page is its oldest, so its time is the mark from which the next page
  // goes back. 50 and 10 make 60 messages in all.
  const second = await page(first.at(-1)?.createdAt);
  expect([first.length, second.length]).toEqual([50, 10]);
  const times = [...first, ...second].map(({ createdAt }) => createdAt);
  // The set would shorten the list if a message came on both pages or two shared a time, so this
  // checks order and overlap at once.
  expect(times).toEqual([...new Set(times)].toSorted((a, b) => b - a));
});

test('a text whose answer got lost has been sent', async () => {
  const { call, send } = await openChat('alex');
  const endpoint = 'chat:sendUserMessage';
  await control('failure', { endpoint, kind: 'refusal' });
  await expect(send('chat-alex-rosa', 'One')).rejects.toBe(900020);
  await control('failure', { endpoint, kind: 'lost' });
  const answered = jest.fn();
  // Not awaited, because this promise is never settled. The channel, read afterwards over the same
  // socket, shows that the text was kept although no answer came.
  send('chat-alex-rosa', 'Two').then(answered);
  const { lastMessage } = await call('chat:getChannel', { channelUrl: 'chat-alex-rosa' });
  expect([lastMessage?.message, answered.mock.calls]).toEqual(['Two', []]);
});

test('some texts are refused, and nobody gets into the chats of others', async () => {
  const { call, send } = await openChat('alex');
  const channelUrl = 'chat-alex-rosa';
  const codeOf = async (text: string) => (await send(channelUrl, text)).errorCode;
  await expect(send(channelUrl, '/fail')).rejects.toBe(800220);
  // Unlike '/fail', these two are answered with a message that carries an errorCode, so send
  // resolves. Accepting the invitation lifts the code for '/refuse' but not for '/pending'.
  expect([await codeOf('/refuse'), await codeOf('/pending')]).toEqual([900023, 900023]);
  await call('chat:acceptInvitation', { channelUrl });
  expect([await codeOf('/refuse'), await codeOf('/pending')]).toEqual([undefined, 900023]);
  await expect(call('chat:getChannel', { channelUrl: 'chat-leila-haddad-sam' })).rejects.toBe(400201);
});
