/*
 * Checks that the care team screen goes back once when the member's last provider disappears, and
 * stays when there was none to begin with. Each case renders the screen on a test store, then
 * replaces the connections twice through CONNECTIONS_FETCHED and counts the goBack calls.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { Provider } from 'react-redux';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { CONNECTIONS_FETCHED } from '../../store/connections/actionTypes';
import type { Connection } from '../../store/connections/types';
import { testStore } from '../../store/testing';
import { type CareTeamParams, MyCareTeamScreen } from './MyCareTeamScreen';

const maya = makeConnection({ connectionId: 'maya', type: 'PRACTITIONER' });
const jonah = makeConnection({ connectionId: 'jonah', type: 'PATIENT' });

// First case: a PRACTITIONER leaves and a PATIENT remains, so one call. Second: no provider at any
// time, so none.
test.each([
  { first: [maya, jonah], next: [jonah], goesBack: 1 },
  { first: [jonah], next: [], goesBack: 0 },
])('the care team closes when its last provider goes: $goesBack times', async ({ first, next, goesBack }) => {
  const { store } = testStore({ state: { connections: { activeConnections: first } } });
  const goBack = jest.fn();
  // isFocused has to be true here, since the screen leaves only while in focus.
  const navigation = { goBack, isFocused: () => true, addListener: () => () => {} } as unknown;
  const route = { key: 'team', name: Screens.MY_CARE_TEAM_SCREEN, params: { careTeam: [] } };
  await render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <MyCareTeamScreen route={route} navigation={navigation as ScreenProps<CareTeamParams>['navigation']} />
      </NavigationContext>
    </Provider>,
  );
  const reload = (activeConnections: Connection[]) =>
    act(() =>
      store.dispatch({
        type: CONNECTIONS_FETCHED,
        payload: { activeConnections, pastConnections: [], requestedConnections: [], userId: 'alex' },
      }),
    );
  await reload(next);
  // The copy is a new array with the same content: another load must not close the screen again.
  await reload([...next]);
  expect(goBack).toHaveBeenCalledTimes(goesBack);
});
