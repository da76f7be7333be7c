/*
 * Runs `chooseFile` with the permission request and the picker mocked. Each row gives the
 * permission, what the picker returns or throws, and the outcome: a file, a message or nothing.
 */
import { pickMedia } from '../platform/mediaPicker';
import { requestPermission } from '../platform/permissions';
import { AlertUtil } from './AlertUtil';
import { chooseFile } from './chooseFile';

jest.mock('../platform/mediaPicker', () => ({ pickMedia: jest.fn() }));
jest.mock('../platform/permissions', () => ({ requestPermission: jest.fn() }));
const told = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
jest.spyOn(console, 'log').mockImplementation();
// Clears recorded calls but keeps the silencing implementations, so `told.mock.calls[0]` belongs
// to the current row.
beforeEach(() => jest.clearAllMocks());

/**
 * One byte below the limit; the row with 10,000,000 bytes is already refused.
 */
const video = { uri: 'file:///a', size: 9_999_999 };
const DENIED = 'Permission denied, please allow Photo Library Permissions from your phone settings';
const REFUSED = 'Camera permissions not granted. Please go to application settings and allow permissions.';

test.each([
  ['a file without a name', 'granted', video, { uri: 'file:///a', name: 'mine', type: 'video/quicktime' }],
  [
    'a picture without a type',
    'granted',
    { ...video, name: 'Us.PNG' },
    { uri: 'file:///a', name: 'Us.PNG', type: 'image/png' },
  ],
  ['a file that is too large', 'limited', { ...video, size: 10_000_000 }, 'Uploaded file size is too large'],
  ['nothing', 'granted', undefined, undefined],
  ['nothing, as the picker fails', 'granted', new Error('Broken'), undefined],
  ['nothing without the permission', 'blocked', video, DENIED],
  ['nothing without the camera', 'granted', { refused: 'Camera' }, REFUSED],
] as const)('picks %s', async (_, permission, picked, outcome) => {
  jest.mocked(requestPermission).mockResolvedValue(permission);
  jest.mocked(pickMedia).mockImplementation(async () => {
    if (picked instanceof Error) throw picked;
    return picked;
  });
  const file = await chooseFile({ from: 'gallery', name: 'mine' });
  // Without a file, the first message shown is compared instead; it is undefined when the member
  // was told nothing.
  expect(file ?? told.mock.calls[0]?.[0]).toEqual(outcome);
});
