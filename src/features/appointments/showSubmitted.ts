import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { AppointmentSubmittedParams } from './AppointmentSubmitted';

/** Tells that it worked: on a page, or in a line where the member has gone elsewhere meanwhile. */
export function showSubmitted(navigation: Navigation, params: AppointmentSubmittedParams) {
  if (navigation.isFocused()) navigation.navigate(Screens.APPOINTMENT_SUBMITTED, params);
  else AlertUtil.showSuccessMessage(params.isRequest ? 'Appointment request sent' : 'You are booked!');
}
