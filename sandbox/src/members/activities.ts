/*
 * Makes the entries of a member's activity list and words how long ago something happened. An
 * entry carries its text with "%s" still in it and the reference text beside it; nothing is filled
 * in here. The time is stored, and its wording is worked out anew whenever somebody asks.
 */
import { DAY, fromNow, HOUR, MINUTE, WEEK } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { ActivityAction, Id, Iso } from 'ov-mobile-shared/src/api/records.ts';
import type { Activity, Member } from './records.ts';

/** The kind that picks the entry's icon, and its text, in which "%s" stands for the reference text. */
const kinds: Record<ActivityAction, [type: string, description: string]> = {
  LOGIN: ['LOGIN', 'You signed in'],
  CONTENT_BOOKMARKED: ['CONTENT', 'You added “%s” to your favorites'],
  CONTENT_REMOVED_BOOKMARKED: ['CONTENT', 'You removed “%s” from your favorites'],
  CONTENT_MARKED_AS_COMPLETE: ['CONTENT', 'You read “%s”'],
  CONVERSATION_ASSIGNED: ['CONVERSATION', '“%s” is waiting for you'],
  CONVERSATION_COMPLETED: ['CONVERSATION', 'You finished “%s”'],
  DCT_STARTED: ['DCT', 'You started “%s”'],
  DCT_COMPLETED: ['DCT', 'You answered “%s”'],
  APPOINTMENT_SCHEDULED: ['APPOINTMENT', 'You scheduled a session for %s'],
  APPOINTMENT_COMPLETED: ['APPOINTMENT', 'You had a session on %s'],
  CONNECTED: ['CONNECTION', 'You connected with %s'],
  DISCONNECTED: ['CONNECTION', 'You disconnected from %s'],
  JOINED_GROUP: ['GROUP', 'You joined %s'],
  LEFT_GROUP: ['GROUP', 'You left %s'],
  JOINED_GROUP_SESSION: ['GROUP', 'You joined a session of %s'],
};

export function activityOf(action: ActivityAction, referenceText?: string, reference: Id | null = null): Activity {
  const [activityType, activityDescription] = kinds[action];
  return {
    activityType,
    activityActionType: action,
    activityDescription,
    ...(referenceText && { referenceText }),
    reference,
    activityTime: fromNow(0),
  };
}

/**
 * Newest first: readers take pages from the front of the list, so an entry must not be pushed to
 * the end.
 */
export function noteActivity(member: Member, ...activity: Parameters<typeof activityOf>): void {
  member.activities.unshift(activityOf(...activity));
}

/**
 * Longest first, because the search takes the first unit that fits. Months have 30 days and years
 * 364.
 */
const UNITS = [
  [52 * WEEK, 'year'],
  [30 * DAY, 'month'],
  [DAY, 'day'],
  [HOUR, 'hour'],
  [MINUTE, 'minute'],
] as const;

/** "2 hours ago". */
export function timeSince(time: Iso): string {
  const age = Date.now() - Date.parse(time);
  // Nothing fits below a minute, for a time still to come or for one that can't be parsed; all of
  // them read "Just now".
  const [unit, name] = UNITS.find(([length]) => age >= length) ?? [];
  if (!unit) return 'Just now';
  // Only whole units count: 90 minutes are "1 hour ago", 120 are "2 hours ago".
  const count = Math.floor(age / unit);
  return `${count} ${name}${count > 1 ? 's' : ''} ago`;
}
