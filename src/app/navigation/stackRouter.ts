import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { isCall, Screens } from '../../services/Screens';
import { tabScreens } from './registry';

interface NavigatePayload {
  name: string;
  params?: object;
  merge?: boolean;
}

const tabNames = tabScreens.map(({ name }) => name);

/**
 * What `navigate` means in the stacks: a screen that is on the stack already is returned to and gets the new parameters
 * beside its own, unless `merge` is off, and a tab is found inside the tab view. One that lies beneath a call opens anew:
 * only the way to the tabs ends a call.
 *
 * A screen that another one covers closes or replaces itself where it lies: what lies over it stays. A second tap on
 * what leads on or back does nothing.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (isOfScreen(action)) {
        const place = state.routes.findLastIndex((route) => holds(route, action.source));
        const isGone = place === -1;
        const above = state.routes[place + 1];
        if (isGone || (action.type === 'PUSH' && above?.name === nameIn(action))) return state;
        if (action.type !== 'PUSH' && above) {
          const own = { ...action, target: state.key, source: state.routes[place]?.key };
          return original.getStateForAction(state, own, options) ?? state;
        }
      }
      if (action.type === 'RESET') {
        const next = original.getStateForAction(state, action, options);
        // The browser's history knows the stack by its key, and drops what the reset has ended.
        return next && { ...original.getRehydratedState(next, options), key: state.key };
      }
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const { name, params, merge = true } = action.payload as NavigatePayload;
      const isTab = tabNames.includes(name) && !state.routeNames.includes(name);
      const target = isTab ? { name: Screens.TAB_VIEW, params: { screen: name, params } } : { name, params };
      // Merged in once more, the tab that was last asked for would open again.
      if (name === Screens.TAB_VIEW && params) target.params = { screen: undefined, ...params };
      const above = state.routes.slice(state.routes.findLastIndex((route) => route.name === target.name) + 1);
      const endsCall = target.name !== Screens.TAB_VIEW && above.some((route) => isCall(route.name));
      const payload = { ...target, pop: !endsCall, merge };
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  };
}

const isOfScreen = <Action extends NavigationAction>(action: Action): action is Action & { source: string } =>
  !!action.source && ['PUSH', 'GO_BACK', 'POP', 'REPLACE'].includes(action.type);

const nameIn = ({ payload }: NavigationAction) => (payload as NavigatePayload | undefined)?.name;

type Route = { key?: string; state?: NavigationState | PartialState<NavigationState> };

const holds = ({ key, state }: Route, screen: string): boolean =>
  key === screen || !!state?.routes.some((route) => holds(route, screen));
