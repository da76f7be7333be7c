import { render, screen } from '@testing-library/react-native';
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
