import { AlertUtil } from '../../services/AlertUtil';
import { GradientButton } from '../buttons/GradientButton';
import { AccountField, useCheckedEmail } from './AccountField';
import { AccountPage } from './AccountPage';

interface AccountRecoveryComponentProps {
  onSubmit: (email: string) => void;
  onBackPressed: () => void;
  isLoading?: boolean;
}

/** Takes the address of an account whose password is forgotten. */
export function AccountRecoveryComponent({ onSubmit, onBackPressed, isLoading }: AccountRecoveryComponentProps) {
  const email = useCheckedEmail();

  const submit = () => {
    if (email.check()) onSubmit(email.value);
    else AlertUtil.showErrorMessage('Invalid email address');
  };

  return (
    <AccountPage onBack={onBackPressed} isLoading={isLoading}>
      <AccountField
        {...email.field}
        kind="email"
        label="Email Address"
        errorLabel="Incorrect Email"
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <GradientButton text="Submit" onPress={submit} />
    </AccountPage>
  );
}
