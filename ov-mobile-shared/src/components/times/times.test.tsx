import { fireEvent, render, screen } from '@testing-library/react-native';
import { DayPicker } from './DayPicker';
import { daysFrom, monthsFrom } from './days';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-02-27', ['2024-02-27', '2024-02-28', '2024-02-29']],
  ['2024-12-31', ['2024-12-31']],
])('the days from %s on', (first, days) => expect(daysFrom(first)).toEqual(days));

test('the months run past the end of the year, and none is left out after a 31st', () => {
  expect(monthsFrom('2024-12-31', 4)).toEqual(['2024-12-31', '2025-01-01', '2025-02-01', '2025-03-01']);
});

test('a day of the next year can be picked, one without a free time can’t', async () => {
  jest.useFakeTimers({ now: new Date(2024, 11, 30) });
  const onChange = jest.fn();
  const picker = (value: string | null) => (
    <DayPicker value={value} onChange={onChange} isFull={(day) => day === '2025-01-02'} monthCount={2} />
  );
  const { rerender } = await render(picker('2024-12-30'));
  expect(screen.getByRole('radio', { name: '30 Today' })).toBeChecked();
  expect(screen.getByRole('button', { name: 'Month before' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('button', { name: 'Next month' }));
  await rerender(picker(null));
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('radio', { name: '02 Thu, no free time' }));
  await fireEvent.press(screen.getByRole('radio', { name: '03 Fri' }));
  expect(onChange.mock.calls).toEqual([[null], ['2025-01-03']]);
});
