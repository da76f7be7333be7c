/*
 * Checks `getAvatar` with one row for each kind of picture. The key `jonah-http.png` contains
 * "http" yet still gets the media address in front, since only a scheme at the start makes a whole
 * address.
 */
import { getAvatar } from './avatars';

test.each([
  [
    'a stored picture',
    { type: 'PATIENT', profilePicture: 'profileImages/jonah-http.png' },
    /\/media\/profileImages\/jonah-http\.png$/,
  ],
  ['a picture on the web', { profilePicture: 'https://pictures.test/a.png' }, /^https:\/\/pictures\.test\/a\.png$/],
  ['a picture just taken', { profilePicture: 'file:///a.png' }, /^file:\/\/\/a\.png$/],
  ['nothing', { type: 'PRACTITIONER', profilePicture: null }, /testUser_defaultAvatar\.png$/],
  ['staff', { type: 'CARE_NAVIGATOR', profilePicture: 'mine.png' }, /\/chatbot\.png$/],
] as const)('shows %s', (_, user, address) => {
  expect(getAvatar(user)).toMatch(address);
});
