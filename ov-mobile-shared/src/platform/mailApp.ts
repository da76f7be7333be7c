import { openInbox } from 'react-native-email-link';

export const mailApp = {
  /** Where there are several mail apps, the member chooses. Without any, nothing happens. */
  openInbox: () => void openInbox({ title: 'What app would you like to open?' }).catch(() => {}),
};
