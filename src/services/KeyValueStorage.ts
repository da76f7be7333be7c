import { appStorage, type TextStorage } from 'ov-mobile-shared/src/platform/appStorage';
import { secureStorage } from 'ov-mobile-shared/src/platform/secureStorage';

/** What goes with the member lies under keys that begin so. */
const OF_MEMBER = 'member.';
/** Credentials, and what lets somebody into a video session. */
const SECURE_KEYS = [
  'authorizationToken',
  'linkToken',
  'member.currentSession',
  'member.incomingSession',
  'owedRemovals',
];

type Change = (key: string, edit: (text: string | undefined) => Promise<string | undefined>) => Promise<void>;

/** The device's storage of small and large texts. What is done with one key is done in the order asked for. */
export const KeyValueStorage: TextStorage & { change: Change; forgetMember(): Promise<void> } = {
  get: (key) => inTurn(key, async () => (await storageOf(key)).get(key)),
  set: (key, text) => inTurn(key, async () => (await storageOf(key)).set(key, text)),
  remove: (key) => inTurn(key, async () => (await storageOf(key)).remove(key)),

  /** Puts another text in the place of one, or none. Nobody reads or changes it in between. */
  change: (key, edit) =>
    inTurn(key, async () => {
      const storage = await storageOf(key);
      const text = await edit(await storage.get(key).catch(() => undefined));
      return text === undefined ? storage.remove(key) : storage.set(key, text);
    }),

  /** Whatever can't be removed, all else is. */
  async forgetMember() {
    const keys = [...SECURE_KEYS, ...(await appStorage.keys().catch(() => []))];
    const removals = keys.filter((key) => key.startsWith(OF_MEMBER)).map((key) => KeyValueStorage.remove(key));
    for (const { status } of await Promise.allSettled(removals))
      if (status === 'rejected') console.warn('Could not remove all of the member from this device');
  },
};

const last = new Map<string, Promise<unknown>>();

/** Done when all is that the storage has been asked for by now. */
export const storageSettled = () => Promise.allSettled(last.values());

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
