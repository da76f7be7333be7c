/*
 * Checks header height and tab margin by system, window size and top inset, including turned
 * devices: 844 by 390 counts like 390 by 844.
 */
import { Dimensions, Platform } from 'react-native';
import { getHeaderHeight, getTabMargin } from './deviceShape';

let mockTop = 0;
jest.mock('react-native-safe-area-context', () => ({
  // A getter, so that each row's `mockTop` is read at the time of the call.
  get initialWindowMetrics() {
    return { insets: { top: mockTop } };
  },
}));

test.each([
  ['ios', 375, 667, 20, 70, 0],
  ['ios', 896, 414, 48, 78, 0],
  ['ios', 390, 844, 47, 100, 42],
  ['ios', 844, 390, 0, 100, 42],
  ['ios', 402, 874, 62, 100, 0],
  ['android', 390, 844, 60, 70, 0],
] as const)('leaves room for the notch: %s, %i by %i', (system, width, height, top, header, margin) => {
  Platform.OS = system;
  mockTop = top;
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  expect([getHeaderHeight(), getTabMargin()]).toEqual([header, margin]);
});
