import type { Iso } from '../api/records';
import type { CalendarEntry } from './calendar';

/** One event in the iCalendar format. */
export function calendarFile({ title, startDate, endDate, notes }: CalendarEntry): string {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Orvanta//Member app//EN',
    'BEGIN:VEVENT',
    `UID:${stamp(startDate)}-${Math.random().toString(36).slice(2)}@orvanta`,
    `DTSTAMP:${stamp(new Date().toISOString())}`,
    `DTSTART:${stamp(startDate)}`,
    `DTEND:${stamp(endDate)}`,
    `SUMMARY:${escaped(title)}`,
    `DESCRIPTION:${escaped(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${folded(line)}\r\n`).join('');
}

/** "20250307T150000Z". */
const stamp = (time: Iso) => new Date(time).toISOString().replace(/[-:]|\.\d+/g, '');

const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Lines should not be longer than 75 bytes; few characters of these texts have more than one. */
const folded = (line: string) => line.replace(/.{60}(?=.)/gu, '$&\r\n ');
