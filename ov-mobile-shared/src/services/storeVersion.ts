import { askStore, installedVersion, type StoreOffer } from '../platform/storeVersion';

const PATIENCE = 1000;
const PAUSE = 60_000;

let known: StoreOffer | undefined;
let lookUp: Promise<StoreOffer> | undefined;
let firstTry: Promise<void> | undefined;
let retryAt = 0;

/** Whether the store has a newer version than this one, and where. Only an answer is kept: a failure is asked again. */
export async function checkStoreVersion(): Promise<StoreOffer & { isNeeded: boolean }> {
  lookUp ??= askStore();
  try {
    known = await lookUp;
  } catch (error) {
    lookUp = undefined;
    throw error;
  }
  return { ...known, isNeeded: isNewer(known.latestVersion, installedVersion) };
}

/**
 * The newest version in the store, for the back end. Every request asks for it: only the first look-up is waited for,
 * and not for long; later ones run beside the requests.
 */
export async function latestVersion(): Promise<string | undefined> {
  if (!known && Date.now() >= retryAt) {
    retryAt = Date.now() + PAUSE;
    const look = checkStoreVersion().catch(() => {});
    firstTry ??= new Promise<void>((goOn) => {
      const timer = setTimeout(goOn, PATIENCE);
      look.then(() => {
        clearTimeout(timer);
        goOn();
      });
    });
  }
  await firstTry;
  return known?.latestVersion;
}

export function isNewer(version: string, than: string) {
  const installed = than.split('.').map(Number);
  for (const [place, number] of version.split('.').map(Number).entries()) {
    const other = installed[place] ?? 0;
    if (number !== other) return number > other;
  }
  return false;
}
