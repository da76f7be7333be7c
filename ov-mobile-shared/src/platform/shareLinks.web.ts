import { AlertUtil } from '../services/AlertUtil';
import { createSandboxLink } from './sandboxLink';
import type { createShareLink as Native } from './shareLinks';

export const createShareLink: typeof Native = async (request) => {
  const url = await createSandboxLink(request);
  return {
    url,
    async share({ messageHeader, messageBody }) {
      // Browsers without a share sheet have no such function.
      if (navigator.share) await navigator.share({ title: messageHeader, text: messageBody }).catch(() => {});
      else {
        await navigator.clipboard.writeText(url);
        AlertUtil.showSuccessMessage('Link copied');
      }
    },
  };
};
