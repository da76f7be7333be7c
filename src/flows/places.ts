import { CommonActions, StackActions } from '@react-navigation/native';
import type { AppParams, Navigation } from '../services/routing';
import { type RouteName, Screens } from '../services/Screens';

type Open = { navigation: Navigation; route: { key: string } };

/** One screen back; to the tabs from a screen that stands alone, as after a tapped notification. */
export function leave(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.replace(Screens.TAB_VIEW);
}

/** To the tabs, with no way back. */
export const goHome = (navigation: Navigation) => navigation.reset({ routes: [{ name: Screens.TAB_VIEW }] });

/** Puts a screen in the place of this one, also while others lie over it. */
export function giveWayTo<Name extends keyof AppParams>(
  { navigation, route }: Open,
  name: Name,
  params?: AppParams[Name],
) {
  navigation.dispatch((state) => ({ ...StackActions.replace(name, params), source: route.key, target: state.key }));
}

/** Takes this screen away, wherever it lies. The member may have left it by then: nothing else goes in its place. */
export function vanish({ navigation, route }: Open) {
  const { key: target, routes } = navigation.getState();
  if (!routes.some(({ key }) => key === route.key)) return;
  navigation.dispatch(
    routes.length > 1
      ? { ...StackActions.pop(), source: route.key, target }
      : CommonActions.reset({ index: 0, routes: [{ name: Screens.TAB_VIEW }] }),
  );
}

/** Takes this screen away, and whatever lies over it. */
export function vanishWithAllAbove({ navigation, route }: Open) {
  const { key: target, routes } = navigation.getState();
  const place = routes.findIndex(({ key }) => key === route.key);
  if (place > 0) navigation.dispatch({ ...StackActions.pop(routes.length - place), source: undefined, target });
}

/**
 * Opens a screen right above the tabs: what led to it is done, and no way leads back there. The tab view that is open
 * stays the same one.
 */
export function openAboveTabs(
  navigation: Navigation,
  target: { name: RouteName; params?: object },
  tab?: RouteName,
  /** Of the screen that asks: what the member has opened above it stays. */
  from?: string,
) {
  const state = navigation.getState();
  const place = from ? state.routes.findIndex(({ key }) => key === from) : state.index;
  if (place < 0) return; // the member has left it
  const open = state.routes.find(({ name }) => name === Screens.TAB_VIEW);
  const tabs = { ...(open ?? { name: Screens.TAB_VIEW }), ...(tab && { params: { screen: tab } }) };
  const routes = [tabs, target, ...state.routes.slice(place + 1)];
  navigation.dispatch(
    CommonActions.reset({ ...state, index: routes.length - 1, routes } as Parameters<typeof CommonActions.reset>[0]),
  );
}
