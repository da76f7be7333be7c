import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { FileRef } from '../../api/records';
import * as files from '../../services/chooseFile';
import { OptionsSheet } from './OptionsSheet';
import { PhotoSheet } from './PhotoSheet';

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

test.each([
  ['comes to the screen that asked for it', false, 1],
  ['is dropped when that has gone, perhaps with its member', true, 0],
])('a picture %s', async (_, hasGone, times) => {
  jest.useFakeTimers();
  const picture = Promise.withResolvers<FileRef | undefined>();
  jest.spyOn(files, 'chooseFile').mockReturnValue(picture.promise);
  const onChosen = jest.fn();
  const sheet = (isOpen: boolean) => <PhotoSheet title="" isOpen={isOpen} onClosed={() => {}} onChosen={onChosen} />;
  const { rerender, unmount } = await render(sheet(true));
  await fireEvent.press(screen.getByText('Take a photo'));
  await rerender(sheet(false));
  await act(() => jest.advanceTimersByTime(1000));
  expect(files.chooseFile).toHaveBeenCalled();
  if (hasGone) await unmount();
  await act(async () => picture.resolve({ uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' }));
  expect(onChosen).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
