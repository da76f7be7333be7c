import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OptionsSheet } from './OptionsSheet';

test('the chosen action runs once, when the sheet has gone', async () => {
  jest.useFakeTimers();
  const cancel = jest.fn();
  const onClosed = jest.fn();
  const sheet = (isOpen: boolean) => (
    <OptionsSheet isOpen={isOpen} onClosed={onClosed} options={[{ title: 'Cancel it', onPress: cancel }, false]} />
  );
  const { rerender } = await render(sheet(true));
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel it' }));
  expect(onClosed).toHaveBeenCalled();
  await rerender(sheet(false));
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel it' }));
  expect(cancel).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1000));
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Cancel it')).toBeNull();
  jest.useRealTimers();
});
