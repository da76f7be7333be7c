import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { environmentConfig } from '../../constants/environment';
import { SupportInfoComponent } from './infoPages';

const { helpNumber, helpEmail } = environmentConfig;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 'Call us', `tel:${helpNumber}`],
  ['ios', 'Call us', `tel://${helpNumber}`],
  ['ios', 'Write email', `mailto:${helpEmail}?subject=Need%20help`],
] as const)('on %s, "%s" opens %s', async (system, name, address) => {
  jest.replaceProperty(Platform, 'OS', system);
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Nothing here opens that'));
  await render(<SupportInfoComponent goBack={() => {}} />);
  await fireEvent.press(screen.getByText(name));
  expect(open).toHaveBeenLastCalledWith(address);
});
