import { daysToCome } from './days';

it.each([
  ['the rest of this month', 1, new Date(2024, 1, 27), ['27 Today', '28 Wed', '29 Thu']],
  ['the last day of the year alone', 11, new Date(2024, 11, 31), ['31 Today']],
])('offers %s', (_, month, today, days) => {
  expect(daysToCome(month, today).map(({ date, label }) => `${date} ${label}`)).toEqual(days);
});

it('offers all days of a later month', () => {
  const days = daysToCome(5, new Date(2024, 4, 30));
  expect(days).toHaveLength(30);
  expect(days[0]).toEqual({ date: '01', label: 'Sat' });
});
