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
 * Texts of any length, kept in pieces. The entry under a text's own key tells which ("a3": three pieces of side a) and is
 * written after them, on the other side than the earlier text: a write that breaks off leaves that one whole.
 */
export const secureStorage: TextStorage = {
  async get(key) {
    const pieces = await Promise.all(piecesOf(key, await read(key)).map(read));
    return pieces.length > 0 ? decodeURIComponent(pieces.join('')) : undefined;
  },

  async set(key, text) {
    const earlier = await read(key).catch(() => null); // one that can't be read any more must not stay for ever
    const ascii = encodeURIComponent(text);
    const entry = `${earlier?.startsWith('a') ? 'b' : 'a'}${Math.ceil(ascii.length / PIECE)}`;
    const pieces = piecesOf(key, entry);
    await Promise.all(pieces.map((piece, index) => write(piece, ascii.slice(index * PIECE, (index + 1) * PIECE))));
    await write(key, entry);
    await Promise.all(piecesOf(key, earlier).map(erase));
  },

  async remove(key) {
    const entry = await read(key).catch(() => null); // what can't be read goes all the same
    await erase(key);
    await Promise.all(piecesOf(key, entry).map(erase));
  },
};

function piecesOf(key: string, entry: string | null) {
  return Array.from({ length: Number(entry?.slice(1) ?? 0) }, (_, index) => `${key}.${entry?.[0]}${index}`);
}
