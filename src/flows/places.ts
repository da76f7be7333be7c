import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { Navigation } from '../services/routing';
import { type RouteName, Screens } from '../services/Screens';

/** One screen back; to the tabs from a screen that stands alone, as after a tapped notification. */
export function leave(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.replace(Screens.TAB_VIEW);
}

/** To the tabs, with no way back. */
export const goHome = (navigation: Navigation) => navigation.reset({ routes: [{ name: Screens.TAB_VIEW }] });

/**
 * Opens a screen right above the tabs: what led to it is done, and no way leads back there. The tab view that is open
 * stays the same one.
 */
export const openAboveTabs = (navigation: Navigation, target: { name: RouteName; params?: object }, tab?: RouteName) =>
  navigation.dispatch((state) => {
    const open = state.routes.find(({ name }) => name === Screens.TAB_VIEW);
    const tabs = { ...(open ?? { name: Screens.TAB_VIEW }), ...(tab && { params: { screen: tab } }) };
    return CommonActions.reset({ ...state, index: 1, routes: [tabs, target] } as NavigationState);
  });
