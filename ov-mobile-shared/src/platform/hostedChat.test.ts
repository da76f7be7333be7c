import { HostedChat } from './hostedChat';

const mockChat = {
  groupChannel: { addGroupChannelHandler() {} },
  openChannel: { addOpenChannelHandler() {} },
  addConnectionHandler() {},
  connect: async () => {},
  disconnect: jest.fn(async () => {}),
  clearCachedData: jest.fn(async () => {}),
};
const mockClearAll = jest.fn();
jest.mock('./appStorage', () => ({ chatCache: () => ({ clearAll: mockClearAll }) }));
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
  const chat = new HostedChat('app');
  await chat.disconnect();
  expect(mockClearAll).toHaveBeenCalledTimes(1);

  await chat.connect('alex', 'token');
  mockChat.disconnect.mockRejectedValueOnce(new Error('Down'));
  await expect(chat.disconnect()).rejects.toThrow('Down');
  expect(mockChat.clearCachedData).toHaveBeenCalledTimes(1);
});
