import type { NotificationWillDisplayEvent } from 'react-native-onesignal';
import { settings } from '../constants/settings';
import { hasNotificationPermissions } from './permissions';

let onId: ((id: string) => void) | undefined;
let isStarted = false;

async function start(appId: string) {
  const { OneSignal } = await import('react-native-onesignal');
  if (!isStarted) OneSignal.initialize(appId);
  isStarted = true;
  return OneSignal;
}

export const push = {
  /**
   * Lets the back end reach this device. `tellId` gets the id by which the push service knows it, at once or, on a new
   * device, as soon as there is one. Comes after the question whether the app may notify. The local back end sends no pushes.
   */
  async subscribe(appId: string, tellId: (id: string) => void): Promise<void> {
    if (!settings) return;
    const isFirst = !onId;
    onId = tellId;
    const { Notifications, User } = await start(appId);
    // The app has asked the member. Where the system doesn't allow them, either of these would do so once more.
    const { status } = await hasNotificationPermissions();
    if (status === 'granted')
      Notifications.requestPermission(false).then(
        (isAllowed) => isAllowed && User.pushSubscription.optIn(),
        () => {}, // it was taken back meanwhile
      );
    if (isFirst) {
      Notifications.addEventListener('foregroundWillDisplay', (event: NotificationWillDisplayEvent) =>
        event.getNotification().display(),
      );
      User.pushSubscription.addEventListener('change', ({ previous, current }) => {
        if (current.id && current.id !== previous.id) onId?.(current.id);
      });
    }
    const id = await User.pushSubscription.getIdAsync();
    if (id) tellId(id);
    if (isFirst) Notifications.addEventListener('click', () => console.log('Push notification opened'));
  },

  /** Shows nothing more of what is pushed here. That needs no network. */
  async unsubscribe(appId: string): Promise<void> {
    if (settings) (await start(appId)).User.pushSubscription.optOut();
  },

  /** The same id for somebody who signs in later. There is none before the first subscription. */
  async getId(): Promise<string | undefined> {
    if (!onId) return undefined;
    const { OneSignal } = await import('react-native-onesignal');
    return (await OneSignal.User.pushSubscription.getIdAsync()) ?? undefined;
  },
};
