/*
 * Types into and presses an AddFundsBox whose amount is kept by a small parent, as it is in use.
 * The parent notes each amount it is given in told, so a case can compare what was reported with
 * what the field shows and whether an error came up.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AlertUtil } from '../../services/AlertUtil';
import { AddFundsBox } from './AddFundsBox';

const told = jest.fn();

/**
 * Sets no limits of its own, so a stop at 1 has to come from the box.
 */
function Wallet({ start = 10 }) {
  const [amount, setAmount] = useState<number | ''>(start);
  const set = (next: number | '') => {
    told(next);
    setAmount(next);
  };
  return (
    <AddFundsBox
      fundTitle="How much?"
      fundAmount={amount}
      setCustomAmount={set}
      incrementAmount={() => set(Number(amount) + 1)}
      decrementAmount={() => set(Number(amount) - 1)}
    />
  );
}

// The mock is shared by all cases, and some of them expect no call.
beforeEach(() => told.mockClear());
const field = () => screen.getByLabelText('How much?');

test.each([
  { typed: ['1000'], amount: 1000, shown: '1000' },
  { typed: ['0', '0.', '0.5'], amount: 0.5, shown: '0.5' },
  { typed: ['1', '1.', '1.5'], amount: 1.5, shown: '1.5' },
  { typed: ['9.99', '9.999'], amount: 9.99, shown: '9.99' },
  { typed: ['1e2'], shown: '10' },
  { typed: [''], amount: '', shown: '' },
  { typed: ['0'], amount: '', shown: '0' },
  { typed: ['1001'], refused: true, shown: '10' },
  { typed: ['-5'], refused: true, shown: '10' },
  { typed: ['ten'], refused: true, shown: '10' },
])('typing $typed', async ({ typed, amount, refused = false, shown }) => {
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockReset();
  await render(<Wallet />);
  // Entered step by step, since "0." has to survive a render before "0.5" can follow.
  for (const text of typed) await fireEvent.changeText(field(), text);
  expect(told.mock.lastCall?.[0]).toBe(amount);
  expect(toast).toHaveBeenCalledTimes(refused ? 1 : 0);
  expect(field()).toHaveDisplayValue(shown);
});

// From 2 the first press gives 1, and the second finds the button disabled. The emptied field is
// then set to 1 on blur.
test('the amount ends at 1, also for a field that is left empty', async () => {
  await render(<Wallet start={2} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Less' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Less' }));
  expect(field()).toHaveDisplayValue('1');
  await fireEvent.changeText(field(), '');
  await fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('1');
  await fireEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(field()).toHaveDisplayValue('2');
});
