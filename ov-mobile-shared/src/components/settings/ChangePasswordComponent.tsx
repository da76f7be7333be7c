/*
 * Shows the form for a new password and hands the request to `changePassword` once `findFault` has
 * nothing to say against it. What is typed lives in `request` and what is wrong with it in
 * `errors`, both under the same three keys. Typing clears a field's mark, leaving the field checks
 * it again, and saving checks all of them together.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { AccountField } from '../account/AccountField';
import { IconButton } from '../buttons/IconButton';
import { TextLink } from '../buttons/TextLink';
import type { InputHandle } from '../fields/field';
import { PageTitle } from '../headers/PageTitle';
import { Page } from '../page/Page';
import { type ChangePasswordRequest, findFault, isRight, type PasswordKey, passwordFields } from './passwordChange';

interface ChangePasswordComponentProps {
  isLoading?: boolean;
  backClicked: () => void;
  changePassword: (request: ChangePasswordRequest) => void;
}

const NOTHING = { currentPassword: '', newPassword: '', confirmPassword: '' };
const RULE =
  'Your password must be 8 characters long, contain at least one numeric, one special character & a mixture of upper & lowercase letters.';

export function ChangePasswordComponent({ isLoading, backClicked, changePassword }: ChangePasswordComponentProps) {
  const [request, setRequest] = useState<ChangePasswordRequest>(NOTHING);
  /** What is wrong with a field, in words; null: not checked since it was last changed; false: nothing. */
  const [errors, setErrors] = useState<Partial<Record<PasswordKey, string | false | null>>>({});
  // Filled by the ref callbacks, so that the keyboard's "next" key can move the focus on to the
  // following field.
  const inputs = useRef<Partial<Record<PasswordKey, InputHandle | null>>>({});
  // Merges into the latest state, so marks set one after another for different fields don't
  // overwrite each other.
  const mark = (key: PasswordKey, error: string | false | null) => setErrors((now) => ({ ...now, [key]: error }));

  const save = () => {
    Keyboard.dismiss();
    const fault = findFault(request);
    // The form keeps its texts here; what happens after the request is up to the parent.
    if (!fault) return changePassword(request);
    // A fault may carry a key, a toast or both. An empty field has its own message; an invalid one
    // has just a toast, so the field falls back to the general words. With all fields empty there
    // is no key, and no field is marked.
    if (fault.key) mark(fault.key, fault.message ?? 'Incorrect Password');
    if (fault.toast) AlertUtil.showErrorMessage(fault.toast);
  };

  // Called as a function and not rendered as a component: a component defined in here would be a
  // new type on each render, and the input would lose its focus with every letter.
  const field = (key: PasswordKey, next?: PasswordKey) => (
    <AccountField
      ref={(input) => {
        inputs.current[key] = input;
      }}
      kind={key === 'currentPassword' ? 'password' : 'new-password'}
      label={passwordFields[key].label}
      errorLabel={errors[key] || 'Incorrect Password'}
      hasError={errors[key] === undefined || errors[key] === null ? null : errors[key] !== false}
      value={request[key]}
      onChangeText={(text) => {
        setRequest((now) => ({ ...now, [key]: text }));
        // Null takes the error away without calling the text right; that is decided on blur.
        mark(key, null);
      }}
      onBlur={() => mark(key, isRight(key, request[key]) ? false : errors[key] || 'Incorrect Password')}
      returnKeyType={next ? 'next' : 'send'}
      onSubmitEditing={() => (next ? inputs.current[next]?.focus() : save())}
    />
  );

  return (
    <Page
      isLoading={isLoading}
      left={<IconButton name="x" label="Close" onPress={backClicked} />}
      title="Change Password"
      right={<TextLink text="Save" onPress={save} />}
      style={styles.page}
    >
      <PageTitle title="Create new password" text={RULE} />
      {field('currentPassword', 'newPassword')}
      {field('newPassword', 'confirmPassword')}
      {field('confirmPassword')}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 20 } });
