import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { Screens } from '../../services/Screens';
import { tabScreens } from './registry';

interface NavigatePayload {
  name: string;
  params?: object;
  merge?: boolean;
}

const tabNames = tabScreens.map(({ name }) => name);

/**
 * What `navigate` means in the stacks: a screen that is on the stack already is returned to and gets the new parameters
 * beside its own, unless `merge` is off, and a tab is found inside the tab view. A second tap on what leads on or back does nothing.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (isSecondTap(state, action)) return state;
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const { name, params, merge = true } = action.payload as NavigatePayload;
      const isTab = tabNames.includes(name) && !state.routeNames.includes(name);
      const target = isTab ? { name: Screens.TAB_VIEW, params: { screen: name, params } } : { name, params };
      // Merged in once more, the tab that was last asked for would open again.
      if (name === Screens.TAB_VIEW && params) target.params = { screen: undefined, ...params };
      const payload = { ...target, pop: true, merge };
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  };
}

/** The screen that was tapped has been covered or left by the first tap. */
function isSecondTap({ routes, index }: NavigationState, { type, source }: NavigationAction): boolean {
  const shown = routes[index];
  return (type === 'PUSH' || type === 'GO_BACK') && !!source && !!shown && !holds(shown, source);
}

type Route = { key?: string; state?: NavigationState | PartialState<NavigationState> };

const holds = ({ key, state }: Route, screen: string): boolean =>
  key === screen || !!state?.routes.some((route) => holds(route, screen));
