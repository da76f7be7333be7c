import { fireEvent, render, screen } from '@testing-library/react-native';
import { GradientButton } from './GradientButton';
import { PrimaryButton } from './PrimaryButton';
import { SecondaryButton } from './SecondaryButton';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test.each([
  { kind: 'a button', button: <PrimaryButton text="Go" onPress={onPress} />, calls: 1 },
  { kind: 'a disabled one', button: <PrimaryButton text="Go" onPress={onPress} disabled />, calls: 0 },
  { kind: 'a loading one', button: <PrimaryButton text="Go" onPress={onPress} isLoading />, calls: 1 },
  { kind: 'one without a job', button: <PrimaryButton text="Go" />, calls: 0 },
  { kind: 'the choice not taken', button: <SecondaryButton text="Go" onPress={onPress} inactiveBtn />, calls: 1 },
  { kind: 'a disabled gradient', button: <GradientButton text="Go" onPress={onPress} disabled />, calls: 0 },
])('a press on $kind', async ({ button, calls }) => {
  await render(button);
  await fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress).toHaveBeenCalledTimes(calls);
});
