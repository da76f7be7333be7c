import { Platform } from 'react-native';
import type { FileRef } from '../api/records';
import { type PickOptions, pickMedia } from '../platform/mediaPicker';
import { requestPermission } from '../platform/permissions';
import { AlertUtil } from './AlertUtil';

/** Bytes. */
const TOO_LARGE = 10_000_000;

/**
 * Lets the member take or choose a file to send. Nothing comes back when they leave, or when something is in the way:
 * they are told what. `name` is for files that have none: without it they are called as they lie on the phone.
 */
export async function chooseFile({ name, ...options }: PickOptions & { name?: string }): Promise<FileRef | undefined> {
  if (!(await isAllowed(options)))
    return tell('Permission denied, please allow Photo Library Permissions from your phone settings');
  const picked = await pickMedia(options).catch((error) => console.log('Nothing was picked', error));
  if (!picked) return;
  if ('refused' in picked)
    return tell(`${picked.refused} permissions not granted. Please go to application settings and allow permissions.`);
  if (picked.size >= TOO_LARGE) return tell('Uploaded file size is too large');
  const { uri, type } = picked;
  const ownName = uri.split('/').at(-1) || 'orvanta-health-image.jpeg';
  return { uri, name: picked.name ?? name ?? ownName, type: type || typeOf(picked.name ?? uri) };
}

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  mp4: 'video/mp4',
  '3gp': 'video/3gpp',
  avi: 'video/x-msvideo',
  wmv: 'video/x-ms-wmv',
  flv: 'video/x-flv',
};

/** Some pickers leave the type out. Films of iPhones are what remains. */
const typeOf = (name: string) => types[name.split('.').at(-1)?.toLowerCase() ?? ''] ?? 'video/quicktime';

function tell(problem: string): undefined {
  AlertUtil.showErrorMessage(problem);
}

async function isAllowed({ from }: PickOptions) {
  if (Platform.OS === 'web') return true;
  const needed = Platform.OS === 'android' && from === 'camera' ? 'camera' : 'photos';
  return !['denied', 'blocked'].includes(await requestPermission(needed));
}
