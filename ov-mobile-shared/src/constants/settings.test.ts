/*
 * Checks how settings are put together from variables and a configuration record, and which errors
 * come when that fails.
 */
import { readSettings } from './settings';

/**
 * Three settings stand for the full set, hence the cast. It is enough because readSettings takes
 * the names to look for from this object: one comes from a variable, two must come from the
 * record.
 */
const variables = { apiHost: 'api.example', s3BucketUrl: undefined, sendbirdAppId: undefined } as unknown as Parameters<
  typeof readSettings
>[2];
const source = { 's3.bucket.url': 'https://media.example/', 'sendbird.appId': 'CHAT' };
/**
 * A record left out stays undefined instead of being turned into JSON.
 */
const read = (environment?: string, record?: object) =>
  readSettings(environment, record && JSON.stringify(record), variables);

test('takes settings from variables and from either form of the configuration record', () => {
  const expected = {
    environment: 'qa',
    apiHost: 'api.example',
    s3BucketUrl: 'https://media.example/',
    sendbirdAppId: 'CHAT',
  };
  const nested = { s3: { bucket: { url: 'https://media.example/' } }, sendbird: { appId: 'CHAT' } };
  // The other app comes first, so taking sources by position would give 'OTHER'.
  const answer = {
    propertySources: [
      { name: 'other-app', source: { 'sendbird.appId': 'OTHER' } },
      { name: 'config/orvanta-health-provider.yml', source },
    ],
  };
  expect(read('qa', nested)).toEqual(expected);
  expect(read('qa', answer)).toEqual(expected);
  expect(read()).toBeUndefined();
});

// The `$` in the first pattern proves that nothing else is reported as missing.
test.each([
  ['a missing setting by name', 'qa', { s3: { bucket: { url: 'x' } } }, /Missing: EXPO_PUBLIC_SENDBIRD_APP_ID$/],
  ['an answer for other apps', 'qa', { propertySources: [{ name: 'other-app', source }] }, /^Unable to find dynamic/],
  ['an unknown environment', 'moon', source, /"moon", not one of production/],
])('refuses %s', (_, environment, record, error) => {
  expect(() => read(environment, record)).toThrow(error);
});
