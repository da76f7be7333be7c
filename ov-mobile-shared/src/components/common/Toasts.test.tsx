import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { Toasts } from './Toasts';

const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);

test('shows one message at a time, until its button is pressed', async () => {
  await render(<Toasts />);
  const callback = jest.fn();
  await act(() => AlertUtil.showErrorMessage(new Error('no Connection'), callback));
  expect(callback).toHaveBeenCalled();
  expect(shown()).toEqual(expect.arrayContaining(['No connection', 'Close']));

  await act(() => AlertUtil.showMessage('Blocked', 'Dismiss', 'top', 'warning'));
  expect(shown()).toEqual(expect.arrayContaining(['Blocked', 'Dismiss']));
  expect(shown()).not.toContain('No connection');
  await fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(shown()).toEqual([]);

  await act(() => AlertUtil.showErrorMessage(undefined));
  expect(shown()).toContain('Close');
});
