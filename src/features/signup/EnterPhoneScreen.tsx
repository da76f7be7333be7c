import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { useEffect, useState } from 'react';
import { goHome } from '../../flows/places';
import { PHONE_REGEX } from '../../services/constants/patterns';
import type { ScreenProps } from '../../services/routing';
import { connectAuth } from '../../store/auth/connector';
import { SignupPage } from './parts/SignupPage';
import { useOnboarding } from './parts/useOnboarding';

const useProfile = connectAuth(({ profile }) => ({ isProfileLoading: profile.isLoading }));

/** The last question of the onboarding. */
export function EnterPhoneScreen({ navigation }: ScreenProps) {
  const { isProfileLoading, fetchProfile } = useProfile();
  const { isOnboarding, onboard } = useOnboarding(() => goHome(navigation));
  const [phoneNumber, setPhoneNumber] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);

  useEffect(() => {
    fetchProfile();
  }, [fetchProfile]);

  const check = (text: string) => setHasError(!PHONE_REGEX.test(text.trim()));

  return (
    <SignupPage
      isLoading={isOnboarding && !isProfileLoading}
      picture="new-Welcome-icon"
      title={'Welcome back!\nLet’s keep in touch.'}
      text="Providing your number allows us to text you. We can then send nudges, reminders, and other info to keep you on track."
      footer={
        <>
          <FloatingInputField
            labelText="Phone Number"
            labelErrorText="Incorrect Phone Number"
            keyboardType="phone-pad"
            returnKeyType="next"
            editable={!isOnboarding}
            value={phoneNumber}
            hasError={hasError}
            changeText={(text) => {
              setPhoneNumber(text);
              check(text);
            }}
            clearText={() => {
              setPhoneNumber('');
              setHasError(null);
            }}
            blur={() => check(phoneNumber)}
          />
          <PrimaryButton
            text="Continue"
            disabled={hasError !== false || isOnboarding}
            onPress={() => onboard({ providerId: null, phoneNumber: phoneNumber.trim() })}
          />
          <TextLink text="Skip for now" disabled={isOnboarding} onPress={() => onboard({ providerId: null })} />
        </>
      }
    />
  );
}
