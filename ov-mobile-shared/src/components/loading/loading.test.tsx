import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { ContentLoader, type ContentLoaderType } from '../skeletons/ContentLoader';
import { QuiblyLoader } from './QuiblyLoader';

const isMoving = () => JSON.stringify(screen.toJSON()).includes('LottieView');

test('the mascot rests while the app is away, and moves again when it is back', async () => {
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
  const turn = async (currentState: AppStateStatus) => {
    Object.assign(AppState, { currentState });
    await act(() => listen.mock.lastCall?.[1](currentState));
  };
  const { unmount } = await render(<QuiblyLoader />);
  expect(isMoving()).toBe(true);
  await turn('background');
  expect(isMoving()).toBe(false);
  await turn('active');
  expect(isMoving()).toBe(true);
  await unmount();
  expect(remove).toHaveBeenCalled();
});

test.each([
  { type: 'checklist', numItems: '12', items: 12 },
  { type: 'checklist', numItems: 0, items: 1 },
  { type: 'i-statements', numItems: 5, items: 0 },
] as const)('$numItems skeletons of $type', async ({ type, numItems, items }) => {
  await render(<ContentLoader type={type as ContentLoaderType} numItems={numItems} />);
  expect(screen.getByLabelText('Loading').children).toHaveLength(items);
});
