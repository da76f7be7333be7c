/*
 * Runs useChatPartner against a test store with a faked ProfileService and looks at two things:
 * whether the chat was left and which status it reports. The helper open plays one visit, from the
 * first render until the replies are in.
 */
import { act, renderHook } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { LiveChatConnectionStatus } from '../../store/chat/status';
import { GET_CONNECTIONS_SILENT } from '../../store/connections/actionTypes';
import { testStore } from '../../store/testing';
import { useChatPartner } from './useChatPartner';

// The hook is rendered without a navigator, so the screen counts as focused throughout.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const maya = makeConnection({ connectionId: 'maya' });

/**
 * known puts maya into the lists beforehand; reloaded is what the service answers, undefined
 * standing for a network failure.
 */
async function open(known: boolean, reloaded: (typeof maya)[] | undefined, type?: 'PRACTITIONER') {
  const { store } = testStore({
    state: {
      auth: { meta: { userId: 'alex', nickname: 'Alex' } },
      connections: { activeConnections: known ? [maya] : [] },
    },
    outside: {
      ProfileService: {
        getConnections: async () => (reloaded ? { activeConnections: reloaded, pastConnections: [] } : NETWORK_FAILURE),
        getConnectionsV2: async () => ({ results: [], total: 0 }),
      },
    },
  });
  const leave = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useChatPartner({ connectionId: 'maya', type }, leave), { wrapper });
  // A known contact causes no load by itself, so the reload is dispatched here to bring in the new
  // lists.
  if (known) await act(async () => void store.dispatch({ type: GET_CONNECTIONS_SILENT }));
  // Lets pending replies and the effects they cause settle before the result is read.
  await act(async () => {});
  return { hasEnded: leave.mock.calls.length > 0, status: result.current.status };
}

// The columns are the case, whether maya is known at first, the reloaded contacts and whether the
// chat is left.
test.each([
  ['ends with the connection', true, [], true],
  ['goes on after a reload', true, [maya], false],
  ['with somebody new waits for the lists', false, [maya], false],
  ['with a stranger ends after these', false, [], true],
])('a chat %s', async (_, known, reloaded, expected) => {
  expect((await open(known, reloaded, 'PRACTITIONER')).hasEnded).toBe(expected);
});

test('a chat of which nothing is known yet shows nobody', async () => {
  // No type is given here, so a failed load leaves the partner unknown. Once the lists bring maya
  // with her type, the status is undefined.
  expect((await open(false, undefined)).status).toBe(LiveChatConnectionStatus.failedToConnect);
  expect((await open(false, [maya])).status).toBeUndefined();
});
