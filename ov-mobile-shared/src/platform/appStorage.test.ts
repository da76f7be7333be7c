import { appStorage, chatCache } from './appStorage.ts';

/** Files by name, with the key that they are written with. */
const mockFiles = new Map<string, { key?: string; texts: Map<string, string> }>();
const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockKeychain.get(name) ?? null,
  setItem: (name: string, value: string) => void mockKeychain.set(name, value),
}));
jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => mockFiles.has(id),
  deleteMMKV: (id: string) => mockFiles.delete(id),
  createMMKV({ id, encryptionKey: key }: { id: string; encryptionKey?: string }) {
    const file = mockFiles.get(id) ?? { key, texts: new Map<string, string>() };
    if (file.key !== key) throw new Error(`${id} can’t be read with this key`);
    mockFiles.set(id, file);
    return {
      getString: (name: string) => file.texts.get(name),
      set: (name: string, text: string) => void file.texts.set(name, text),
      remove: (name: string) => file.texts.delete(name),
      getAllKeys: () => [...file.texts.keys()],
      clearAll: () => file.texts.clear(),
    };
  },
}));

test('what members tell lies on the phone encrypted, also what an earlier version kept in clear', async () => {
  mockFiles.set('mmkv.default', { texts: new Map([['state', 'from before']]) });
  mockFiles.set('chat', { texts: new Map([['message', 'Hi']]) });
  mockFiles.set('texts', { key: 'of another phone', texts: new Map([['state', 'from a backup']]) });
  expect(await appStorage.get('state')).toBe('from before');
  await appStorage.set('playerId', '1');
  chatCache();
  const [key] = mockKeychain.values();
  expect(key).toHaveLength(32);
  expect([...mockFiles].map(([name, file]) => [name, file.key])).toEqual([
    ['texts', key],
    ['chats', key],
  ]);
});
