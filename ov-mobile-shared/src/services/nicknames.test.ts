/*
 * A lone percent sign can't be decoded, so `100%` comes back unchanged.
 */
import { decodeNickname } from './nicknames';

test.each([
  ['Jos%C3%A9', 'José'],
  ['100%', '100%'],
  [null, ''],
])('calls whoever the back end names %j "%s"', (nickname, shown) => {
  expect(decodeNickname(nickname)).toBe(shown);
});
