import { Linking } from 'react-native';

const mockStored = new Map<string, string>();
jest.mock('./appStorage', () => ({
  appStorage: {
    get: async (key: string) => mockStored.get(key),
    set: async (key: string, text: string) => void mockStored.set(key, text),
    remove: async (key: string) => void mockStored.delete(key),
  },
}));

const SIGN_OUT = 'signs out';
let system: 'ios' | 'android' = 'ios';

/** Starts the app anew, opened by a link or not, and tells which links it takes in. */
async function start(launchLink: string | null, ...laterLinks: string[]) {
  jest.resetModules();
  const { Platform } = require('react-native') as typeof import('react-native');
  jest.replaceProperty(Platform, 'OS', system);
  let open: ((link: { url: string }) => void) | undefined;
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(launchLink);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, handle) => {
    open = handle;
    return { remove() {} } as never;
  });
  const { forgetOpenedLinks, onOpenedLink, takeLaunchLink } =
    require('./openedLinks.ts') as typeof import('./openedLinks');
  const taken: (string | undefined)[] = [];
  onOpenedLink(({ url }) => taken.push(url));
  taken.push(await takeLaunchLink());
  for (const url of laterLinks) {
    if (url === SIGN_OUT) await forgetOpenedLinks();
    else open?.({ url });
    await new Promise(setImmediate);
  }
  await new Promise(setImmediate);
  return taken;
}

test('each link counts once, also after a restart', async () => {
  expect(await start('a', 'b', 'b')).toEqual(['a', 'b']);
  expect(await start('b')).toEqual([undefined]);
  expect(await start(null, 'b', 'c')).toEqual([undefined, 'c']);
});

test.each([
  ['ios', ['a']],
  ['android', [undefined]], // the system may just have brought the app back
] as const)('after a sign-out a link counts again: %s', async (name, atLaunch) => {
  mockStored.clear();
  system = name;
  expect(await start('a', SIGN_OUT, 'a', SIGN_OUT)).toEqual(['a', 'a']);
  expect(await start('a')).toEqual(atLaunch);
});
