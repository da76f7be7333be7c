import { withoutContents } from './networkLog';

test('keeps tokens and what members tell us out of bug reports', () => {
  const entry = { method: 'post', responseCode: 200 };
  const seen = {
    ...entry,
    url: 'https://a.example/rest/user/7/profile?email=alex%40example.com',
    requestHeaders: { Authorization: 'Bearer secret', appVersion: '1.0.0' },
    responseHeaders: { authorization: 'secret', refreshToken: 'secret' },
    requestBody: '{"answer":"I slept badly"}',
    responseBody: JSON.stringify('{"dateOfBirth":"1990-01-01"}'),
  };
  expect(withoutContents(seen)).toEqual({
    ...entry,
    url: 'https://a.example/rest/user/7/profile',
    requestHeaders: { Authorization: 'AccessTokenHidden', appVersion: '1.0.0' },
    responseHeaders: { authorization: 'AccessTokenHidden', refreshToken: 'AccessTokenHidden' },
    requestBody: '',
    responseBody: '',
  });
});
