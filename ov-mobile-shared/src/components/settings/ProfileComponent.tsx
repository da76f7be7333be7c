/*
 * Shows the member's profile in sections, first as plain rows and after "Edit Profile" as fields.
 * Both views walk through `SECTIONS`: `row` reads from `profile`, while `field` reads from and
 * writes to `form`, a copy made of strings. Saving runs `findFault` over the form and hands the
 * result of `profileOf` to `updateProfile`, together with the photo if one was chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FileRef } from '../../api/records';
import * as labels from '../../constants/formLabels';
import { AlertUtil } from '../../services/AlertUtil';
import { formatTime } from '../../services/times';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { DateField } from '../fields/DateField';
import { DropDownInputField } from '../fields/DropDownInputField';
import { StackedInputField } from '../fields/StackedInputField';
import { SectionHeading } from '../headers/SectionHeading';
import { Page } from '../page/Page';
import { Details } from '../rows/Details';
import { PhotoSheet } from '../sheet/PhotoSheet';
import { OwnPicture } from './OwnPicture';
import { findFault, formOf, isWrong, type ProfileOfMember, profileOf, type TextKey, textFields } from './profileForm';

interface ProfileComponentProps {
  profile: ProfileOfMember;
  /** The changes are on their way. The form keeps them until they are taken. */
  isLoading: boolean;
  backClicked: () => void;
  updateProfile: (update: { profile: ProfileOfMember; file: FileRef | null }) => void;
}

/**
 * The order here is the order on the page, for reading and editing alike. A key that is not in
 * `textFields` needs a label in `OTHERS` and its own case in `field`.
 */
const SECTIONS: { title: string; keys: (TextKey | 'dob' | 'emailAddress' | 'state')[] }[] = [
  { title: labels.Personal_Info_Label, keys: ['fullName', 'firstName', 'lastName', 'dob'] },
  {
    title: labels.Contact_Info_Label,
    keys: ['emailAddress', 'phoneNumber', 'address1', 'address2', 'city', 'state', 'zipCode'],
  },
  { title: labels.Emergency_Info_Label, keys: ['emergencyContact', 'emergencyPhone'] },
];
const OTHERS = { dob: 'Date of Birth', emailAddress: labels.Email_Input_Label, state: labels.State_Input_Label };
/**
 * Narrows the type as well: after it `textFields[key]` and `errors[key]` can be read without a
 * cast.
 */
const isText = (key: string): key is TextKey => key in textFields;

/** The member's own profile, to read and to change. */
export function ProfileComponent({ profile, isLoading, backClicked, updateProfile }: ProfileComponentProps) {
  // `formOf` runs for the first render alone; a profile that arrives later does not reach the form
  // until `edit` copies it.
  const [form, setForm] = useState(() => formOf(profile));
  const [errors, setErrors] = useState<Partial<Record<TextKey, boolean>>>({});
  const [photo, setPhoto] = useState<FileRef>();
  const [isEditing, setIsEditing] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);

  const change = (key: keyof typeof form, text: string) => setForm((now) => ({ ...now, [key]: text }));
  const mark = (key: TextKey, hasError: boolean) => setErrors((now) => ({ ...now, [key]: hasError }));

  const edit = () => {
    setForm(formOf(profile)); // it may have been loaded anew since the page opened
    setIsEditing(true);
  };
  // One fault is told at a time, the first that `findFault` meets. A missing date of birth comes
  // without a key, so it gives a message but marks no field.
  const save = () => {
    const fault = findFault(form, profile);
    // `file` is null when no new photo was chosen.
    if (!fault) return updateProfile({ profile: profileOf(form, profile), file: photo ?? null });
    if (fault.key) mark(fault.key, true);
    AlertUtil.showErrorMessage(fault.complaint);
  };

  const textField = (key: TextKey) => {
    const { keyboardType } = textFields[key];
    const type = (text: string) => {
      // The whole change is dropped when it holds anything but digits: after "555", typing "-"
      // leaves "555", and a pasted "555-1234" is not taken at all. An empty text passes, so
      // `clearText` still works.
      if (keyboardType === 'phone-pad' && /\D/.test(text)) return;
      change(key, text);
      // The mark goes while the member types; `blur` sets it again if the text is still wrong.
      mark(key, false);
    };
    return (
      <StackedInputField
        key={key}
        {...textFields[key]}
        value={form[key]}
        hasError={errors[key]}
        inputIconName="edit-2"
        changeText={type}
        clearText={() => type('')}
        blur={() => mark(key, isWrong(key, form[key], profile))}
      />
    );
  };

  // Text keys are dealt with first, which leaves the address, the date and the state. The state is
  // what remains at the end, so a further key would fall through to its drop-down.
  const field = (key: (typeof SECTIONS)[number]['keys'][number]) => {
    if (isText(key)) return textField(key);
    // The email address can be read but not changed. It comes from `profile`, as the form does not
    // hold it, and the field is left out when there is none.
    if (key === 'emailAddress')
      return profile.emailAddress ? (
        <StackedInputField
          key={key}
          labelText={OTHERS.emailAddress}
          value={profile.emailAddress}
          editable={false}
          inputIconName="mail"
        />
      ) : null;
    if (key === 'dob')
      return (
        <DateField
          key={key}
          labelText={OTHERS.dob}
          hasIcon
          placeholder={labels.DOB_Label}
          value={form.dob}
          onChange={(dob) => change('dob', dob)}
        />
      );
    return (
      <DropDownInputField
        key={key}
        type={labels.UPDATE_PROFILE_DROPDOWN_TYPES.state}
        options={labels.DEFAULT_STATES_OPTIONS}
        value={form.state}
        onChange={(state) => change('state', state)}
      />
    );
  };

  // Gives a list of one row or none, so that `flatMap` can drop a row. Without a value the date of
  // birth and the email address disappear, while the others stay with a dash: no `city` gives
  // ["City label", "–"], in effect.
  const row = (key: (typeof SECTIONS)[number]['keys'][number]): [string, string][] => {
    const value = key === 'dob' ? formatTime(profile.dob ?? '', 'MMM D, YYYY') : profile[key];
    if (!value && (key === 'dob' || key === 'emailAddress')) return [];
    return [[isText(key) ? textFields[key].labelText : OTHERS[key], value || '–']];
  };

  return (
    <Page
      onBack={backClicked}
      isLoading={isLoading}
      footer={<PrimaryButton text={isEditing ? 'Save Changes' : 'Edit Profile'} onPress={isEditing ? save : edit} />}
    >
      <OwnPicture profile={profile} photo={photo} onEdit={isEditing ? () => setIsChoosing(true) : undefined} />
      {SECTIONS.map(({ title, keys }) => (
        <View key={title} style={styles.section}>
          <SectionHeading title={title} />
          {isEditing ? (
            <View style={styles.fields}>{keys.map(field)}</View>
          ) : (
            <Details stacked rows={keys.flatMap(row)} />
          )}
        </View>
      ))}
      <PhotoSheet
        isOpen={isChoosing}
        onClosed={() => setIsChoosing(false)}
        title="Update Profile Picture"
        round
        onChosen={setPhoto}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 8 }, fields: { gap: 12 } });
