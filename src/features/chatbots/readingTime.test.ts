import { readingTime } from './readingTime';

test.each([
  [0, 3],
  [1, 3],
  [5, 2],
  [10, 4],
  [40, 11],
])('%i words stand for %i seconds', (words, seconds) => {
  expect(readingTime(Array(words).fill('word').join('  '))).toBe(seconds * 1000);
});
