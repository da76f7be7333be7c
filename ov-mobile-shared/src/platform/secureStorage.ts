import * as SecureStore from 'expo-secure-store';
import type { TextStorage } from './appStorage';

/** The keychain promises room for about 2 KB a value. */
const PIECE = 2000;

// Readable while the phone is locked, as a session may go on; never moved to another phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
const read = (key: string) => SecureStore.getItemAsync(key, options);
const write = (key: string, value: string) => SecureStore.setItemAsync(key, value, options);
const erase = (key: string) => SecureStore.deleteItemAsync(key, options);

/**
 * Texts of any length, kept in pieces. The entry under a text's own key names its pieces and is written after them, so
 * that a write that breaks off leaves the earlier text whole.
 */
export const secureStorage: TextStorage = {
  async get(key) {
    const pieces = await Promise.all((await piecesOf(key)).map(read));
    return pieces.length > 0 ? decodeURIComponent(pieces.join('')) : undefined;
  },

  async set(key, text) {
    const earlier = await piecesOf(key);
    const side = earlier[0]?.startsWith(`${key}.a`) ? 'b' : 'a';
    const ascii = encodeURIComponent(text);
    const pieces = Array.from({ length: Math.ceil(ascii.length / PIECE) }, (_, index) => `${key}.${side}${index}`);
    await Promise.all(pieces.map((piece, index) => write(piece, ascii.slice(index * PIECE, (index + 1) * PIECE))));
    await write(key, pieces.join(' '));
    await Promise.all(earlier.map(erase));
  },

  async remove(key) {
    const pieces = await piecesOf(key);
    await erase(key);
    await Promise.all(pieces.map(erase));
  },
};

async function piecesOf(key: string) {
  return (await read(key))?.split(' ').filter(Boolean) ?? [];
}
