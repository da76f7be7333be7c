import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import type { Id, SendBirdGroupChannel, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import { Screens } from '../../services/Screens';
import { USER_LOGGED_IN_SUCCESSFUL } from '../auth/actionTypes';
import type { Connection } from '../connections/types';
import { STATE_RESTORED } from '../core/actionTypes';
import type { RootState } from '../core/state';
import { testStore } from '../testing';
import { chatActionCreators } from './actions';
import type { LiveChatMessageRecord } from './liveMessages';
import { LiveChatConnectionStatus } from './status';
import type { LiveChatSendPayload } from './types';

const message = (messageId: Id, createdAt: number, fields: Partial<SendBirdMessage> = {}): SendBirdMessage => ({
  messageId,
  messageType: 'user',
  message: messageId,
  createdAt,
  sender: { userId: 'maya', nickname: 'Maya', profileUrl: '', metaData: { type: 'PRACTITIONER' } },
  ...fields,
});
const file = (messageId: Id, createdAt: number) =>
  message(messageId, createdAt, { messageType: 'file', url: `stored/${messageId}`, type: 'image/png' });
const maya: Connection = makeConnection({ connectionId: 'maya', channelUrl: 'to-maya' });
const leo: Connection = makeConnection({ connectionId: 'leo', channelUrl: 'to-leo' });
const ivy: Connection = makeConnection({ connectionId: 'ivy', channelUrl: null });
const later = (time = 0) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

/** A member who is connected, once `entering` is done, with a chat service that holds `held`, newest first. */
async function start(held: SendBirdMessage[] = [], entering?: Promise<void>) {
  const take = (text: string) => {
    const sender = { userId: 'alex', nickname: 'Alex', profileUrl: '', metaData: { type: 'PATIENT' } } as const;
    const taken = message(`taken-${held.length}`, Date.now(), { message: text, sender });
    held.unshift(taken);
    return taken;
  };
  const takeFile = (url: string) => {
    const taken = { ...file('', Date.now()), messageId: url, url };
    held.unshift(taken);
    return taken;
  };
  const service = {
    sb: { connectionState: 'OPEN' },
    getCurrentUser: () => undefined,
    connect: async () => entering,
    getMessageList: jest.fn(async () => [...held]),
    getNewestMessages: async () => [...held],
    sendUserMessage: jest.fn(async (_: SendBirdGroupChannel, text: string) => take(text)),
    sendFileMessage: jest.fn(async (_: SendBirdGroupChannel, { fileUrl }: { fileUrl: string }) => takeFile(fileUrl)),
    acceptInvitation: async (channel: SendBirdGroupChannel) => channel,
    markAsRead: jest.fn(),
  };
  const events: {
    onMessageReceived?: (channel: Partial<SendBirdGroupChannel>, message: SendBirdMessage) => void;
    onChannelChanged?: (channel: Partial<SendBirdGroupChannel>) => void;
  } = {};
  let reconnected: (() => void) | undefined;
  const getChannelUrl = jest.fn(async () => ({ channelUrl: 'to-ivy' as Id | null }));
  let uploads = 0;
  const s3Upload = jest.fn(async () => ({ postResponse: { location: `stored/cat${++uploads}` } }));
  const getCurrentRouteParams = jest.fn(() => ({ routeName: Screens.LIVE_CHAT_WINDOW_SCREEN }));
  const nothing = () => {};
  const socket = {
    connect: nothing,
    registerConnectivityCallbacks: nothing,
    unregisterConnectivityCallbacks: nothing,
    getConnectedSocket: () => ({ on: nothing, off: nothing }),
  };
  const doubles = {
    AuthService: { getSendbirdSessionToken: async () => ({ token: '' }) },
    ConversationService: {
      getChannelUrl,
      getSignedUrl: async ({ messages }: { messages: { fileMeta: { url: string } }[] }) =>
        messages.map((one) => ({ ...one, fileMeta: { url: `signed/${one.fileMeta.url}` } })),
    },
    NavigationService: { getCurrentRouteParams },
    ProfileService: { s3Upload },
    SendBirdAction: { getInstance: () => service },
    SendBirdChatEvent: { getInstance: () => events },
    SendBirdConnection: { getInstance: () => ({ add: (_: undefined, then: () => void) => (reconnected = then) }) },
    SocketClient: { getInstance: () => socket },
  };
  const { store, toasts } = testStore({
    state: { auth: { dataOwner: 'alex' }, connections: { activeConnections: [maya, leo, ivy] } },
    outside: doubles as never,
  });
  store.dispatch({ type: USER_LOGGED_IN_SUCCESSFUL, data: { userId: 'alex', nickName: 'Alex', expiration: 0 } });
  await later();

  const { liveChatInit, liveChatSeen, liveChatSendMessage } = chatActionCreators;
  const connection = (id: Id) =>
    store.getState().connections.activeConnections.find(({ connectionId }) => connectionId === id) as Connection;
  const send = (message: LiveChatSendPayload['message'], channelUrl = store.getState().chat.channelUrl ?? '') => {
    store.dispatch(liveChatSendMessage({ payload: { message, channelUrl } }));
    return later();
  };
  return {
    service,
    toasts,
    take,
    takeFile,
    state: store.getState,
    restore: (payload: RootState) =>
      store.dispatch({ type: STATE_RESTORED, payload: JSON.parse(JSON.stringify(payload)) }),
    getChannelUrl,
    s3Upload,
    getCurrentRouteParams,
    connection,
    chat: () => store.getState().chat,
    /** "Hi?" was not taken, "Hi…" is on its way. */
    texts: () =>
      store
        .getState()
        .chat.liveChatMessages?.map(
          ({ text, fileMeta, failed, sending }) => `${text || fileMeta?.url}${failed ? '?' : ''}${sending ? '…' : ''}`,
        ),
    open: (id: Id) => {
      store.dispatch(liveChatInit({ payload: { provider: connection(id) } }));
    },
    write: (text: string) => send({ _id: text, text, createdAt: Date.now(), user: { _id: 'alex', name: 'Alex' } }),
    attach: (channelUrl?: Id) =>
      send({ hasFile: true, fileData: { uri: 'file:///cat', name: 'cat.png', type: 'image/png' } }, channelUrl),
    sendAgain: () => send(store.getState().chat.liveChatMessages?.[0] as LiveChatMessageRecord),
    receive(url: Id, received: SendBirdMessage) {
      events.onMessageReceived?.({ url, isDistinct: true }, received);
      return later();
    },
    readElsewhere(url: Id) {
      events.onChannelChanged?.({ url, unreadMessageCount: 0 });
      return later();
    },
    returnToChat() {
      store.dispatch(liveChatSeen());
      return later();
    },
    reconnect() {
      reconnected?.();
      return later();
    },
  };
}

test('opens with the newest messages, and at once the next time, whatever fails then', async () => {
  const held = [file('cat', 2), message('Hello', 1)];
  const { open, chat, texts, service } = await start(held);
  open('maya');
  const { fetchingMessages } = LiveChatConnectionStatus;
  expect(chat()).toMatchObject({ liveChatConnectionStatus: fetchingMessages, liveChatMessages: [] });
  await later();
  expect(chat().liveChatConnectionStatus).toBe(LiveChatConnectionStatus.readyToChat);
  expect(chat().liveChatMessages?.[0]?.fileMeta?.url).toBe('signed/stored/cat');
  expect(service.markAsRead).toHaveBeenCalledTimes(1);

  open('leo');
  expect(texts()).toEqual([]);
  await later();
  held.unshift(message('News', 3));
  service.getMessageList.mockRejectedValueOnce(new Error('Down'));
  open('maya');
  await later();
  expect(chat().liveChatConnectionStatus).toBe(LiveChatConnectionStatus.readyToChat);
  expect(texts()).toEqual(['cat', 'Hello']);
  await later(5000);
  expect(texts()).toEqual(['News', 'cat', 'Hello']);
});

test('keeps what is sent and comes in while it loads, and loads again after a reconnection', async () => {
  const held = [message('Hello', 1)];
  const { open, write, receive, reconnect, texts, service } = await start(held);
  service.getMessageList.mockImplementationOnce(async () => {
    const old = [...held];
    await new Promise((resolve) => setTimeout(resolve, 100));
    return old;
  });
  open('maya');
  await write('On my way');
  await receive('to-maya', message('Good', Date.now()));
  await receive('to-leo', message('Not for here', Date.now()));
  await later(100);
  expect(texts()).toEqual(['Good', 'On my way', 'Hello']);

  held.unshift(message('Missed', Date.now()));
  await reconnect();
  expect(texts()).toEqual(['Missed', 'On my way', 'Hello']);
});

const pending = Object.assign(new Error('Not accepted'), { code: 900023 });
test.each([
  ['taken after the invitation is accepted', [pending], 'Hi', []],
  ['refused while the invitation is pending', [pending, pending], 'Hi?', [/invitation status is still pending$/]],
  ['not taken', [new Error('Down')], 'Hi?', [/^Unable to send your message/]],
])('a text that is %s', async (_, refusals, shown, toast) => {
  const { open, write, texts, toasts, service } = await start();
  open('maya');
  await later();
  for (const refusal of refusals) service.sendUserMessage.mockRejectedValueOnce(refusal);
  await write('Hi');
  expect(texts()).toEqual([shown]);
  expect(toasts).toEqual(toast.map((text) => expect.stringMatching(text)));
});

test('two who write at once see their texts in the same order', async () => {
  const { open, write, receive, texts, service } = await start();
  const sending = Promise.withResolvers<SendBirdMessage>();
  open('maya');
  await later();
  service.sendUserMessage.mockReturnValueOnce(sending.promise);
  await write('Mine');
  await receive('to-maya', message('Second', 2000));
  await receive('to-maya', message('First', 1000));
  sending.resolve(message('Mine', 3000));
  await later();
  expect(texts()).toEqual(['Mine', 'Second', 'First']);
});

test('a text that was not taken stays until it is', async () => {
  const { open, write, texts, service, connection } = await start();
  open('maya');
  await later();
  service.sendUserMessage.mockRejectedValueOnce(new Error('Down'));
  await write('Hi');
  expect(connection('maya').lastMessage).toBeNull();
  open('leo');
  await later();
  open('maya');
  await later();
  expect(texts()).toEqual(['Hi?']);
  await write('Hi');
  expect(texts()).toEqual(['Hi']);
  open('maya');
  await later();
  expect(texts()).toEqual(['Hi']);
});

test('a text shows while it is on its way, and holds up none to somebody else', async () => {
  const { open, write, texts, service } = await start();
  const sending = Promise.withResolvers<SendBirdMessage>();
  service.getMessageList.mockResolvedValue([]);
  open('maya');
  await later();
  service.sendUserMessage.mockReturnValueOnce(sending.promise);
  await write('Hi Maya');
  expect(texts()).toEqual(['Hi Maya…']);
  open('leo');
  await later();
  await write('Hi Leo');
  expect(texts()).toEqual(['Hi Leo']);
  open('maya');
  expect(texts()).toEqual(['Hi Maya…']);
  sending.resolve(message('taken', 1));
  await later();
  expect(texts()).toEqual(['Hi Maya']);
});

test.each([
  ['was taken', true, ['Hi'], 0],
  ['was not taken', false, ['Hi?'], 1],
])('a text that was on its way when the app ended and %s', async (_, isTaken, shown, sendings) => {
  const before = await start();
  before.open('maya');
  await later();
  before.service.sendUserMessage.mockReturnValueOnce(new Promise(() => {}));
  await before.write('Hi');

  const { open, restore, take, texts, write, service } = await start();
  restore(before.state());
  if (isTaken) take('Hi');
  open('maya');
  expect(texts()).toEqual(['Hi?']);
  await later();
  expect(texts()).toEqual(shown);
  if (!isTaken) await write('Hi');
  expect(texts()).toEqual(['Hi']);
  expect(service.sendUserMessage).toHaveBeenCalledTimes(sendings);
});

test('a text whose reply is lost counts as sent when the chat service has it', async () => {
  const { open, write, take, receive, texts, toasts, service } = await start();
  open('maya');
  await later();
  await write('Hi');
  service.sendUserMessage.mockImplementationOnce(async (_, text) => {
    take(`${text}`);
    await receive('to-maya', message('Hello', Date.now()));
    throw new Error('Timeout');
  });
  await write('Hi');
  await later();
  expect(texts()).toEqual(['Hello', 'Hi', 'Hi']);
  expect(toasts).toEqual([]);
});

test('a file goes into the chat for which it was picked, whatever chat is open by then', async () => {
  const { open, attach, texts, service, s3Upload } = await start();
  open('maya');
  await later();
  s3Upload.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return { postResponse: { location: 'stored/cat' } };
  });
  await attach();
  expect(texts()).toEqual(['file:///cat…']);
  open('leo');
  await later(100);
  expect(texts()).toEqual([]);
  expect(service.sendFileMessage.mock.calls).toMatchObject([[{ url: 'to-maya' }, { fileUrl: 'stored/cat' }]]);

  await attach('to-maya');
  expect(texts()).toEqual([]);
  open('maya');
  await later();
  expect(texts()).toEqual(['signed/stored/cat1', 'signed/stored/cat']);
});

