import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { SendBirdAction } from 'ov-mobile-shared/src/clients/SendBirdAction';
import { SendBirdChatEvent, SendBirdConnection } from 'ov-mobile-shared/src/clients/SendBirdEvents';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { addressOf, control, startSandbox } from '../../../sandbox/test/sandbox';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { ConversationService } from '../../services/ConversationService';
import { NavigationService } from '../../services/NavigationService';
import { ProfileService } from '../../services/ProfileService';
import { authActionCreators } from '../auth/actions';
import { USER_LOGGED_IN_SUCCESSFUL } from '../auth/actionTypes';
import type { RootState } from '../core/state';
import { testStore } from '../testing';
import { connectActionCreators } from './actions';

let mockAddress: string;
jest.mock('ov-mobile-shared/src/platform/sandboxAddress', () => ({
  get sandboxAddress() {
    return mockAddress || 'http://localhost';
  },
}));

startSandbox();
beforeAll(() => {
  mockAddress = addressOf('');
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  HttpClient.initialize(addressOf('/rest'), AuthStore, NavigationService);
  SocketClient.init(mockAddress, () => {});
});

afterAll(async () => {
  SocketClient.getInstance().disconnect();
  await SendBirdAction.getInstance().disconnect();
  // A socket that closes while it is still being set up takes a moment.
  await new Promise((resolve) => setTimeout(resolve, 1000));
});

function start() {
  const { store, toasts } = testStore({
    outside: {
      AuthService,
      ConversationService,
      ProfileService,
      SendBirdAction,
      SendBirdChatEvent,
      SendBirdConnection,
      SocketClient,
      bugReports: { logOut: () => {} },
    } as never,
  });
  return {
    store,
    toasts,
    /** Follows a sign-in link, as the start-up gate does. */
    async signIn(member: string) {
      const { link } = await control<{ link: string }>('link', { member });
      const token = link.slice(link.indexOf('?') + 1);
      const data = await AuthService.refreshAuthToken(`Bearer ${token}`);
      if (isErrorReply(data)) throw new Error('Not signed in');
      void AuthStore.setAuthToken(token);
      store.dispatch({ type: USER_LOGGED_IN_SUCCESSFUL, data });
    },
    async until(isSo: (state: RootState) => boolean) {
      while (!isSo(store.getState())) await new Promise((resolve) => setTimeout(resolve, 20));
      return store.getState();
    },
  };
}

test('one member after the other gets connected, and what is theirs', async () => {
  const { store, toasts, signIn, until } = start();
  await signIn('alex');
  store.dispatch(connectActionCreators.fetchConnections());
  const { connections } = await until(
    ({ chat, connections }) => chat.sendbirdStatus === 2 && !connections.isLoading && connections.channels.length > 0,
  );
  expect(connections.connectionsFetchedFor).toBe('alex');
  expect(connections.activeConnections.find(({ connectionId }) => connectionId === 'alex')?.name).toBe('Care Team');
  expect(connections.activeConnectionsV2.some(({ lastMessageUnread }) => lastMessageUnread)).toBe(true);

  const happens = (event: string) => control('event', { member: 'alex', group: 'Chats', event });
  await happens('A contact writes');
  await until(
    ({ connections }) => !!connections.activeConnectionsV2[0]?.lastMessage?.startsWith('I was just thinking'),
  );
  const count = () => store.getState().connections.activeConnections.length;
  const before = count();
  await happens('A contact disconnects');
  await until(() => count() < before);
  expect(toasts).toEqual([expect.stringMatching(/^You're disconnected by /)]);

  await signIn('sam');
  expect(count()).toBe(0);
  store.dispatch(connectActionCreators.fetchConnections());
  const { channels } = (await until(({ connections }) => connections.channels.length > 0)).connections;
  expect(channels.filter(({ members }) => !members.some(({ userId }) => userId === 'sam'))).toEqual([]);
  const client = SendBirdAction.getInstance();
  expect(client.getCurrentUser()?.userId).toBe('sam');

  const isConnected = () => SocketClient.getInstance().getConnectedSocket().connected;
  // The sign-in screen begins so after a session that has run out.
  for (const end of [authActionCreators.resetAuth(), authActionCreators.logout()]) {
    store.dispatch(end);
    await until(() => !client.getCurrentUser());
    expect(isConnected()).toBe(false);
    await signIn('sam');
    await until(({ chat }) => chat.sendbirdStatus === 2 && isConnected());
  }
});
