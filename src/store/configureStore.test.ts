import { KeyValueStorage } from '../services/KeyValueStorage';
import { USER_LOGGED_IN_SUCCESSFUL, USER_LOGOUT, USER_ONBOARDED, USER_RESET_AUTH } from './auth/actionTypes';
import { configureStore } from './configureStore';
import { GET_ONLINE_USERS, REFRESH_CHAT_TIMESTAMPS } from './connections/actionTypes';
import type { AppAction } from './core/actions';
import { STATE_RESTORED } from './core/actionTypes';
import type { RootState } from './core/state';
import { KELVO_PROFILE_ELEMENTS_SENDING } from './kelvo/actionTypes';
import { PAYMENT_KEPT, PAYMENT_SENT } from './payment/actionTypes';
import { testOutside, testStore } from './testing';

const signIn = (userId: string): AppAction => ({
  type: USER_LOGGED_IN_SUCCESSFUL,
  data: { userId, nickName: userId, expiration: 0 },
});
const onlineUsers = (...payload: string[]): AppAction => ({ type: GET_ONLINE_USERS, payload });

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  await KeyValueStorage.remove('state');
});
afterEach(() => jest.useRealTimers());

async function start(onError = jest.fn()) {
  const { store, persistor } = configureStore(onError, testOutside().outside);
  await persistor.restored;
  return { store, persistor };
}

/** Fields that tell of something under way, or of how the last attempt went. */
const isPassing = (field: string) => /loading|error|^(socket|network)Connected|sendbirdStatus/i.test(field);

test('is restored as it was, but for what was under way', async () => {
  const first = await start();
  const defaults = first.store.getState();
  const stored = Object.entries(defaults).map(([slice, fields]) => {
    const passing = Object.keys(fields).filter(isPassing);
    return [slice, { ...fields, ...Object.fromEntries(passing.map((field) => [field, 'left'])) }];
  });
  first.store.dispatch(signIn('alex'));
  const { auth } = first.store.getState();
  await KeyValueStorage.set('state', JSON.stringify({ ...Object.fromEntries(stored), auth }));

  const { store } = await start();
  expect(store.getState()).toEqual({ ...defaults, auth: { ...auth, error: null } });
});

test('knows after a restart which lists were answered', async () => {
  const { store } = testStore();
  const payment = { failed: { cardsList: false, wallet: true } };
  store.dispatch({ type: STATE_RESTORED, payload: { payment } as Partial<RootState> });
  expect(store.getState().payment.failed).toEqual({ cardsList: false });
});

test('is written once for changes that come together, and not for none', async () => {
  const { store } = await start();
  const set = jest.spyOn(KeyValueStorage, 'set');
  for (let change = 0; change < 1000; change++) store.dispatch(onlineUsers(`${change}`));
  await jest.advanceTimersByTimeAsync(5000);
  store.dispatch({ type: REFRESH_CHAT_TIMESTAMPS, payload: {} });
  await jest.advanceTimersByTimeAsync(5000);
  expect(set).toHaveBeenCalledTimes(1);
  expect(JSON.parse((await KeyValueStorage.get('state')) ?? '')).toEqual(store.getState());
});

test('a later crash costs nothing, an early one what can be loaded again, and the next one all that is stored', async () => {
  const storedAfter = async (wait: number, crashes: boolean) => {
    const { store, persistor } = await start();
    if (wait === 40_000) store.dispatch({ type: PAYMENT_SENT, payload: 'a gift' });
    await jest.advanceTimersByTimeAsync(wait);
    if (crashes) await persistor.crashed();
    store.dispatch(onlineUsers('nora'));
    await persistor.flush();
    const text = await KeyValueStorage.get('state');
    return [/nora/, /a gift/].map((what) => what.test(text ?? ''));
  };
  expect(await storedAfter(40_000, true)).toEqual([true, true]);
  expect(await storedAfter(20_000, true)).toEqual([false, true]);
  expect(await storedAfter(20_000, true)).toEqual([false, false]);
  expect(await storedAfter(20_000, false)).toEqual([true, false]);
});

test('nothing of a member stays on the device after a sign-out', async () => {
  const { store } = await start();
  for (const action of [signIn('alex'), onlineUsers('nora')]) store.dispatch(action);
  await jest.advanceTimersByTimeAsync(5000);
  store.dispatch({ type: USER_LOGOUT });
  expect(await KeyValueStorage.get('state')).not.toMatch(/alex|nora/);
});

test.each<[string, AppAction, string]>([
  ['a payment', { type: PAYMENT_SENT, payload: 'a gift' }, 'a gift'],
  [
    'a kept payment',
    { type: PAYMENT_KEPT, payload: { serviceId: 'coaching', paid: { paymentMethod: 'Wallet' } } },
    'coaching',
  ],
  ['an answer', { type: KELVO_PROFILE_ELEMENTS_SENDING, payload: { count: 7 } }, '"count":7'],
])('%s is noted before the app can end', async (_, action, text) => {
  const { store } = await start();
  store.dispatch(action);
  expect(await KeyValueStorage.get('state')).toContain(text);
});

test('a stored list that is broken costs the lists alone', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const onError = jest.fn();
  const stored = { connections: { activeConnections: null }, payment: { unanswered: ['a gift'] } };
  await KeyValueStorage.set('state', JSON.stringify(stored));
  const { store } = await start(onError);
  expect(store.getState().payment.unanswered).toEqual(['a gift']);
  expect(onError).not.toHaveBeenCalled();
});

test('keeps its state when a reducer fails, and goes on', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onError = jest.fn();
  const { store, persistor } = await start(onError);
  onError.mockImplementation(persistor.crashed);
  const state = store.getState();
  store.dispatch({ type: USER_ONBOARDED } as AppAction);
  expect(store.getState()).toBe(state);
  expect(onError).toHaveBeenCalledWith(expect.any(TypeError));
  await onError.mock.results[0]?.value;
  expect(await KeyValueStorage.get('state')).not.toContain('connections');
  store.dispatch(signIn('alex'));
  expect(store.getState().auth.isAuthenticated).toBe(true);
});

test.each([
  ['there when the same member signs in again', [{ type: USER_RESET_AUTH }, signIn('alex')], ['nora']],
  ['gone when another one signs in', [{ type: USER_RESET_AUTH }, signIn('maya')], []],
  ['gone after a sign-out', [{ type: USER_LOGOUT }], []],
  ['gone though it came after the sign-out', [{ type: USER_LOGOUT }, onlineUsers('nora'), signIn('maya')], []],
] as const)("a member's data is %s", (_, actions, expected) => {
  const { store } = testStore();
  for (const action of [signIn('alex'), onlineUsers('nora'), ...actions]) store.dispatch(action);
  expect(store.getState().connections.onlineUsers).toEqual(expected);
});
