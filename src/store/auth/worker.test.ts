import type { AuthTokenInfo, MagicLoginRequest } from 'ov-mobile-shared/src/api/records';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { secureStorage } from 'ov-mobile-shared/src/platform/secureStorage';
import { AuthStore } from '../../services/AuthStore';
import { KeyValueStorage } from '../../services/KeyValueStorage';
import { owedRemovals } from '../../services/owedRemovals';
import { testStore } from '../testing';
import { authActionCreators } from './actions';
import { NETWORK_STATUS_CHANGED, REGISTER_TOKEN_REFRESH_TASK } from './actionTypes';

const refusal = (endUserMessage: string) => ({
  errors: [{ endUserMessage, errorCode: 'VALIDATION_FAILURE' as const }],
});
const UNKNOWN = 'Name is required for onboarding';
const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

test.each<[string, () => Promise<object>, string | undefined, string]>([
  ['sent', async () => ({ successMessage: 'Sent' }), undefined, 'Sent'],
  ['refused', async () => refusal('No'), undefined, 'No'],
  ['for an unknown address', async () => refusal(UNKNOWN), undefined, 'Please enter registered email address'],
  ['for a new member', async () => refusal(UNKNOWN), 'Alex', UNKNOWN],
  ['lost', () => Promise.reject(new Error('Boom')), undefined, 'Something went wrong, please try later'],
])('a sign-in link that is %s', async (_, reply, nickName, toast) => {
  const loginViaMagicLink = jest.fn(reply);
  const { store, toasts } = testStore({ outside: { AuthService: { loginViaMagicLink: loginViaMagicLink as never } } });
  const request = { email: 'a@b.c', provisionalPatientDetails: { nickName } } as MagicLoginRequest;
  const callback = jest.fn();
  const login = authActionCreators.loginWithMagic({ request }, callback);
  store.dispatch(login);
  store.dispatch(login);
  expect(store.getState().auth.isLoading).toBe(true);
  await settle();
  expect(loginViaMagicLink.mock.calls).toEqual([[request]]);
  expect(toasts).toEqual([toast]);
  const isSent = toast === 'Sent';
  const outcome = isSent ? { kind: 'done' } : { kind: 'refused', message: toast };
  expect(callback.mock.calls).toMatchObject([[outcome], [outcome]]);
  expect(store.getState().auth).toMatchObject({ isLoading: false, errorMsg: isSent ? null : toast });
});

test('a sign-in link can be asked for anew before the first answer', async () => {
  const loginViaMagicLink = jest.fn(() => new Promise<never>(() => {}));
  const { store } = testStore({ outside: { AuthService: { loginViaMagicLink } } });
  const onEnd = jest.fn();
  const login = authActionCreators.loginWithMagic({ request: {} as MagicLoginRequest }, onEnd);
  for (const action of [login, authActionCreators.resetAuth(), login]) store.dispatch(action);
  expect(loginViaMagicLink).toHaveBeenCalledTimes(2);
  expect(onEnd).not.toHaveBeenCalled();
});

describe('the token is renewed', () => {
  const start = async (expiresIn: number | undefined, refreshAuthToken: () => Promise<Partial<AuthTokenInfo>>) => {
    await KeyValueStorage.remove('authorizationTokenExpiration');
    if (expiresIn) await AuthStore.setTokenExpiration(Date.now() + expiresIn);
    const refresh = jest.fn(refreshAuthToken);
    const { store } = testStore({ outside: { AuthService: { refreshAuthToken: refresh as never } } });
    store.dispatch({ type: REGISTER_TOKEN_REFRESH_TASK });
    store.dispatch({ type: REGISTER_TOKEN_REFRESH_TASK });
    await settle();
    /** After how many seconds each refresh came. */
    return async (seconds: number) => {
      const times: number[] = [];
      for (let second = 0; second <= seconds; second++) {
        if (refresh.mock.calls.length > times.length) times.push(second);
        await settle(1000);
      }
      return times;
    };
  };
  const day = 24 * 60 * MINUTE;

  test.each([
    ['before its end', MINUTE, async () => ({ expiration: Date.now() + 2 * MINUTE }), 300, [50, 160, 270]],
    ['at once if it has ended', -MINUTE, async () => ({}), 60, [0]],
    [
      'soon after a failure, and then in the same time',
      MINUTE,
      () => Promise.reject(new Error()),
      110,
      [50, 52, 54, 56, 106, 108, 110],
    ],
    ['within the hour if nothing is known', undefined, async () => ({}), 3600, [3590]],
    ['not at once if it holds for long', 30 * day, async () => ({}), 60, []],
  ])('%s', async (_, expiresIn, refresh, seconds, expected) => {
    const run = await start(expiresIn, refresh);
    expect(await run(seconds)).toEqual(expected);
  });
});

