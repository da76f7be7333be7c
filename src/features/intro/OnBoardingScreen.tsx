import { useEffect, useEffectEvent, useState } from 'react';
import { AuthStore } from '../../services/AuthStore';
import { LOGGED_OUT } from '../../services/constants/session';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { OnBoardingSlides } from './OnBoardingSlides';

/** The product in six slides. Whoever has been signed in on this device goes straight to sign-in. */
export function OnBoardingScreen({ navigation }: ScreenProps) {
  const [isLoading, setIsLoading] = useState(true);
  const logIn = () => navigation.replace(Screens.MAGIC_LINK_SCREEN);
  const start = useEffectEvent((token: string | undefined) => {
    if (token && token !== LOGGED_OUT) logIn();
    else setIsLoading(false);
  });
  useEffect(() => {
    AuthStore.getAuthToken().then((token) => start(token));
  }, []);

  if (isLoading) return null;
  return <OnBoardingSlides onSkip={() => navigation.replace(Screens.ENTER_NAME_SCREEN)} onLogin={logIn} />;
}
