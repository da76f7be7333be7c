import { CommonActions, type NavigationAction, StackActions, StackRouter } from '@react-navigation/native';
import { returningRouter } from './stackRouter';

const routeNames = ['WelcomeScreen', 'PrivacyDisclosureScreen', 'tabView'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };

it('leads on and back once, however often it is tapped', () => {
  const stack = StackRouter({});
  const router = { ...stack, ...returningRouter(stack as never) } as typeof stack;
  let state = router.getInitialState(options);
  const tap = (action: NavigationAction, source = state.routes.at(-1)?.key) => {
    for (const _ of ['first', 'second'])
      state = router.getStateForAction(state, { ...action, source } as never, options) as typeof state;
    return state.routes.map(({ name }) => name);
  };
  expect(tap(StackActions.push('PrivacyDisclosureScreen'))).toEqual(['WelcomeScreen', 'PrivacyDisclosureScreen']);
  expect(tap(StackActions.push('tabView'))).toEqual(routeNames);
  expect(tap(CommonActions.goBack())).toEqual(['WelcomeScreen', 'PrivacyDisclosureScreen']);

  // A screen inside the one that shows leads on too.
  tap(StackActions.push('tabView'));
  const tab = { key: 'home-tab', name: 'ServiceListScreen' };
  state = { ...state, routes: state.routes.map((route) => ({ ...route, state: { routes: [tab] } })) };
  expect(tap(StackActions.push('WelcomeScreen'), 'home-tab')).toEqual([...routeNames, 'WelcomeScreen']);
});
