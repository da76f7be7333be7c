import type { Notification } from 'expo-notifications';

type Sdk = typeof import('expo-notifications');

export interface LocalNotification {
  title: string;
  message: string;
  /** Comes back when the member taps the notification. */
  data: object;
}

/** Each notification takes the place of the one before. */
const ID = '0';
const VIBRATION = [0, 300];

let sdk: Promise<Sdk> | undefined;
let channelId: string | undefined;
let onTap: ((data: object) => void) | undefined;

function load(): Promise<Sdk> {
  sdk ??= import('expo-notifications').then((loaded) => {
    loaded.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    loaded.addNotificationResponseReceivedListener(({ notification }) => tapped(notification));
    return loaded;
  });
  return sdk;
}

let lastTap = 0;

/** The notification that opened the app may be reported twice. Pushes of the push service carry no data of ours. */
function tapped({ date, request }: Notification) {
  const tapData = request.content.data?.tapData;
  if (!tapData || date === lastTap) return;
  lastTap = date;
  onTap?.(tapData as object);
}

const warn = (error: unknown) => console.warn('The notification service failed', error);

/** Notifications that the app itself shows, on the lock screen too. */
export const localNotifications = {
  /** Android shows notifications of a channel alone, and lets the member switch each channel off. */
  async createChannel(id: string, name: string, description: string): Promise<void> {
    channelId = id;
    const { AndroidImportance, AndroidNotificationVisibility, setNotificationChannelAsync } = await load();
    await setNotificationChannelAsync(id, {
      name,
      description,
      importance: AndroidImportance.HIGH,
      sound: null,
      enableVibrate: true,
      vibrationPattern: VIBRATION,
      lockscreenVisibility: AndroidNotificationVisibility.PRIVATE,
    });
  },

  /** `handle` takes the place of an earlier one. It also gets the notification that opened the app. */
  async onTap(handle: (data: object) => void): Promise<void> {
    onTap = handle;
    const { clearLastNotificationResponse, getLastNotificationResponse } = await load();
    const opening = getLastNotificationResponse();
    if (!opening) return;
    clearLastNotificationResponse();
    tapped(opening.notification);
  },

  show({ title, message, data }: LocalNotification): void {
    load()
      .then(({ AndroidNotificationPriority, scheduleNotificationAsync }) =>
        scheduleNotificationAsync({
          identifier: ID,
          content: {
            title,
            body: message,
            data: { tapData: data },
            sound: true,
            vibrate: VIBRATION,
            priority: AndroidNotificationPriority.HIGH,
          },
          trigger: channelId ? { channelId } : null,
        }),
      )
      .catch(warn);
  },

  /** Takes away those that still show. */
  removeAll(): void {
    load()
      .then(({ dismissAllNotificationsAsync }) => dismissAllNotificationsAsync())
      .catch(warn);
  },
};
