import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import type { ChatbotContentBlock, ChatbotHistoryItem, Id } from 'ov-mobile-shared/src/api/records';
import { SOMETHING_WENT_WRONG } from '../../services/outcome';
import { NETWORK_STATUS_CHANGED } from '../auth/actionTypes';
import type { Connection } from '../connections/types';
import { testStore } from '../testing';
import { chatActionCreators } from './actions';
import { fromBlock } from './blocks';
import { ConversationStatus } from './status';
import type { ChatbotReply } from './types';

const progress = (percentage: number) => ({ percentage, completed: percentage === 100 });
const chatbot = (connectionId: Id, fields: Partial<Connection> = {}) =>
  makeConnection({ connectionId, name: connectionId, type: 'CHAT_BOT', progress: progress(40), ...fields });
const past = (text: string, fields: Partial<ChatbotHistoryItem> = {}): ChatbotHistoryItem => ({
  from: 'bot',
  timestamp: 1,
  type: 'text-input',
  text,
  ...fields,
});
const block = (message: string, fields: Partial<ChatbotContentBlock> = {}): ChatbotContentBlock => ({
  cbId: message,
  type: 'text-input',
  message,
  ...fields,
});
const refusal = (endUserMessage: string) => ({ errors: [{ endUserMessage, errorCode: 'VALIDATION_FAILURE' }] });
const teaOrCoffee = past('Tea or coffee?', { type: 'single-select', choices: ['Tea', { value: 'Coffee' }] });
const later = (time = 0) => jest.advanceTimersByTimeAsync(time);
const getEntries = jest.fn(async () => ({ total: 1, items: [{ fields: { title: 'Breathe', content: {} } }] }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

/** A conversation with a chatbot that answers when the test says so; `asked` is what it still owes an answer to. */
async function start(history: ChatbotHistoryItem[], fields: Partial<Connection> = {}, networkConnected = true) {
  const contact = chatbot('bot', fields);
  const asked: unknown[] = [];
  const replies: ((reply: unknown) => void)[] = [];
  const exchange = ({ answers }: { answers: unknown }) => {
    asked.push(answers);
    return new Promise<unknown>((resolve) => replies.push(resolve)).then((reply) => {
      if (reply instanceof Error) throw reply;
      return reply as never;
    });
  };
  const getConversationHistory = jest.fn(
    async (_: Id, skip: number): Promise<unknown> => history.slice(skip, skip + 10),
  );
  const getConversationProgress = jest.fn(async (contactId: Id) => ({ contactId, ...progress(40) }));
  const { store, toasts } = testStore({
    state: {
      connections: { activeConnections: [contact] },
      auth: { networkConnected },
      chat: { liveChatWith: 'maya' },
    },
    outside: {
      ConversationService: {
        getChatToken: async (contactId) => ({ patientId: 'alex', contactId }),
        getConversationHistory: getConversationHistory as never,
        getNextContentBlock: exchange,
        processFullPageResponse: exchange,
        getConversationProgress,
      },
      ContentfulClient: {
        getEntries: getEntries as never,
      },
    },
  });
  const { chatRequestInitialize, chatSendMessage, chatFetchNext, chatLoadEarlier, chatExit } = chatActionCreators;
  const act = (action: Parameters<typeof store.dispatch>[0]) => {
    store.dispatch(action);
    return later();
  };
  const chat = () => store.getState().chat;
  const open = (one = contact) => {
    const { isConnectedBefore, conversationContext, pendingAutoReply } = chat();
    const payload = { contact: one, isConnectedBefore, conversationContext, pendingAutoReply, watermark: 0 };
    return act(chatRequestInitialize({ payload, meta: { contact: one } }));
  };
  await open();

  return {
    contact,
    asked,
    toasts,
    getConversationHistory,
    getConversationProgress,
    chat,
    texts: () => chat().chatMessages.map(({ text }) => text),
    choices: (text: string) =>
      chat().chatMessages.find((message) => message.text === text)?.attachments?.[0]?.content?.choices,
    open,
    reply(reply: unknown) {
      asked.shift();
      replies.shift()?.(reply);
      return later();
    },
    say(text: string, fields: Partial<ChatbotReply> = {}) {
      const user = { _id: 'alex,bot', name: 'User' };
      const payload: ChatbotReply = {
        _id: text,
        text,
        createdAt: Date.now(),
        type: 'message',
        user,
        from: { id: user._id, name: user.name },
        ...fields,
      };
      return act(chatSendMessage({ payload, meta: { contact } }));
    },
    goOn: (one = contact) => act(chatFetchNext({ payload: { _id: 'next', createdAt: 0 }, meta: { contact: one } })),
    loadEarlier: () => act(chatLoadEarlier({ payload: { watermark: chat().watermark }, meta: { contact } })),
    leave: (one = contact) => act(chatExit({ meta: { contact: one } })),
    setNetwork: (isConnected: boolean) => act({ type: NETWORK_STATUS_CHANGED, payload: { isConnected } }),
  };
}

test('a live chat beneath the conversation stays open', async () => {
  const { chat, leave } = await start([teaOrCoffee]);
  await leave();
  expect(chat()).toMatchObject({ chatMessages: [], liveChatWith: 'maya' });
});

test('an article is offered without its title while the library hangs', async () => {
  getEntries.mockReturnValueOnce(new Promise(() => {}));
  const { chat } = await start([past('Read this', { type: 'education', educationSlug: 'article' })]);
  await later(3000);
  expect(chat().chatMessages[0]?.attachments?.[0]?.content).toEqual({ educationContentSlug: 'article' });
});

test('an answer brings the next question a second later', async () => {
  const { asked, reply, say, chat, texts, choices } = await start([teaOrCoffee]);
  await say('["Tea"]');
  expect(asked).toEqual([['["Tea"]']]);
  expect(choices('Tea or coffee?')).toEqual(['Tea', 'Coffee']);

  await reply(block('With milk?'));
  expect(choices('Tea or coffee?')).toEqual([]);
  await later(999);
  expect(texts()).toEqual(['["Tea"]', 'Tea or coffee?']);
  await later(1);
  expect(texts()).toEqual(['With milk?', '["Tea"]', 'Tea or coffee?']);
  expect(chat()).toMatchObject({ sendingMessage: false, watermark: 3 });

  await say('No');
  await reply(block('Bye', { conversationEnded: true }));
  await later(1000);
  expect(texts()[0]).toMatch(/^That's it for this chat!\n.*\n.* at 1-800-555-0199\.$/);
  expect(chat().watermark).toBe(4);
});

test.each([
  ['that is refused', refusal('Not this one.'), 'Not this one.'],
  ['that meets a fault', new Error('HTTP 500'), SOMETHING_WENT_WRONG],
])('an answer %s goes back to its question', async (_, failure, toast) => {
  const { reply, say, chat, texts, toasts, choices } = await start([teaOrCoffee]);
  await say('Tea');
  await reply(failure);
  expect(toasts).toEqual([toast]);
  expect(texts()).toEqual(['Tea or coffee?']);
  expect(choices('Tea or coffee?')).toEqual(['Tea', 'Coffee']);
  expect(chat()).toMatchObject({ sendingMessage: false, watermark: 1 });
});

test('a page of questions travels as one answer, and keeps what was written when it is refused', async () => {
  const fullPageQuestions = [
    block('What went well?'),
    block('What was on your mind?', { type: 'multi-select', choices: ['Work', { value: 'Sleep' }] }),
    block('Not for a page', { type: 'education' }),
  ];
  const { asked, reply, say, chat } = await start([
    past('All at once', { type: 'dct', dctId: 'd', fullPageQuestions }),
  ]);
  const answers = [['Lunch'], ['Sleep', 'Work']];
  const text = chat().chatMessages[0]?.dctContentBlocks?.map((one, n) => ({ ...one, answers: answers[n] ?? [] }));
  const page = { _id: 'page', text, isFullPageDct: true, dctId: 'd' };
  await say('', page);
  expect(asked).toEqual([
    [
      { cbId: 'What went well?', answers: ['Lunch'] },
      { cbId: 'What was on your mind?', answers: ['Sleep,Work'] },
    ],
  ]);
  await reply(refusal('No'));
  expect(chat().chatMessages).toMatchObject([{ dctContentBlocks: answers.map((answers) => ({ answers })) }]);

  await say('', page);
  await reply(block('Thank you'));
  expect(chat().watermark).toBe(2);
});

test('without a network answers wait, and then go out one after the other', async () => {
  const { asked, reply, say, setNetwork } = await start([teaOrCoffee], {}, false);
  await say('Tea');
  await say('No, coffee');
  expect(asked).toEqual([]);
  await setNetwork(true);
  expect(asked).toEqual([['Tea']]);
  await reply(block('With milk?'));
  await later(1000);
  expect(asked).toEqual([['No, coffee']]);
});

test.each<[string, ChatbotHistoryItem, ChatbotHistoryItem[]]>([
  ['an answer', teaOrCoffee, [past('With milk?'), past('Tea', { from: 'alex', type: 'message' })]],
  ['the wish to go on', past('Drink tea.', { type: 'provider-message' }), [past('With milk?')]],
])('goes on from where the back end is after it took %s and its reply was lost', async (_, open, since) => {
  const history = [open];
  const { say, goOn, reply, chat, texts, toasts, getConversationHistory } = await start(history);
  await (open === teaOrCoffee ? say('Tea') : goOn());
  history.unshift(...since);
  getConversationHistory.mockRejectedValueOnce(new Error('Down'));
  await reply(new Error('Down'));
  expect(chat().replyAwaited).toBe(true);
  await later(2000);
  expect(texts()).toEqual(history.map(({ text }) => text));
  expect(chat()).toMatchObject({ replyAwaited: false, sendingMessage: false, watermark: history.length });
  expect(toasts).toEqual([]);
});

test('a chatbot that has taken an answer and said nothing to it is asked to go on', async () => {
  const history = [teaOrCoffee];
  const { say, reply, asked, texts } = await start(history);
  await say('Tea');
  history.unshift(past('Tea', { from: 'alex', type: 'message' }));
  await reply(new Error('Down'));
  expect(asked).toEqual([null]);
  await reply(block('With milk?'));
  await later(1000);
  expect(texts()).toEqual(['With milk?', 'Tea', 'Tea or coffee?']);
});

test('a conversation of which it can’t be learnt how far it is has to be opened anew', async () => {
  const { say, reply, asked, chat, toasts, getConversationHistory } = await start([teaOrCoffee]);
  await say('Tea');
  getConversationHistory.mockRejectedValue(new Error('Down'));
  await reply(new Error('Down'));
  await later(60_000);
  expect(chat()).toMatchObject({ connectionStatus: ConversationStatus.failed, replyAwaited: false });
  expect([asked, toasts]).toEqual([[], [SOMETHING_WENT_WRONG]]);
});

test('nothing goes on while an answer is on its way or its reply is about to show', async () => {
  const { say, goOn, reply, chat, asked } = await start([teaOrCoffee]);
  await say('Tea');
  await goOn();
  expect(asked).toEqual([['Tea']]);
  await reply(block('Drink more.', { type: 'provider-message' }));
  await goOn();
  expect([asked, chat().replyAwaited]).toEqual([[], true]);
  await later(1000);
  expect(chat().replyAwaited).toBe(false);
  await goOn();
  expect(asked).toEqual([null]);
});

test.each<[string, string, ChatbotHistoryItem[], Partial<Connection>]>([
  ['new', 'an event', [], {}],
  ['restarted', 'an event', [past('Bye')], { progress: progress(0) }],
  ['done and archived', 'an event', [past('Bye')], { progress: progress(100), archived: true }],
  ['left at a question', 'that question', [past('Tea?')], {}],
  ['left at a message', 'an offer to go on', [past('Drink more tea.', { type: 'provider-message' })], {}],
])('a conversation that is %s starts with %s', async (_, expected, history, fields) => {
  const { asked, chat, choices, texts } = await start(history, fields);
  expect(asked).toEqual(expected === 'an event' ? [null] : []);
  expect(choices(`${texts()[0]}`)).toEqual(expected === 'an offer to go on' ? ['Get Started'] : undefined);
  expect(chat().watermark).toBe(history.length);
});

test('what is answered while the chatbot begins is sent afterwards; a question asked twice shows once', async () => {
  const { reply, texts } = await start([past('Tea?')], { progress: progress(0) });
  await reply(block('Tea?'));
  await later(1000);
  expect(texts()).toEqual(['Tea?']);

  const next = await start([]);
  await next.say('Hello');
  expect(next.asked).toEqual([null]);
  await next.reply(block('Hi'));
  await later(1000);
  expect(next.asked).toEqual([['Hello']]);
});

test.each<[string, Partial<ChatbotContentBlock>]>([
  ['scale', { type: 'rating-scale', ratingScale: { values: [1, 2], lowLabel: 'A feather', highLabel: 'A piano' } }],
  ['lists', { type: 'multi-dropdown', dropdowns: [{ label: 'Day', values: ['Day', 'Today'] }] }],
  ['id', { type: 'dct', dctId: 'weights', fullPageQuestions: [] }],
])('a question that the history has without its %s is asked again, and shows once', async (_, question) => {
  const complete = fromBlock(block('How heavy?', question), chatbot('bot'));
  const shown = { ...complete, _id: expect.any(String), createdAt: 1, timestamp: expect.any(String) };
  const bare = past('How heavy?', { type: question.type });
  const { chat, asked, reply } = await start([bare]);
  const { watermark } = chat();
  expect(asked).toEqual([null]);
  await reply(block('How heavy?', question));
  expect(chat()).toMatchObject({ watermark, replyAwaited: false, chatMessages: [shown] });

  // Also after an answer whose reply was lost.
  const history = [teaOrCoffee];
  const next = await start(history);
  await next.say('Tea');
  history.unshift(bare, past('Tea', { from: 'alex', type: 'message' }));
  await next.reply(new Error('Down'));
  expect(next.asked).toEqual([null]);
  await next.reply(block('How heavy?', question));
  expect(next.chat().chatMessages[0]).toEqual(shown);
  expect(next.texts()).toHaveLength(3);
});

test('a conversation that is left takes its open answers with it', async () => {
  const { contact, asked, reply, say, open, leave, chat, texts, getConversationProgress } = await start([teaOrCoffee]);
  await say('Tea');
  await say('No, coffee');
  await open(chatbot('other'));
  expect(getConversationProgress).toHaveBeenLastCalledWith('bot');

  await leave(contact);
  await reply(block('With milk?'));
  await later(1000);
  expect(asked).toEqual([]);
  expect(chat()).toMatchObject({ contact: { connectionId: 'other' }, watermark: 1 });
  expect(texts()).toEqual(['Tea or coffee?']);

  await leave(chatbot('other'));
  expect(getConversationProgress).toHaveBeenLastCalledWith('other');
  expect(chat().contact).toBeNull();
});

test('a conversation that is opened again waits for the reply to what was said before, but not for ever', async () => {
  const history = [teaOrCoffee];
  const { say, reply, leave, open, texts, chat } = await start(history);
  await say('Tea');
  await leave();
  await open();
  expect(chat().conversationContext).toBeNull();
  history.unshift(past('With milk?'), past('Tea', { from: 'alex', type: 'message' }));
  await reply(block('With milk?'));
  expect(texts()).toEqual(['With milk?', 'Tea', 'Tea or coffee?']);

  await say('No');
  await leave();
  await open();
  await later(15_000);
  expect(texts()[0]).toBe('With milk?');
});

test('a conversation that can’t be opened or begun says so, and can be tried again', async () => {
  const { asked, reply, open, chat, toasts, getConversationHistory } = await start([]);
  await reply(refusal('Not now.'));
  getConversationHistory.mockResolvedValueOnce(refusal('No history.'));
  await open();
  expect(toasts).toEqual(['Not now.', 'No history.']);
  expect(chat()).toMatchObject({ connectionStatus: ConversationStatus.failed, conversationContext: null });

  await open();
  expect(asked).toEqual([null]);
  expect(chat()).toMatchObject({ connectionStatus: ConversationStatus.online, initTyping: 'Typing...' });
});

test('goes on once, however often it is asked to, and not for another conversation', async () => {
  const { asked, reply, goOn, setNetwork, chat, toasts } = await start([teaOrCoffee]);
  await goOn(chatbot('other'));
  await setNetwork(false);
  await goOn();
  await goOn();
  await setNetwork(true);
  await goOn();
  expect(asked).toEqual([null]);
  await reply(refusal('Not now.'));
  expect(toasts).toEqual(['Not now.']);
  expect(chat()).toMatchObject({ sendingMessage: false, watermark: 1 });
  await goOn();
  expect(asked).toEqual([null]);

  await reply(block('Milk?'));
  await goOn();
  expect(asked).toEqual([]);
  await later(1000);
  await goOn();
  expect(asked).toEqual([null]);
});

test('earlier messages come page by page, and again after a failure', async () => {
  const history = Array.from({ length: 12 }, (_, n) => past(`${n}`));
  history[11] = past('Read this', { type: 'education', educationSlug: 'article' });
  const { loadEarlier, chat, texts, toasts, getConversationHistory } = await start(history);
  getConversationHistory.mockRejectedValueOnce(new Error('HTTP 500'));
  await loadEarlier();
  expect(toasts).toEqual([SOMETHING_WENT_WRONG]);
  expect(chat()).toMatchObject({ loadEarlier: true, isLoadingEarlier: false });

  const expected = history.map(({ text }) => text);
  history.unshift(past('An answer on its way'));
  await loadEarlier();
  expect(texts()).toEqual(expected);
  expect(chat()).toMatchObject({ loadEarlier: false, watermark: 12 });
  expect(chat().chatMessages[11]?.attachments?.[0]?.content).toEqual({
    educationContentSlug: 'article',
    contentfulData: { title: 'Breathe' },
  });
});