test('a file that was not taken stays until it is, and is taken once', async () => {
  const { open, attach, sendAgain, takeFile, texts, toasts, service, s3Upload } = await start();
  open('maya');
  await later();
  s3Upload.mockRejectedValueOnce(new Error('Down'));
  await attach();
  expect(texts()).toEqual(['file:///cat?']);
  open('leo');
  await later();
  open('maya');
  await later();
  service.sendFileMessage.mockRejectedValueOnce(new Error('Down'));
  await sendAgain();
  expect(texts()).toEqual(['file:///cat?']);
  expect(toasts).toEqual(['Unable to send attachment', 'Unable to send attachment']);
  await sendAgain();
  expect(texts()).toEqual(['file:///cat']);
  expect(s3Upload).toHaveBeenCalledTimes(2);

  service.sendFileMessage.mockImplementationOnce(async (_, { fileUrl }) => {
    takeFile(fileUrl);
    throw new Error('Timeout');
  });
  await attach();
  expect(texts()).toEqual(['file:///cat', 'file:///cat']);
  expect(toasts).toHaveLength(2);
});

test('a chat that is opened before the chat service is there waits for it', async () => {
  const entering = Promise.withResolvers<void>();
  const { open, chat, texts } = await start([message('Hello', 1)], entering.promise);
  open('ivy');
  await later(5000);
  expect(chat().liveChatConnectionStatus).toBe(LiveChatConnectionStatus.connecting);
  entering.resolve();
  await later();
  expect(texts()).toEqual(['Hello']);
});

