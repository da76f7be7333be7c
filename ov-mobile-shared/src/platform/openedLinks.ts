import { Linking } from 'react-native';
import { appStorage } from './appStorage';

const LAST = 'lastLaunchLink';

/**
 * The link that opened the app. Each counts once: the system hands the same one out again when it brings the app back
 * after having ended it. Only a digest is kept of it, as it may carry a credential.
 */
export async function takeLaunchLink(): Promise<string | undefined> {
  const link = await Linking.getInitialURL();
  if (!link) return undefined;
  const mark = digest(link);
  if ((await appStorage.get(LAST)) === mark) return undefined;
  await appStorage.set(LAST, mark);
  return link;
}

/** Links that are opened while the app runs. */
export function onOpenedLink(handle: (link: { url: string }) => void): { remove(): void } {
  return Linking.addEventListener('url', handle);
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
