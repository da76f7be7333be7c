import type { mailApp as Native } from './mailApp';
import { sandboxAddress } from './sandboxAddress';

/** The local back end shows the mail that it would send. */
export const mailApp: typeof Native = {
  openInbox: () => void window.open(`${sandboxAddress}/sandbox`, '_blank', 'noopener'),
};