test('a first chat gets its channel', async () => {
  const { open, write, chat, texts, toasts, getChannelUrl, connection } = await start();
  getChannelUrl.mockResolvedValueOnce({ channelUrl: null });
  open('ivy');
  await later();
  expect(chat()).toMatchObject({
    liveChatConnectionStatus: LiveChatConnectionStatus.failedToConnect,
    channelUrl: null,
  });
  expect(toasts).toEqual([expect.stringMatching(/^Chat service is unavailable/)]);

  open('ivy');
  await later();
  await write('Hello');
  expect(texts()).toEqual(['Hello']);
  expect(connection('ivy').channelUrl).toBe('to-ivy');
});

test('what comes in is read while the member looks at its chat', async () => {
  const { open, receive, texts, connection, getCurrentRouteParams, service, returnToChat, readElsewhere } =
    await start();
  open('maya');
  await later();
  await receive('to-maya', file('cat', 1));
  expect(texts()).toEqual(['cat']);
  expect(connection('maya')).toMatchObject({
    lastMessageUnread: false,
    messages: [{ fileMeta: { url: 'signed/stored/cat' } }],
  });
  const fromLeo = { userId: 'leo', nickname: 'Leo', profileUrl: '', metaData: { type: 'PATIENT' } } as const;
  for (let time = 0; time < 2; time++) await receive('to-leo', message('Hi', 2, { sender: fromLeo }));
  expect(connection('leo')).toMatchObject({ lastMessageUnread: true, unreadMessageCount: 1 });
  await readElsewhere('to-leo');
  expect(connection('leo')).toMatchObject({ lastMessageUnread: false, unreadMessageCount: 0 });

  getCurrentRouteParams.mockReturnValue({ routeName: Screens.TAB_VIEW } as never);
  await receive('to-maya', message('Hello', 3));
  expect(connection('maya').lastMessageUnread).toBe(true);
  service.markAsRead.mockClear();
  await returnToChat();
  expect(service.markAsRead).toHaveBeenCalledWith(expect.objectContaining({ url: 'to-maya' }));
});
