import { appStorage, type TextStorage } from 'ov-mobile-shared/src/platform/appStorage';
import { secureStorage } from 'ov-mobile-shared/src/platform/secureStorage';

/** Credentials, and what lets somebody into a video session. */
const SECURE_KEYS = ['authorizationToken', 'linkToken', 'currentSession', 'incomingSession'];

/** The device's storage of small and large texts. What is done with one key is done in the order asked for. */
export const KeyValueStorage: TextStorage = {
  get: (key) => inTurn(key, async () => (await storageOf(key)).get(key)),
  set: (key, text) => inTurn(key, async () => (await storageOf(key)).set(key, text)),
  remove: (key) => inTurn(key, async () => (await storageOf(key)).remove(key)),
};

const last = new Map<string, Promise<unknown>>();

function inTurn<T>(key: string, act: () => Promise<T>): Promise<T> {
  const result = (last.get(key) ?? Promise.resolve()).then(act, act);
  last.set(key, result);
  return result;
}

async function storageOf(key: string) {
  if (!SECURE_KEYS.includes(key)) return appStorage;
  await discardLeftovers();
  return secureStorage;
}

let clean: Promise<void> | undefined;

/** iOS keeps what a removed installation left in the keychain: somebody else may have signed in there. */
function discardLeftovers() {
  clean ??= (async () => {
    if (await appStorage.get('installed')) return;
    for (const key of SECURE_KEYS) await secureStorage.remove(key);
    await appStorage.set('installed', 'yes');
  })();
  clean.catch(() => {
    clean = undefined;
  });
  return clean;
}
