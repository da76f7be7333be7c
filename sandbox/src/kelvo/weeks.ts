// Check-in weeks run from Sunday to Saturday where the member lives.

import { randomUUID } from 'node:crypto';
import { DAY, HOUR } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, Iso, Ms, SundayCheckIn } from 'ov-mobile-shared/src/api/records.ts';
import { dayThere, momentThere } from '../core/calendar.ts';
import type { Programme, Week } from './records.ts';

/** The Sunday that begins the week, counted in days; 1 January 1970 was a Thursday. */
function sundayOf(at: Ms, timeZone: string): number {
  const day = dayThere(at, timeZone);
  return day - ((day + 4) % 7);
}

export const isSameWeek = (a: Ms, b: Ms, timeZone: string): boolean => sundayOf(a, timeZone) === sundayOf(b, timeZone);

/** Wednesday at noon. */
const middleOf = (at: Ms, timeZone: string): Ms => momentThere(sundayOf(at, timeZone) + 3, 12 * HOUR, timeZone);

export interface Span {
  startDateTime: Iso;
  endDateTime: Iso;
}
export function spanOfWeek(at: Ms, timeZone: string): Span {
  const sunday = sundayOf(at, timeZone);
  return {
    startDateTime: new Date(momentThere(sunday, 0, timeZone)).toISOString(),
    endDateTime: new Date(momentThere(sunday + 7, 0, timeZone) - 1).toISOString(),
  };
}

/** Who didn't finish has one more week to do so. */
function statusOf({ weekly, completed }: Week, timeZone: string): SundayCheckIn['sundayCheckInStatus'] {
  if (completed) return 'COMPLETED';
  return sundayOf(Date.now(), timeZone) - sundayOf(weekly, timeZone) > 7 ? 'LOCKED' : 'IN_PROGRESS';
}

/** The fields that a week has in each of its two forms. */
export const headOf = (week: Week, userAccountId: Id, timeZone: string) => ({
  id: week.id,
  userAccountId,
  ...spanOfWeek(week.weekly, timeZone),
  sundayCheckInStatus: statusOf(week, timeZone),
});

export const weeksAgo = (weeks: number, timeZone: string): Ms => middleOf(Date.now(), timeZone) - weeks * 7 * DAY;

export const emptyWeek = (weekly: Ms): Week => ({
  id: randomUUID(),
  weekly,
  completed: false,
  progress: {},
  mindAndBody: {},
  plan: {},
});

/** A week that passed without a check-in has its report too, and the last one can still get its check-in. */
export function addMissedWeeks({ start, weeks }: Programme, timeZone: string): void {
  if (!start) return;
  for (let ago = 1, weekly = weeksAgo(ago, timeZone); weekly > start.weekly - DAY; weekly = weeksAgo(++ago, timeZone))
    if (!weeks.some((week) => isSameWeek(week.weekly, weekly, timeZone))) weeks.push(emptyWeek(weekly));
  weeks.sort((a, b) => b.weekly - a.weekly);
}
