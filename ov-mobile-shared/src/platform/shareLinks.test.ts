import { execFileSync } from 'node:child_process';
import { Share } from 'react-native';
import { createShareLink } from './shareLinks.ts'; // without its ending, tests get the browser's

jest.mock('../constants/settings', () => ({ settings: {} }));
jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: {
    createBranchUniversalObject: async () => ({
      generateShortUrl: async () => ({ url: 'https://link.example/a' }),
      showShareSheet: async () => {},
    }),
  },
}));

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

test('the finished text is shared as it is, with its one link', async () => {
  const shareIt = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction', activityType: undefined });
  const { url, share } = await createShareLink({
    identifier: 'a',
    linkProperties: { feature: 'share' },
    controlParams: { $content_type: 'education-content' },
  });
  await share({ messageHeader: 'Check this out', messageBody: `Sleep well ${url}` });
  expect(shareIt).toHaveBeenCalledWith({ title: 'Check this out', message: 'Sleep well https://link.example/a' });
});
