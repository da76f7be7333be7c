import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { DeleteAccountHeader } from './DeleteAccountHeader';
import { OfMember } from './OfMember';
import { useSignOut } from './useSignOut';

const WHOOPS = 'Whoops ! something went wrong ! ';

export function AreYouSureScreen({ navigation }: ScreenProps) {
  const [isDeleting, setIsDeleting] = useState(false);
  const signOut = useSignOut(navigation);

  const remove = async (userId = '') => {
    setIsDeleting(true);
    const reply = await ask(
      () => ProfileService.deleteUserAccount(userId),
      // Whoever has to sign in again was told so. The account may be gone by then: only the answer was lost.
      (failure) => {
        if (failure.kind !== 'refused' || failure.errorCode !== 'UNAUTHORIZED') AlertUtil.showErrorMessage(WHOOPS);
      },
    );
    if (reply && 'message' in reply) {
      AlertUtil.showSuccessMessage(reply.message);
      return signOut();
    }
    setIsDeleting(false);
    if (reply) AlertUtil.showErrorMessage(reply.error ?? WHOOPS);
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
