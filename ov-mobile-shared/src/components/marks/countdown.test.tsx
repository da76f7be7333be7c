import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Countdown } from './Countdown';
import { CountdownRing } from './CountdownRing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const drawn = jest.fn();
const text = (seconds: number) => (seconds < 0 ? 'It begins' : `${seconds} s`);
function Screen({ onEnd }: { onEnd: () => void }) {
  drawn();
  return <Countdown until={Date.parse('2030-01-01T12:00:00Z')} text={text} onEnd={onEnd} />;
}

test('a countdown follows the clock, also after the background, ends once, and draws nothing else anew', async () => {
  const change = jest.spyOn(AppState, 'addEventListener');
  const onEnd = jest.fn();
  jest.setSystemTime(Date.parse('2030-01-01T11:57:55Z'));
  await render(<Screen onEnd={onEnd} />);
  screen.getByText('125 s');
  await pass(5500);
  screen.getByText('119 s');

  jest.setSystemTime(Date.parse('2030-01-01T11:59:58.500Z')); // the timers slept
  await act(() => change.mock.calls.at(-1)?.[1]('active'));
  screen.getByText('1 s');
  await pass(1499);
  screen.getByText('0 s');
  expect(onEnd).not.toHaveBeenCalled();
  await pass(1);
  screen.getByText('It begins');
  await pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('a ring empties, and stands still while it is held', async () => {
  const onEnd = jest.fn();
  const ring = (isRunning: boolean) => <CountdownRing length={4000} isRunning={isRunning} onEnd={onEnd} size={80} />;
  const { rerender } = await render(ring(true));
  const left = () => screen.getByRole('progressbar').props['aria-valuenow'];
  await pass(1000);
  expect(left()).toBe(75);
  await rerender(ring(false));
  await pass(9000);
  expect(left()).toBe(75);
  await rerender(ring(true));
  await pass(2960);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(5000);
  expect(left()).toBe(0);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
