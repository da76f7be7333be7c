import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import type { ChatbotContentBlock, ChatbotHistoryItem, Id } from 'ov-mobile-shared/src/api/records';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import type { Connection } from '../../store/connections/types';
import { STATE_RESTORED } from '../../store/core/actionTypes';
import { testStore } from '../../store/testing';
import { ChatInstance } from './ChatInstance';

type Props = ComponentProps<typeof ChatInstance>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const chatbot = (connectionId: Id, fields: Partial<Connection> = {}) =>
  makeConnection({
    connectionId,
    name: connectionId,
    type: 'CHAT_BOT',
    progress: { percentage: 40, completed: false },
    ...fields,
  });
const said = (fields: Partial<ChatbotHistoryItem> & { type: string }) =>
  ({ from: 'bot', timestamp: 1, text: 'Hello', ...fields }) as ChatbotHistoryItem;
const later = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/** Opens the conversation with `bot`, which has said `history`, the newest first. */
async function open(history: ChatbotHistoryItem[], next: Partial<ChatbotContentBlock> = {}) {
  const asked: unknown[] = [];
  const ended: Id[] = [];
  const backEnd = { hangs: false };
  const exchange = async (body: { answers: unknown }) => {
    asked.push(body.answers);
    if (backEnd.hangs) await new Promise(() => {});
    return { cbId: 'next', type: 'text-input', message: 'And then?', ...next } as ChatbotContentBlock;
  };
  const contact = chatbot('bot');
  const { store } = testStore({
    state: { auth: { networkConnected: true }, connections: { activeConnections: [contact, chatbot('other')] } },
    outside: {
      ConversationService: {
        getChatToken: async (contactId) => ({ patientId: 'alex', contactId }),
        getConversationHistory: async () => history,
        getNextContentBlock: exchange,
        processFullPageResponse: exchange,
        getConversationProgress: async (contactId) => {
          ended.push(contactId);
          return { contactId, percentage: 40, completed: false };
        },
      },
    },
  });
  let isFocused = true;
  const focusListeners = new Set<() => void>();
  const navigation = {
    setOptions: () => {},
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      focusListeners.add(listener);
      return () => focusListeners.delete(listener);
    },
  } as unknown as Props['navigation'];
  const screens = (shown: Record<string, Connection>) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        {Object.entries(shown).map(([key, of]) => (
          <ChatInstance
            key={key}
            route={{ key, name: 'chatInstance', params: { contact: of } }}
            navigation={navigation}
          />
        ))}
      </NavigationContext>
    </Provider>
  );
  const { rerender } = await render(screens({ first: contact }));
  await later(500);
  const show = async (shown: Record<string, Connection>) => {
    await rerender(screens(shown));
    await later(500);
  };
  const focus = async (value: boolean) => {
    isFocused = value;
    await act(() => {
      for (const listener of focusListeners) listener();
    });
    await later(500);
  };
  return { asked, ended, contact, store, show, focus, backEnd };
}

test.each([
  ['lesson-completed', /You’ve completed/, 'Continue'],
  ['idCard-upload', 'Add your ID card', undefined],
  ['provider-prompt-old-design', 'Get introduced to our Clinical Team:', 'I will do this later'],
  ['filtered-providers-old', 'Connect with a Provider', 'I will do this later'],
  ['telehealth-services-old', 'Learn more about our clinical services', 'I will do this later'],
])('"%s" has its panel', async (type, title, goesOn) => {
  const { asked } = await open([said({ type } as never)]);
  expect(screen.getByText(title)).toBeOnTheScreen();
  if (!goesOn) return;
  await press(goesOn);
  await later(1500);
  expect(asked).toEqual([null]);
  expect(screen.getByText('And then?')).toBeOnTheScreen();
});