describe('signing out', () => {
  const signOut = async (failing: string[] = [], lost = 0) => {
    const done: string[] = [];
    const does = (name: string) => async () => {
      done.push(name);
      if (failing.includes(name)) throw new Error(name);
      return {};
    };
    const { store } = testStore({
      outside: {
        AuthService: {
          logout: async () => {
            await AuthStore.deleteAuthToken();
            return does('token')() as never;
          },
          removePlayerId: (async (id: string, token: string) => {
            await does(`push id ${id} ${token}`)();
            return done.length < 7 + lost ? NETWORK_FAILURE : {};
          }) as never,
        },
        SendBirdAction: { getInstance: () => ({ disconnect: does('chat') }) as never },
        SocketClient: {
          getInstance: () =>
            ({ disconnect: does('socket'), unregisterConnectivityCallbacks: does('callbacks') }) as never,
        },
        bugReports: { logOut: does('bug reports') as never },
      },
    });
    store.dispatch(authActionCreators.logout(() => done.push('signed out')));
    await settle(lost * MINUTE);
    return done.join(', ');
  };

  test('clears up, each step on its own', async () => {
    const signIn = async () => {
      await AuthStore.setAuthToken('t');
      await KeyValueStorage.set('playerId', '1');
    };
    await signIn();
    const all = 'callbacks, token, signed out, bug reports, socket, chat, push id 1 Bearer t';
    expect(await signOut(['callbacks', 'token', 'bug reports', 'socket', 'chat', 'push id 1 Bearer t'])).toBe(all);
    await signIn();
    expect(await signOut([], 1)).toBe(`${all}, push id 1 Bearer t`);
    expect(await KeyValueStorage.get('playerId')).toBeUndefined();
    expect(await signOut()).toBe('callbacks, token, signed out, bug reports, socket, chat');
  });

  test('what is pushed to a member who left without a network ends after a restart', async () => {
    await AuthStore.setAuthToken('t');
    await KeyValueStorage.set('playerId', '1');
    await KeyValueStorage.set('member.userId', 'alex');
    const start = (answer: object, userId?: string) => {
      const removePlayerId = jest.fn(async () => answer);
      const { store } = testStore({
        state: { auth: { meta: userId ? { userId, nickname: '' } : null } },
        outside: {
          AuthService: { logout: AuthStore.deleteAuthToken, removePlayerId },
          SocketClient: { getInstance: () => ({ unregisterConnectivityCallbacks() {}, disconnect() {} }) as never },
          bugReports: { logOut() {} },
        },
      });
      store.dispatch({ type: NETWORK_STATUS_CHANGED, payload: { isConnected: true } });
      return { store, removePlayerId };
    };
    const first = start(NETWORK_FAILURE, 'alex');
    first.store.dispatch(authActionCreators.logout());
    await settle();
    expect(first.removePlayerId).toHaveBeenCalled();
    expect(await secureStorage.get('owedRemovals')).toContain('Bearer t');

    const ended = { errors: [{ endUserMessage: 'Please sign in again.', errorCode: 'UNAUTHORIZED' }] };
    for (const [answer, left] of [
      [refusal('Please try again later.'), 1],
      [ended, 0],
    ] as const) {
      const { removePlayerId } = start(answer, 'nora');
      await settle(MINUTE);
      expect(removePlayerId.mock.calls).toEqual([['1', 'Bearer t']]);
      expect(await owedRemovals.getAll()).toHaveLength(left);
    }
  });

  test('leaves no moment in which a request could still be made for the member', async () => {
    await AuthStore.setAuthToken('t');
    const socket = { unregisterConnectivityCallbacks: () => {}, disconnect: () => {} };
    const { store } = testStore({
      outside: {
        AuthService: { logout: AuthStore.deleteAuthToken },
        SocketClient: { getInstance: () => socket as never },
      },
    });
    store.dispatch(authActionCreators.logout());
    expect(await AuthStore.getAuthToken()).toBeUndefined();
  });
});
