import { AlertUtil } from '../services/AlertUtil';
import type { shareText as Native } from './shareText';

export const shareText: typeof Native = async ({ title, message }) => {
  // Browsers without a share sheet have no such function.
  if (navigator.share) await navigator.share({ title, text: message }).catch(() => {});
  else {
    await navigator.clipboard.writeText(message);
    AlertUtil.showSuccessMessage('Text copied');
  }
};
