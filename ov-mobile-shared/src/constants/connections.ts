/*
 * Names the kinds of connections, the answers to pending ones and the states and flags of contact
 * notes, as constants to compare with.
 */
import { table } from './table';

export const CONNECTION_TYPES = table(
  'PATIENT',
  'PRACTITIONER',
  'MATCH_MAKER',
  'CHAT_BOT',
  'CHAT_GROUP',
  'CARE_TEAM',
  'CARE_NAVIGATOR',
  'ADMIN',
);
export const PENDING_CONNECTION_STATUS = table('ACCEPTED', 'REJECTED');
/**
 * Keys and values differ in case here, so compare with the value: ACTIVE stands for 'active'.
 */
export const TAB_SEGMENTS_OPTIONS = { ACTIVE: 'active', PAST: 'past', PENDING: 'pending', CURRENT: 'current' } as const;

// Notes on a member's record
export const CONTACT_NOTES_STATUS = table('ACTIVE', 'INACTIVE', 'REMOVED');
export const CONTACT_NOTES_FLAGS = table(
  'PROHIBITIVE',
  'CAUTION',
  'RELEASE_OF_INFORMATION',
  'LAB_REQUEST',
  'CONTACT',
  'GENERAL',
);

export const ASSIGNED_CHATBOT = { ASSIGNED_CHATBOT: 'Assigned chatbot' } as const;
