import type { ClockTime } from 'ov-mobile-shared/src/components/fields/TimeWheels';
import { answer } from '../engine/answers';
import { CHECK_IN_REFLECTION_QUESTIONS } from './checkInQuestions';
import { elementOf, isComplete, type Planned, toSchedule } from './planned';
import { elementsAbout, firstReflection, mergeAnswered, toAnswered } from './reflection';

const at = (hour: string, minute: string, midday: string): ClockTime => ({ hour, minute, midday });
const planned = (fields: Partial<Planned> = {}): Planned => ({
  isRecurring: false,
  day: '2026-03-07',
  weekdays: [],
  time: at('10', '30', 'am'),
  ...fields,
});

test.each([
  [at('10', '30', 'am'), 1030, '2026-03-07T15:30:00.000Z'],
  [at('12', '05', 'am'), 5, '2026-03-07T05:05:00.000Z'],
  [at('12', '30', 'pm'), 1230, '2026-03-07T17:30:00.000Z'],
  [at('01', '45', 'pm'), 1345, '2026-03-07T18:45:00.000Z'],
])('%j is %d every week, and on a single day %s', (time, timeslot, scheduledAt) => {
  const weekly = toSchedule(planned({ isRecurring: true, day: null, weekdays: ['MONDAY', 'FRIDAY'], time }));
  expect(weekly).toEqual({ type: 'RECURRING', timeslot, days: ['MONDAY', 'FRIDAY'], timeZoneId: expect.any(String) });
  expect(elementOf('Walking', weekly).profileElementValue).toEqual([`MONDAY ${timeslot}`, `FRIDAY ${timeslot}`]);
  expect(toSchedule(planned({ time }))).toMatchObject({ type: 'ONCE', scheduledAt });
});

test('a schedule needs a day', () => {
  expect([planned(), planned({ day: null }), planned({ isRecurring: true })].map(isComplete)).toEqual([
    true,
    false,
    false,
  ]);
});

test('each question has one answer in the record, also when it is answered again', () => {
  const [pleasure, values, closer, offer] = CHECK_IN_REFLECTION_QUESTIONS as never as Parameters<typeof answer>[1][];
  if (!pleasure || !values || !closer || !offer) throw new Error('No questions');
  const first = answer(firstReflection(CHECK_IN_REFLECTION_QUESTIONS), values, 'Aligned');
  const before = toAnswered([pleasure, values], first);
  expect(before.map(({ answers }) => answers[0]?.name)).toEqual(['5', 'Aligned']);
  const second = answer(answer(answer(first, pleasure, 8), values, 'Not Aligned'), closer, 'Yes');
  const merged = mergeAnswered(before, toAnswered([closer, values, offer], second));
  expect(merged.map(({ question, answers }) => [question, answers[0]?.name])).toEqual([
    [pleasure.name, '5'],
    [values.name, 'Not Aligned'],
    [closer.name, 'Yes'],
    [offer.name, undefined],
  ]);
  expect(elementsAbout('Walking $& co', pleasure, second)).toMatchObject([
    { profileElementKey: 'Walking $& co - Activity Pleasure Level Actual', profileElementValue: [8] },
  ]);
});
