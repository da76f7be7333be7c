import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect } from 'react';
import { NavigationService } from '../../services/NavigationService';
import { Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';

const useAuth = connectAuth(() => ({}));

/**
 * The way out for a member. It takes the place of all that was open: what still showed would ask, in nobody's name, for
 * what the store has just lost. Whoever reads the sign-in screen has left nothing on this device.
 */
export function SigningOut() {
  const { logout } = useAuth();
  useEffect(() => {
    let isShown = true;
    logout(() => {
      if (isShown) NavigationService.navigateTo(Screens.MAGIC_LINK_SCREEN); // else a sign-in link was opened meanwhile
    });
    return () => {
      isShown = false;
    };
  }, [logout]);
  return <Page isLoading />;
}
