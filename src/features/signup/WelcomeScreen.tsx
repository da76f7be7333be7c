import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { AuthStore } from '../../services/AuthStore';
import { LOGGED_OUT } from '../../services/constants/session';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { SignupPage } from './parts/SignupPage';

/** Whoever was signed in on this phone before goes straight on to the sign-in by email. */
export function WelcomeScreen({ navigation }: ScreenProps) {
  const [isLoading, setIsLoading] = useState(true);
  const { width } = useWindowDimensions();

  useEffect(() => {
    AuthStore.getAuthToken().then((token) => {
      // `replace` would take away a screen that was opened above this one.
      if (token && token !== LOGGED_OUT && navigation.isFocused()) navigation.replace(Screens.MAGIC_LINK_SCREEN);
      else setIsLoading(false);
    });
  }, [navigation]);

  if (isLoading) return <Page />;
  return (
    <SignupPage
      picture="welcome"
      pictureSize={[pictureWidth(width), pictureWidth(width) / 1.5]}
      compact={width <= 375}
      title="Feel better, drink less, use less, or quit entirely."
      text="Mental health and addiction recovery services on demand."
      footer={
        <>
          <PrimaryButton text="Continue" onPress={() => navigation.push(Screens.PRIVACY_DISCLOSURE_SCREEN)} />
          <TextLink text="I already have an account" onPress={() => navigation.replace(Screens.MAGIC_LINK_SCREEN)} />
        </>
      }
    />
  );
}

function pictureWidth(windowWidth: number) {
  if (windowWidth <= 320) return 230;
  if (windowWidth <= 375) return 240;
  return windowWidth <= 414 ? 320 : 350;
}
