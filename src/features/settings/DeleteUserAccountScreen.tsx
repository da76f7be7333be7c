import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { StackedInputField } from 'ov-mobile-shared/src/components/fields/StackedInputField';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { EMAIL_REGEX } from '../../services/constants/patterns';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { DeleteAccountHeader } from './DeleteAccountHeader';
import { OfMember } from './OfMember';

export function DeleteUserAccountScreen({ navigation }: ScreenProps) {
  const goOn = (email: string) => {
    if (EMAIL_REGEX.test(email)) navigation.push(Screens.ARE_YOU_SURE_TO_DELETE_USER_ACCOUNT);
    else AlertUtil.showErrorMessage('Enter Your Registered email to Delete account! ');
  };
  return (
    <OfMember onBack={() => navigation.goBack()}>
      {({ emailAddress = '' }) => (
        <Page
          onBack={() => navigation.goBack()}
          title="Delete Account"
          footer={<PrimaryButton text="Delete account" onPress={() => goOn(emailAddress)} />}
        >
          <DeleteAccountHeader />
          <StackedInputField labelText="Email" value={emailAddress} editable={false} inputIconName="mail" />
        </Page>
      )}
    </OfMember>
  );
}
