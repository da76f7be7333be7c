/*
 * Turns a stored profile into a form of plain strings and back, and judges the texts in between.
 * `formOf` makes an empty text of each missing value, `isWrong` compares a text with what was
 * stored, `findFault` picks the first complaint, and `profileOf` trims the texts and makes null of
 * the empty ones. The stored profile is needed for judging as well as for the values the form does
 * not hold.
 */
import type { PatientProfile } from '../../api/records';
import * as labels from '../../constants/formLabels';
import { NAME_REGEX, PHONE_REGEX } from '../../constants/patterns';
import type { FieldProps } from '../fields/field';

export type ProfileOfMember = Partial<PatientProfile>;

/**
 * The order matters: `findFault` reports faults in it and takes the first three keys to be the
 * names. A key put in among them would shift what is checked before the date of birth.
 */
const TEXTS = [
  'fullName',
  'firstName',
  'lastName',
  'phoneNumber',
  'address1',
  'address2',
  'city',
  'zipCode',
  'emergencyContact',
  'emergencyPhone',
] as const;
export type TextKey = (typeof TEXTS)[number];
export type ProfileForm = Record<TextKey | 'dob' | 'state', string>;

/**
 * Without a `pattern` any text that isn't empty will do, as for `city`.
 */
interface FieldRules extends Pick<FieldProps, 'labelText' | 'labelErrorText' | 'keyboardType' | 'maxLength'> {
  pattern?: RegExp;
  multiline?: true;
  /** What the member is told when it is still wrong at the end. */
  complaint: string;
}

/**
 * `keyboardType` does more than choose the keyboard: the profile page goes by "phone-pad" to
 * refuse anything but digits.
 */
const PHONE = { keyboardType: 'phone-pad', maxLength: 11, pattern: PHONE_REGEX } as const;

/** In the order in which they are checked. */
export const textFields: Record<TextKey, FieldRules> = {
  fullName: {
    labelText: labels.Nick_Name_Input_Label,
    labelErrorText: labels.Nick_Name_Input_Error,
    complaint: 'Invalid nick name',
    maxLength: 32,
    pattern: NAME_REGEX,
  },
  firstName: {
    labelText: labels.First_Name_Input_Label,
    labelErrorText: labels.First_Name_Input_Error,
    complaint: 'Invalid first name',
    maxLength: 32,
    pattern: NAME_REGEX,
  },
  lastName: {
    labelText: labels.Last_Name_Input_Label,
    labelErrorText: labels.Last_Name_Input_Error,
    complaint: 'Invalid last name',
    maxLength: 32,
    pattern: NAME_REGEX,
  },
  phoneNumber: {
    ...PHONE,
    labelText: labels.Phone_Input_Label,
    labelErrorText: labels.Phone_Input_Label,
    complaint: 'Invalid phone number',
  },
  address1: {
    labelText: labels.Address_One_Input_Label,
    labelErrorText: labels.Address_One_Input_Error,
    complaint: 'Invalid address 1',
    multiline: true,
  },
  address2: {
    labelText: labels.Address_Two_Input_Label,
    labelErrorText: labels.Address_Two_Input_Error,
    complaint: 'Invalid address 2',
    multiline: true,
  },
  city: {
    labelText: labels.City_Input_Label,
    labelErrorText: labels.City_Input_Error,
    complaint: 'Invalid city',
    maxLength: 32,
  },
  zipCode: {
    labelText: labels.ZipCode_Input_Label,
    labelErrorText: labels.ZipCode_Input_Error,
    complaint: 'Invalid zip code',
    maxLength: 5,
  },
  emergencyContact: {
    labelText: labels.Emergency_Name_Input_Label,
    labelErrorText: labels.Emergency_Name_Input_Error,
    complaint: 'Invalid emergency contact',
    maxLength: 32,
    pattern: NAME_REGEX,
  },
  emergencyPhone: {
    ...PHONE,
    labelText: labels.Emergency_Phone_Input_Label,
    labelErrorText: labels.Emergency_Phone_Input_Error,
    complaint: 'Invalid emergency phone',
  },
};

/**
 * Null and undefined both become an empty text, so the fields always have a string to show.
 */
export const formOf = (profile: ProfileOfMember) =>
  Object.fromEntries(
    [...TEXTS, 'dob' as const, 'state' as const].map((key) => [key, profile[key] ?? '']),
  ) as ProfileForm;

/** What stands as it was stored is right; what was stored can be changed, but not emptied. */
export function isWrong(key: TextKey, text: string, { [key]: stored }: ProfileOfMember): boolean {
  // Comes before the comparison with the stored value, so a blank `fullName` is wrong even if it
  // was stored that way.
  if (key === 'fullName' && !text.trim()) return true;
  // Lets an old value pass that the pattern would refuse, as long as it is untouched. With nothing
  // stored an empty `city` is right; with "Rome" stored it is wrong.
  if (text === (stored ?? '')) return false;
  // Without a pattern the optional call gives undefined, which is not false, so the text counts as
  // right.
  return text ? textFields[key].pattern?.test(text.trim()) === false : true;
}

/** The first thing that keeps the form from being saved. */
export function findFault(
  form: ProfileForm,
  profile: ProfileOfMember,
): { key?: TextKey; complaint: string } | undefined {
  const faults = TEXTS.map((key) => isWrong(key, form[key], profile) && { key, complaint: textFields[key].complaint });
  // Names come first, then the date of birth, then the rest: with a wrong `city` and no date, the
  // member is told of the date.
  const names = faults.slice(0, 3).find(Boolean);
  if (names) return names;
  if (!form.dob) return { complaint: 'Please Enter Date of Birth' };
  // `find` may come back with nothing, or with a type that includes false; `|| undefined` leaves a
  // fault or undefined.
  return faults.find(Boolean) || undefined;
}

/** What the back end gets: an empty field is sent as none. */
export const profileOf = (form: ProfileForm, { emailAddress, gender, bio }: ProfileOfMember): ProfileOfMember => ({
  ...Object.fromEntries(Object.entries(form).map(([key, text]) => [key, text ? text.trim() : null])),
  emailAddress,
  gender,
  bio,
});
