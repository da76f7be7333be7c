/*
 * Checks the week helpers: the borders of the running week, the order and number of dots, and the
 * comparison of topics. The weeks are built from local dates and turned into ISO strings, so the
 * expectations hold in whatever time zone the tests run.
 */
import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { dotsOf, isBetter, isThisWeek } from './weeks';

/** A week that begins on this Sunday of 2026. */
const week = (sunday: number, month = 2) => ({
  startDateTime: new Date(2026, month, sunday).toISOString(),
  endDateTime: new Date(2026, month, sunday + 7, 0, 0, -1).toISOString(),
});

// Both borders are tried from each side: Sunday at midnight is in, the following Sunday is out,
// and Saturday at 23:59 is the last minute tried inside.
test.each([
  [new Date(2026, 2, 8), true],
  [new Date(2026, 2, 14, 23, 59), true],
  [new Date(2026, 2, 7, 23, 59), false],
  [new Date(2026, 2, 15), false],
])('the week from March 8 runs at %s: %s', (now, expected) => {
  expect(isThisWeek(week(8), now)).toBe(expected);
});

test('the dots are the newest twelve weeks, oldest first, with the shown one marked', () => {
  // Newest first, from March 8 back over fourteen weeks, so dotsOf has to sort. Days below 1 roll
  // back into earlier months.
  const outcomes = Array.from({ length: 14 }, (_, ago) => ({
    ...week(8 - 7 * ago),
    weeklyOutcome: ago === 1 ? ('NEGATIVE' as const) : ago === 13 ? ('NONE' as const) : ('POSITIVE' as const),
  }));
  const shown = { ...week(1) } as WeekEntry;
  const dots = dotsOf({ weeklyOutcomes: outcomes }, shown);
  expect(dots).toHaveLength(12);
  // The two oldest weeks fall away, the NONE of thirteen weeks ago among them. Ten positives
  // remain, then March 1 as NEGATIVE and March 8 at the end.
  expect(dots.map(({ outcome }) => outcome)).toEqual([...Array(10).fill('POSITIVE'), 'NEGATIVE', 'POSITIVE']);
  expect(dots.findIndex(({ isShown }) => isShown)).toBe(10);
  // Three weeks still give twelve dots, nine of them without an outcome.
  expect(dotsOf({ weeklyOutcomes: outcomes.slice(0, 3) }, shown).filter(({ outcome }) => outcome)).toHaveLength(3);
  // A missing list must not match the shown week either.
  expect(dotsOf({}, shown).every(({ outcome, isShown }) => !outcome && !isShown)).toBe(true);
});

test('a week is better when more went better than worse', () => {
  const topics = (...outcomes: string[]) => outcomes.map((currentWeekOutcome) => ({ currentWeekOutcome })) as never;
  // POSITIVE counts for neither side, so this is 1 against 0; the next case is a tie, which is not
  // better.
  expect(isBetter(topics('BETTER', 'POSITIVE'))).toBe(true);
  expect(isBetter(topics('BETTER', 'WORSE', 'POSITIVE'))).toBe(false);
});
