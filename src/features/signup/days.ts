export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export interface Day {
  /** "07". */
  date: string;
  /** "Mon", or "Today". */
  label: string;
}

export const dateText = (day: number) => String(day).padStart(2, '0');

/** The days of a month of this year that are still to come, today among them. */
export function daysToCome(month: number, today: Date): Day[] {
  const year = today.getFullYear();
  const isThisMonth = month === today.getMonth();
  const first = isThisMonth ? today.getDate() : 1;
  const last = new Date(year, month + 1, 0).getDate();
  return Array.from({ length: last - first + 1 }, (_, index) => {
    const day = first + index;
    const weekday = WEEKDAYS[new Date(year, month, day).getDay()] ?? '';
    return { date: dateText(day), label: isThisMonth && index === 0 ? 'Today' : weekday };
  });
}
