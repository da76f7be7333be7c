/*
 * Checks how `Toasts` shows what `AlertUtil` and `shownToast` hold: one message at a time, in one
 * place at a time, below the height kept free, and gone with its screen or its time. Fake timers
 * move the clock, so nothing here really waits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AlertUtil, shownToast } from '../../services/AlertUtil';
import { Toasts } from './Toasts';

/**
 * The texts on screen in order, the message and then its button. A text without a word character
 * is left out, so a toast with no message gives just ['Close'].
 */
const shown = () => screen.queryAllByText(/\w/).map((text) => text.props.children);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows one message at a time, until its button is pressed', async () => {
  await render(<Toasts />);
  const callback = jest.fn();
  await act(() => AlertUtil.showErrorMessage(new Error('no Connection'), callback));
  expect(callback).toHaveBeenCalled();
  expect(shown()).toEqual(['No connection', 'Close']);

  await act(() => AlertUtil.showMessage('DISMISSED by Ed', { buttonText: 'Dismiss', name: 'Ed' }));
  expect(shown()).toEqual(['Dismissed by Ed', 'Dismiss']);
  await fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(shown()).toEqual([]);

  await act(() => AlertUtil.showErrorMessage(undefined));
  expect(shown()).toEqual(['Close']);
  await act(() => jest.advanceTimersByTime(5000));
  expect(shown()).toEqual([]);
});

test('a message shows once, in the topmost place, and outlives it', async () => {
  const appWith = (sheet: boolean) => (
    <>
      <Toasts />
      {sheet && <Toasts />}
    </>
  );
  // Two places are mounted; once the second is gone, the first has to take over the message that
  // is still running.
  const { rerender } = await render(appWith(true));
  await act(() => AlertUtil.showSuccessMessage('Sent'));
  expect(shown()).toEqual(['Sent', 'Close']);
  await rerender(appWith(false));
  expect(shown()).toEqual(['Sent', 'Close']);
});

test('a message lies below what the screen keeps free', async () => {
  await render(<Toasts />);
  await act(() => AlertUtil.showSuccessMessage('Confirmed'));
  const top = () => StyleSheet.flatten(screen.getByText('Confirmed').parent?.props.style).top;
  const before = top();
  let release = () => {};
  await act(() => {
    release = shownToast.keepFree(68);
  });
  expect(top()).toBe(before + 68);
  await act(() => release());
  expect(top()).toBe(before);
});

test('an error goes with its screen, unless it was told just before', async () => {
  await render(<Toasts />);
  await act(() => AlertUtil.showErrorMessage('Refused'));
  await act(() => shownToast.screenChanged());
  expect(shown()).toEqual(['Refused', 'Close']);
  // The first change of screen comes right after the error and leaves it; 2000 ms later the same
  // call takes it away.
  await act(() => jest.advanceTimersByTime(2000));
  await act(() => shownToast.screenChanged());
  expect(shown()).toEqual([]);
});
