import { act, renderHook } from '@testing-library/react-native';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AuthStore } from '../services/AuthStore';
import { ProfileService } from '../services/ProfileService';
import { testStore } from '../store/testing';
import { useSaveReward } from './reward';

const sent = jest.spyOn(ProfileService, 'saveRewards').mockResolvedValue({ message: 'Saved' });
const told = jest.spyOn(AlertUtil, 'showSuccessMessage').mockImplementation();
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['still there', false, 1],
  ['another member is', true, 0],
])('a prize is sent as it is drawn, and told when it shows to whoever drew it: %s', async (_, isOther, times) => {
  const { store } = testStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const draw = () => {
    const save = useSaveReward({ type: 'KELVO', reference: 'KELVO' });
    return usePrizeDraw(save, () => 0.5);
  };
  await renderHook(draw, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(sent.mock.calls).toMatchObject([[{ rewardAmount: 50, rewardUnit: 'POINTS' }]]);
  expect(told).not.toHaveBeenCalled();
  if (isOther) await AuthStore.setAuthToken('another member');
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(sent).toHaveBeenCalledTimes(1);
  expect(told).toHaveBeenCalledTimes(times);
});
