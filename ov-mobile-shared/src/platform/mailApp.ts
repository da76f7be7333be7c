import { Linking } from 'react-native';
import { openInbox } from 'react-native-email-link';
import { settings } from '../constants/settings';
import { sandboxAddress } from './sandboxAddress';

export const mailApp = {
  /**
   * Where there are several mail apps, the member chooses. Without any, nothing happens. The local back end sends no
   * mail: it shows it.
   */
  openInbox() {
    const opened = settings
      ? openInbox({ title: 'What app would you like to open?' })
      : Linking.openURL(`${sandboxAddress}/sandbox`);
    opened.catch(() => {});
  },
};
