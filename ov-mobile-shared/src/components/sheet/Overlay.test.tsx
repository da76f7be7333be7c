import { act, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { Overlay, ScreenShown } from './Overlay';

test('is gone when its screen comes back, if it was closed as another one covered that', async () => {
  const onGone = jest.fn();
  const shown = (isOpen: boolean, isScreenShown: boolean) => (
    <ScreenShown value={isScreenShown}>
      <Overlay isOpen={isOpen} onGone={onGone}>
        {() => <Text>Schedule it?</Text>}
      </Overlay>
    </ScreenShown>
  );
  const { rerender } = await render(shown(true, true));
  expect(screen.getByText('Schedule it?')).toBeVisible();
  await rerender(shown(false, false));
  expect(onGone).toHaveBeenCalledTimes(1);
  await rerender(shown(false, true));
  expect(screen.queryByText('Schedule it?')).toBeNull();
});

test('waits on an iPhone until the one before has gone, but not within another', async () => {
  jest.useFakeTimers();
  const shown = (isOpen: boolean) => (
    <>
      <Overlay isOpen={isOpen}>
        {() => (
          <>
            <Text>Which day?</Text>
            <Overlay isOpen={isOpen}>{() => <Text>The days</Text>}</Overlay>
          </>
        )}
      </Overlay>
      <Overlay isOpen>{() => <Text>Please Update</Text>}</Overlay>
    </>
  );
  const { rerender } = await render(shown(true));
  expect(screen.getByText('Which day?')).toBeVisible();
  expect(screen.getByText('The days')).toBeVisible();
  expect(screen.queryByText('Please Update')).toBeNull();
  await rerender(shown(false));
  expect(screen.queryByText('Please Update')).toBeNull();
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Please Update')).toBeVisible();
  jest.useRealTimers();
});
