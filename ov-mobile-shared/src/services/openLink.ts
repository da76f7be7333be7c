import { Linking } from 'react-native';

/** Messages, articles and forms bring addresses from outside: nothing else may be started by them. */
const OPENED = /^(https?|mailto|tel|sms):/i;

/** Opens a website, a mail or a call, and says whether it could. */
export async function openLink(address: string): Promise<boolean> {
  if (!OPENED.test(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
