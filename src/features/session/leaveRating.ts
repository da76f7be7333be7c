import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '../../services/routing';
import { type RouteName, Screens } from '../../services/Screens';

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
