import { AppState, Platform } from 'react-native';
import {
  check,
  checkNotifications,
  openSettings,
  PERMISSIONS,
  type Permission,
  request,
  requestNotifications,
} from 'react-native-permissions';

export type DevicePermission = 'camera' | 'microphone' | 'photos';
/** "denied" may be asked for, "blocked" only be given in the settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** Android's picker hands over what the member picks and needs no permission. */
const names: Partial<Record<DevicePermission, Permission>> =
  Platform.OS === 'ios'
    ? {
        camera: PERMISSIONS.IOS.CAMERA,
        microphone: PERMISSIONS.IOS.MICROPHONE,
        photos: PERMISSIONS.IOS.PHOTO_LIBRARY,
      }
    : { camera: PERMISSIONS.ANDROID.CAMERA, microphone: PERMISSIONS.ANDROID.RECORD_AUDIO };

/** Asks the member nothing. */
export async function checkPermission(permission: DevicePermission): Promise<PermissionStatus> {
  const name = names[permission];
  return name ? check(name) : 'granted';
}

export async function requestPermission(permission: DevicePermission): Promise<PermissionStatus> {
  const name = names[permission];
  return name ? request(name) : 'granted';
}

/** Tells when they may have changed: the member comes back from the settings. Gives a function that ends it. */
export function watchPermissions(onChange: () => void): () => void {
  let isAway = AppState.currentState !== 'active';
  const app = AppState.addEventListener('change', (state) => {
    if (state === 'active' && isAway) onChange();
    isAway = state !== 'active';
  });
  return () => app.remove();
}

/** The app's page in the settings of the device. */
export async function openAppSettings(): Promise<void> {
  await openSettings();
}

export async function hasNotificationPermissions(): Promise<{ status: PermissionStatus }> {
  return checkNotifications();
}

export async function requestNotificationPermissions(): Promise<{ status: PermissionStatus }> {
  return requestNotifications(['alert', 'sound']);
}
