import { isErrorReply, isNetworkFailure } from 'ov-mobile-shared/src/api/reply';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { AuthStore } from '../../services/AuthStore';
import { inSession, WHOOPS } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { DeleteAccountHeader } from './DeleteAccountHeader';
import { OfMember } from './OfMember';
import { useSignOut } from './useSignOut';

const isSignedOut = (reply: unknown) => isErrorReply(reply) && reply.errors[0]?.errorCode === 'UNAUTHORIZED';

export function AreYouSureScreen({ navigation }: ScreenProps) {
  const [isDeleting, setIsDeleting] = useState(false);
  const signOut = useSignOut(navigation);

  const remove = async (userId = '') => {
    setIsDeleting(true);
    await AuthStore.noteDeletion();
    const reply = await inSession(ProfileService.deleteUserAccount(userId).catch(console.warn));
    const { error, message } = Object(reply) as { error?: string; message?: string };
    // Where only the answer was lost, the account has no session any more.
    const lookedUp = isNetworkFailure(reply) && (await inSession(ProfileService.getProfile().catch(console.warn)));
    const isGone = isSignedOut(reply) || isSignedOut(lookedUp);
    if (error || !(message || isGone)) {
      setIsDeleting(false);
      if (reply && !isNetworkFailure(reply)) void AuthStore.forgetDeletion();
      return AlertUtil.showErrorMessage(error ?? WHOOPS);
    }
    if (message) AlertUtil.showSuccessMessage(message);
    signOut();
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
