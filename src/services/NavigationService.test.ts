import type { NavigationState } from '@react-navigation/native';
import { NavigationService, type TopNavigator } from './NavigationService';

const chat = { key: 'c', name: 'chatInstance', params: { connection: { channelUrl: 'x' } } };
const stack = { index: 1, routes: [{ key: 't', name: 'tabView' }, chat] };
const state = { index: 0, routes: [{ key: 'a', name: 'App', state: stack }] } as unknown as NavigationState;

test('finds the screen that shows, and navigates once there are navigators', () => {
  NavigationService.navigateTo('Auth');
  expect(NavigationService.getCurrentRouteParams()).toBeUndefined();

  const navigator = { isReady: jest.fn(() => true), dispatch: jest.fn(), getRootState: () => state };
  NavigationService.setTopNavigator(navigator satisfies TopNavigator);
  expect(NavigationService.getCurrentRouteParams()).toEqual({
    routeName: 'chatInstance',
    key: 'c',
    params: chat.params,
  });
  expect([NavigationService.isShowing('App'), NavigationService.isShowing('Auth')]).toEqual([true, false]);

  NavigationService.navigateTo('chatInstance', { connection: 1 });
  navigator.isReady.mockReturnValue(false);
  NavigationService.navigateTo('Auth');
  expect(navigator.dispatch.mock.calls).toMatchObject([
    [{ payload: { name: 'chatInstance', params: { connection: 1 } } }],
  ]);
});
