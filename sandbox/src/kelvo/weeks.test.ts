import { spanOfWeek } from './weeks';

test.each([
  ['America/New_York', '2026-03-08T04:59:00Z', '2026-03-01T05:00:00.000Z', '2026-03-08T04:59:59.999Z'],
  // The clocks change on its first day.
  ['America/New_York', '2026-03-08T05:00:00Z', '2026-03-08T05:00:00.000Z', '2026-03-15T03:59:59.999Z'],
  ['Pacific/Auckland', '2026-03-08T05:00:00Z', '2026-03-07T11:00:00.000Z', '2026-03-14T10:59:59.999Z'],
])('a week in %s runs from Sunday to Saturday, at %s too', (timeZone, at, startDateTime, endDateTime) => {
  expect(spanOfWeek(Date.parse(at), timeZone)).toEqual({ startDateTime, endDateTime });
});
