import type { AppNotification, ServerEvents } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { NOTIFICATION_TYPES as KIND } from 'ov-mobile-shared/src/constants/notifications';
import { localNotifications } from 'ov-mobile-shared/src/platform/localNotifications';
import { push } from 'ov-mobile-shared/src/platform/push';
import type { ConnectedSocket } from 'ov-mobile-shared/src/services/SocketClient';
import { type ReactNode, useEffect } from 'react';
import { AppState } from 'react-native';
import { AuthService } from '../services/AuthService';
import { later } from '../services/ask';
import { ONESIGNAL_APP_ID } from '../services/constants/services';
import { PLAYER_ID } from '../services/constants/session';
import { KeyValueStorage } from '../services/KeyValueStorage';
import { NavigationService } from '../services/NavigationService';
import { Screens } from '../services/Screens';
import { APPOINTMENTS_FETCH } from '../store/appointments/actionTypes';
import { connectAppState, useMember } from '../store/auth/connector';
import * as ConnectionsType from '../store/connections/actionTypes';
import { MESSAGE_DELAY } from '../store/connections/loading';
import type { AppAction } from '../store/core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../store/educational/actionTypes';
import { destinationOf, type TappedNotification } from './destination';
import { navigateToTelehealth, showIncomingAlert } from './incomingSession';

const NOTIFICATION_CHANNEL_ID = 'orvanta-health';

type NotificationType = AppNotification['notificationType'];

let dispatchToStore: ((action: AppAction) => void) | undefined;
/** One can come before the other has gone. */
let tabViews = 0;
let waitingTap: TappedNotification | undefined;
const notificationCallbacks = new Map<NotificationType, Map<string, () => void>>([[KIND.CONTENT_ASSIGNED, new Map()]]);

const useStore = connectAppState(() => ({}));

/**
 * The app's one place for notifications, and for the socket's events that concern more than one screen. It stands around
 * everything else and draws nothing.
 *
 * When news arrives, the lists that it is about are loaded again, and it is shown unless the member looks at it already.
 * A tap leads to its `destinationOf`; one that comes before the tabs stand waits for them. Messages of a live chat come
 * to the store by the chat service, not from here.
 */
export function PushNotificationHandler({ children }: { children: ReactNode }) {
  const { userId } = useMember();
  const { dispatch } = useStore();
  useEffect(() => {
    dispatchToStore = dispatch;
  }, [dispatch]);
  useEffect(() => {
    if (!userId) return;
    return () => {
      // What was shown to one member is nothing for the next one.
      waitingTap = undefined;
      localNotifications.removeAll();
    };
  }, [userId]);
  return children;
}

/** Lets the back end reach this device. */
PushNotificationHandler.subscribeToOneSignal = async () => {
  try {
    await PushNotificationHandler.createNotificationChannel();
    await push.subscribe(ONESIGNAL_APP_ID, (playerId) => void PushNotificationHandler.onIds({ userId: playerId }));
  } catch (error) {
    console.warn('Notifications may not work', error);
  }
};

PushNotificationHandler.createNotificationChannel = () =>
  localNotifications.createChannel(
    NOTIFICATION_CHANNEL_ID,
    'Orvanta-Health-Channel',
    'Messages, appointments and other news about your care.',
  );

/** Tells the back end by which id the push service knows this device. */
PushNotificationHandler.onIds = async ({ userId }: { userId?: string }) => {
  if (!userId) return;
  try {
    await KeyValueStorage.set(PLAYER_ID, userId); // before the answer, which may get lost
    const reply = await AuthService.registerPlayerId(userId);
    if (isErrorReply(reply)) console.warn(reply.errors[0]?.endUserMessage);
  } catch (error) {
    console.warn('Could not register player id. Notifications may not work', error);
  }
};

PushNotificationHandler.showLocalNotification = (title: string, message: string, data: object) =>
  localNotifications.show({ title, message, data });

/** Listens on a new connection of the socket. */
PushNotificationHandler.attachLocalListeners = (socket: ConnectedSocket) => {
  const { showLocalNotification } = PushNotificationHandler;
  localNotifications.onTap(PushNotificationHandler.onTap).catch(console.warn);
  socket.on('online-users-update', (payload) => dispatchToStore?.({ type: ConnectionsType.GET_ONLINE_USERS, payload }));
  socket.on('incomingTelesession', (session) =>
    showLocalNotification(
      `${session.from.name} arrived for session`,
      `${session.from.name} has arrived and waiting for you to join the scheduled session`,
      { ...session, notificationType: 'VIDEO_CALL' },
    ),
  );
  socket.on('content-assigned', (payload) =>
    showLocalNotification(
      'New Education Content Assigned',
      `${payload.assignedBy} assigned a new education article to you.`,
      { ...payload, notificationType: KIND.CONTENT_ASSIGNED },
    ),
  );
  socket.on('reminder_notification', (payload) =>
    showLocalNotification('Reminder Notification', payload.description, {
      ...payload,
      notificationType: 'reminder_notification',
    }),
  );
  socket.on('group-call-check-response', ({ channelUrl, active }) =>
    dispatchToStore?.({ type: ConnectionsType.GROUP_CALL_ACTIVE, payload: { channelUrl, active } }),
  );
  socket.on('app-notification-received', receive);
  socket.on('app-refresh-update', ({ shouldUpdateConnections }) => {
    if (shouldUpdateConnections) dispatchToStore?.({ type: ConnectionsType.GET_CONNECTIONS_SILENT, isQuiet: true });
  });
};

