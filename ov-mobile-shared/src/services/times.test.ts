/*
 * Checks the time helpers against a clock frozen at Friday, 7 March 2025, 15:04:09 on this device.
 * Expected values are offsets from that moment or fixed dates.
 */
import {
  formatTime,
  getDurationText,
  getTimeDifference,
  getTimeFromMilitaryStamp,
  inZone,
  isLate,
  isMissed,
  toDate,
} from './times';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 7, 15, 4, 9) }));
const fromNow = (milliseconds: number) => Date.now() + milliseconds;

test('formats times of this device, and days that never slip', () => {
  expect(formatTime(Date.now(), 'dddd, MMMM Do YYYY, h:mm a')).toBe('Friday, March 7th 2025, 3:04 pm');
  expect(formatTime('2024-02-05', 'dddd, DD MMM YYYY, HHmm')).toBe('Monday, 05 Feb 2024, 0000');
  // A bare date means that day on this device. Read as midnight UTC, it would fall on the 4th west
  // of Greenwich.
  expect(toDate('2024-02-05').getDate()).toBe(5);
  expect(Date.parse(formatTime(Date.now(), 'YYYY-MM-DDTHH:mm:ssZ'))).toBe(Date.now());
  // Kolkata is 5:30 ahead of UTC, so 20:30 becomes 02:00 on the next day.
  expect(formatTime(inZone('2025-03-07T20:30:00Z', 'Asia/Kolkata'), 'DD HH:mm')).toBe('08 02:00');
  expect(formatTime('no time', 'YYYY')).toBe('');
  expect([1, 2, 3, 11, 13, 22, 31].map((day) => formatTime(new Date(2025, 0, day), 'Do')).join(' ')).toBe(
    '1st 2nd 3rd 11th 13th 22nd 31st',
  );
});

test('counts down, and on', () => {
  // 26 hours make 1 day and 2 hours; 184 seconds make 3 minutes and 4 seconds.
  const ahead = fromNow(26 * HOUR + 184 * SECOND);
  expect(getTimeDifference(ahead)).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });
  // Past times give negative parts, and `toEqual` tells 0 from -0, so the empty parts must be
  // plain zeros.
  expect(getTimeDifference(fromNow(-90 * SECOND))).toEqual({ days: 0, hours: 0, minutes: -1, seconds: -30 });
});

test('is late after two minutes, missed after a day', () => {
  expect([90, 120].map((seconds) => isLate(fromNow(-seconds * SECOND)))).toEqual([false, true]);
  expect([23, 25].map((hours) => isMissed({ endTime: fromNow(-hours * HOUR) }))).toEqual([false, true]);
});

// Stamps are hours times 100 plus minutes, so 5 is five past midnight. In `hour` midnight is `00`,
// though `desc` says 12.
test.each([
  [5, '12:05 AM', '00'],
  [30, '12:30 AM', '00'],
  [930, '09:30 AM', '09'],
  [1200, '12:00 PM', '12'],
  ['1330', '01:30 PM', '01'],
  [2400, '12:00 AM', '00'],
])('reads %p as %s', (stamp, desc, hour) => {
  expect(getTimeFromMilitaryStamp(stamp)).toMatchObject({ desc, hour });
});

test('names durations', () => {
  expect([59, 60, 90, 120].map(getDurationText)).toEqual(['59 min', '1 Hour', '1 Hour 30 min', '2 Hour']);
});
