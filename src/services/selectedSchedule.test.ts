/*
 * Checks that a picked slot turns into the right moment, and into null where its day can't be
 * told. The expected dates are built from local parts, as the code builds its own, so the table
 * holds in whatever time zone it runs.
 */
import { getUTCTimeStringFromSchedule, type SelectedSchedule } from './selectedSchedule';

const at = (hour: string, min: string, amPm: string) => ({ hour, min, amPm });
/**
 * Despite the Z, 09:30 is expected as the device's own clock time.
 */
const slot = { start: '2024-05-06T09:30:00.000Z', end: '2024-05-06T10:00:00.000Z' };

it.each<[string, SelectedSchedule | null, Date | null]>([
  [
    'the slot where there is a date in words',
    { dateDesc: 'Monday', slot, dayDateText: 'May 06', year: 2024 },
    new Date(2024, 4, 6, 9, 30),
  ],
  ['noon', { dayDateText: 'Monday, 05 Feb 2024', slotStartTime: at('12', '15', 'PM') }, new Date(2024, 1, 5, 12, 15)],
  [
    'the afternoon',
    { dayDateText: 'Saturday, 09 Mar 2024', slotStartTime: at('02', '45', 'pm') },
    new Date(2024, 2, 9, 14, 45),
  ],
  ['the first hour', { dayDateText: '2024-12-31', slotStartTime: at('00', '30', 'AM') }, new Date(2024, 11, 31, 0, 30)],
  ['a day that can’t be read', { dayDateText: 'soon', slotStartTime: at('02', '45', 'PM') }, null],
  ['a slot without a day', { slotStartTime: at('02', '45', 'PM') }, null],
  ['nothing', null, null],
])('tells when a picked slot starts: %s', (_, schedule, expected) => {
  expect(getUTCTimeStringFromSchedule(schedule)).toBe(expected?.toISOString() ?? null);
});