function receive(received: ServerEvents['app-notification-received']) {
  const { title = '', subtitle, notificationType, metadata } = received;
  const isOfGroup = notificationType === KIND.GROUP_MESSAGE_RECEIVED && /new message received in group/i.test(title);
  const sender = isOfGroup && metadata?.senderName;
  const notification = sender ? { ...received, subtitle: `${sender}: ${subtitle}` } : received;
  const isShown = !isSeenAlready(notification);
  PushNotificationHandler.dispatchNotificationActions(notificationType, notification);
  if (isShown) PushNotificationHandler.showLocalNotification(title, notification.subtitle, notification);
}

/** The member is looking at what the notification would tell. */
function isSeenAlready({ notificationType, metadata }: AppNotification) {
  if (AppState.currentState === 'background') return false;
  const route = NavigationService.getCurrentRouteParams();
  if (notificationType === KIND.CONVERSATION_ASSINGED) return route?.routeName === Screens.CHAT_INSTANCE;
  if (route?.routeName !== Screens.LIVE_CHAT_WINDOW_SCREEN) return false;
  const open = (route.params as { connection?: { connectionId?: string } } | undefined)?.connection?.connectionId;
  if (!open) return false;
  if (notificationType === KIND.CHAT_MESSAGE_RECEIVED) return metadata?.senderId === open;
  return notificationType === KIND.GROUP_MESSAGE_RECEIVED && metadata?.channelUrl === open;
}

/** Brings up to date what a notification is about. */
PushNotificationHandler.dispatchNotificationActions = (type: NotificationType, { metadata }: AppNotification) => {
  switch (type) {
    case KIND.APPOINTMENT_REQUESTED:
    case KIND.APPOINTMENT_NEEDS_ACTION:
    case KIND.APPOINTMENT_CONFIRMED:
    case KIND.APPOINTMENT_CANCELLED:
      return dispatchToStore?.({ type: APPOINTMENTS_FETCH });
    case KIND.CONTENT_ASSIGNED:
      for (const callback of [...(notificationCallbacks.get(type)?.values() ?? [])]) callback();
      return dispatchToStore?.({ type: FETCH_ASSIGNED_CONTENT });
    case KIND.CHAT_MESSAGE_RECEIVED:
      return refreshLater(metadata?.senderId);
    case KIND.GROUP_MESSAGE_RECEIVED:
      return refreshLater(metadata?.channelUrl);
    case KIND.CONVERSATION_ASSINGED:
    case KIND.GROUP_CREATED:
      return dispatchToStore?.({ type: ConnectionsType.GET_CONNECTIONS_SILENT, isQuiet: true });
    case KIND.NEW_CONNECTION_REQUESTED:
      return dispatchToStore?.({ type: ConnectionsType.FETCH_PENDING_CONNECTIONS, isQuiet: true });
  }
};

function refreshLater(connectionId: string | null | undefined) {
  if (!connectionId) return;
  void later(MESSAGE_DELAY).then(() =>
    dispatchToStore?.({ type: ConnectionsType.GET_SPECIFIC_CONNECTION, payload: { connectionId } }),
  );
}

/** What is tapped opens once the tab view stands. Nothing opens for somebody who is not signed in. */
PushNotificationHandler.onTap = (notification: TappedNotification) => {
  if (NavigationService.isShowing('Auth') || NavigationService.isShowing('SigningOut')) return;
  if (tabViews) PushNotificationHandler.navigateToRespectiveScreen(notification);
  else waitingTap = notification;
};

/** Told by each tab view when it comes. Gives what it has to call when it goes. */
PushNotificationHandler.tabViewStands = () => {
  tabViews++;
  const tap = waitingTap;
  waitingTap = undefined;
  if (tap) PushNotificationHandler.navigateToRespectiveScreen(tap);
  return () => void tabViews--;
};

PushNotificationHandler.navigateToRespectiveScreen = (notification: TappedNotification) => {
  const destination = destinationOf(notification);
  if (destination) NavigationService.openOnTop(destination.screen, destination.params);
};

/** Calls back when a notification of this kind arrives; a screen uses it to load its list again. */
PushNotificationHandler.addNotificationCallback = (type: NotificationType, key: string, callback: () => void) => {
  notificationCallbacks.get(type)?.set(key, callback);
};

PushNotificationHandler.removeNotificationCallback = (type: NotificationType, key: string) => {
  notificationCallbacks.get(type)?.delete(key);
};

PushNotificationHandler.showIncomingAlert = showIncomingAlert;
PushNotificationHandler.navigateToTelehealth = navigateToTelehealth;
