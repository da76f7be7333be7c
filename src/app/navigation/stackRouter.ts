import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { Screens } from '../../services/Screens';
import { tabScreens } from './registry';

interface NavigatePayload {
  name: string;
  params?: object;
}

const tabNames = tabScreens.map(({ name }) => name);

/**
 * What `navigate` means in the stacks: a screen that is on the stack already is returned to and gets the new parameters
 * beside its own, and a tab is found inside the tab view.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const { name, params } = action.payload as NavigatePayload;
      const isTab = tabNames.includes(name) && !state.routeNames.includes(name);
      const target = isTab ? { name: Screens.TAB_VIEW, params: { screen: name, params } } : { name, params };
      const payload = { ...target, pop: true, merge: true };
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  };
}
