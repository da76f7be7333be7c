import { Linking } from 'react-native';
import { tokenOf } from './signInLink';

/** Messages, articles and forms bring addresses from outside: nothing else may be started by them. */
const OPENED = /^(https?|mailto|tel|sms):/i;

/**
 * Opens a website, a mail or a call, and says whether it could. Sign-in links only count from outside of the app: whoever
 * wrote one into a chat would have the reader signed in as somebody else.
 */
export async function openLink(address: string): Promise<boolean> {
  if (!OPENED.test(address) || tokenOf(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
