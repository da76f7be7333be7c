import { render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { ScreenShown } from '../sheet/Overlay';
import { useSystemBack } from './useSystemBack';

function Screen({ onBack }: { onBack?: () => void }) {
  useSystemBack(onBack);
  return null;
}

test('the way back belongs to the screen that shows, as long as it wants it', async () => {
  const listeners = new Set<(event: never) => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const pressBack = () => [...listeners].map((listener) => listener({} as never));
  const [covered, first, second] = [jest.fn(), jest.fn(), jest.fn()];
  const screens = (onBack?: () => void) => (
    <>
      <ScreenShown value={false}>
        <Screen onBack={covered} />
      </ScreenShown>
      <Screen onBack={onBack} />
    </>
  );
  const { rerender } = await render(screens(first));
  await rerender(screens(second));
  expect(pressBack()).toEqual([true]);
  expect([covered, first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
  await rerender(screens());
  expect(pressBack()).toEqual([]);
});
