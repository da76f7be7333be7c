import { act, renderHook } from '@testing-library/react-native';
import { useSheets } from './useSheets';

test('the next sheet opens when the one before has gone, whatever else is tapped meanwhile', async () => {
  const { result } = await renderHook(() => useSheets<'question' | 'token'>('question'));
  const open = () => (['question', 'token'] as const).filter((name) => result.current.of(name).isOpen);
  const tap = (name: 'question' | 'token') => act(async () => result.current.show(name));
  await tap('token');
  expect(open()).toEqual([]);
  await tap('token');
  await act(async () => result.current.of('question').onGone());
  expect(open()).toEqual(['token']);
  await tap('token');
  expect(open()).toEqual(['token']);
  await act(async () => result.current.close());
  await act(async () => result.current.of('token').onGone());
  expect(open()).toEqual([]);
});

test('a sheet that vanished with its page keeps no other from opening', async () => {
  const { result } = await renderHook(() => useSheets<'question' | 'token'>('question'));
  await act(async () => result.current.close());
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await act(async () => result.current.show('token'));
  later.mockRestore();
  expect(result.current.of('token').isOpen).toBe(true);
});
