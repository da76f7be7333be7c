import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { SOMETHING_WENT_WRONG } from '../services/ask';

/** Shares a link, and tells the member if that fails: `share(shareLinks.shareGroupLink(…))`. */
export const share = (sharing: Promise<void>) =>
  sharing.catch((error: unknown) => {
    console.warn('Unable to share', error);
    AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG);
  });
