import { useState } from 'react';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';

const useAuth = connectAuth(() => ({}));

/** The one way out of the app's account. Whoever reads the sign-in screen has left nothing on this device. */
export function useSignOut(navigation: Navigation) {
  const { logout } = useAuth();
  const [isLeaving, setIsLeaving] = useState(false);
  const signOut = () => {
    setIsLeaving(true);
    logout(() => navigation.navigate(Screens.MAGIC_LINK_SCREEN));
  };
  return { signOut, isLeaving };
}
