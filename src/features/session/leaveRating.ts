import { CommonActions, type NavigationState } from '@react-navigation/native';
import { goHome, leave } from '../../flows/places';
import type { Navigation, ScreenProps } from '../../services/routing';
import { type RouteName, Screens } from '../../services/Screens';

const RATING: string[] = [
  Screens.COMPLETED_SESSION,
  Screens.PRIVATE_FEEDBACK_SCREEN,
  Screens.PUBLIC_FEEDBACK_SCREEN,
  Screens.SEND_FEEDBACK_SCREEN,
];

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
      ({ name }, place) => name === Screens.COMPLETED_SESSION || !RATING.includes(open[place - 1]?.name ?? ''),
    );
    const beneath = open.slice(0, Math.max(first, 0));
    const routes = next ? [...beneath, next] : beneath.length > 0 ? beneath : [{ name: Screens.TAB_VIEW }];
    return CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState);
  });
}

/** After all that follows a session: home, or back to the rating of another one that this session came between. */
export function endSession(navigation: Navigation) {
  if (navigation.getState().routes.some(({ name }) => name === Screens.COMPLETED_SESSION)) leave(navigation);
  else goHome(navigation);
}
