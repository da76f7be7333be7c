import type { appStorage as Native } from './appStorage';

const OURS = 'orvanta';

/** IndexedDB: localStorage holds about 5 million characters only. */
function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(OURS, 1);
    request.onupgradeneeded = () => request.result.createObjectStore('texts');
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

let database: Promise<IDBDatabase> | undefined;

async function run<T>(mode: IDBTransactionMode, act: (texts: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  database ??= open();
  const transaction = (await database).transaction('texts', mode);
  const request = act(transaction.objectStore('texts'));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

const browserStorage: typeof Native = {
  keys: async () => (await run('readonly', (texts) => texts.getAllKeys())).map(String),
  get: (key) => run('readonly', (texts) => texts.get(key)),
  set: async (key, text) => void (await run('readwrite', (texts) => texts.put(text, key))),
  remove: (key) => run('readwrite', (texts) => texts.delete(key)),
};

const memory = new Map<string, string>();
const memoryStorage: typeof Native = {
  keys: async () => [...memory.keys()],
  get: async (key) => memory.get(key),
  set: async (key, text) => void memory.set(key, text),
  remove: async (key) => void memory.delete(key),
};

export const appStorage = globalThis.indexedDB ? browserStorage : memoryStorage;

/** In a browser the chat service keeps its copies by itself, in a database for each member. */
export const chatCache = () => undefined;

export async function clearChats() {
  for (const { name } of await indexedDB.databases()) if (name && name !== OURS) indexedDB.deleteDatabase(name);
}
