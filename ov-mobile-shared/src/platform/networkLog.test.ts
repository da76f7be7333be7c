import { hideCredentials } from './networkLog';

test('keeps tokens out of bug reports', () => {
  const entry = {
    url: '/rest/auth/token/refresh',
    requestHeaders: { Authorization: 'Bearer secret', appVersion: '1.0.0' },
    responseHeaders: { authorization: 'secret' },
    requestBody: 'no JSON',
    // Packed twice, as the SDK hands it over
    responseBody: JSON.stringify('{"rooms":[{"telesessionToken":"secret","id":1}],"TOKEN":"secret","tokens":7}'),
  };
  expect(hideCredentials(entry)).toEqual({
    ...entry,
    requestHeaders: { Authorization: 'AccessTokenHidden', appVersion: '1.0.0' },
    responseHeaders: { authorization: 'AccessTokenHidden' },
    responseBody: JSON.stringify(
      '{"rooms":[{"telesessionToken":"AccessTokenHidden","id":1}],"TOKEN":"AccessTokenHidden","tokens":7}',
    ),
  });
});
