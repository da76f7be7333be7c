import { Linking } from 'react-native';

/** Starts a call ("tel:"), a mail ("mailto:") or the browser. Where the device has nothing that could, nothing happens. */
export function openLink(address: string) {
  Linking.openURL(address).catch(() => {});
}
