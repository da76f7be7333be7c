/*
 * Holds the labels of the password form and the rules for its texts, free of any UI. `findFault`
 * goes from the general to the particular: nothing filled in, one field empty, the new passwords
 * unequal, and last a text that `isRight` turns down.
 */
import { PASSWORD_REGEX } from '../../constants/patterns';

export interface ChangePasswordRequest {
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
}
export type PasswordKey = keyof ChangePasswordRequest;

export const passwordFields: Record<PasswordKey, { label: string; name: string }> = {
  currentPassword: { label: 'Enter your current password', name: 'Current password' },
  newPassword: { label: 'Enter new password', name: 'New password' },
  confirmPassword: { label: 'Repeat new password', name: 'Confirm password' },
};
/**
 * The order of `passwordFields` decides which fault is found first.
 */
const KEYS = Object.keys(passwordFields) as PasswordKey[];

export const isRight = (key: PasswordKey, text: string) =>
  key === 'currentPassword' ? text !== '' : PASSWORD_REGEX.test(text);

/** What keeps the passwords from being changed. One without a `message` is told in a toast. */
export function findFault(
  request: ChangePasswordRequest,
): { key?: PasswordKey; message?: string; toast?: string } | undefined {
  if (KEYS.every((key) => !request[key])) return { toast: 'All fields are required' };
  const empty = KEYS.find((key) => !request[key]);
  if (empty) return { key: empty, message: `${passwordFields[empty].name} is required` };
  if (request.newPassword !== request.confirmPassword)
    return { key: 'confirmPassword', message: 'New password and confirm password does not match' };
  // Nothing is empty and the two new passwords are equal by now, so one that breaks the pattern is
  // put down to `newPassword`, the earlier key.
  const wrong = KEYS.find((key) => !isRight(key, request[key]));
  return wrong && { key: wrong, toast: `${passwordFields[wrong].name} is invalid` };
}
