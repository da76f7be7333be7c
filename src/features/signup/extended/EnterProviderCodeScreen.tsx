import type { ProviderSummary } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Provider_Code_Input_Error, Provider_Code_Input_Label } from 'ov-mobile-shared/src/constants/formLabels';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';
import { useOnboarding } from '../parts/useOnboarding';
import { Backdrop } from './Backdrop';
import type { OnboardingParams } from './params';

const CODE_LENGTH = 6;

/** For members who see a provider already: with the provider's code the two are connected. */
export function EnterProviderCodeScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  const { isOnboarding, onboard } = useOnboarding(() => navigation.push(Screens.SIGNUP_NOTIFICATION_SCREEN));
  const [code, setCode] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);
  const [isSearching, setIsSearching] = useState(false);
  /** It counts for the code that it was found with, and for no other. */
  const [found, setFound] = useState<{ code: string; provider: ProviderSummary }>();
  const provider = found?.provider;
  const isFound = found?.code === code;

  const type = (text: string) => {
    setCode(text.trim());
    setHasError(null);
  };

  const search = async () => {
    setIsSearching(true);
    const provider = await ask(
      () => ProfileService.searchProviderByCode(code),
      ({ kind, message }) => {
        AlertUtil.showErrorMessage(message);
        if (kind === 'refused') setHasError(true);
      },
    );
    setIsSearching(false);
    if (provider) setFound({ code, provider });
  };

  const check = () => {
    if (isSearching || isOnboarding || isFound) return;
    setFound(undefined);
    if (code.length === CODE_LENGTH) return search();
    AlertUtil.showErrorMessage(`Code must be ${CODE_LENGTH} characters long`);
    setHasError(true);
  };

  const finish = () =>
    onboard({ providerId: provider?.userId ?? null, profileImage: route.params?.profileImage ?? null });

  const goOn = () => {
    Keyboard.dismiss();
    if (isFound) finish();
    else check();
  };

  return (
    <SignupPage
      isLoading={isSearching || isOnboarding}
      backdrop={<Backdrop />}
      picture={
        provider ? (
          <Avatar user={{ name: provider.fullName, profilePicture: provider.profileImage }} size={130} />
        ) : (
          'Magic-Link-Icon'
        )
      }
      title={provider ? 'Congratulations!' : 'Do you already have a provider you’ve been speaking with?'}
      text={
        provider
          ? `You’re now connected with ${provider.fullName}, Therapist.`
          : 'You can add them using their provider code here. Don’t worry if you don’t - we can always connect you with someone in the future.'
      }
      footer={
        <>
          <FloatingInputField
            labelText={Provider_Code_Input_Label}
            labelErrorText={Provider_Code_Input_Error}
            inputIconName="user"
            returnKeyType="next"
            value={code}
            hasError={hasError}
            changeText={type}
            clearText={() => type('')}
            blur={check}
            // The return key also leaves the field, and that checks the code.
            submitEditing={() => isFound && finish()}
          />
          <PrimaryButton text="Continue" disabled={!code} onPress={goOn} />
          {!provider && <TextLink text="I don’t have a provider’s code" onPress={finish} />}
        </>
      }
    />
  );
}
