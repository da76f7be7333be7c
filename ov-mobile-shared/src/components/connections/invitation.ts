import { EMAIL_REGEX, NAME_REGEX, PHONE_REGEX } from '../../constants/patterns';

export const FIELDS = ['name', 'email', 'phone'] as const;
export type Field = (typeof FIELDS)[number];
export type InvitationForm = Record<Field, string>;

export interface InvitationRequest {
  name: string;
  email: string;
  phoneNumber: string | null;
  /** Of members alone. */
  stayConnected?: boolean;
}

/** Whether a field holds what it should. Only the phone number may be left out. */
export function isValid(field: Field, text: string): boolean {
  const words = text.trim();
  if (!words) return field === 'phone';
  return { name: NAME_REGEX, email: EMAIL_REGEX, phone: PHONE_REGEX }[field].test(words);
}

const ERRORS: Record<Field, string> = {
  name: 'Invalid name',
  email: 'Invalid email address',
  phone: 'Invalid phone number',
};

/** What keeps an invitation from being sent. */
export function faultOf(form: InvitationForm): string | undefined {
  if (!form.name.trim() && !form.email.trim()) return 'Name and email is required';
  const wrong = FIELDS.find((field) => !isValid(field, form[field]));
  return wrong && ERRORS[wrong];
}
