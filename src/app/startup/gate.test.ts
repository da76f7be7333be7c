import type { AuthTokenInfo } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { send } from 'ov-mobile-shared/src/platform/transport';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { KeyValueStorage } from '../../services/KeyValueStorage';
import { NavigationService } from '../../services/NavigationService';
import { owedRemovals } from '../../services/owedRemovals';
import { runGate } from './gate';

jest.mock('ov-mobile-shared/src/platform/transport');
jest.mocked(send).mockResolvedValue({ status: 503, text: '', header: () => null });
jest.spyOn(console, 'warn').mockImplementation();

const sessionOf = (userId: string): AuthTokenInfo => ({ userId, nickName: userId, expiration: 1 });
const refusal = { errors: [{ endUserMessage: 'This link has expired.', errorCode: 'UNAUTHORIZED' as const }] };
const busy = { errors: [{ endUserMessage: 'Please try again later.', errorCode: 'VALIDATION_FAILURE' as const }] };
const fault = (status: number) => () => Promise.reject(Object.assign(new Error(`HTTP ${status}`), { status }));

const refresh = jest.spyOn(AuthService, 'refreshAuthToken');
const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
const said = jest.spyOn(AlertUtil, 'showMessage').mockImplementation();
const navigateTo = jest.spyOn(NavigationService, 'navigateTo').mockImplementation(() => {});
const run = async () => {
  const onSignedIn = jest.fn();
  await runGate({ onSignedIn, onUnreachable: () => {}, onOpened: () => {} });
  return onSignedIn.mock.calls.map(([{ userId }]) => userId);
};

beforeEach(async () => {
  jest.clearAllMocks();
  await AuthStore.setAuthToken('earlier');
  await AuthStore.storeLinkToken('link');
  await KeyValueStorage.set('playerId', 'phone');
  await KeyValueStorage.remove('owedRemovals');
  await KeyValueStorage.set('member.userId', 'nora');
  await AuthStore.setCalendarEvent('appointment');
});

const earlier = {
  member: ['nora'],
  route: 'App',
  token: 'Bearer earlier',
  released: [],
  id: 'nora',
  kept: 'appointment',
  said: undefined,
};

test.each<[string, () => Promise<Reply<AuthTokenInfo>>, object]>([
  [
    'takes the place of the earlier session, and says so',
    async () => sessionOf('alex'),
    {
      member: ['alex'],
      route: 'App',
      token: 'Bearer link',
      waiting: undefined,
      toasts: [],
      released: ['phone Bearer earlier'],
      id: 'alex',
      kept: undefined,
      said: 'Signed in as alex',
    },
  ],
  [
    'is dropped when it is refused, and the earlier session goes on',
    async () => refusal,
    { ...earlier, waiting: undefined, toasts: ['This link doesn’t work any more.'] },
  ],
  [
    'is dropped when the back end can’t read it',
    fault(431),
    { ...earlier, waiting: undefined, toasts: ['This link doesn’t work any more.'] },
  ],
  ...[fault(500), fault(429), async () => busy].map((answer): [string, () => Promise<Reply<AuthTokenInfo>>, object] => [
    'waits while the back end can’t look at it, and keeps nobody out',
    answer,
    { ...earlier, waiting: 'link', toasts: ['Something went wrong, please try later'] },
  ]),
])('a sign-in link %s', async (_, answer, expected) => {
  refresh.mockImplementation((token) => (token === 'Bearer link' ? answer() : Promise.resolve(sessionOf('nora'))));
  expect({
    member: await run(),
    route: navigateTo.mock.lastCall?.[0],
    token: await AuthStore.getAuthToken(),
    waiting: await AuthStore.getLinkToken(),
    toasts: toast.mock.calls.map(([text]) => text),
    released: (await owedRemovals.getAll()).map(({ playerId, token }) => `${playerId} ${token}`),
    id: await KeyValueStorage.get('member.userId'),
    kept: await AuthStore.hasCalendarEvent('appointment'),
    said: said.mock.lastCall?.[0],
  }).toEqual(expected);
});

