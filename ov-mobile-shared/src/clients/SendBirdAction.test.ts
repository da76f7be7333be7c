import type { AddressInfo } from 'node:net';
import { type Namespace, Server } from 'socket.io';
import type { ChatCalls, ChatUser, SendBirdGroupChannel, SendBirdMessage } from '../api/records';
import { SendBirdAction } from './SendBirdAction';
import { SendBirdChatEvent, SendBirdConnection } from './SendBirdEvents';

let mockAddress = '';
jest.mock('../platform/sandboxAddress', () => ({
  get sandboxAddress() {
    return mockAddress;
  },
}));

const alex: ChatUser = { userId: 'alex', nickname: '', profileUrl: '', metaData: { type: 'PATIENT' } };
const maya: ChatUser = { ...alex, userId: 'maya' };
const channel: SendBirdGroupChannel = {
  url: 'c',
  isDistinct: true,
  members: [],
  unreadMessageCount: 0,
  lastMessage: null,
};
const message = (createdAt: number, sender = maya): SendBirdMessage => ({
  messageId: String(createdAt),
  messageType: 'user',
  message: 'Hi',
  createdAt,
  sender,
});
/** 70 messages, newest first. */
const messages = Array.from({ length: 70 }, (_, index) => message(70 - index));

const calls: { [Name in keyof ChatCalls]?: (request: ChatCalls[Name]['request']) => unknown } = {
  'chat:updateCurrentUserInfo': ({ nickname }) => ({ reply: { ...alex, nickname } }),
  'chat:previousMessages': ({ before = 71, limit }) => ({
    reply: messages.filter(({ createdAt }) => createdAt < before).slice(0, limit),
  }),
  'chat:sendUserMessage': ({ text }) =>
    text === '/fail' ? { error: { code: 1, message: 'No' } } : { reply: { ...message(71, alex), errorCode: 900023 } },
};

async function until(condition: () => boolean) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 20));
}

let server: Server;
let chat: Namespace;
beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  server = new Server(0, { allowEIO3: true });
  mockAddress = `http://127.0.0.1:${(server.httpServer.address() as AddressInfo).port}`;
  chat = server.of('/chat');
  chat.use((socket, next) => {
    const expired = Object.assign(new Error(), { data: { code: 400302, message: 'Session token expired' } });
    next(socket.handshake.auth.token === 'old' ? expired : undefined);
  });
  chat.on('connection', (socket) => {
    for (const [name, call] of Object.entries(calls))
      socket.on(name, (request, acknowledge) => acknowledge((call as (request: unknown) => unknown)(request)));
  });
});
afterAll(async () => {
  await SendBirdAction.getInstance().disconnect();
  await until(() => server.engine.clientsCount === 0);
  await server.close();
});

test('connects with a good token, under the decoded nickname', async () => {
  const action = SendBirdAction.getInstance();
  await expect(action.connect('alex', 'Alex', 'old')).rejects.toMatchObject({ code: 400302 });
  expect(action.sb.connectionState).toBe('CLOSED');
  expect(await action.connect('alex', 'Al%20Ex', 'new')).toMatchObject({ userId: 'alex', nickname: 'Al Ex' });
  expect(await action.connect('alex', '100%', 'new')).toMatchObject({ nickname: '100%' });
  expect(action.sb.connectionState).toBe('OPEN');
});

test('goes through the messages page by page', async () => {
  const action = SendBirdAction.getInstance();
  const first = await action.getMessageList(channel, true);
  const [second, meanwhile] = await Promise.all([action.getMessageList(channel), action.getMessageList(channel)]);
  expect([...first, ...second]).toEqual(messages);
  expect([meanwhile, await action.getMessageList(channel)]).toEqual([[], []]);
  expect(await action.getMessageList(channel, true)).toEqual(first);
});

test('fails with the reason why a call was refused', async () => {
  const action = SendBirdAction.getInstance();
  await expect(action.sendUserMessage(channel, 'Hi')).rejects.toMatchObject({ code: 900023 });
  await expect(action.sendUserMessage(channel, '/fail')).rejects.toMatchObject({ code: 1, message: 'No' });
  await expect(action.deleteMessage(channel, message(1))).rejects.toThrow('You have not ownership in this message.');
  await expect(action.getUserList()).rejects.toThrow('The local back end does not play this part');
});

test('tells of messages and of a connection that was lost and is back', async () => {
  const events = SendBirdChatEvent.getInstance();
  const received = new Promise((resolve) => {
    events.onMessageReceived = (...event) => resolve(event);
  });
  chat.emit('message', { channel, message: message(71) });
  expect(await received).toEqual([channel, message(71)]);

  const { sb } = SendBirdAction.getInstance();
  for (const lose of [() => server.engine.close(), () => chat.disconnectSockets()]) {
    const back = new Promise<void>((resolve) => SendBirdConnection.getInstance().add(undefined, resolve));
    lose();
    await until(() => sb.connectionState !== 'OPEN');
    sb.reconnect();
    await back;
    expect(sb.connectionState).toBe('OPEN');
  }
});
