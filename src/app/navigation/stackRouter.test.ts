import { CommonActions, type NavigationAction, StackActions, StackRouter } from '@react-navigation/native';
import { returningRouter } from './stackRouter';

const routeNames = ['WelcomeScreen', 'PrivacyDisclosureScreen', 'tabView'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };

const stack = StackRouter({});
const router = { ...stack, ...returningRouter(stack as never) } as typeof stack;

it.each<[string, NavigationAction, string, object]>([
  [
    'to a screen on the stack, with the new parameters beside its own',
    CommonActions.navigate('WelcomeScreen', { b: 2 }),
    'WelcomeScreen',
    { a: 1, b: 2 },
  ],
  [
    'with the new parameters alone',
    CommonActions.navigate('WelcomeScreen', { b: 2 }, { merge: false }),
    'WelcomeScreen',
    { b: 2 },
  ],
  [
    'to a tab inside the tab view',
    CommonActions.navigate('AppointmentsScreen', { b: 2 }),
    'tabView',
    { screen: 'AppointmentsScreen', params: { b: 2 } },
  ],
  [
    'to the tab view, not to the tab that was last asked for',
    CommonActions.navigate('tabView', { data: null }),
    'tabView',
    { screen: undefined, data: null },
  ],
])('returns %s', (_, action, name, params) => {
  const routes = [
    { key: 'w', name: 'WelcomeScreen', params: { a: 1 } },
    { key: 't', name: 'tabView', params: { screen: 'ServiceListScreen' } },
    { key: 'p', name: 'PrivacyDisclosureScreen' },
  ];
  const state = { ...router.getInitialState(options), routes, index: 2 };
  const { routes: left } = router.getStateForAction(state, action as never, options) as typeof state;
  const shown = left.at(-1);
  expect([shown?.name, shown?.params]).toEqual([name, params]);
});

it('leads on and back once, however often it is tapped', () => {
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

it.each<[string, NavigationAction, string[]]>([
  ['closes', CommonActions.goBack(), ['WelcomeScreen', 'tabView']],
  ['gives way to the next one', StackActions.replace('WelcomeScreen'), ['WelcomeScreen', 'WelcomeScreen', 'tabView']],
  [
    'goes on',
    StackActions.push('WelcomeScreen'),
    ['WelcomeScreen', 'PrivacyDisclosureScreen', 'tabView', 'WelcomeScreen'],
  ],
])('a covered screen %s, and what lies over it stays', (_, action, left) => {
  const names = ['WelcomeScreen', 'PrivacyDisclosureScreen', 'tabView'];
  const state = { ...router.getInitialState(options), routes: names.map((name) => ({ key: name, name })), index: 2 };
  const sent = { ...action, source: 'PrivacyDisclosureScreen' };
  const { routes, index } = router.getStateForAction(state, sent as never, options) as typeof state;
  expect([routes.map(({ name }) => name), index]).toEqual([left, left.length - 1]);
});

it.each<[string, string, string[]]>([
  ['a screen beneath a call opens anew', 'WelcomeScreen', ['tabView', 'WelcomeScreen', 'VideoCall', 'WelcomeScreen']],
  ['the way to the tabs ends it', 'tabView', ['tabView']],
])('%s', (_, name, left) => {
  const names = ['tabView', 'WelcomeScreen', 'VideoCall'];
  const state = { ...router.getInitialState(options), routes: names.map((name) => ({ key: name, name })), index: 2 };
  const { routes } = router.getStateForAction(state, CommonActions.navigate(name) as never, options) as typeof state;
  expect(routes.map((route) => route.name)).toEqual(left);
});

it('stays the same stack after a reset, so that the browser goes back to nothing that has ended', () => {
  const state = router.getInitialState(options);
  const action = CommonActions.reset({ routes: [{ name: 'tabView' }] });
  const next = router.getStateForAction(state, action as never, options) as typeof state;
  expect([next.key, next.routes.map(({ name }) => name)]).toEqual([state.key, ['tabView']]);
});