test('a sign-in link waits while the back end is away', async () => {
  refresh.mockImplementation(fault(500));
  expect(await run()).toEqual([]);
  expect(navigateTo.mock.lastCall).toEqual(['NoInternetIntro']);
  expect(await AuthStore.getLinkToken()).toBe('link');
});

test('one refusal that says nothing of the token signs nobody out', async () => {
  await AuthStore.removeLinkToken();
  refresh.mockResolvedValueOnce(busy).mockResolvedValueOnce(sessionOf('nora'));
  expect(await run()).toEqual(['nora']);
});

test('a new member whose token can’t be kept does not go on with the former one', async () => {
  refresh.mockResolvedValue(sessionOf('alex'));
  const { set } = KeyValueStorage;
  jest
    .spyOn(KeyValueStorage, 'set')
    .mockImplementation((key, text) =>
      key === 'authorizationToken' ? Promise.reject(new Error('locked')) : set(key, text),
    );
  await run();
  jest.mocked(KeyValueStorage.set).mockRestore();
  expect(navigateTo.mock.lastCall).toEqual(['Auth']);
  expect(await AuthStore.getAuthToken()).toBeUndefined();
});

test('a deletion without an answer counts when the session is refused next, not once it went on', async () => {
  await AuthStore.removeLinkToken();
  await AuthStore.noteDeletion();
  const routes = [];
  for (const reply of [refusal, sessionOf('nora'), refusal]) {
    refresh.mockResolvedValue(reply);
    await run();
    routes.push(navigateTo.mock.lastCall?.[0]);
  }
  expect(routes).toEqual(['SigningOut', 'App', 'Auth']);
});

test('where nobody is signed in, a refused sign-in link leads to another one', async () => {
  await AuthStore.deleteAuthToken();
  refresh.mockResolvedValue(refusal);
  expect(await run()).toEqual([]);
  expect(navigateTo.mock.calls).toEqual([['MagicLinkScreen', { isLinkRefused: true }]]);
});

test('one that is to be tried later leads to the sign-in screens meanwhile', async () => {
  await AuthStore.deleteAuthToken();
  refresh.mockResolvedValue(busy);
  await run();
  expect(navigateTo.mock.calls).toEqual([['Auth']]);
  expect(await AuthStore.getLinkToken()).toBe('link');
});

test('a sign-in link takes nobody’s place after a sign-out', async () => {
  await KeyValueStorage.set('authorizationToken', 'loggedOut');
  refresh.mockResolvedValue(sessionOf('alex'));
  expect(await run()).toEqual(['alex']);
  expect(said).not.toHaveBeenCalled();
  expect(await owedRemovals.getAll()).toEqual([]);
});

test("a new member's token is nobody else's", async () => {
  refresh.mockImplementation(async (_, onNewToken) => {
    onNewToken?.('new');
    return sessionOf('alex');
  });
  const sentBefore = new Set<string | undefined>();
  let isIn = false;
  const former = (async () => {
    for (let step = 0; !isIn && step < 1000; step++) sentBefore.add(await AuthStore.getAuthToken());
  })();
  let sentAfter: Promise<string | undefined> | undefined;
  const onSignedIn = () => {
    isIn = true;
    sentAfter = AuthStore.getAuthToken();
  };
  await runGate({ onSignedIn, onUnreachable: () => {}, onOpened: () => {} });
  await former;
  expect([...sentBefore]).toEqual(['Bearer earlier']);
  expect(await sentAfter).toBe('Bearer new');
});

test('of two links that are opened quickly, the newer one counts', async () => {
  let answerFirst = (_: AuthTokenInfo) => {};
  refresh.mockImplementation((token) =>
    token === 'Bearer link'
      ? new Promise((resolve) => {
          answerFirst = resolve;
        })
      : Promise.resolve(sessionOf('alex')),
  );
  const first = run();
  await new Promise(setImmediate);
  await AuthStore.storeLinkToken('newer');
  expect(await run()).toEqual(['alex']);
  answerFirst(sessionOf('nora'));
  expect(await first).toEqual([]);
  expect(navigateTo).toHaveBeenCalledTimes(1);
});
