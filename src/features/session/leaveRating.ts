import { CommonActions, type NavigationState } from '@react-navigation/native';
import { goHome, leave } from '../../flows/places';
import type { Navigation, ScreenProps } from '../../services/routing';
import { isRating, type RouteName, Screens } from '../../services/Screens';

/**
 * Ends the rating of a session, with all of its screens: no way back leads to a second feedback. Then shows `next`, or
 * what lies beneath.
 */
export function leaveRating(
  { route, navigation }: Pick<ScreenProps<unknown>, 'route' | 'navigation'>,
  next?: { name: RouteName; params?: object },
) {
  navigation.dispatch((state) => {
    const open = state.routes.slice(0, state.routes.findIndex(({ key }) => key === route.key) + 1);
    // Another session may lie beneath, half rated.
    const first = open.findLastIndex(
      ({ name }, place) => name === Screens.COMPLETED_SESSION || !isRating(open[place - 1]?.name ?? ''),
    );
    const beneath = open.slice(0, Math.max(first, 0));
    const routes = next ? [...beneath, next] : beneath.length > 0 ? beneath : [{ name: Screens.TAB_VIEW }];
    return CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState);
  });
}

/** What leads to a session, and keeps nothing that would be lost. */
const WAY: string[] = [
  Screens.TAB_VIEW,
  Screens.APPOINTMENT_SUBMITTED,
  Screens.LIVE_CHAT_WINDOW_SCREEN,
  Screens.NEW_APPT_DETAILS_SCREEN,
];

/** Whether the session has come between something else: a form or the rating of another one may lie beneath, half done. */
export const hasComeBetween = (navigation: Navigation) =>
  navigation
    .getState()
    .routes.slice(0, -1)
    .some(({ name }) => !WAY.includes(name));

/** After all that follows a session: home, or back to what it has come between. */
export function endSession(navigation: Navigation) {
  if (hasComeBetween(navigation)) leave(navigation);
  else goHome(navigation);
}
