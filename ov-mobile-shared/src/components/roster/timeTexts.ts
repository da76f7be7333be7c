import { formatTime, inZone, isSameDay, type Time, toDate } from '../../services/times';

const DAY = 86_400_000;

/** The clock time for a day long, then "Yesterday" for another one, then the date. */
export function messageTime(time: Time, now: number): string {
  const days = Math.trunc((now - toDate(time).getTime()) / DAY);
  if (days === 0) return formatTime(time, 'h:mm A');
  return days === 1 ? 'Yesterday' : formatTime(time, 'MM.DD.YYYY');
}

/** "Today at 9:05 PM", "04 Mar at 9:05 PM", by the clocks of a time zone or of this device. */
export function appointmentTime(time: Time, now: number, timeZone?: string): string {
  const start = inZone(time, timeZone);
  const today = toDate(inZone(now, timeZone));
  const tomorrow = new Date(today.getFullYear(), today.getMonth(), today.getDate() + 1);
  const day = isSameDay(start, today) ? 'Today' : isSameDay(start, tomorrow) ? 'Tomorrow' : formatTime(start, 'DD MMM');
  return `${day} at ${formatTime(start, 'h:mm A')}`;
}
