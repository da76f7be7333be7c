import type { Body } from 'ov-mobile-shared/src/api/contract';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { timeZoneName } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { ask, quietly } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import { connectAuth, useMember } from '../../../store/auth/connector';

const useAuth = connectAuth(() => ({}));

type OnboardingProfile = Body<'PATIENT_ON_BOARDING'>['profile'];

/**
 * The last step of the onboarding: `onboard` tells the back end what the member has chosen, and `onDone` goes on once
 * that was taken. Until then the member is told what went wrong and can try again. While it runs, nothing on the screen
 * may be pressed: nobody is onboarded twice.
 */
export function useOnboarding(onDone: (profile: OnboardingProfile) => void) {
  const { userId, nickname: nickName } = useMember();
  const { onUserOnboarded } = useAuth();
  const [isOnboarding, setIsOnboarding] = useState(false);

  const onboard = async (profile: OnboardingProfile) => {
    if (isOnboarding) return;
    setIsOnboarding(true);
    if (await ask(() => ProfileService.patientOnBoarding({ profile }))) {
      if (userId) onUserOnboarded({ userId, nickName });
      // Providers' times are shown by it. What fails here is made up for by the next start.
      void ask(() => ProfileService.saveMemberTimeZone({ timezoneId: timeZoneName() }), quietly);
      AlertUtil.showSuccessMessage('Patient onboarded successfully');
      onDone(profile);
    }
    setIsOnboarding(false);
  };

  return { isOnboarding, onboard };
}
