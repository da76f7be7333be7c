import { CommonActions, type NavigationAction, StackActions, StackRouter } from '@react-navigation/native';
import { appScreens } from './registry';
import { stackRouter } from './stackRouter';

const options = {
  routeNames: [...appScreens.map(({ name }) => name), 'tabView'],
  routeParamList: {},
  routeGetIdList: { ...Object.fromEntries(appScreens.map(({ name, getId }) => [name, getId])), tabView: () => 'tabs' },
};
const original = StackRouter({});
const router = { ...original, ...stackRouter(original as never) } as typeof original;

type Open = string | { name: string; params?: object };

/** What is open after an action; a screen with parameters comes with them. `source` is the name of the one that asks. */
function after(open: Open[], action: NavigationAction, source?: string) {
  const routes = open
    .map((one) => (typeof one === 'string' ? { name: one } : one))
    .map((one: Exclude<Open, string>) => ({ key: one.name, ...one }));
  const state = { ...router.getInitialState(options), routes, index: routes.length - 1 };
  const next = router.getStateForAction(state, { ...action, source } as never, options) as typeof state;
  expect([next.key, next.index]).toEqual([state.key, next.routes.length - 1]);
  return next.routes.map(({ name, params }) => (params ? { name, params } : name));
}

const { navigate, goBack, reset } = CommonActions;
const chat = (connectionId: string, more?: object) => ({
  name: 'LiveChatWindow',
  params: { connection: { connectionId }, ...more },
});
const comment = (text: string) => ({ name: 'PrivateFeedbackScreen', params: { text } });

test.each<[string, Open[], NavigationAction, Open[]]>([
  [
    'a half-filled page for another matter anew',
    ['tabView', comment('Maya'), 'Support'],
    navigate('PrivateFeedbackScreen', { text: 'Jonah' }),
    ['tabView', comment('Maya'), 'Support', comment('Jonah')],
  ],
  [
    'also above itself',
    ['tabView', comment('Maya')],
    navigate('PrivateFeedbackScreen', { text: 'Jonah' }),
    ['tabView', comment('Maya'), comment('Jonah')],
  ],
  [
    'an earlier step again, if that is wanted',
    ['tabView', comment('Maya'), 'Support'],
    navigate('PrivateFeedbackScreen', { more: 1 }, { pop: true }),
    ['tabView', { name: 'PrivateFeedbackScreen', params: { text: 'Maya', more: 1 } }],
  ],
  [
    'the open chat with the same person',
    ['tabView', chat('maya', { fromNotification: true }), 'ProviderDetailScreen'],
    navigate('LiveChatWindow', { connection: { connectionId: 'maya' } }),
    ['tabView', chat('maya', { fromNotification: true })],
  ],
  [
    'that chat once more where something is to stay open above it',
    ['tabView', chat('maya'), 'Support'],
    navigate('LiveChatWindow', { connection: { connectionId: 'maya' } }, { pop: false }),
    ['tabView', chat('maya'), 'Support', chat('maya')],
  ],
  [
    'that chat once more above a call',
    ['tabView', chat('maya'), 'VideoCall'],
    navigate('LiveChatWindow', { connection: { connectionId: 'maya' } }),
    ['tabView', chat('maya'), 'VideoCall', chat('maya')],
  ],
  [
    'a tab inside the tab view, which ends a call',
    ['tabView', 'VideoCall'],
    navigate('AppointmentsScreen', { segment: 'past' }),
    [{ name: 'tabView', params: { screen: 'AppointmentsScreen', params: { segment: 'past' } } }],
  ],
  [
    'the call from which another matter had led away, not the tabs',
    ['tabView', 'VideoCall', 'NewApptDetailsScreen', 'AppointmentSubmitted'],
    navigate('AppointmentsScreen'),
    ['tabView', 'VideoCall'],
  ],
  [
    'the half-done rating of a session, also after a reset',
    ['tabView', 'CompletedSessionScreen', comment('Maya'), 'BookAppointmentWebViewScreen'],
    reset({ routes: [{ name: 'tabView' }, { name: 'AppointmentSubmitted' }] }),
    ['tabView', 'CompletedSessionScreen', comment('Maya'), 'AppointmentSubmitted'],
  ],
  [
    'nothing of a rating that is over',
    ['tabView', 'CompletedSessionScreen', comment('Maya')],
    reset({ routes: [{ name: 'tabView' }] }),
    ['tabView'],
  ],
  [
    'the tab view, not the tab that was last asked for',
    [{ name: 'tabView', params: { screen: 'AppointmentsScreen' } }, 'Support'],
    navigate('tabView', { data: null }),
    [{ name: 'tabView', params: { screen: undefined, data: null } }],
  ],
])('shows %s', (_, open, action, left) => {
  expect(after(open, action)).toEqual(left);
});

const open = ['tabView', 'MyWalletScreen', 'Support', 'VideoCall'];

test.each<[string, NavigationAction, Open[]]>([
  ['closes', goBack(), ['tabView', 'MyWalletScreen', 'VideoCall']],
  [
    'gives way to the next one',
    StackActions.replace('AboutScreen'),
    ['tabView', 'MyWalletScreen', 'AboutScreen', 'VideoCall'],
  ],
  ['goes back to the tabs', navigate('tabView'), ['tabView', 'VideoCall']],
  ['begins anew', reset({ routes: [{ name: 'AboutScreen' }] }), ['AboutScreen', 'VideoCall']],
  ['opens nothing', navigate('AboutScreen'), open],
  ['pushes nothing', StackActions.push('AboutScreen'), open],
])('a covered screen %s, and what lies over it stays', (_, action, left) => {
  expect(after(open, action, 'Support')).toEqual(left);
});

test('a screen that has gone does nothing more', () => {
  for (const action of [goBack(), navigate('AboutScreen'), reset({ routes: [{ name: 'AboutScreen' }] })])
    expect(after(open, action, 'SettingsScreen')).toEqual(open);
});

test('a tab leads on, but not when it is covered', () => {
  const lead = (...stack: Open[]) => after(stack, navigate('AboutScreen'), 'ServiceListScreen-1');
  expect(lead('tabView')).toEqual(['tabView', 'AboutScreen']);
  expect(lead('tabView', 'Support')).toEqual(['tabView', 'Support']);
});
