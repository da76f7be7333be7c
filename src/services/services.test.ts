/*
 * Runs the services against a mocked `fetch` and checks what they would send, what they make of
 * the answer, and what a logout leaves on the device. The HTTP client is the real one, set up
 * afresh before each test with the real `AuthStore` and `NavigationService`, so that addresses and
 * bodies are seen as they would go out.
 */
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { AppointmentService } from './AppointmentService';
import { AuthService } from './AuthService';
import { AuthStore } from './AuthStore';
import { ConversationService } from './ConversationService';
import { KeyValueStorage } from './KeyValueStorage';
import { NavigationService } from './NavigationService';
import { PaymentService } from './PaymentService';
import { ProfileService } from './ProfileService';

const fetched = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  // A new `Response` for each call, because a body can be read only once. A test that needs
  // another answer sets its own.
  fetched.mockReset().mockImplementation(async () => new Response('{"id":"token"}'));
  HttpClient.initialize('', AuthStore, NavigationService);
});

// Each row has a title, a call and the end of the address it must fetch. An empty category is sent
// as `category=` when no days are given, but with days the query begins at `from`. Page 0 is sent
// like any other.
test.each([
  [
    'a connection without a channel',
    () => ProfileService.getSpecificConnection('jonah', null),
    '/profile/connections/jonah',
  ],
  [
    'the call of a care team',
    () => ProfileService.startOrJoinGroupCall('us', true),
    '/group/us/startOrJoinCall?isDirectCall=true',
  ],
  [
    'the call of a group',
    () => ProfileService.startOrJoinGroupCall('us'),
    '/group/us/startOrJoinCall?isCareTeam=false',
  ],
  [
    'an article outside of all topics',
    () => ProfileService.markAsCompletedEducationalContent('a', null),
    '?topic=null',
  ],
  ["this week's check-in", () => ConversationService.getSundayCheckIn(''), '/kelvo/sundayCheckIn'],
  ['all payments', () => PaymentService.getPaymentHistory('', '', '', 0), '/history?category=&pageNumber=0'],
  [
    'payments of two kinds',
    () => PaymentService.getPaymentHistory(['PRIZES', 'WALLET_TOP_UP'], '', '', 1),
    '/history?category=PRIZES%2CWALLET_TOP_UP&pageNumber=1',
  ],
  [
    'payments of some days',
    () => PaymentService.getPaymentHistory('', '2026-01-01', '2026-01-31', 0),
    '/history?from=2026-01-01&to=2026-01-31&pageNumber=0',
  ],
])('asks for %s', async (_, ask, address) => {
  await ask();
  // The `$` makes the end count: a parameter too many after `/jonah` would fail the test. The
  // question marks are escaped because they mean something else in a pattern.
  expect(fetched.mock.calls.at(-1)?.[0]).toMatch(new RegExp(`${address.replace(/\?/g, '\\?')}$`));
});

// The back end's `CHECKED_IN` has to reach the caller as `BOOKED`.
test('knows a booked appointment under its other names', async () => {
  fetched.mockImplementation(async () => new Response('{"results":[{"status":"CHECKED_IN"}],"total":1}'));
  const query = { userId: 'alex', timezone: 'UTC', type: 'CURRENT', page: 0, size: 30 } as const;
  expect(await AppointmentService.getAppointmentsV2(query)).toMatchObject({ results: [{ status: 'BOOKED' }] });
});

test('asks nothing when the member decides later on access', async () => {
  // `null` stands for no decision yet, so there is nothing to send.
  await ProfileService.allowProviderAccess('maya', null);
  expect(fetched).not.toHaveBeenCalled();
});

test('shows a card to the card processor alone', async () => {
  const values = { number: '4242 4242 4242 4242', expiry: '07/28', cvc: '123', name: 'Tom & José = us' };
  expect(await PaymentService.getStripeToken({ values })).toEqual({ id: 'token' });
  const [[address, request]] = fetched.mock.calls as [[string, RequestInit]];
  expect(address).toMatch(/\/cards\/v1\/tokens$/);
  // The number loses its spaces and the expiry is split at the slash. The name holds `&` and `=`
  // on purpose: unless they are encoded, the body falls apart into other fields when it is parsed.
  expect(Object.fromEntries(new URLSearchParams(request.body as string))).toEqual({
    'card[number]': '4242424242424242',
    'card[exp_month]': '07',
    'card[exp_year]': '28',
    'card[cvc]': '123',
    'card[name]': 'Tom & José = us',
  });
  expect(console.log).not.toHaveBeenCalled();
});

test('forgets a member on this device, whatever fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await AuthStore.setAuthToken('Alex');
  await AuthStore.storeLinkToken('Alex');
  await AuthStore.setSessionDetails({}, 'Alex');
  await AuthStore.setCalendarEvent('appointment');
  await KeyValueStorage.set('member.userId', 'Alex');
  // Kept before the spy takes its place: a call of `KeyValueStorage.remove` inside the mock would
  // only call the mock again.
  const remove = KeyValueStorage.remove;
  jest.spyOn(KeyValueStorage, 'remove').mockImplementation(async (key) => {
    // One key refuses to go. The logout must still report success and clear the rest.
    if (key === 'member.userId') throw new Error('Storage full');
    await remove(key);
  });
  expect(await AuthService.logout()).toBe(true);
  // These reads start after the logout has ended, so they see what it left behind.
  const left = [
    AuthStore.getAuthToken(),
    AuthStore.getLinkToken(),
    AuthStore.hasActiveTelesession('Alex'),
    AuthStore.hasCalendarEvent('appointment'),
  ];
  expect(await Promise.all(left)).toEqual(left.map(() => undefined));
});
