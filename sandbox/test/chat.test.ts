import type { ChatMessage } from 'ov-mobile-shared/src/api/records';
import { SandboxChat } from 'ov-mobile-shared/src/platform/sandboxChat';
import { addressOf, control, signIn, startSandbox } from './sandbox';

jest.mock('ov-mobile-shared/src/platform/sandboxAddress', () => ({
  get sandboxAddress() {
    return addressOf('');
  },
}));
startSandbox();

const clients: SandboxChat[] = [];
afterEach(() => Promise.all(clients.splice(0).map((client) => client.disconnect())));

/** The app's own chat client, and what it was told. */
async function openChat(name: string) {
  const member = await signIn(name);
  const { token } = await member('GET_SENDBIRD_TOKEN');
  const chat = new SandboxChat();
  clients.push(chat);
  await chat.connect(name, token);
  const heard: string[] = [];
  const hear = (_: unknown, { sender, message }: ChatMessage) => heard.push(`${sender?.nickname}: ${message}`);
  chat.channelHandlers.add({ onMessageReceived: hear });
  return { member, chat, heard };
}

async function until(condition: () => boolean) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 20));
}

test('two members write to each other, and go on after the service was closed', async () => {
  const [alex, sam] = [await openChat('alex'), await openChat('sam')];
  const channelUrl = 'chat-alex-sam';
  await alex.chat.sendUserMessage(channelUrl, 'How are you?');
  await until(() => sam.heard.length === 1);
  expect((await sam.chat.getGroupChannel(channelUrl)).unreadMessageCount).toBe(1);
  await sam.chat.markAsRead(channelUrl);
  expect((await sam.chat.getGroupChannel(channelUrl)).unreadMessageCount).toBe(0);
  await sam.chat.sendUserMessage(channelUrl, 'Better!');
  await until(() => alex.heard.length === 1);

  await control('trouble', { chatClosed: true });
  await until(() => alex.chat.connectionState === 'CLOSED');
  await expect(alex.chat.sendUserMessage(channelUrl, 'Hello?')).rejects.toThrow();
  await control('trouble', { chatClosed: false });
  alex.chat.reconnect();
  sam.chat.reconnect();
  await until(() => alex.chat.connectionState === 'OPEN' && sam.chat.connectionState === 'OPEN');
  await alex.chat.sendUserMessage(channelUrl, 'There you are.');
  await until(() => sam.heard.length === 2);
  expect([...sam.heard, ...alex.heard]).toEqual(['Alex: How are you?', 'Alex: There you are.', 'Sam: Better!']);
});

test('a contact answers, and the connection shows it', async () => {
  const { member, chat, heard } = await openChat('alex');
  const { channelUrl } = await member('GET_CHANNEL_URL', { params: { connectionId: 'ines-laurent' } });
  await chat.sendUserMessage(channelUrl ?? '', 'I want to end my life');
  await control('time', { hours: 1 });
  await until(() => heard.length === 1);
  expect(heard[0]).toMatch(/^Ines Laurent: .*988/);
  const { lastMessage } = await member('GET_SPECIFIC_CONNECTION', { params: { userId: 'ines-laurent' } });
  expect(`Ines Laurent: ${lastMessage}`).toBe(heard[0]);
});

test('messages come in pages without a gap', async () => {
  const { chat } = await openChat('alex');
  const query = await chat.createPreviousMessageListQuery('chat-alex-jonah', 50);
  const messages = [...(await query.next()), ...(await query.next())];
  expect(messages).toHaveLength(60);
  expect(new Set(messages.map(({ messageId }) => messageId)).size).toBe(60);
  expect(query.hasNext).toBe(false);
});

test('texts make the service refuse', async () => {
  const { chat } = await openChat('alex');
  const send = (text: string) => chat.sendUserMessage('chat-alex-rosa', text);
  await expect(send('/fail')).rejects.toMatchObject({ code: 800220 });
  for (const text of ['/refuse', '/pending']) await expect(send(text)).rejects.toMatchObject({ code: 900023 });
  await chat.acceptInvitation('chat-alex-rosa');
  await expect(send('/refuse')).resolves.toMatchObject({ message: '/refuse' });
  await expect(send('/pending')).rejects.toMatchObject({ code: 900023 });
});

test('nobody reads the chats of others', async () => {
  const { chat, member } = await openChat('sam');
  await expect(chat.getGroupChannel('chat-alex-jonah')).rejects.toMatchObject({ code: 400201 });
  const { token } = await member('GET_SENDBIRD_TOKEN');
  await expect(chat.connect('alex', token)).rejects.toMatchObject({ code: 400302 });
});
