import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import { isNetworkFailure } from 'ov-mobile-shared/src/api/reply';
import { askStore } from 'ov-mobile-shared/src/platform/storeVersion';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { AuthStore } from './AuthStore';
import { NavigationService, type TopNavigator } from './NavigationService';

jest.mock('ov-mobile-shared/src/platform/storeVersion', () => ({ installedVersion: '1.0.0', askStore: jest.fn() }));
const store = Promise.withResolvers<{ latestVersion: string; storeUrl: string }>();
jest.mocked(askStore).mockReturnValue(store.promise);

interface Received {
  method?: string;
  url?: string;
  headers: IncomingHttpHeaders;
  body: string;
}
let received: Received[] = [];
let answer: (response: ServerResponse) => void;
const server = createServer(async (request, response) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const { method, url, headers } = request;
  received.push({ method, url, headers, body: Buffer.concat(chunks).toString() });
  answer(response);
});
const reply =
  (status: number, body: unknown, headers = {}) =>
  (response: ServerResponse) =>
    response.writeHead(status, headers).end(typeof body === 'string' ? body : JSON.stringify(body));

let shown: string;
const dispatch = jest.fn();
const navigator = { isReady: () => true, dispatch, getRootState: () => ({ index: 0, routes: [{ name: shown }] }) };

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/rest`;
  HttpClient.initialize(address, AuthStore, NavigationService);
  NavigationService.setTopNavigator(navigator as unknown as TopNavigator);
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  received = [];
  answer = reply(200, {});
  shown = 'App';
  dispatch.mockClear();
  await AuthStore.setAuthToken('first');
});

const request: HttpClient['request'] = (...call) => HttpClient.getInstance().request(...call);

test('no request waits long for the version in the app store, nor fails for it', async () => {
  await request(ApiEndpoints.GET_PROFILE);
  store.resolve({ latestVersion: '2.1.0', storeUrl: '' });
  await request(ApiEndpoints.GET_PROFILE, { headers: { appVersion: 'mine', word: 'hi' } });
  expect(received.map(({ headers }) => headers.appversion)).toEqual([undefined, '2.1.0']);
  expect(received[1]?.headers).toMatchObject({ word: 'hi', authorization: 'Bearer first' });
});

test('says when it has no value for a place in the path', async () => {
  for (const providerId of ['', '.', '..'])
    await expect(request(ApiEndpoints.GET_PROVIDER_PROFILE, { pathParams: { providerId } })).rejects.toThrow(
      'Path parameters are required and their keys must match with the placeholder keys defined in endpoint declaration',
    );
  expect(received).toEqual([]);
});

const file = { uri: 'data:text/plain,photo', name: 'me.png', type: 'image/png' };

test.each([
  [
    'path and query values encoded',
    () =>
      request(ApiEndpoints.GET_SPECIFIC_CONNECTION, {
        pathParams: { userId: 'a/b {c}' },
        queryParams: { channelUrl: 'x & y' },
      }),
    { method: 'GET', url: '/rest/profile/connections/a%2Fb%20%7Bc%7D?channelUrl=x%20%26%20y', body: '' },
  ],
  [
    'a body as JSON',
    () => request(ApiEndpoints.ADD_CARD, { body: { cardTokenId: 'é' }, headers: { 'Content-Type': 'text/plain' } }),
    { method: 'POST', body: '{"cardTokenId":"é"}', headers: { 'content-type': 'application/json' } },
  ],
  [
    'no body with DELETE',
    () => request(ApiEndpoints.DELETE_CARD, { pathParams: { cardIdToDelete: '1' }, body: {} }),
    { method: 'DELETE', body: '' },
  ],
])('sends %s', async (_, call, expected) => {
  await call();
  expect(received).toMatchObject([expected]);
});

test.each([
  [
    'one field as JSON',
    { formDataKey: 'profile' },
    { profile: { dob: null }, file },
    'profile={"dob":null} file=photo',
  ],
  ['no file', { formDataKey: 'profile' }, { profile: {} }, 'profile={}'],
  ['the file, told of and sent', { formDataKey: 'file' }, { file }, `file=${JSON.stringify(file)} file=photo`],
  ['every field', {}, { contentType: 'a', prefix: ['b', 'c'], file }, 'contentType=a prefix=b prefix=c file=photo'],
])('sends a form with %s', async (_, options, body, expected) => {
  await request(ApiEndpoints.UPDATE_PROFILE, { body: body as { profile: object }, isMultipart: true, ...options });
  const parts = received[0]?.body.matchAll(/ name="(\w+)".*?\r\n\r\n(.*?)\r\n--/gs) ?? [];
  expect([...parts].map(([, name, value]) => `${name}=${value}`).join(' ')).toBe(expected);
});

const refusal = (errorCode: string) => ({ errors: [{ endUserMessage: 'No', errorCode }] });

test.each([
  ['a record with a text as status', 200, { status: 'ACTIVE' }, { status: 'ACTIVE' }],
  ['another success', 201, { status: 204 }, { status: 204 }],
  ['a refusal', 200, refusal('NOT_FOUND'), refusal('NOT_FOUND')],
  ['a refusal with an error status', 422, refusal('VALIDATION_FAILURE'), refusal('VALIDATION_FAILURE')],
  ['a refusal in a text', 409, { error: 'No' }, { error: 'No', ...refusal('VALIDATION_FAILURE') }],
])('gives back %s', async (_, status, body, expected) => {
  answer = reply(status, body);
  expect(await request(ApiEndpoints.GET_PROFILE)).toEqual(expected);
});

test.each([
  [200, { status: 404, error: 'Gone', path: '/x' }, '404 error occurred. Reason: GoneENDPOINT : /x'],
  [404, '<html>', '404 error occurred. Reason: Not FoundENDPOINT : /profile/profile'],
  [200, { status: 500, message: 'Boom' }, 'An unexpected error occurred. Reason: Boom'],
  [500, { message: 'Boom', status: 'DOWN' }, 'An unexpected error occurred. Reason: Boom'],
  [503, '', 'An unexpected error occurred. Reason: HTTP 503'],
  [200, '<html>Back soon</html>', 'An unexpected error occurred. Reason: no JSON'],
])('fails for HTTP %i with %j', async (status, body, error) => {
  answer = reply(status, body);
  await expect(request(ApiEndpoints.GET_PROFILE)).rejects.toThrow(error);
});

const bookmark = () =>
  request(ApiEndpoints.BOOKMARK_EDUCATIONAL_CONTENT, { pathParams: { slug: 'a' }, queryParams: { mark: true } });
const addCard = () => request(ApiEndpoints.ADD_CARD, { body: { cardTokenId: 'a' } });

test.each([
  ['nothing', 204, ''],
  ['null', 200, 'null'],
  ['a text', 200, 'Saved'],
  ['a text as JSON', 201, '"Saved"'],
])('a change is done though its answer is %s, unless more is needed of it', async (_, status, body) => {
  answer = reply(status, body);
  expect(await bookmark()).toEqual({});
  await expect(addCard()).rejects.toThrow('no JSON');
});

test.each([
  ['a change', bookmark, '\n<!doctype html>'],
  ['a question', () => request(ApiEndpoints.GET_PROFILE), ''],
])('%s is not answered by %j', async (_, call, body) => {
  answer = reply(200, body);
  await expect(call()).rejects.toThrow('no JSON');
});

test('tells a lost network from a refusal', async () => {
  answer = (response) => response.destroy();
  const lost = await request(ApiEndpoints.GET_PROFILE);
  expect(lost).toEqual({
    errors: [{ endUserMessage: 'Internet connectivity issue', errorCode: 'VALIDATION_FAILURE' }],
  });
  expect([isNetworkFailure(lost), isNetworkFailure(structuredClone(lost))]).toEqual([true, false]);
});

const signInAgain = { errors: [{ endUserMessage: 'Please sign in again.', errorCode: 'UNAUTHORIZED' }] };
const profile = () => request(ApiEndpoints.GET_PROFILE);
const magicLogin = () => request(ApiEndpoints.MAGIC_LOGIN, { body: { email: '' } as never });
const foreign = () => request(ApiEndpoints.GET_PROFILE, { authToken: 'Bearer other' });

test.each([
  ['leads', 'HTTP 401', 401, '', profile, 'App', signInAgain],
  ['leads', 'a body with 401', 200, { status: 401 }, profile, 'App', signInAgain],
  ['leads', 'a refusal', 401, refusal('UNAUTHORIZED'), profile, 'App', refusal('UNAUTHORIZED')],
  ['leads', '"UNAUTHORIZED" alone', 200, refusal('UNAUTHORIZED'), profile, 'App', refusal('UNAUTHORIZED')],
  ['does not lead', 'a link request', 401, {}, magicLogin, 'App', signInAgain],
  ['does not lead', 'a token that is no longer the stored one', 401, {}, foreign, 'App', signInAgain],
  ['does not lead', 'a member who is there already', 401, {}, profile, 'Auth', signInAgain],
])('%s to sign-in: %s', async (leads, _, status, body, call, route, expected) => {
  answer = reply(status, body);
  shown = route;
  expect(await call()).toEqual(expected);
  expect(dispatch.mock.calls).toMatchObject(
    leads === 'leads' ? [[{ type: 'NAVIGATE', payload: { name: 'Auth' } }]] : [],
  );
});

test('asks nobody to sign in again who has just signed out', async () => {
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
  answer = reply(401, '');
  shown = 'App';
  await profile();
  await AuthStore.deleteAuthToken();
  await profile();
  expect(toast.mock.calls).toEqual([['Please sign in again.']]);
});

describe('a new token in the answer', () => {
  const renewed = (token: string, status = 200) => reply(status, {}, { Authorization: token });
  /** Holds the answer back until the test has done something. */
  async function meanwhile(call: () => Promise<unknown>, act: () => Promise<unknown>) {
    const asked = new Promise<ServerResponse>((resolve) => {
      answer = resolve;
    });
    const done = call();
    const response = await asked;
    await act();
    renewed('late')(response);
    await done;
  }

  test('replaces the stored one, if the request succeeded', async () => {
    answer = renewed('second', 201);
    await profile();
    expect(await AuthStore.getAuthToken()).toBe('Bearer first');
    answer = renewed('second');
    await profile();
    expect(await AuthStore.getAuthToken()).toBe('Bearer second');
    await meanwhile(profile, () => AuthStore.rotateAuthToken('third', AuthStore.session));
    expect(await AuthStore.getAuthToken()).toBe('Bearer late');
  });

  test('signs nobody in again', async () => {
    await meanwhile(profile, () => AuthStore.setAuthToken('another member'));
    expect(await AuthStore.getAuthToken()).toBe('Bearer another member');
    await meanwhile(profile, () => AuthStore.deleteAuthToken());
    answer = renewed('late');
    await request(ApiEndpoints.REMOVE_PLAYERID, { pathParams: { playerId: '1' }, authToken: 'Bearer first' });
    expect(await AuthStore.getAuthToken()).toBeUndefined();
  });

  test('goes to whoever tries another token than the stored one', async () => {
    answer = renewed('second');
    const onNewToken = jest.fn();
    await request(ApiEndpoints.REFRESH_AUTH_TOKEN, { authToken: 'Bearer link', onNewToken });
    expect(onNewToken.mock.calls).toEqual([['second']]);
    expect(await AuthStore.getAuthToken()).toBe('Bearer first');
  });
});
