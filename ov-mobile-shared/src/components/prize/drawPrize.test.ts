import { drawPrize } from './drawPrize';

test.each([
  [0, 0, '$'],
  [0.00004, 0, '$'],
  [0.0001, 1, '$'],
  [2.004 / 99, 2, '$'],
  [2.006 / 99, 3, 'pts'],
  [0.5, 50, 'pts'],
  [0.999999, 99, 'pts'],
])('draws by the random number %d', (random, luckyNumber, unit) => {
  expect(drawPrize(() => random)).toEqual({ luckyNumber, unit });
});
