/*
 * Holds the fields of the patient form, their rules and the checks on them, free of any React
 * state. A form is a plain record with a string for every key, built by one helper whether it
 * comes from a stored patient or from trimming. Completeness covers all fields, while the check
 * for wrong text covers only the text fields, so the form has to pass both before it is sent.
 */
import type { FieldProps } from 'ov-mobile-shared/src/components/fields/field';
import * as labels from 'ov-mobile-shared/src/constants/formLabels';
import { NAME_REGEX, PHONE_REGEX, ZIP_CODE_REGEX } from '../../../services/constants/patterns';
import type { Patient } from '../../../store/profile/types';

/**
 * The types below derive from this list. A key added here also needs an entry in textFields,
 * unless it is excluded from TextKey, or the code no longer compiles.
 */
const KEYS = [
  'firstName',
  'lastName',
  'fullName',
  'dob',
  'phoneNumber',
  'zipCode',
  'city',
  'state',
  'address1',
  'address2',
  'emergencyContact',
  'emergencyPhone',
] as const;
export type FormKey = (typeof KEYS)[number];
/**
 * The date and the state are picked with their own controls, so they have no text rules and can
 * only be missing, not malformed.
 */
export type TextKey = Exclude<FormKey, 'dob' | 'state'>;
export type PatientForm = Record<FormKey, string>;

interface FieldRules extends Pick<FieldProps, 'labelText' | 'labelErrorText' | 'keyboardType' | 'testId'> {
  pattern?: RegExp;
  isOptional?: true;
  /** What the member is told when it is still wrong at the end. A field without it holds nobody up. */
  complaint?: string;
  /** Where the return key leads. */
  next?: FormKey;
}

/**
 * The order of the entries is the order in which firstWrong looks: with both firstName and
 * phoneNumber malformed, firstName is reported. The next links form a separate chain that follows
 * the page. It passes through dob, whose own step to phoneNumber is made in the screen.
 */
export const textFields: Record<TextKey, FieldRules> = {
  firstName: {
    labelText: labels.First_Name_Input_Label,
    labelErrorText: labels.First_Name_Input_Error,
    testId: 'first-name-input',
    pattern: NAME_REGEX,
    complaint: 'Invalid First Name',
    next: 'lastName',
  },
  lastName: {
    labelText: labels.Last_Name_Input_Label,
    labelErrorText: labels.Last_Name_Input_Error,
    testId: 'last-name-input',
    pattern: NAME_REGEX,
    complaint: 'Invalid Last Name',
    next: 'fullName',
  },
  fullName: {
    labelText: labels.Nick_Name_Input_Label,
    labelErrorText: labels.Nick_Name_Input_Error,
    testId: 'full-name-input',
    pattern: NAME_REGEX,
    complaint: 'Invalid Full Name',
    next: 'dob',
  },
  phoneNumber: {
    labelText: 'Phone Number',
    labelErrorText: 'Incorrect Phone Number',
    testId: 'phone-input',
    keyboardType: 'phone-pad',
    pattern: PHONE_REGEX,
    complaint: 'Invalid Phone Number',
    next: 'address1',
  },
  zipCode: {
    labelText: labels.ZipCode_Input_Label,
    labelErrorText: labels.Zip_Code_Input_Error,
    testId: 'zip-input',
    pattern: ZIP_CODE_REGEX,
    next: 'emergencyContact',
  },
  city: {
    labelText: labels.City_Input_Label,
    labelErrorText: labels.City_Input_Error,
    testId: 'city-input',
    complaint: 'Invalid city',
    next: 'zipCode',
  },
  address1: {
    labelText: labels.Address_One_Input_Label,
    labelErrorText: labels.Address_One_Input_Error,
    testId: 'address-one',
    complaint: 'Invalid Address 1',
    next: 'address2',
  },
  address2: { labelText: labels.Address_Two_Input_Label, testId: 'address-two', isOptional: true, next: 'city' },
  emergencyContact: {
    labelText: labels.Emergency_Name_Input_Label,
    labelErrorText: labels.Emergency_Name_Input_Error,
    testId: 'Emergency-Name-input',
    pattern: NAME_REGEX,
    isOptional: true,
    complaint: 'Invalid emergency contact',
    next: 'emergencyPhone',
  },
  emergencyPhone: {
    labelText: labels.Emergency_Phone_Input_Label,
    labelErrorText: labels.Emergency_Phone_Input_Error,
    testId: 'Emergency-phone-input',
    keyboardType: 'phone-pad',
    pattern: PHONE_REGEX,
    isOptional: true,
    complaint: 'Invalid emergency phone',
  },
};
const TEXT_KEYS = Object.keys(textFields) as TextKey[];
const OPTIONAL: FormKey[] = TEXT_KEYS.filter((key) => textFields[key].isOptional);

/**
 * Goes through KEYS, so no field is ever left out of the result; the cast to PatientForm rests on
 * that.
 */
const fill = (textOf: (key: FormKey) => string) =>
  Object.fromEntries(KEYS.map((key) => [key, textOf(key)])) as PatientForm;

/**
 * Without a patient, or where a value is null or undefined, the field starts as '', so the inputs
 * always get a string.
 */
export const formOf = (patient: Patient | null) => fill((key) => patient?.[key] ?? '');
export const trimmed = (form: PatientForm) => fill((key) => form[key].trim());
/**
 * Text made up of spaces counts as missing. For the date and the state this is the only check
 * there is.
 */
export const isComplete = (form: PatientForm) => KEYS.every((key) => OPTIONAL.includes(key) || form[key].trim());

/**
 * Blank text is wrong only in a required field. Other text is wrong only if a pattern exists and
 * rejects it: without a pattern the test gives undefined, which is not false, so any city passes.
 * The patterns are shared between calls, so they must not carry the g flag, which makes test
 * remember its last position.
 */
export function isWrong(key: TextKey, text: string): boolean {
  const { pattern, isOptional } = textFields[key];
  return text.trim() ? pattern?.test(text.trim()) === false : !isOptional;
}

/** The first field that is wrong, of those that have to be right. */
export const firstWrong = (form: PatientForm) =>
  TEXT_KEYS.find((key) => textFields[key].complaint && isWrong(key, form[key]));
