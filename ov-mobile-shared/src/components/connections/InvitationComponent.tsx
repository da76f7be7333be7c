import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Choice } from '../choices/Choice';
import { FloatingInputField } from '../fields/FloatingInputField';
import type { InputHandle } from '../fields/field';
import { Page } from '../page/Page';
import { type Field, faultOf, type InvitationForm, type InvitationRequest, isValid } from './invitation';

interface InvitationComponentProps {
  /** Whoever is no member is a provider. */
  invitationType?: string;
  isLoading: boolean;
  goBack: () => void;
  sendInvite: (request: InvitationRequest) => void;
}

const fields = [
  {
    field: 'name',
    labelText: 'Name',
    labelErrorText: 'Incorrect Name',
    testId: 'input-full-name',
    inputIconName: 'user',
  },
  {
    field: 'email',
    labelText: 'Email',
    labelErrorText: 'Incorrect Email',
    testId: 'input-email-address',
    keyboardType: 'email-address',
    inputIconName: 'mail',
  },
  {
    field: 'phone',
    labelText: 'Phone (Optional)',
    labelErrorText: 'Incorrect Phone Number',
    testId: 'input-phone-number',
    keyboardType: 'phone-pad',
    inputIconName: 'phone',
  },
] as const;

/** Invites somebody who does not use the service yet. */
export function InvitationComponent({ invitationType, isLoading, goBack, sendInvite }: InvitationComponentProps) {
  const [form, setForm] = useState<InvitationForm>({ name: '', email: '', phone: '' });
  const [errors, setErrors] = useState<Partial<Record<Field, boolean>>>({});
  const [stayConnected, setStayConnected] = useState(false);
  const inputs = useRef<Partial<Record<Field, InputHandle | null>>>({});
  const isMember = invitationType === 'MEMBER';
  const kind = isMember ? 'Member' : 'Provider';

  const type = (field: Field, text: string) => {
    setForm({ ...form, [field]: text });
    setErrors({ ...errors, [field]: undefined });
  };
  const check = (field: Field) => {
    setErrors((now) => ({ ...now, [field]: !isValid(field, form[field]) }));
  };
  const send = () => {
    const fault = faultOf(form);
    if (fault) return AlertUtil.showErrorMessage(fault);
    const [name, email, phoneNumber] = [form.name.trim(), form.email.trim(), form.phone.trim()];
    sendInvite({ name, email, phoneNumber, ...(isMember && { stayConnected }) });
  };
  return (
    <Page
      isLoading={isLoading}
      onBack={goBack}
      title={`Invite a New ${kind}`}
      footer={<PrimaryButton text={`INVITE ${kind.toUpperCase()}`} testId="invite" onPress={send} />}
      style={styles.form}
    >
      {fields.map(({ field, ...look }, place) => (
        <FloatingInputField
          key={field}
          {...look}
          value={form[field]}
          hasError={errors[field]}
          returnKeyType={place < 2 ? 'next' : 'done'}
          changeText={(text) => type(field, text)}
          clearText={() => type(field, '')}
          blur={() => check(field)}
          submitEditing={() => {
            const next = fields[place + 1];
            if (next) inputs.current[next.field]?.focus();
          }}
          getRef={(handle) => {
            inputs.current[field] = handle;
          }}
        />
      ))}
      {isMember && (
        <Choice
          several
          text="Stay Connected?"
          isChosen={stayConnected}
          onPress={() => setStayConnected(!stayConnected)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