test.each<[string, ChatbotHistoryItem]>([
  ['of an unknown kind', said({ type: 'riddle' } as never)],
  ['a choice without choices', said({ type: 'single-select', choices: [] })],
  ['a page without questions', said({ type: 'dct', dctId: 'd', fullPageQuestions: [] })],
  ['an answer', said({ type: 'message', from: 'alex', text: 'Tea' })],
])('where the newest message is %s the conversation rests, and can go on', async (_, newest) => {
  const { asked } = await open([newest]);
  expect(asked).toEqual([]);
  await press('Resume Chat');
  await later(1500);
  expect(asked).toEqual([null]);
  expect(screen.getByText('And then?')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Resume Chat' })).toBeNull();
});

test('a message that was read holds the member for three seconds at most', async () => {
  const { backEnd } = await open([], { type: 'provider-message' });
  await later(1000);
  backEnd.hangs = true;
  await press('Skip to next');
  await later(2900);
  await press('Back');
  expect(screen.queryByRole('button', { name: 'Resume Chat' })).toBeNull();
  await later(100);
  await press('Back');
  expect(screen.getByRole('button', { name: 'Resume Chat' })).toBeOnTheScreen();
});

test('a page of questions waits only for those that can be answered, keeps what is begun, and takes no blanks', async () => {
  const question = (cbId: string, fields: Partial<ChatbotContentBlock>) =>
    ({ cbId, message: cbId, ...fields }) as ChatbotContentBlock;
  const fullPageQuestions = [
    question('Name', { type: 'text-input' }),
    question('No choices', { type: 'single-select' }),
    question('No scale', { type: 'rating-scale' }),
    question('Mood', { type: 'multi-select', choices: ['Good', { value: 'Fair' }] }),
  ];
  const { asked } = await open([said({ type: 'dct', dctId: 'd', fullPageQuestions })]);
  expect(screen.queryByText('No choices')).toBeNull();
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Fair' }));
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Good' }));
  await later(300);
  await press('Back');
  await press('Resume Chat');
  await later(500);
  await fireEvent.changeText(screen.getByLabelText('Name'), '  ');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Alex');
  await press('Continue');
  await later();
  expect(asked).toEqual([
    [
      { cbId: 'Name', answers: ['Alex'] },
      { cbId: 'No choices', answers: [] },
      { cbId: 'No scale', answers: [] },
      { cbId: 'Mood', answers: ['Fair,Good'] },
    ],
  ]);
});

test('a question whose answer was on its way when the app ended opens again with that answer', async () => {
  const { backEnd, contact, store, show } = await open([said({ type: 'text-input' })]);
  backEnd.hangs = true;
  await fireEvent.changeText(screen.getByLabelText('Hello'), 'Tea');
  await later(300);
  await press('Continue');
  await later();
  const { chat } = store.getState();
  await show({});
  await act(() => store.dispatch({ type: STATE_RESTORED, payload: { chat } }));
  await show({ first: contact });
  await later(16_000);
  expect(screen.getByLabelText('Hello')).toHaveDisplayValue('Tea');
});

test('a second tap on the answer says nothing to the next question', async () => {
  const { asked } = await open([said({ type: 'text-input' })]);
  await fireEvent.changeText(screen.getByLabelText('Hello'), 'Tea');
  const answer = screen.getByRole('button', { name: 'Continue' });
  await fireEvent.press(answer);
  await fireEvent.press(answer);
  await later(3000);
  expect(screen.getByText('And then?')).toBeOnTheScreen();
  expect(asked).toHaveLength(1);
});

test('another chatbot in the open screen ends the conversation; one that closes late ends no newer one', async () => {
  const { contact, ended, store, show } = await open([said({ type: 'text-input' })]);
  await show({ first: chatbot('other') });
  expect(ended).toEqual(['bot']);
  expect(store.getState().chat.contact?.connectionId).toBe('other');

  await show({ first: contact });
  await show({ first: contact, second: contact });
  await show({ second: contact });
  expect(store.getState().chat).toMatchObject({ contact: { connectionId: 'bot' }, conversationContext: {} });
});

test('on the way back from another chatbot the conversation is there again', async () => {
  const { contact, show, focus } = await open([said({ type: 'text-input' })]);
  await show({ first: contact, second: chatbot('other') });
  await focus(false);
  await show({ first: contact });
  expect(screen.queryByLabelText('Hello')).toBeNull();
  await focus(true);
  expect(screen.getByLabelText('Hello')).toBeOnTheScreen();
});
