import type { mailApp as Native } from './mailApp';
import { sandboxAddress } from './sandboxAddress';

export const mailApp: typeof Native = {
  openInbox: () => void window.open(`${sandboxAddress}/sandbox`, '_blank', 'noopener'),
};
