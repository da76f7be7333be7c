import { CommonActions, StackActions } from '@react-navigation/native';
import type { AppParams, Navigation } from '../../services/routing';
import { type RouteName, Screens } from '../../services/Screens';

type Open = { navigation: Navigation; route: { key: string } };

/** Puts a screen in the place of this one, also while others lie over it. */
export function giveWayTo<Name extends keyof AppParams>(
  { navigation, route }: Open,
  name: Name,
  params?: AppParams[Name],
) {
  navigation.dispatch((state) => ({ ...StackActions.replace(name, params), source: route.key, target: state.key }));
}

/** Takes this screen away, wherever it lies. */
export function vanish({ navigation, route }: Open) {
  navigation.dispatch((state) =>
    state.routes.length > 1
      ? { ...StackActions.pop(), source: route.key, target: state.key }
      : CommonActions.reset({ index: 0, routes: [{ name: Screens.TAB_VIEW }] }),
  );
}

/**
 * Ends the rating of a session, with all of its screens: no way back leads to a second feedback. Then shows `next`, or
 * what lies beneath.
 */
export function leaveRating(navigation: Navigation, next?: { name: RouteName; params?: object }) {
  navigation.dispatch((state) => {
    const rating = state.routes.findLastIndex(({ name }) => name === Screens.COMPLETED_SESSION);
    const beneath = state.routes.slice(0, rating < 0 ? -1 : rating);
    const routes = next ? [...beneath, next] : beneath.length > 0 ? beneath : [{ name: Screens.TAB_VIEW }];
    return CommonActions.reset({ ...state, index: routes.length - 1, routes } as Parameters<
      typeof CommonActions.reset
    >[0]);
  });
}
