/*
 * Names the states and roles around appointments as tables whose keys equal their values, and adds
 * a fixed subtitle and two lists of two-digit numbers.
 */
import type { AppointmentStatus } from '../api/records';
import { table, twoDigits } from './table';

/**
 * The `satisfies` check stops the build when a status of AppointmentStatus has no entry here, yet
 * keeps the exact literal types that table() gives.
 */
export const APPOINTMENT_STATUS = table(
  'NEEDS_ACTION',
  'PROPOSED',
  'BOOKED',
  'FULFILLED',
  'CANCELLED',
  'NO_SHOW',
  'PENDING',
  'WAITLIST',
  'CONFIRMED',
  'ARRIVED',
  'CHECKED_IN',
  'ENTERED_IN_ERROR',
) satisfies Record<AppointmentStatus, string>;
export const APPOINTMENT_SIGNOFF_STATUS = table('DRAFTED', 'REVIEW', 'REJECTED', 'APPROVED');
export const PROVIDER_ROLES = table('DEFAULT', 'SUPERVISOR', 'ASSOCIATE');
export const RECURRING_SUBSCRIPTION_STATUS = table('ACTIVE', 'INACTIVE', 'PAUSED', 'CANCELLED');

export const CONTINUE_SUBTITLE = [
  'With Orvanta Telehealth you’re able',
  'to have HIPAA compliant video chat ',
  ' sessions right inside the application.',
  '  The system has been designed to ',
  'make this process as easy as possible ',
  ' for everyone involved. Now you have ',
  'your device properly connected and',
  'you’re good to go',
].join('\n');

/**
 * 24 texts, "01" to "24".
 */
export const TIME_PICKER = twoDigits(1, 24);
/**
 * 25 entries, as zero is included: "08" is paired with the number 8.
 */
export const TIME_KEY_VALUE = twoDigits(0, 24).map((key) => ({ key, value: Number(key) }));
