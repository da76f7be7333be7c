import type { EligibleProvider, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { bookingParams } from '../../flows/booking';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { getUTCTimeStringFromSchedule, type SelectedSchedule } from '../../services/selectedSchedule';
import { connectProfile } from '../../store/profile/connector';
import type { ProfileUpdate } from '../../store/profile/types';

/** What a member has chosen to book, and the profile that the intake form has filled in for it. */
export interface IntakeParams {
  updateProfileRequest?: Pick<ProfileUpdate, 'profile' | 'file'> | null;
  selectedProvider?: Partial<EligibleProvider> | null;
  selectedService?: Partial<ServiceOffering> | null;
  selectedSchedule?: SelectedSchedule | null;
  /** The member will be in a state where the provider may work. */
  stateConsent?: boolean;
}

const useProfile = connectProfile(({ profile }) => ({ patient: profile.patient }));

/** The end of the intake form: saves the profile and leads on to the booking. */
export function useIntake(params: IntakeParams | undefined, navigation: Navigation) {
  const { patient, fetchProfile } = useProfile();
  const [isSaving, setIsSaving] = useState(false);
  const { updateProfileRequest, selectedProvider, selectedService, selectedSchedule, stateConsent } = params ?? {};

  const book = () => {
    const isBoundToStates =
      selectedService?.stateUsageInAppointment &&
      selectedProvider?.stateLimited &&
      selectedService.operatingStates?.length;
    if (isBoundToStates && !stateConsent)
      return navigation.push(Screens.REQUEST_APPT_STATE_CONSENT_SCREEN, {
        ...params,
        stateConsent: false,
        selectedService,
        selectedProvider,
        selectedSchedule,
        returnScreenName: 'EXCLUSION_CRITERIA_SCREEN',
      });
    const booking = bookingParams(patient, {
      provider: selectedProvider,
      serviceId: selectedService?.id,
      startTime: getUTCTimeStringFromSchedule(selectedSchedule),
      returnScreenName: 'APPOINTMENTS_SCREEN',
    });
    navigation.reset({ routes: [{ name: Screens.BOOK_APPOINTMENT_WEBVIEW_SCREEN, params: booking }] });
  };

  const save = async () => {
    if (!updateProfileRequest) return;
    setIsSaving(true);
    const saved = await ask(() => ProfileService.updateProfile(updateProfileRequest));
    setIsSaving(false);
    if (!saved) return;
    AlertUtil.showSuccessMessage('Profile updated successfully');
    fetchProfile();
    book();
  };

  return { isSaving, save };
}
