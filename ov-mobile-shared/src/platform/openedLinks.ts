import { Linking } from 'react-native';
import { appStorage } from './appStorage';

const LAST = 'lastOpenedLink';

/** The link that opened the app. */
export async function takeLaunchLink(): Promise<string | undefined> {
  const link = await Linking.getInitialURL();
  return link && (await isNew(link)) ? link : undefined;
}

/** Links that are opened while the app runs. */
export function onOpenedLink(handle: (link: { url: string }) => void): { remove(): void } {
  return Linking.addEventListener('url', async (link) => {
    if (await isNew(link.url)) handle(link);
  });
}

let latest: string | undefined;

/**
 * Each link counts once: a double tap brings it twice, and the system hands it out again when it brings the app back
 * after having ended it. Only a digest is kept of it, as it may carry a credential.
 */
async function isNew(link: string): Promise<boolean> {
  const mark = digest(link);
  if (mark === latest) return false;
  latest = mark;
  if ((await appStorage.get(LAST)) === mark) return false;
  await appStorage.set(LAST, mark);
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
