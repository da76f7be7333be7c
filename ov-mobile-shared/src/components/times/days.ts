import { formatTime, toDate } from '../../services/times';

/** "YYYY-MM-DD", like every day here. */
const dayText = (year: number, month: number, day: number) => formatTime(new Date(year, month, day), 'YYYY-MM-DD');

/** The months to choose from, each by its first day on offer: `today`, then the first of those that follow. */
export function monthsFrom(today: string, count: number): string[] {
  const date = toDate(today);
  return Array.from({ length: count }, (_, ahead) =>
    ahead ? dayText(date.getFullYear(), date.getMonth() + ahead, 1) : today,
  );
}

/** The given day and all that follow in its month. */
export function daysFrom(first: string): string[] {
  const date = toDate(first);
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  const last = new Date(year, month + 1, 0).getDate();
  return Array.from({ length: last - day + 1 }, (_, index) => dayText(year, month, day + index));
}
