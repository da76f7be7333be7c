import { isSecondHalf, viewChanged } from './secondHalf';

let time = 0;
beforeEach(() => {
  time += 10_000;
});

test.each([
  ['soon, at the same place', { x: 104, y: 96, after: 200 }, true],
  ['soon, at another place', { x: 20, y: 96, after: 200 }, false],
  ['later', { x: 100, y: 100, after: 500 }, false],
])('after a tap that opened a screen, one that comes %s', (_, { x, y, after }, isIgnored) => {
  isSecondHalf({ x: 100, y: 100, time });
  viewChanged();
  expect(isSecondHalf({ x, y, time: time + after })).toBe(isIgnored);
});

test('quick taps on the same screen all count', () => {
  for (const after of [0, 100, 200]) expect(isSecondHalf({ x: 100, y: 100, time: time + after })).toBe(false);
});
