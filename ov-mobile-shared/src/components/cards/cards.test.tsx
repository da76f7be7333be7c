import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { ProgressBar } from '../marks/ProgressBar';
import { Entries, Entry } from '../rows/Entry';
import { Card } from './Card';

const open = jest.fn();
const book = jest.fn();
beforeEach(() => jest.clearAllMocks());

const button = <PrimaryButton text="Book" onPress={book} />;
const entry = { title: 'Maya Okafor', small: 'Therapist', time: '8:29 AM', unread: 2 };

test.each([
  {
    place: 'a card',
    shown: (
      <Card onPress={open} buttons={button}>
        <Entry {...entry} />
      </Card>
    ),
  },
  {
    place: 'a list',
    shown: (
      <Entries>
        <Entry {...entry} onPress={open} button={button} />
      </Entries>
    ),
  },
])('an entry in $place says all that it shows, and its button stands beside it', async ({ shown }) => {
  await render(shown);
  const whole = screen.getByRole('button', { name: /Maya Okafor.*Therapist.*8:29 AM.*2 unread/ });
  expect(within(whole).queryByRole('button', { name: 'Book' })).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  expect(open).not.toHaveBeenCalled();
  await fireEvent.press(whole);
  expect([open, book].map((told) => told.mock.calls.length)).toEqual([1, 1]);
});

test.each([
  { done: 1, total: 3, says: 33 },
  { done: 0, total: 0, says: 0 },
  { done: 5, total: 4, says: 100 },
])('$done of $total are $says %', async ({ done, total, says }) => {
  await render(<ProgressBar percent={(100 * done) / total} text={`${done} of ${total} Completed`} hasNumber />);
  expect(screen.getByRole('progressbar', { name: `${done} of ${total} Completed` })).toHaveAccessibilityValue({
    now: says,
  });
  expect(screen.getByText(`${says}%`)).toBeVisible();
});
