import { AlertUtil } from '../services/AlertUtil';
import type * as Native from './permissions';
import type { DevicePermission, PermissionStatus } from './permissions';

const MEDIA = { camera: { video: true }, microphone: { audio: true } };

/** What is not given may be asked for: whoever changes the browser's mind needs no more than that. */
export const checkPermission: typeof Native.checkPermission = async (permission) => {
  if (permission === 'photos' || wasGiven(permission)) return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: permission as PermissionName });
    return state === 'granted' ? 'granted' : 'denied';
  } catch {
    return 'denied'; // not every browser tells
  }
};

export const requestPermission: typeof Native.requestPermission = async (permission) => {
  if (permission === 'photos') return 'granted';
  try {
    const stream = await navigator.mediaDevices.getUserMedia(MEDIA[permission]);
    for (const track of stream.getTracks()) track.stop();
  } catch (error) {
    if ((error as Error).name === 'NotAllowedError') return 'blocked';
    // A computer without the device: video sessions go on without it.
  }
  return give(permission);
};

/** The member changes them beside the page, which stays in front. */
export const watchPermissions: typeof Native.watchPermissions = (onChange) => {
  const ended = new AbortController();
  for (const name of ['camera', 'microphone'])
    navigator.permissions?.query({ name: name as PermissionName }).then(
      (status) => status.addEventListener('change', onChange, { signal: ended.signal }),
      () => {}, // not every browser tells
    );
  return () => ended.abort();
};

/** Pages can't open the browser's settings. */
export const openAppSettings: typeof Native.openAppSettings = async () =>
  AlertUtil.showMessage('Please allow it in your browser, beside the address of this page');

// Notifications show inside the page, which needs no permission of the browser.
export const hasNotificationPermissions: typeof Native.hasNotificationPermissions = async () => ({
  status: wasGiven('notifications') ? 'granted' : 'denied',
});
export const requestNotificationPermissions: typeof Native.requestNotificationPermissions = async () => ({
  status: give('notifications'),
});

const wasGiven = (permission: DevicePermission | 'notifications') =>
  globalThis.localStorage?.getItem(`permission.${permission}`) === 'granted';

function give(permission: DevicePermission | 'notifications'): PermissionStatus {
  globalThis.localStorage?.setItem(`permission.${permission}`, 'granted');
  return 'granted';
}
