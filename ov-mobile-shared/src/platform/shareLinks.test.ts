import { execFileSync } from 'node:child_process';

/** What phones get linked in, as their builds learn it. */
function linked(platform: 'android' | 'apple') {
  const command = ['resolve', '--platform', platform, '--json'];
  const found = execFileSync('node_modules/.bin/expo-modules-autolinking', command, { encoding: 'utf8' });
  const { modules } = JSON.parse(found) as { modules: { packageName: string }[] };
  return modules.filter(({ packageName }) => /share-links|branch/.test(packageName));
}

test('on phones our own module opens the share links’ SDK, in place of one that hands it every sign-in link', () => {
  expect(linked('android')).toMatchObject([{ projects: [{ packages: ['com.orvanta.sharelinks.ShareLinksPackage'] }] }]);
  expect(linked('apple')).toMatchObject([
    { pods: [{ podName: 'ShareLinks' }], appDelegateSubscribers: ['ShareLinksAppDelegate'] },
  ]);
});
