/** An ISO text, milliseconds or a date. "2025-03-07" is that day on this device, wherever it is. */
export type Time = string | number | Date;

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const MONTHS = 'January February March April May June July August September October November December'.split(' ');
const DAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

/** Without an hour, JavaScript takes a day for midnight in Greenwich. */
export function toDate(time: Time): Date {
  return new Date(typeof time === 'string' && /^\d{4}-\d\d-\d\d$/.test(time) ? `${time}T00:00` : time);
}

/**
 * A time on this device in a pattern: "YYYY" or "Y" 2025, "MMMM" March, "MMM" Mar, "MM" 03, "DD" 07, "D" 7, "Do" 7th, "dddd" Friday,
 * "ddd" Fri, "HH" 15, "hh" 03, "h" 3, "mm", "ss", "A" PM, "a" pm, "Z" -05:00. All else stays as it is.
 */
export function formatTime(time: Time, pattern: string): string {
  const date = toDate(time);
  if (Number.isNaN(date.getTime())) return '';
  const pad = (number: number) => String(number).padStart(2, '0');
  const [day, hours] = [date.getDate(), date.getHours()];
  const month = MONTHS[date.getMonth()] ?? '';
  const weekday = DAYS[date.getDay()] ?? '';
  const ahead = -date.getTimezoneOffset();
  const words: Record<string, string> = {
    YYYY: String(date.getFullYear()),
    Y: String(date.getFullYear()),
    MMMM: month,
    MMM: month.slice(0, 3),
    MM: pad(date.getMonth() + 1),
    DD: pad(day),
    Do: ordinal(day),
    D: String(day),
    dddd: weekday,
    ddd: weekday.slice(0, 3),
    HH: pad(hours),
    hh: pad(hours % 12 || 12),
    h: String(hours % 12 || 12),
    mm: pad(date.getMinutes()),
    ss: pad(date.getSeconds()),
    A: hours < 12 ? 'AM' : 'PM',
    a: hours < 12 ? 'am' : 'pm',
    Z: `${ahead < 0 ? '-' : '+'}${pad(Math.trunc(Math.abs(ahead) / 60))}:${pad(Math.abs(ahead) % 60)}`,
  };
  return pattern.replace(/YYYY|Y|MMMM|MMM|MM|DD|Do|D|dddd|ddd|HH|hh|h|mm|ss|A|a|Z/g, (name) => words[name] ?? name);
}

function ordinal(day: number) {
  const ending = [11, 12, 13].includes(day) ? undefined : { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10];
  return `${day}${ending ?? 'th'}`;
}

/** The device's time zone by its IANA name, asked anew: members travel. */
export const timeZoneName = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** What clocks in another time zone show at that moment, for `formatTime`. */
export function inZone(time: Time, timeZone?: string): Time {
  if (!timeZone) return time;
  const fields = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;
  const there = new Intl.DateTimeFormat('en-US', { ...fields, hourCycle: 'h23', timeZone });
  const part = Object.fromEntries(there.formatToParts(toDate(time)).map(({ type, value }) => [type, Number(value)]));
  const { year = 0, month = 1, day, hour, minute } = part;
  return new Date(year, month - 1, day, hour, minute);
}

/** "Monday, 05 Feb 2024". */
export const getDateDesc = (time: Time) => formatTime(time, 'dddd, DD MMM YYYY');

/** Whether both are on the same calendar day of this device. */
export const isSameDay = (one: Time, other: Time | undefined) =>
  other !== undefined && toDate(one).toDateString() === toDate(other).toDateString();

/** "Today", "Yesterday", "Friday, December 18", and the year where it is another one. */
export function dayName(time: Time): string {
  const now = new Date();
  if (isSameDay(time, now)) return 'Today';
  if (isSameDay(time, new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1))) return 'Yesterday';
  return formatTime(time, toDate(time).getFullYear() === now.getFullYear() ? 'dddd, MMMM D' : 'dddd, MMMM D, YYYY');
}

/** "45 min", "2 hour", "1 hour 30 min": whole hours and the minutes that are left, in words that take no plural. */
export function durationText(minutes: number, hour = 'hour', minute = 'min'): string {
  const parts = [
    [Math.floor(minutes / 60), hour],
    [minutes % 60, minute],
  ] as const;
  const words = parts.filter(([count]) => count > 0).map((part) => part.join(' '));
  return words.join(' ') || `0 ${minute}`;
}

/** "45 min", "2 Hour", "1 Hour 30 min". */
export const getDurationText = (minutes: number) => durationText(minutes, 'Hour');

/** Milliseconds until a time; a negative number lies in the past. */
const until = (time: Time, now = Date.now()) => toDate(time).getTime() - now;

/** Whole days, hours, minutes and seconds until a time. Of a past one all are zero or negative. */
export function getTimeDifference(time: Time) {
  const seconds = until(time) / 1000;
  const whole = (units: number) => Math.trunc(units) + 0; // no negative zero
  return {
    days: whole(seconds / 86_400),
    hours: whole((seconds % 86_400) / 3600),
    minutes: whole((seconds % 3600) / 60),
    seconds: whole(seconds % 60),
  };
}

export const isTimeElapsed = (time: Time, now?: number) => until(time, now) < 0;

/** From the second minute on. */
export const isLate = (time: Time, now?: number) => until(time, now) <= -2 * MINUTE;

/** Whether an appointment ended more than a day ago. */
export const isMissed = ({ endTime }: { endTime: Time }, now?: number) => until(endTime, now) <= -DAY - MINUTE;

/** From a minute after its end on. */
export const isOver = ({ endTime }: { endTime: Time }, now = Date.now()) => until(endTime, now) <= -MINUTE;

/** Still to come today, or under way. */
export const isStillToday = (appointment: { startTime: Time; endTime: Time }, now = Date.now()) =>
  !isOver(appointment, now) && isSameDay(appointment.startTime, now);

/** Earliest first, in place. */
export function sortAppointments<Entry extends { startTime: Time }>(appointments: Entry[] = []): Entry[] {
  return appointments.sort((one, other) => toDate(one.startTime).getTime() - toDate(other.startTime).getTime());
}

/**
 * A time written as a number of hours and minutes: 930 is "09:30 AM", 1330 "01:30 PM". `hour` is as in `time`, but "00"
 * after midnight.
 */
export function getTimeFromMilitaryStamp(stamp: number | string) {
  const digits = String(stamp).padStart(4, '0');
  const hours = Number(digits.slice(0, -2)) % 24;
  const min = digits.slice(-2);
  const twelve = String(hours % 12 || 12).padStart(2, '0');
  const amPm = hours < 12 ? 'AM' : 'PM';
  const time = `${twelve}:${min}`;
  return { time, amPm, hour: hours === 0 ? '00' : twelve, min, desc: `${time} ${amPm}` };
}

/** Above 0 where the first weekday comes later. The week begins on Monday. */
export function compareDay(one: string, other: string): number {
  const week = [...DAYS.slice(1), 'Sunday'].map((day) => day.toUpperCase());
  return week.indexOf(one.toUpperCase()) - week.indexOf(other.toUpperCase());
}

/** Hours between Greenwich and this device in winter. */
export const getDSTOffset = () => -new Date(new Date().getFullYear(), 1, 1).getTimezoneOffset() / 60;

/** The clock that shows winter time all year round. */
export const getTimeByDSTOffset = (time: Time) =>
  new Date(toDate(time).getTime() + getDSTOffset() * 60 * MINUTE).toISOString().replace('Z', '');
