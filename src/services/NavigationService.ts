import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { type RouteName, Screens } from './Screens';

/** The routes of the top-level navigator. */
export type SwitchRoute = 'AuthLoading' | 'NoInternetIntro' | 'App' | 'SigningOut' | 'Auth';

/** What is asked of the navigator container. */
export interface TopNavigator {
  isReady(): boolean;
  dispatch(action: NavigationAction): void;
  getRootState(): NavigationState | undefined;
}

export interface CurrentRoute {
  routeName: RouteName | SwitchRoute;
  key?: string;
  params?: object;
}

type AnyState = NavigationState | PartialState<NavigationState>;

/** Navigation for code outside of the screens. Until the navigators stand, nothing navigates and no route shows. */
export const NavigationService = {
  _navigator: undefined as TopNavigator | undefined,
  navigationOptions: { forAssignment: false } as Record<string, unknown>,

  setTopNavigator(navigator: TopNavigator | null) {
    NavigationService._navigator = navigator ?? undefined;
  },

  navigateTo(routeName: RouteName | SwitchRoute, params?: object, options?: { pop: boolean }) {
    if (NavigationService._navigator?.isReady())
      NavigationService._navigator.dispatch(CommonActions.navigate(routeName, params, options));
  },

  /** Closes nothing for it: what lies on the stack may be a running session or a half-filled form. */
  openOnTop(routeName: RouteName, params?: object) {
    NavigationService.navigateTo(routeName, params, { pop: false });
  },

  modifyNavigationOptions(key: string, value: unknown) {
    NavigationService.navigationOptions[key] = value;
  },

  getNavigationOption(key: string) {
    return NavigationService.navigationOptions[key];
  },

  /** Whether one of the top-level routes shows. */
  isShowing(route: SwitchRoute): boolean {
    const state = rootState();
    return state?.routes[state.index ?? 0]?.name === route;
  },

  /** Whether the tabs show, with nothing over them. */
  isShowingTabs(): boolean {
    const app = rootState()?.routes.find(({ name }) => name === 'App')?.state;
    return NavigationService.isShowing('App') && app?.routes[app.index ?? 0]?.name === Screens.TAB_VIEW;
  },

  /** The screen that shows, with its parameters. */
  getCurrentRouteParams(state: AnyState | undefined = rootState()): CurrentRoute | undefined {
    const route = state?.routes[state.index ?? 0];
    if (!route) return undefined;
    if (route.state?.routes.length) return NavigationService.getCurrentRouteParams(route.state);
    return { routeName: route.name as CurrentRoute['routeName'], key: route.key, params: route.params };
  },

  getActiveRouteName(state: AnyState | undefined) {
    return state && NavigationService.getCurrentRouteParams(state)?.routeName;
  },
};

function rootState() {
  return NavigationService._navigator?.getRootState();
}
