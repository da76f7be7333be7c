import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Ms } from 'ov-mobile-shared/src/api/records.ts';

const clocks = new Map<string, Intl.DateTimeFormat>();
const clockOf = (timeZone: string) => {
  const known = clocks.get(timeZone);
  if (known) return known;
  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });
  clocks.set(timeZone, clock);
  return clock;
};

/** What a clock on the wall shows there, as if it hung in Greenwich. */
function wallTime(at: Ms, timeZone: string): Ms {
  const shown = new Map(
    clockOf(timeZone)
      .formatToParts(at)
      .map(({ type, value }) => [type, Number(value)]),
  );
  const part = (name: Intl.DateTimeFormatPartTypes) => shown.get(name) ?? 0;
  return Date.UTC(part('year'), part('month') - 1, part('day'), part('hour'), part('minute'), part('second'));
}

/** Days are counted from 1 January 1970; this one is the date there at that moment. */
export const dayThere = (at: Ms, timeZone: string): number => Math.floor(wallTime(at, timeZone) / DAY);

/** The moment at which the clocks there show that many milliseconds after the midnight that begins the day. */
export function momentThere(day: number, sinceMidnight: Ms, timeZone: string): Ms {
  const wanted = day * DAY + sinceMidnight;
  // The second look corrects the first where the clocks change in between.
  const near = wanted - (wallTime(wanted, timeZone) - wanted);
  return wanted - (wallTime(near, timeZone) - near);
}
