/*
 * Turns a picked slot into a UTC time stamp. The clock time comes from the slot's start or from
 * the picked hour, minute and half of the day, the day from its text; both are put together in the
 * device's time zone and converted last.
 */
import type { Iso } from 'ov-mobile-shared/src/api/records';
import type { ClockTime, SelectedSchedule } from 'ov-mobile-shared/src/appointments/schedule';

export type { SelectedSchedule };

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** The start of a picked slot: its day and its clock time, both as the member read them on this device. */
export function getUTCTimeStringFromSchedule(schedule: SelectedSchedule | null | undefined): Iso | null {
  const { dateDesc, dayDateText = '', slot, slotStartTime, year } = schedule ?? {};
  const clock = dateDesc ? clockOf(slot?.start) : slotStartTime && hoursAndMinutes(slotStartTime);
  const day = dayOf(dayDateText, year);
  if (!clock || !day) return null;
  // Both parts are local, so 09:30 on a device two hours ahead of UTC comes out as 07:30Z.
  day.setHours(...clock);
  return day.toISOString();
}

function clockOf(start = ''): [hour: number, minute: number] | undefined {
  const [, hour, minute] = /T(\d+):(\d+)/.exec(start) ?? [];
  // These are still texts: "00" counts as there, so midnight is not taken for a missing time.
  return hour && minute ? [Number(hour), Number(minute)] : undefined;
}

function hoursAndMinutes({ hour, min, amPm }: ClockTime): [hour: number, minute: number] {
  // 02 PM becomes 14, while 12 PM is noon already and stays 12.
  const isAfternoon = amPm.toLowerCase() === 'pm' && Number(hour) < 12;
  return [Number(hour) + (isAfternoon ? 12 : 0), Number(min)];
}

/** Reads "Monday, 05 Feb 2024", "February 05" and "2024-02-05". */
function dayOf(text: string, year = new Date().getFullYear()): Date | undefined {
  const [, isoYear, isoMonth, isoDay] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text) ?? [];
  // Built from parts, since `new Date('2024-02-05')` would be midnight in UTC, which is still the
  // 4th in America.
  if (isoYear) return new Date(Number(isoYear), Number(isoMonth) - 1, Number(isoDay));
  const month = MONTHS.findIndex((name) => new RegExp(`\\b${name}`, 'i').test(text));
  // One or two digits standing alone, so that 2024 is not read as a day.
  const day = /\b\d\d?\b/.exec(text)?.[0];
  if (month < 0 || !day) return undefined;
  return new Date(Number(/\d{4}/.exec(text)?.[0] ?? year), month, Number(day));
}
