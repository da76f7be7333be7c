import { createMMKV, type MMKV } from 'react-native-mmkv';

export interface TextStorage {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

let store: MMKV | undefined;
const open = () => {
  store ??= createMMKV();
  return store;
};

/** Texts of any size in the app's own folder. */
export const appStorage: TextStorage = {
  get: async (key) => open().getString(key),
  set: async (key, text) => open().set(key, text),
  remove: async (key) => void open().remove(key),
};

/** Where the chat service keeps its copy of the chats. */
export const chatCache = (): MMKV | undefined => createMMKV({ id: 'chat' });
