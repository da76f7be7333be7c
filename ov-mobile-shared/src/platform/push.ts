import type { NotificationWillDisplayEvent } from 'react-native-onesignal';
import { settings } from '../constants/settings';

let onId: ((id: string) => void) | undefined;

export const push = {
  /**
   * Lets the back end reach this device. `tellId` gets the id by which the push service knows it, at once or, on a new
   * device, as soon as there is one. The local back end sends no pushes.
   */
  async subscribe(appId: string, tellId: (id: string) => void): Promise<void> {
    if (!settings) return;
    const isFirst = !onId;
    onId = tellId;
    const { OneSignal } = await import('react-native-onesignal');
    const { Notifications, User } = OneSignal;
    if (isFirst) {
      OneSignal.initialize(appId);
      Notifications.requestPermission(false).catch(() => {}); // a refusal is no failure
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

  /** The same id for somebody who signs in later. There is none before the first subscription. */
  async getId(): Promise<string | undefined> {
    if (!onId) return undefined;
    const { OneSignal } = await import('react-native-onesignal');
    return (await OneSignal.User.pushSubscription.getIdAsync()) ?? undefined;
  },
};
