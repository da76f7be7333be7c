import { CommonActions } from '@react-navigation/native';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { Navigation } from '../../services/routing';
import { type RouteName, Screens } from '../../services/Screens';
import type { AppointmentSubmittedParams } from './AppointmentSubmitted';

/** One screen back; to the tabs from a screen that stands alone, as after a tapped notification. */
export function leave(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.replace(Screens.TAB_VIEW);
}

/** Tells that it worked: on a page, or in a line where the member has gone elsewhere meanwhile. */
export function showSubmitted(navigation: Navigation, params: AppointmentSubmittedParams) {
  if (navigation.isFocused()) navigation.navigate(Screens.APPOINTMENT_SUBMITTED, params);
  else AlertUtil.showSuccessMessage(params.isRequest ? 'Appointment request sent' : 'You are booked!');
}

/**
 * Opens a screen right above the tabs: what led to it is done, and no way leads back there. The tab view that is open
 * stays the same one.
 */
export function openAboveTabs(navigation: Navigation, target: { name: RouteName; params?: object }, tab?: RouteName) {
  navigation.dispatch((state) => {
    const open = state.routes.find(({ name }) => name === Screens.TAB_VIEW);
    const tabs = { ...(open ?? { name: Screens.TAB_VIEW }), ...(tab && { params: { screen: tab } }) };
    return CommonActions.reset({ ...state, index: 1, routes: [tabs, target] } as Parameters<
      typeof CommonActions.reset
    >[0]);
  });
}
