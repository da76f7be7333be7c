import { Linking, Platform } from 'react-native';
import { appStorage } from './appStorage';

const LAST = 'lastOpenedLink';
const LAST_LAUNCH = 'lastLaunchLink';

/**
 * The link that opened the app. Android hands it out once more when it brings the app back after having ended it, also to
 * somebody who has signed out since.
 */
export async function takeLaunchLink(): Promise<string | undefined> {
  const link = await Linking.getInitialURL();
  if (!link || (Platform.OS === 'android' && !(await differs(link, LAST_LAUNCH)))) return undefined;
  return (await isNew(link)) ? link : undefined;
}

/** Links that are opened while the app runs. */
export function onOpenedLink(handle: (link: { url: string }) => void): { remove(): void } {
  return Linking.addEventListener('url', async (link) => {
    if (await isNew(link.url)) handle(link);
  });
}

let latest: string | undefined;

/** After a sign-out the same link may sign in again. */
export async function forgetOpenedLinks() {
  latest = undefined;
  await appStorage.remove(LAST);
}

/**
 * Each link counts once: a double tap brings it twice, and whoever opens the mail again is signed in already. Only a
 * digest is kept of it, as it may carry a credential.
 */
async function isNew(link: string): Promise<boolean> {
  const mark = digest(link);
  if (mark === latest) return false;
  latest = mark;
  return differs(link, LAST);
}

/** From the link that is remembered under this name. This one then takes its place. */
async function differs(link: string, name: string): Promise<boolean> {
  const mark = digest(link);
  if ((await appStorage.get(name)) === mark) return false;
  await appStorage.set(name, mark);
  return true;
}

function digest(text: string): string {
  let high = 0xdeadbeef;
  let low = 0x41c6ce57;
  for (let place = 0; place < text.length; place++) {
    const code = text.charCodeAt(place);
    high = Math.imul(high ^ code, 2654435761);
    low = Math.imul(low ^ code, 1597334677);
  }
  return `${(high >>> 0).toString(36)}${(low >>> 0).toString(36)}`;
}
