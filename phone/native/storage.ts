// What stays on the phone when the app ends: hand the same storage to the next start.
import { Buffer } from 'node:buffer';
import { refuse } from './modules.ts';

export interface PhoneStorage {
  /** The keychain, and on Android the encrypted preferences. */
  secrets: Record<string, string>;
  /** The app's own files, by the name of the store. */
  stores: Record<string, Record<string, string | number | boolean>>;
}

export const emptyStorage = (): PhoneStorage => ({ secrets: {}, stores: {} });

const KEY = /^[\w.-]+$/;
const ROOM = 2048;

/** Refuses what Expo's typings and its native sides refuse. */
export function secureStore(secrets: PhoneStorage['secrets']) {
  const known = (key: string) => KEY.test(key) || refuse(`The secure store takes no key "${key}"`);
  const write = (value: string, key: string) => {
    known(key);
    if (Buffer.byteLength(value) > ROOM) refuse(`${key}: more than ${ROOM} bytes may not be kept`);
    secrets[key] = value;
  };
  const read = (key: string) => {
    known(key);
    return secrets[key] ?? null;
  };
  return {
    AFTER_FIRST_UNLOCK: 0,
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    setValueWithKeySync: write,
    getValueWithKeySync: read,
    setValueWithKeyAsync: async (value: string, key: string) => write(value, key),
    getValueWithKeyAsync: async (key: string) => read(key),
    async deleteValueWithKeyAsync(key: string) {
      known(key);
      delete secrets[key];
    },
  };
}

/** The key-value store, with the functions that its own typings name and no others. */
export function keyValueStore(stores: PhoneStorage['stores'], id: string) {
  stores[id] ??= {};
  const store = stores[id];
  const read =
    <Type>(isOfType: (value: unknown) => value is Type) =>
    (key: string) => {
      if (typeof key !== 'string') refuse(`A key can't be ${key}`);
      const value = store[key];
      return isOfType(value) ? value : undefined;
    };
  return {
    id,
    isReadOnly: false,
    isEncrypted: false,
    get length() {
      return Object.keys(store).length;
    },
    set(key: string, value: string | number | boolean) {
      if (typeof key !== 'string' || !key) refuse(`A key can't be "${key}"`);
      if (!['string', 'number', 'boolean'].includes(typeof value)) refuse(`${key} can't be ${value}`);
      store[key] = value;
    },
    getString: read((value) => typeof value === 'string'),
    getNumber: read((value) => typeof value === 'number'),
    getBoolean: read((value) => typeof value === 'boolean'),
    contains: (key: string) => key in store,
    remove: (key: string) => key in store && delete store[key],
    getAllKeys: () => Object.keys(store),
    clearAll() {
      for (const key of Object.keys(store)) delete store[key];
    },
    trim() {},
    checkContentChanged() {},
    addOnValueChangedListener: () => ({ remove() {} }),
  };
}
