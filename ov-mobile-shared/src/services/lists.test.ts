/*
 * Checks the list helpers on small inputs, edge cases included.
 */
import { arrayUniqueByKey, toRoman, valueExists } from './lists';

test('keeps the last entry of each kind in the place of the first', () => {
  const list = [
    { id: 'a', at: 1 },
    { id: 'b', at: 1 },
    { id: 'a', at: 2 },
  ];
  expect(arrayUniqueByKey(list, 'id')).toEqual([list[2], list[1]]);
});

test('knows what counts as a value', () => {
  expect([0, false, 'a', '', null, undefined, { isEmpty: true }].filter(valueExists)).toEqual([0, false, 'a']);
});

// 944 is taken apart as 900 + 40 + 4, hence CM, XL, IV; 0 leaves the text empty.
test('writes Roman numerals', () => {
  expect([0, 944, 3000].map(toRoman)).toEqual(['', 'CMXLIV', 'MMM']);
});
