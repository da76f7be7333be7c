import { appStorage } from 'ov-mobile-shared/src/platform/appStorage';
import { secureStorage } from 'ov-mobile-shared/src/platform/secureStorage';
import { AuthStore } from './AuthStore';
import { KeyValueStorage } from './KeyValueStorage';

const KEYS = ['authorizationToken', 'member.currentSession', 'member.incomingSession'];

test('a new installation finds nothing of a removed one', async () => {
  for (const key of KEYS) await secureStorage.set(key, 'left behind');
  expect(await AuthStore.getAuthToken()).toBeUndefined();
  expect(await Promise.all(KEYS.map(secureStorage.get))).toEqual([undefined, undefined, undefined]);
});

test('takes over once what earlier versions kept of the member, and drops what is not needed', async () => {
  const former = { userId: 'alex', nickName: 'Alex', appointment: 'appointment', branchLink: '{}' };
  for (const [key, text] of Object.entries(former)) await appStorage.set(key, text);
  expect(await KeyValueStorage.get('member.userId')).toBe('alex');
  expect(await AuthStore.hasCalendarEvent('appointment')).toBe('appointment');
  expect(await appStorage.keys()).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/^(user|nick|app|branch)/)]),
  );
  await KeyValueStorage.forgetMember();
});

test('keeps credentials in the secure store, all else in the app storage', async () => {
  await AuthStore.setAuthToken('token', 5);
  await AuthStore.setAuthToken('token', 0, 'Basic');
  await AuthStore.setCalendarEvent('appointment');
  expect(await secureStorage.get('authorizationToken')).toBe('Basic token');
  expect(await appStorage.get('authorizationToken')).toBeUndefined();
  expect(await appStorage.get('authorizationTokenExpiration')).toBe('5');
  expect(await appStorage.get('member.calendarEvent.appointment')).toBe('appointment');
});

test('does what is asked of one key in that order', async () => {
  const { set } = appStorage;
  jest.spyOn(appStorage, 'set').mockImplementationOnce(async (key, text) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await set(key, text);
  });
  const slow = KeyValueStorage.set('state', 'first');
  await KeyValueStorage.set('state', 'second');
  expect(await KeyValueStorage.get('state')).toBe('second');
  await slow;
});

test('gives an interrupted video session only to the member who left it', async () => {
  await AuthStore.setSessionDetails({ sessionId: '1' }, 'alex');
  expect(await AuthStore.hasActiveTelesession('nora')).toBeUndefined();
  expect(JSON.parse((await AuthStore.hasActiveTelesession('alex')) ?? '')).toMatchObject({ sessionId: '1' });
  await AuthStore.deleteTempSession();
  expect(await AuthStore.hasActiveTelesession('alex')).toBeUndefined();
});

test('what a sign-out could not remove goes at the next start, unless it was replaced', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(secureStorage, 'remove').mockRejectedValueOnce(new Error('locked'));
  await AuthStore.deleteAuthToken();
  expect(await appStorage.get('installed')).toBeUndefined();
  await AuthStore.setAuthToken('token', 5);
  expect(await appStorage.get('installed')).toBe('yes');
});

test('takes a storage that fails for an empty one', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await KeyValueStorage.set('member.branchLink', '{broken');
  expect(await AuthStore.getBranchParams()).toBeUndefined();

  for (const method of ['get', 'set', 'remove'] as const)
    jest.spyOn(secureStorage, method).mockRejectedValue(new Error('locked'));
  expect(await AuthStore.getAuthToken()).toBeUndefined();
  await AuthStore.setAuthToken('token', 9);
  expect(await AuthStore.getTokenExpiration()).toBe('5');
  expect(await AuthStore.deleteAuthToken()).toBe(false);
  expect(warn).toHaveBeenLastCalledWith('Cant clear auth token');
  await expect(AuthStore.setSessionDetails({}, 'alex')).rejects.toThrow('locked');
});
