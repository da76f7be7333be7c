import type * as Native from './permissions';
import type { DevicePermission, PermissionStatus } from './permissions';

const DEVICES = {
  camera: { name: 'camera', media: { video: true } },
  microphone: { name: 'microphone', media: { audio: true } },
} as const;

export const checkPermission: typeof Native.checkPermission = async (permission) => {
  if (permission === 'photos' || wasGiven(permission)) return 'granted';
  try {
    const name = DEVICES[permission].name as PermissionName;
    const { state } = await navigator.permissions.query({ name });
    return state === 'prompt' ? 'denied' : state === 'denied' ? 'blocked' : 'granted';
  } catch {
    return 'denied'; // not every browser tells
  }
};

export const requestPermission: typeof Native.requestPermission = async (permission) => {
  if (permission === 'photos') return 'granted';
  try {
    const stream = await navigator.mediaDevices.getUserMedia(DEVICES[permission].media);
    for (const track of stream.getTracks()) track.stop();
  } catch (error) {
    if ((error as Error).name === 'NotAllowedError') return 'blocked';
    // A computer without the device: video sessions go on without it.
  }
  return give(permission);
};

/** Pages can't open the browser's settings. */
export const openAppSettings: typeof Native.openAppSettings = async () => {};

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
