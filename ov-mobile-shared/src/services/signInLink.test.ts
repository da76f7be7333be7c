import { tokenOf } from './signInLink';

test.each([
  ['orvanta://magiclink/T0k.en', 'T0k.en'],
  ['magiclink/T0k.en', 'T0k.en'],
  ['https://Member.Example/accessToken?T0k.en', 'T0k.en'],
  ['http://member.example:8090/accessToken?a=//b', 'a=//b'],
  ['https://member.example/accessToken?one accessToken?two', undefined],
  ['https://member.example/accessToken?', undefined],
  ['orvanta://magiclink/', undefined],
  ['orvanta://magiclink/a b', undefined],
  ['https://member.example/accessToken?a%20b', undefined],
  ['orvanta://open/magiclink/T0k.en', undefined],
  ['https://other.example/magiclink/T0k.en', undefined],
  ['https://other.example/member.example/accessToken?T0k.en', undefined],
  ['https://member.example@other.example/accessToken?T0k.en', undefined],
  ['https://member.example/articles', undefined],
  [`orvanta://magiclink/${'T'.repeat(4001)}`, undefined],
])('%s carries %s', (link, token) => {
  expect(tokenOf(link, ['member.example'])).toBe(token);
});
