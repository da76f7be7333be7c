import { AUTH_TOKEN_KEY } from 'ov-mobile-shared/src/constants/session';
import { appStorage, type TextStorage } from 'ov-mobile-shared/src/platform/appStorage';
import { secureStorage } from 'ov-mobile-shared/src/platform/secureStorage';
import { takeOverFormerKeys } from './formerKeys';

/** What goes with the member lies under keys that begin so. */
const OF_MEMBER = 'member.';
/** Credentials, and what lets somebody into a video session. */
export const SECRET = {
  TOKEN: AUTH_TOKEN_KEY,
  LINK_TOKEN: 'linkToken',
  TELESESSION: 'member.currentSession',
  INCOMING_SESSION: 'member.incomingSession',
  OWED_REMOVALS: 'owedRemovals',
} as const;
const secretKeys: string[] = Object.values(SECRET);

interface Storage extends TextStorage {
  change(key: string, edit: (text: string | undefined) => Promise<string | undefined>): Promise<void>;
  forgetMember(): Promise<void>;
}

/** The device's storage of small and large texts. What is done with one key is done in the order asked for. */
export const KeyValueStorage: Storage = {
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
    await formerKeysTakenOver().catch(() => {});
    const keys = [...secretKeys, ...(await appStorage.keys().catch(() => []))];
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
  if (secretKeys.includes(key)) {
    await leftoversDiscarded();
    return secureStorage;
  }
  if (key.startsWith(OF_MEMBER)) await formerKeysTakenOver();
  return appStorage;
}

const INSTALLED = 'installed';

/** Whether the next start may trust what the secure storage holds. A sign-out that failed has left a credential there. */
export const trustSecrets = (isTrusted: boolean) =>
  isTrusted ? appStorage.set(INSTALLED, 'yes') : appStorage.remove(INSTALLED);

/** iOS keeps what a removed installation left in the keychain: somebody else may have signed in there. */
const leftoversDiscarded = once(async () => {
  if (await appStorage.get(INSTALLED)) return;
  // What is owed to a former member stays owed.
  for (const key of secretKeys) if (key !== SECRET.OWED_REMOVALS) await secureStorage.remove(key);
  await trustSecrets(true);
});

const formerKeysTakenOver = once(takeOverFormerKeys);

/** One that fails is tried again the next time. */
function once(act: () => Promise<void>) {
  let done: Promise<void> | undefined;
  return () => {
    done ??= act().catch((error: unknown) => {
      done = undefined;
      throw error;
    });
    return done;
  };
}
