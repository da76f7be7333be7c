import type { Answered, ProfileElement, Schedule } from 'ov-mobile-shared/src/api/records';
import type { ClockTime } from 'ov-mobile-shared/src/components/fields/TimeWheels';
import { timeZoneName, toDate } from 'ov-mobile-shared/src/services/times';

/** When an activity is to happen, as the member has put it together. */
export interface Planned {
  isRecurring: boolean;
  /** "2026-03-07"; null while none is chosen. */
  day: string | null;
  /** "MONDAY", in the order in which they were chosen. */
  weekdays: readonly string[];
  time: ClockTime;
}

export const isComplete = ({ isRecurring, day, weekdays }: Planned) => (isRecurring ? weekdays.length > 0 : !!day);

export function toSchedule(
  { isRecurring, day, weekdays, time }: Planned,
  questionAnswers?: Answered[] | null,
): Schedule {
  const hours = (Number(time.hour) % 12) + (time.midday === 'pm' ? 12 : 0);
  const at = toDate(day ?? '');
  if (!isRecurring) at.setHours(hours, Number(time.minute));
  return {
    type: isRecurring ? 'RECURRING' : 'ONCE',
    ...(isRecurring ? { timeslot: hours * 100 + Number(time.minute) } : { scheduledAt: at.toISOString() }),
    days: [...weekdays],
    timeZoneId: timeZoneName(),
    ...(questionAnswers && { questionAnswers }),
  };
}

/** The schedule for the member's profile. */
export function elementOf(activity: string, { type, scheduledAt, timeslot, days }: Schedule): ProfileElement {
  const isOnce = type === 'ONCE';
  return {
    profileElementKey: `${activity} - ${isOnce ? 'Activity Scheduled for' : 'Activity Recurring Schedule'}`,
    type: isOnce ? 'DATE_TIME' : 'DAY_TIME',
    profileElementValue: isOnce ? [scheduledAt] : days.map((day) => `${day} ${timeslot}`),
    method: 'MOST_RECENT_RESPONSE',
  };
}
