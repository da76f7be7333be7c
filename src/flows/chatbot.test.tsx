import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { Provider } from 'react-redux';
import { ConversationService } from '../services/ConversationService';
import type { Connection } from '../store/connections/types';
import { testStore } from '../store/testing';
import { type StartedChatbot, useStartChatbot } from './chatbot';

const calm = (connectionId: string) => makeConnection({ connectionId, name: 'Calm', type: 'CHAT_BOT' });

function Start(chatbot: StartedChatbot) {
  const { startChatbot, isStarting } = useStartChatbot();
  return <PrimaryButton text="Start" isLoading={isStarting} onPress={() => void startChatbot(chatbot)} />;
}

/** Presses "Start". `lists` are the member's connections: at first, and at each load after that. */
async function start(
  { reply = {}, ...chatbot }: StartedChatbot & { reply?: object },
  ...[first = [], ...loads]: Connection[][]
) {
  jest.useFakeTimers();
  const assigned = jest.spyOn(ConversationService, 'selfAssignConversation').mockImplementation(async () => reply);
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
  const opened: (string | undefined)[] = [];
  const { store } = testStore({
    state: { auth: { meta: { userId: 'alex', nickname: 'Alex' } }, connections: { activeConnections: first } },
    outside: {
      ProfileService: {
        getConnections: async () => ({
          activeConnections: loads.shift() ?? first,
          pastConnections: [],
          requestedConnections: [],
        }),
      },
    },
  });
  const navigation = {
    isFocused: () => true,
    navigate: (_: string, { contact }: { contact: Connection }) => void opened.push(contact.connectionId),
  };
  await render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <Start {...chatbot} />
      </NavigationContext>
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  const later = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
  await later();
  return { assigned, toast, opened, later };
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  { which: 'new', assigned: false, asks: 1 },
  { which: 'assigned, whose connection is missing,', assigned: true, asks: 0 },
])('a chatbot that is $which opens once its own connection has come', async ({ assigned, asks }) => {
  const chatbot = { id: 'talk', organizationId: 'calm-2', assigned };
  const { assigned: asked, opened } = await start(chatbot, [calm('calm-1')], [calm('calm-1'), calm('calm-2')]);
  expect(asked).toHaveBeenCalledTimes(asks);
  expect(opened).toEqual(['calm-2']);
});

test.each([
  ['a connection that does not come', {}],
  ['a start that gets no answer', new Promise<never>(() => {})],
])('%s is not waited for without end', async (_, reply) => {
  const { toast, opened, later } = await start({ id: 'talk', organizationId: 'calm-2', reply }, [calm('calm-1')]);
  await later(14_000);
  expect(toast).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Start' })).toBeBusy();
  await later(1000);
  expect(toast).toHaveBeenCalledWith("Something went wrong, we couldn't reach Orvanta Services");
  expect(screen.getByRole('button', { name: 'Start' })).not.toBeBusy();
  expect(opened).toEqual([]);
});
