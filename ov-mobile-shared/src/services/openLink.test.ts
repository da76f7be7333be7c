/*
 * Checks which addresses reach the system and which are refused with `false`. The scheme must
 * stand at the very start, so a leading space already fails. The last row is refused despite its
 * `https`, because it carries a sign-in token.
 */
import { Linking } from 'react-native';
import { environmentConfig } from '../constants/environment';
import { openLink } from './openLink';

test.each([
  ['https://orvanta.test/help', true],
  ['HTTP://orvanta.test', true],
  ['mailto:help@orvanta.test', true],
  ['tel:911', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)//https://orvanta.test', false],
  ['file:///etc/passwd', false],
  ['intent://scan#Intent;end', false],
  [`https://${environmentConfig.signInLinkHosts[0]}/accessToken?T0k.en`, false],
])('%s is opened: %s', async (address, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  expect(await openLink(address)).toBe(isOpened);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});
