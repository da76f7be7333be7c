/*
 * Gives `typedAmount` a '5' as the amount before, so a result of '5' means the text was refused.
 */
import { typedAmount } from './typedAmount';

test.each([
  ['$75', '75'],
  ['0.50', '0.50'],
  ['.5', '.5'],
  ['12,50', '12.50'],
  ['007', '7'],
  ['', ''],
  ['-10', '5'],
  ['1e3', '5'],
  ['1.2.3', '5'],
  ['12.345', '5'],
])('takes %s as %s', (text, amount) => {
  expect(typedAmount(text, '5')).toBe(amount);
});
