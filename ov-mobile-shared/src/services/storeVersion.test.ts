/*
 * Checks the store look-up and the comparison of versions.
 */
import { askStore } from '../platform/storeVersion';
import { checkStoreVersion, isNewer } from './storeVersion';

jest.mock('../platform/storeVersion', () => ({ installedVersion: '1.9.3', askStore: jest.fn() }));

test('asks again after a failure, and keeps the answer', async () => {
  jest.mocked(askStore).mockRejectedValueOnce(new Error('offline'));
  await expect(checkStoreVersion()).rejects.toThrow('offline');
  jest.mocked(askStore).mockResolvedValue({ latestVersion: '1.9.3', storeUrl: '' });
  await Promise.all([checkStoreVersion(), checkStoreVersion()]);
  await checkStoreVersion();
  // One call failed; the two at once shared a second, whose answer also served the last.
  expect(askStore).toHaveBeenCalledTimes(2);
});

// Places are compared as numbers, so 10 beats 9, and a missing place counts as 0.
test.each([
  ['1.10', true],
  ['1.9.3.1', true],
  ['1.9.3', false],
  ['1.8.20', false],
])('%s is newer than 1.9.3: %s', (version, expected) => {
  expect(isNewer(version, '1.9.3')).toBe(expected);
});
