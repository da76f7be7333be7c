/*
 * Lists the types of notifications and describes the settings by which they are switched. The
 * settings form groups of rows; `setting` builds each row and fills in what most leave out. A
 * group and its rows both say which kind of user they apply to, so a screen has to look at both
 * levels.
 */
import type { NotificationSetting } from '../api/records';
import { table } from './table';

/**
 * table() can only make entries whose key equals the value. The last entry differs in the two, so
 * it is written out beside the spread.
 */
export const NOTIFICATION_TYPES = {
  ...table(
    'APPOINTMENT_REMINDER',
    'APPOINTMENT_PRE_REMINDER',
    'APPOINTMENT_REQUESTED',
    'APPOINTMENT_NEEDS_ACTION',
    'APPOINTMENT_CONFIRMED',
    'PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT',
    'APPOINTMENT_CANCELLED',
    'APPOINTMENT_FEEDBACK_COMPLETED',
    'GROUP_CREATED',
    'GROUP_MEMBER_ADDED',
    'GROUP_MEMBER_REMOVED',
    'GROUP_MEMBER_LEFT',
    'CHAT_MESSAGE_RECEIVED',
    'GROUP_MESSAGE_RECEIVED',
    'CONVERSATION_COMPLETED',
    'CONVERSATION_PENDING_SINCE_48_HOURS',
    'CONTENT_ASSIGNED',
    'CONTENT_READ',
    'MATCHMAKER_AUTO_ASSIGNED',
    'NEW_CONNECTION_REQUESTED',
    'CONTENT_PENDING_SINCE_48_HOURS',
    'APP_SUBSCRIPTION_RENEWED',
    'APP_SUBSCRIPTION_RENEWAL_FAILED',
    'GROUP_CALL_STARTED',
    'INCOMING_TELESESSION',
  ),
  CONVERSATION_ASSINGED: 'CONVERSATION_ASSIGNED',
} as const;

type UserKind = 'PROVIDER' | 'MEMBER';
/**
 * One switch. Its title may continue that of its group: 'Notify When Appointment' and 'is
 * requested' read as one sentence.
 */
interface NotificationPreferenceRow {
  title: string;
  key: NotificationSetting;
  applicableFor: UserKind[];
  /** The setting without which this one has no effect. */
  parent: NotificationSetting | null;
}
/**
 * All groups below apply to both kinds of users, and single rows narrow that: of 'Notify When
 * Conversation' a provider gets two rows and a member one.
 */
interface NotificationPreferenceGroup {
  title: string;
  applicableFor: UserKind[];
  settings: NotificationPreferenceRow[];
}

/**
 * One array shared by the groups and by the rows that don't name their own, so changing it in
 * place would change them all.
 */
const BOTH: UserKind[] = ['PROVIDER', 'MEMBER'];
/**
 * With two arguments a row applies to both kinds and has no parent. To name a parent the third
 * argument must be given too, as the reminder of 15 minutes does with BOTH.
 */
const setting = (
  title: string,
  key: NotificationSetting,
  applicableFor = BOTH,
  parent: NotificationSetting | null = null,
): NotificationPreferenceRow => ({ title, key, applicableFor, parent });

/** Which notifications members and providers can switch off, in the order of the settings screen. */
export const NOTIFICATION_SETTINGS: readonly NotificationPreferenceGroup[] = [
  {
    title: 'Reminders',
    applicableFor: BOTH,
    settings: [
      setting('Enable Reminders', 'appointmentReminder'),
      setting('Remind me before 15 minutes', 'appointmentPreReminder', BOTH, 'appointmentReminder'),
    ],
  },
  {
    title: 'Notify When Appointment',
    applicableFor: BOTH,
    settings: [
      setting('is requested', 'appointmentRequested'),
      setting('is confirmed', 'appointmentConfirmed'),
      setting('is cancelled', 'appointmentCancelled'),
      setting('needs action', 'appointmentNeedsAction'),
      setting('feedback is completed', 'appointmentFeedbackCompleted', ['PROVIDER']),
    ],
  },
  {
    title: 'Notify When Group',
    applicableFor: BOTH,
    settings: [
      setting('is created', 'groupCreated'),
      setting('Member is added', 'groupMemberAdded'),
      setting('Member is removed', 'groupMemberRemoved'),
    ],
  },
  {
    title: 'Notify When Message',
    applicableFor: BOTH,
    settings: [setting('is received', 'chatMessageReceived')],
  },
  {
    title: 'Notify When Conversation',
    applicableFor: BOTH,
    settings: [
      setting('is completed', 'conversationCompleted', ['PROVIDER']),
      setting('is pending since 48 hours', 'conversationPendingSince48Hours', ['PROVIDER']),
      setting('is assigned', 'conversationAssigned', ['MEMBER']),
    ],
  },
  {
    title: 'Notify When Content',
    applicableFor: BOTH,
    settings: [
      setting('is read', 'contentRead', ['PROVIDER']),
      setting('is assigned', 'contentAssigned', ['MEMBER']),
      setting('is pending since 48 hours', 'contentPendingSince48Hours', ['PROVIDER']),
    ],
  },
];
