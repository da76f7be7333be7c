import { uuid } from 'expo';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';

export interface TextStorage {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const KEY = 'appStorageKey';
const TEXTS = 'texts';
const CHATS = 'chats';
/** Of earlier versions, in clear. */
const CLEAR = 'mmkv.default';
const CLEAR_CHAT = 'chat';

/** It never leaves the phone, while the app's folder may travel in a backup. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

function encryptionKey(): string {
  let key: string | null = null;
  try {
    key = SecureStore.getItem(KEY, options);
  } catch (error) {
    console.warn('Cant read the key of the storage', error);
  }
  if (key) return key;
  // Fails while the phone has not been unlocked since its start: then nothing is opened, and nothing lost.
  const fresh = uuid.v4().replaceAll('-', '');
  SecureStore.setItem(KEY, fresh, options);
  // What a backup of another phone brought can't be read here.
  for (const id of [TEXTS, CHATS]) if (existsMMKV(id)) deleteMMKV(id);
  return fresh;
}

const openEncrypted = (id: string) =>
  createMMKV({ id, encryptionKey: encryptionKey(), encryptionType: 'AES-256', mode: 'single-process' });

let store: MMKV | undefined;
const open = () => {
  store ??= withEarlier(openEncrypted(TEXTS));
  return store;
};

function withEarlier(texts: MMKV): MMKV {
  if (!existsMMKV(CLEAR)) return texts;
  const clear = createMMKV({ id: CLEAR });
  for (const key of clear.getAllKeys()) texts.set(key, clear.getString(key) ?? '');
  clear.clearAll();
  deleteMMKV(CLEAR);
  return texts;
}

/** Texts of any size in the app's own folder, encrypted. */
export const appStorage: TextStorage & { keys(): Promise<string[]> } = {
  keys: async () => open().getAllKeys(),
  get: async (key) => open().getString(key),
  set: async (key, text) => open().set(key, text),
  remove: async (key) => void open().remove(key),
};

/** Where the chat service keeps its copy of the chats. */
export function chatCache(): MMKV | undefined {
  if (existsMMKV(CLEAR_CHAT)) deleteMMKV(CLEAR_CHAT); // the service fills it anew
  return openEncrypted(CHATS);
}

/** Whoever's they are. */
export async function clearChats() {
  chatCache()?.clearAll();
}
