import { isErrorReply, isNetworkFailure, isSignedOut, NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { isCutOff } from 'ov-mobile-shared/src/platform/networkState';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { AuthStore } from '../../services/AuthStore';
import { failureOf, inSession, WHOOPS } from '../../services/ask';
import { ACCOUNT_DELETED } from '../../services/constants/session';
import { NavigationService } from '../../services/NavigationService';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { DeleteAccountHeader } from './DeleteAccountHeader';
import { OfMember } from './OfMember';

export function AreYouSureScreen({ navigation }: ScreenProps) {
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async (userId = '') => {
    setIsDeleting(true);
    // Surely nothing is deleted: an end of the session will mean nothing more than that.
    if (await isCutOff()) {
      setIsDeleting(false);
      return AlertUtil.showErrorMessage(failureOf(NETWORK_FAILURE).message);
    }
    const wasSentBefore = await AuthStore.hasNotedDeletion();
    await AuthStore.noteDeletion();
    const reply = await inSession(ProfileService.deleteUserAccount(userId).catch(console.warn));
    const isUnsure = !reply || isNetworkFailure(reply);
    const now = isUnsure ? await inSession(ProfileService.getProfile().catch(console.warn)) : reply;
    // An ended session means a deleted account only where an answer was lost: it may have run out before.
    const isGone = isSignedOut(now) && (isUnsure || wasSentBefore);
    const { error, message } = Object(reply) as { error?: string; message?: string };
    if (isGone || !(isUnsure || isErrorReply(reply) || error)) {
      AlertUtil.showSuccessMessage(message || ACCOUNT_DELETED);
      return NavigationService.navigateTo('SigningOut');
    }
    if (now && !isNetworkFailure(now)) void AuthStore.forgetDeletion(); // the account is there
    setIsDeleting(false);
    if (!isSignedOut(now)) AlertUtil.showErrorMessage(error ?? WHOOPS); // else the sign-in screen comes, and tells why
  };

  return (
    <OfMember onBack={() => navigation.goBack()}>
      {({ userId }) => (
        <Page
          onBack={() => navigation.goBack()}
          title="Are you sure"
          isLoading={isDeleting}
          footer={
            <>
              <PrimaryButton text="Confirm" look="bad" onPress={() => remove(userId)} />
              <TextLink text="Skip" onPress={() => navigation.pop(2)} />
            </>
          }
        >
          <DeleteAccountHeader
            heading="Are you sure?"
            description="Once you click continue, you will not be able to access your account and all your information will be deleted within 24 to 48 hours."
          />
        </Page>
      )}
    </OfMember>
  );
}
