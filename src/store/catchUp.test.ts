import { NETWORK_STATUS_CHANGED } from './auth/actionTypes';
import { FETCH_CHATBOTS } from './connections/actionTypes';
import { testStore } from './testing';

test('what the tabs lack is asked for again, each time later, and never without a network', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const getConversations = jest.fn().mockRejectedValue(new Error('HTTP 500'));
  const { store, toasts } = testStore({
    outside: { ConversationService: { getConversations }, NavigationService: { isShowingTabs: () => true } },
  });
  const callsAfter = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return getConversations.mock.calls.length;
  };
  store.dispatch({ type: FETCH_CHATBOTS });
  expect([await callsAfter(7), await callsAfter(2)]).toEqual([1, 2]);
  expect([await callsAfter(20), await callsAfter(20)]).toEqual([2, 3]);

  store.dispatch({ type: NETWORK_STATUS_CHANGED, payload: { isConnected: false } });
  expect(await callsAfter(1000)).toBe(3);
  getConversations.mockResolvedValue([]);
  store.dispatch({ type: NETWORK_STATUS_CHANGED, payload: { isConnected: true } });
  expect([await callsAfter(0), await callsAfter(10_000)]).toEqual([4, 4]);
  // Of what nobody has asked for nobody hears.
  expect(toasts).toHaveLength(1);

  getConversations.mockRejectedValueOnce(new Error('HTTP 500'));
  store.dispatch({ type: FETCH_CHATBOTS });
  expect([await callsAfter(7), await callsAfter(2)]).toEqual([5, 6]);
});
