import { render } from '@testing-library/react-native';
import { makeAppNotification } from 'ov-mobile-shared/src/api/examples/notifications';
import type { AppNotification, ServerEvents } from 'ov-mobile-shared/src/api/records';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { localNotifications } from 'ov-mobile-shared/src/platform/localNotifications';
import type { ConnectedSocket } from 'ov-mobile-shared/src/services/SocketClient';
import { Provider } from 'react-redux';
import { AuthService } from '../services/AuthService';
import { AuthStore } from '../services/AuthStore';
import { type CurrentRoute, NavigationService } from '../services/NavigationService';
import { owedRemovals } from '../services/owedRemovals';
import type { AppAction } from '../store/core/actions';
import { testStore } from '../store/testing';
import { PushNotificationHandler } from './PushNotificationHandler';

const shown = jest.spyOn(localNotifications, 'show');
const openOnTop = jest.spyOn(NavigationService, 'openOnTop').mockImplementation(() => {});
const route = jest.spyOn(NavigationService, 'getCurrentRouteParams');

async function start() {
  jest.useFakeTimers();
  const { store } = testStore({ state: { auth: { meta: { userId: 'alex', nickname: 'alex' } } } });
  const dispatched = jest.spyOn(store, 'dispatch');
  await render(
    <Provider store={store}>
      <PushNotificationHandler>{null}</PushNotificationHandler>
    </Provider>,
  );
  const listeners = new Map<string, (payload: never) => void>();
  const socket = { on: (event: string, listener: () => void) => listeners.set(event, listener) };
  PushNotificationHandler.attachLocalListeners(socket as unknown as ConnectedSocket);
  const receive = <Event extends keyof ServerEvents>(event: Event, payload: ServerEvents[Event]) =>
    listeners.get(event)?.(payload as never);
  const types = () => dispatched.mock.calls.map(([action]) => (action as AppAction).type);
  return { receive, types };
}

const chatWith = (connectionId: string): CurrentRoute => ({
  routeName: 'LiveChatWindow',
  params: { connection: { connectionId } },
});
const inGroup: Partial<AppNotification> = {
  notificationType: 'GROUP_MESSAGE_RECEIVED',
  title: 'New Message received in group Parents',
  metadata: { channelUrl: 'parents', senderName: 'Ana' },
};

test.each<[string, CurrentRoute | undefined, Partial<AppNotification>, string | undefined]>([
  ['a message', undefined, {}, 'How is your day?'],
  ['a message in another chat', chatWith('maya'), {}, 'How is your day?'],
  ['not a message in the open chat', chatWith('jonah'), {}, undefined],
  ['who wrote in a group', chatWith('jonah'), inGroup, 'Ana: How is your day?'],
  ['not a message in the open group', chatWith('parents'), inGroup, undefined],
  [
    'no new chatbot over a chatbot',
    { routeName: 'chatInstance' },
    { notificationType: 'CONVERSATION_ASSIGNED' },
    undefined,
  ],
])('shows %s', async (_, current, notification, message) => {
  route.mockReturnValue(current);
  const { receive } = await start();
  shown.mockClear();
  receive('app-notification-received', makeAppNotification(notification));
  expect(shown.mock.lastCall?.[0].message).toBe(message);
});

test('brings up to date what a notification is about', async () => {
  const { receive, types } = await start();
  const callback = jest.fn();
  PushNotificationHandler.addNotificationCallback('CONTENT_ASSIGNED', 'list', callback);
  for (const notificationType of [
    'CHAT_MESSAGE_RECEIVED',
    'APPOINTMENT_CANCELLED',
    'CONTENT_ASSIGNED',
    'NEW_CONNECTION_REQUESTED',
  ])
    receive('app-notification-received', makeAppNotification({ notificationType }));
  receive('app-refresh-update', { shouldUpdateConnections: false });
  expect(types()).toEqual([
    'appointments/FETCH',
    'educational/FETCH_ASSIGNED_CONTENT',
    'connections/FETCH_PENDING_CONNECTIONS',
  ]);
  expect(callback).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(types().at(-1)).toBe('connections/GET_SPECIFIC');
});

test('a tap waits for a tab view, also after another one has gone', async () => {
  await start();
  PushNotificationHandler.onTap(makeAppNotification({ metadata: undefined }));
  PushNotificationHandler.onTap(makeAppNotification());
  expect(openOnTop).not.toHaveBeenCalled();
  PushNotificationHandler.tabViewStands();
  expect(openOnTop.mock.calls).toEqual([
    ['LiveChatWindow', { connection: expect.objectContaining({ connectionId: 'jonah' }), fromNotification: true }],
  ]);
  PushNotificationHandler.tabViewStands()();
  PushNotificationHandler.onTap(makeAppNotification());
  expect(openOnTop).toHaveBeenCalledTimes(2);
});

test('this phone can be taken back although the answer to its registration got lost', async () => {
  jest.spyOn(AuthService, 'registerPlayerId').mockResolvedValue(NETWORK_FAILURE);
  await PushNotificationHandler.onIds({ userId: 'phone' });
  await AuthStore.setAuthToken('alex');
  await AuthStore.deleteAuthToken();
  expect(await owedRemovals.getAll()).toMatchObject([{ playerId: 'phone', token: 'Bearer alex' }]);
});
