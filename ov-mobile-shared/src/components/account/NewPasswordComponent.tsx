import { useEffect, useEffectEvent, useRef } from 'react';
import { AlertUtil } from '../../services/AlertUtil';
import { GradientButton } from '../buttons/GradientButton';
import type { InputHandle } from '../fields/field';
import { AccountField, useCheckedText } from './AccountField';
import { AccountPage } from './AccountPage';
import type { AccountAuth } from './accountAuth';

interface NewPasswordComponentProps {
  auth: AccountAuth;
  updatePassword: (request: {
    email: string;
    newPassword: string;
    confirmPassword: string;
    code: string;
    userType: string;
  }) => void;
  email: string;
  /** The code that has proved whose account it is. */
  recoveryCode: string;
  userType: string;
  /** The password is set: the host goes on. */
  resetAction: () => void;
  clearErrors: () => void;
  backClicked: () => void;
}

const isFilled = (text: string) => text !== '';

export function NewPasswordComponent({ auth, email, recoveryCode, userType, ...host }: NewPasswordComponentProps) {
  const first = useCheckedText(isFilled);
  const second = useCheckedText(isFilled);
  const secondInput = useRef<InputHandle>(null);

  const tell = useEffectEvent(({ isLoading, error, errorMsg, passwordUpdated }: AccountAuth) => {
    if (isLoading) return;
    if (error) {
      AlertUtil.showErrorMessage(errorMsg ?? undefined);
      host.clearErrors();
    } else if (passwordUpdated) {
      AlertUtil.showSuccessMessage('Password updated successfully');
      host.resetAction();
    }
  });
  useEffect(() => tell(auth), [auth]);

  const update = () => {
    if (!first.check()) AlertUtil.showErrorMessage('Invalid New Password');
    else if (!second.check()) AlertUtil.showErrorMessage('Invalid Confirm Password');
    else if (first.value !== second.value) AlertUtil.showErrorMessage('Both passwords must match');
    else
      host.updatePassword({
        email,
        newPassword: first.value,
        confirmPassword: second.value,
        code: recoveryCode,
        userType,
      });
  };

  return (
    <AccountPage onBack={host.backClicked} isLoading={auth.isLoading}>
      <AccountField
        {...first.field}
        kind="new-password"
        label="New Password"
        errorLabel="Invalid Password"
        returnKeyType="next"
        onSubmitEditing={() => secondInput.current?.focus()}
        testId="password-input"
      />
      <AccountField
        {...second.field}
        ref={secondInput}
        kind="new-password"
        label="Confirm Password"
        errorLabel="Invalid Confirm Password"
        returnKeyType="send"
        onSubmitEditing={update}
        testId="confirm-password-input"
      />
      <GradientButton text="Done" testId="done" onPress={update} />
    </AccountPage>
  );
}
