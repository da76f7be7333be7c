/*
 * Checks that one event's file keeps to the line limit, UTC times and escaped text.
 */
import { calendarFile } from './calendarFile';

test('writes an event that calendars can read', () => {
  const file = calendarFile({
    title: 'Therapy; 30 min',
    startDate: '2025-03-07T15:00:00.000Z',
    endDate: '2025-03-07T10:30:00-05:00',
    notes: `With Maya, by video.\nhttps://orvanta.test/${'long-'.repeat(20)}`,
  });
  expect(file.split('\r\n').every((line) => Buffer.byteLength(line) <= 75)).toBe(true);
  // Folding would split the expected text: the first 60 characters of the description line end
  // within "long-".
  const unfolded = file.replace(/\r\n /g, '');
  expect(unfolded).toContain('\r\nDTSTART:20250307T150000Z\r\nDTEND:20250307T153000Z\r\nSUMMARY:Therapy\\; 30 min\r\n');
  expect(unfolded).toContain('\r\nDESCRIPTION:With Maya\\, by video.\\nhttps://orvanta.test/long-');
});
