/*
 * Runs `HostedChat` against a mocked SDK and storage to check when cached chats are cleared.
 * `mockChats` plays the cache and `mockTexts` the stored owner; both outlive a single instance, as
 * the phone's storage outlives the app.
 */
import { HostedChat } from './hostedChat';

const mockChat = {
  groupChannel: { addGroupChannelHandler() {} },
  openChannel: { addOpenChannelHandler() {} },
  addConnectionHandler() {},
  connect: async () => {},
  disconnect: jest.fn(async () => {}),
  clearCachedData: jest.fn(async () => {}),
};
const mockTexts = new Map<string, string>();
/** What the service has kept on the phone. */
let mockChats: string[] = [];
// Jest lifts these calls above the imports, and lets the factories use outer variables only if
// their names start with "mock".
jest.mock('./appStorage', () => ({
  appStorage: {
    get: async (key: string) => mockTexts.get(key),
    set: async (key: string, text: string) => void mockTexts.set(key, text),
  },
  chatCache: () => mockChats,
  clearChats: async () => {
    mockChats = [];
  },
}));
jest.mock('./chatSdk', () => {
  const Handler = class {};
  const handlers = { GroupChannelHandler: Handler, OpenChannelHandler: Handler, ConnectionHandler: Handler };
  return {
    ...handlers,
    GroupChannelModule: Handler,
    OpenChannelModule: Handler,
    SendbirdChat: { init: () => mockChat },
  };
});

test('leaves no chats on the phone, whether it was reached or not', async () => {
  mockChats = ['Hi Alex'];
  const chat = new HostedChat('app');
  await chat.disconnect();
  expect(mockChats).toEqual([]);

  await chat.connect('alex', 'token');
  mockChats = ['Hi Alex'];
  // Set after `connect`, which may itself call `disconnect` but has no SDK loaded then.
  mockChat.disconnect.mockRejectedValueOnce(new Error('Down'));
  await expect(chat.disconnect()).rejects.toThrow('Down');
  expect(mockChats).toEqual([]);
});

test('opens no chats of the member before, whose app was just closed', async () => {
  // Each new instance stands for a fresh start of the app.
  await new HostedChat('app').connect('alex', 'token');
  mockChats = ['Hi Alex'];
  await new HostedChat('app').connect('alex', 'token');
  // The same owner keeps the cache.
  expect(mockChats).toEqual(['Hi Alex']);
  await new HostedChat('app').connect('nora', 'token');
  expect(mockChats).toEqual([]);
});
