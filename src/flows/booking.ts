import { useNavigation } from '@react-navigation/native';
import type { Id, Iso } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { SOMETHING_WENT_WRONG } from '../services/ask';
import type { Navigation } from '../services/routing';
import { type ScreenKey, Screens } from '../services/Screens';
import { connectProfile } from '../store/profile/connector';
import type { Patient } from '../store/profile/types';

/** What is known already. The booking page asks for the rest. */
export interface BookingOptions {
  provider?: { connectionId?: Id | null; userId?: Id | null } | null;
  serviceId?: Id | null;
  startTime?: Iso | null;
  /** A request that is to be confirmed or changed. Without it, a new appointment is booked. */
  appointmentId?: Id;
  /** Where closing the page leads; back without it. */
  returnScreenName?: ScreenKey;
}

/** What the booking page is opened with. */
export interface BookingWebViewParams {
  memberId?: Id | null;
  currentState?: string | null;
  /** Without one the member chooses first. */
  selectedProvider?: Id | null;
  selectedServiceId?: Id | null;
  startTime?: Iso | null;
  appointmentId?: Id | null;
  returnScreenName?: ScreenKey;
}

const usePatient = connectProfile(({ profile }) => ({ patient: profile.patient }));

/**
 * Begins a booking for members who may book; those who are barred from it get a notice in its place.
 *
 *     const beginBooking = useBeginBooking();
 *     beginBooking(() => navigation.push(Screens.REQUEST_APPT_SELECT_SERVICE_SCREEN, { selectedProvider }));
 */
export function useBeginBooking() {
  const navigation = useNavigation<Navigation>();
  const { patient, fetchProfile } = usePatient();
  return (begin: (patient: Patient) => void, isNew = true) => {
    if (!patient) {
      AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG);
      fetchProfile();
    } else if (patient.isPatientProhibitive && isNew) navigation.push(Screens.PATIENT_PROHIBITIVE_SCREEN);
    else begin(patient);
  };
}

/**
 * The one way to the booking page.
 *
 *     const openBooking = useOpenBooking();
 *     openBooking({ provider: connection });
 */
export function useOpenBooking() {
  const navigation = useNavigation<Navigation>();
  const beginBooking = useBeginBooking();
  return (options: BookingOptions = {}) =>
    beginBooking(
      (patient) => navigation.push(Screens.BOOK_APPOINTMENT_WEBVIEW_SCREEN, bookingParams(patient, options)),
      !options.appointmentId,
    );
}

export function bookingParams(patient: Patient | null, options: BookingOptions = {}): BookingWebViewParams {
  const { provider, serviceId, startTime, appointmentId, returnScreenName } = options;
  return {
    memberId: patient?.connectionId || patient?.userId,
    currentState: patient?.state ?? null,
    selectedProvider: provider?.connectionId || provider?.userId || null,
    selectedServiceId: serviceId ?? null,
    startTime,
    appointmentId,
    returnScreenName,
  };
}
