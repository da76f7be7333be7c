/*
 * Types for the lists of the progress report, in which `section` tells what shape `row` has.
 * Checking the tag narrows the row, so one list component can draw them all.
 */
import type { Payload } from '../../api/contract';
import type { DctCompletion, DctDetails, RecentActivity, UserActivity } from '../../api/records';

export type CompletedOutcome = UserActivity['outcomeCompleted']['outcomeCompletedList'][number];
/**
 * `title` is optional, so whoever draws it needs a fallback.
 */
export type AssignedRow = Payload<'GET_CONTENT_ASSIGNED_TO_ME'>['assignedContent'][number] & { title?: string };
/**
 * Carries the questionnaire's title and `scorable` along with the attempt.
 */
export type AttemptRow = DctCompletion & Pick<DctDetails, 'dctTitle' | 'scorable'>;

/** An entry of one of the lists of the progress report. */
export type SectionRow =
  | { section: 'RECENT_ACTIVITY'; row: RecentActivity }
  | { section: 'OUTCOMES'; row: CompletedOutcome }
  | { section: 'ASSIGNED_CONTENT'; row: AssignedRow }
  | { section: 'DCT_ATTEMPTS'; row: AttemptRow }
  | { section: 'RISK_TAGS'; row: { title: string } };
