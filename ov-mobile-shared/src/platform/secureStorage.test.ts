import { secureStorage } from './secureStorage.ts';

const mockKeychain = new Map<string, string>();
let mockWritesLeft = Number.POSITIVE_INFINITY;
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => {
    if (mockKeychain.get(key) === 'damaged') throw new Error('Could not decrypt');
    return mockKeychain.get(key) ?? null;
  },
  setItemAsync: async (key: string, value: string) => {
    if (Buffer.byteLength(value) > 2048) throw new Error('Value too large');
    if (mockWritesLeft-- <= 0) throw new Error('Keychain locked');
    mockKeychain.set(key, value);
  },
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}));

test('keeps a text of any length, the earlier one where writing breaks off, and a new one where that is damaged', async () => {
  expect(await secureStorage.get('token')).toBeUndefined();
  const long = '{"name":"José 🌱"}'.repeat(1000);
  for (const text of [long, 'short', long]) {
    await secureStorage.set('token', text);
    expect(await secureStorage.get('token')).toBe(text);
  }
  mockWritesLeft = 3;
  await expect(secureStorage.set('token', `other ${long}`)).rejects.toThrow('Keychain locked');
  expect(await secureStorage.get('token')).toBe(long);

  mockWritesLeft = Number.POSITIVE_INFINITY;
  mockKeychain.set('token', 'damaged');
  await expect(secureStorage.get('token')).rejects.toThrow('Could not decrypt');
  await secureStorage.set('token', 'new');
  expect(await secureStorage.get('token')).toBe('new');

  mockKeychain.set('token', 'damaged');
  await secureStorage.remove('token');
  expect(await secureStorage.get('token')).toBeUndefined();
});
