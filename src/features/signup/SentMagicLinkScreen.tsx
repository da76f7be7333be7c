import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { mailApp } from 'ov-mobile-shared/src/platform/mailApp';
import { useEffect, useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { connectAuth } from '../../store/auth/connector';
import { magicLoginRequest, type SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';

const useSignIn = connectAuth(() => ({}));
const PAUSE = 30_000;

export function SentMagicLinkScreen({ route, navigation }: ScreenProps<SignupAnswers>) {
  const { email = '' } = route.params;
  const { loginWithMagic } = useSignIn();
  const [isButtonDisabled, setIsButtonDisabled] = useState(false);

  useEffect(() => {
    if (!isButtonDisabled) return;
    const pause = setTimeout(() => setIsButtonDisabled(false), PAUSE);
    return () => clearTimeout(pause);
  }, [isButtonDisabled]);

  const sendAgain = () => {
    setIsButtonDisabled(true);
    loginWithMagic({ request: magicLoginRequest(route.params, email) }, ({ kind }) => {
      if (kind !== 'done') setIsButtonDisabled(false); // nothing to wait for
    });
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="new-Link-Sent-icon2"
      title="Check your email"
      text={
        <>
          {'Using this phone, click the link we sent to '}
          <Text face="manropeBold">{email}</Text>
          {'. It will automatically reopen the app.\n\nDon’t forget to check the “Spam” \n folder.'}
        </>
      }
      footer={
        <>
          <PrimaryButton text="Open email app" onPress={() => mailApp.openInbox()} />
          <PrimaryButton
            text="Re-send link"
            bgColor={isButtonDisabled ? undefined : 'mainBlue10'}
            textColor="primaryText"
            disabled={isButtonDisabled}
            onPress={sendAgain}
          />
        </>
      }
    />
  );
}
