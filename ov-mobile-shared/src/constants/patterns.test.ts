/*
 * Checks each pattern against texts it must accept and texts it must refuse, then checks that two
 * of them stay fast on long input.
 */
import { AGE_REGEX, EMAIL_REGEX, NAME_REGEX, PASSWORD_REGEX, PHONE_REGEX } from './patterns';

// Each row holds a name for the title, the pattern, the accepted texts and the refused ones.
test.each([
  [
    'e-mail addresses',
    EMAIL_REGEX,
    ['a@b.co', 'first..last.@mail.example.com', '+me-too@x.y.museum', 'a_1@-x-.z.co', "o'brien@example.com"],
    ['.a@b.co', 'a@b', 'a b@c.de', 'a@b.c1', 'a@b@c.de', 'a@.co'],
  ],
  ['names', NAME_REGEX, ['', "O'Brien", 'O’Neill Jr.', 'José', ' Anne--Marie 2'], ['Anne-', 'Anne ', 'a@b', 'a,b']],
  [
    'telephone numbers',
    PHONE_REGEX,
    ['555-0199', '(212) 555 0199', '+1 212.555.0199 ext. 7', '12125550199x12'],
    ['1 555 0199', '112-555-0199', '212-511-0199', '212 555 019'],
  ],
  [
    'passwords',
    PASSWORD_REGEX,
    ['Abcdefg1!', 'A1@aaaaaaa'],
    ['Abcdef1!?', 'abcdefg1!', 'Abcdefgh!', 'Abcdefg1', 'Ab1!'],
  ],
  ['ages', AGE_REGEX, ['1', '09', '99', '103', '110', '121'], ['0', '00', '104', '120', '130', '200', '0121']],
])('tells %s', (_, pattern, right, wrong) => {
  // Equal only if all the right texts pass and all the wrong ones fail; otherwise the difference
  // shows the very texts.
  expect([...right, ...wrong].filter((text) => pattern.test(text))).toEqual(right);
});

// Texts of 100,003 and 150,000 characters that fail only at their end, where a backtracking
// pattern would start over many times. Both together get half a second.
test('takes no longer for texts made to be slow', () => {
  const start = performance.now();
  EMAIL_REGEX.test(`a@${'a.'.repeat(50_000)}1`);
  NAME_REGEX.test(`${'a- '.repeat(50_000)}`);
  expect(performance.now() - start).toBeLessThan(500);
});
