import { type CardFormData, EMPTY_CARD, isComplete, isFull, typed } from './CardInputUtilities';

const { values } = EMPTY_CARD;
const now = new Date(2026, 11, 23);

test.each([
  ['number', '4242424242424242', '4242 4242 4242 4242'],
  ['number', '378282246310005', '3782 822463 10005'],
  ['number', '4242-4242 42x', '4242 4242 42'],
  ['expiry', '8', '08/'],
  ['expiry', '12', '12/'],
  ['expiry', '08/2029', '08/29'],
  ['cvc', '12a', '12'],
  ['name', '  Alex M', 'Alex M'],
] as const)('a %s typed as "%s"', (field, text, expected) => {
  expect(typed(field, text, EMPTY_CARD)).toBe(expected);
});

test('a date can be taken back over its slash', () => {
  expect(typed('expiry', '08', { valid: false, values: { ...values, expiry: '08/' } })).toBe('08');
});

test.each<[string, keyof CardFormData['values'], Partial<CardFormData['values']>, boolean]>([
  ['a short number', 'number', { number: '4242 4242 4242' }, false],
  ['a number of 13 digits', 'number', { number: '4242 4242 4242 4' }, true],
  ['an American Express number that is not whole', 'number', { number: '3782 822463 1000' }, false],
  ['this month', 'expiry', { expiry: '12/26' }, true],
  ['the month before', 'expiry', { expiry: '11/26' }, false],
  ['a month that does not exist', 'expiry', { expiry: '13/27' }, false],
  ['an American Express code of 3', 'cvc', { number: '3782 822463 10005', cvc: '123' }, false],
  ['a code of 4 for others', 'cvc', { number: '4242 4242 4242 4242', cvc: '1234' }, false],
  ['a short zip', 'postalCode', { postalCode: '1220' }, false],
  ['blanks for a name', 'name', { name: '  ' }, false],
])('%s', (_, field, typedValues, expected) => {
  expect(isComplete(field, { ...values, ...typedValues }, now)).toBe(expected);
});

test('the focus moves on from a whole number, not from one that can grow', () => {
  expect(isFull('number', { ...values, number: '4242 4242 4242 4242' })).toBe(true);
  expect(isFull('number', { ...values, number: '4242 4242 4242 4' })).toBe(false);
});
