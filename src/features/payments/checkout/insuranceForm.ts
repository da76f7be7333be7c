import type { Day, InsuranceProfileNodeRequest } from 'ov-mobile-shared/src/api/records';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { NAME_REGEX } from '../../../services/constants/patterns';
import { GENDERS, RELATIONSHIPS_TO_CLIENTS } from '../../../services/constants/payments';

type Gender = InsuranceProfileNodeRequest['patientInsuranceData']['gender'];
type Relationship = InsuranceProfileNodeRequest['patientInsuranceData']['relationshipToPrimarySubscriber'];

/** What the photo step gets of the form. */
export interface InsuranceFormData {
  primaryInsuredPerson: boolean;
  /** Of whoever has the insurance. */
  fullName: string;
  /** "04/17/1991". */
  dateOfBirth: string;
  idCard: string;
  primarySubscriberName: string;
  relationshipToClient: Relationship;
  address: string;
  employer: string | null;
  gender: Gender;
  employerGroupId: string | null;
}

/** What stands in the fields. */
export interface InsuranceEntries {
  fullName: string;
  primarySubscriberName: string;
  birth: Day | '';
  relationship: string;
  gender: string;
  employer: string;
  employerGroupId: string;
  idCard: string;
}
export type InsuranceField = keyof InsuranceEntries;

export const NOTHING_ENTERED: InsuranceEntries = {
  fullName: '',
  primarySubscriberName: '',
  birth: '',
  relationship: '',
  gender: '',
  employer: '',
  employerGroupId: '',
  idCard: '',
};

type Check = [field: InsuranceField, passes: (text: string) => boolean, message: string];

const isName = (text: string) => text.trim() !== '' && NAME_REGEX.test(text.trim());
const isOf = (values: readonly string[]) => (text: string) => values.includes(text);
const isThere = (text: string) => text !== '';

const OWN: Check[] = [
  ['fullName', isName, 'Invalid Full Name'],
  ['birth', isThere, 'Invalid Date Of Birth'],
  ['gender', isOf(GENDERS), 'Invalid Gender'],
  ['idCard', isThere, 'Invalid Id Card'],
];
const OF_SOMEBODY_ELSE: Check[] = [
  ['primarySubscriberName', isName, 'Invalid Primary subscriber’s name'],
  ['relationship', isOf(RELATIONSHIPS_TO_CLIENTS), 'Invalid Relationship To Client'],
  ['birth', isThere, 'Invalid Date of Birth'],
  ['gender', isOf(GENDERS), 'Invalid Gender'],
  ['idCard', isThere, 'Invalid Id Card'],
];

/** The first field that has to be put right. */
export function firstFault(isPrimary: boolean, entries: InsuranceEntries) {
  const fault = (isPrimary ? OWN : OF_SOMEBODY_ELSE).find(([field, passes]) => !passes(entries[field]));
  return fault && { field: fault[0], message: fault[2] };
}

export const formDataOf = (isPrimary: boolean, entries: InsuranceEntries): InsuranceFormData => ({
  primaryInsuredPerson: isPrimary,
  fullName: (isPrimary ? entries.fullName : entries.primarySubscriberName).trim(),
  dateOfBirth: formatTime(entries.birth, 'MM/DD/YYYY'),
  idCard: entries.idCard,
  primarySubscriberName: entries.primarySubscriberName.trim(),
  relationshipToClient: entries.relationship as Relationship,
  address: '',
  employer: entries.employer || null,
  gender: entries.gender as Gender,
  employerGroupId: entries.employerGroupId || null,
});
