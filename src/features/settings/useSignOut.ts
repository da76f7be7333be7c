import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';

const useAuth = connectAuth(() => ({}));

/** The one way out of the app's account. What has to be cleared up goes on behind the sign-in screen. */
export function useSignOut(navigation: Navigation) {
  const { logout } = useAuth();
  return () => {
    logout();
    navigation.navigate(Screens.MAGIC_LINK_SCREEN);
  };
}
