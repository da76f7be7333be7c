/*
 * Patterns for typed fields, and the message for a password that does not fit.
 */
import { ORVANTA_HELP_EMAIL } from './contacts';

export { EMAIL_REGEX, NAME_REGEX, PHONE_REGEX } from 'ov-mobile-shared/src/constants/patterns';

/**
 * Takes 12345, 12345-6789 and 12345 6789, but not nine digits in a row.
 */
export const ZIP_CODE_REGEX = /^\d{5}(?:[-\s]\d{4})?$/;
export const AGE_REGEX = /^(0?[1-9]|[1-9][0-9]|[1][1-9][1-9]|200)$/;
export const PASSWORD_REGEX = /^.*(?=.{8})(?=.*\d)(?=.*[a-zA-Z]).*$/;
export const PASSWORD_ERROR = `Your alphanumeric password should contain at least 8 characters. If you have any issues, please contact ${ORVANTA_HELP_EMAIL}`;
