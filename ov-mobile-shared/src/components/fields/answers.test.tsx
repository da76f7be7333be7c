import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { RatingScale } from './RatingScale';
import { TimeWheels } from './TimeWheels';

const slider = (name: string) => screen.getByRole('adjustable', { name });
const key = (name: string, pressed: string) =>
  fireEvent(slider(name), 'keyDown', { nativeEvent: { key: pressed }, preventDefault() {} });
const swipe = (name: string, actionName: string) =>
  fireEvent(slider(name), 'accessibilityAction', { nativeEvent: { actionName } });

/** A finger that goes down at `x` on a scale 336 wide, whose values are 30 apart, and moves on from there. */
const slide = async (x: number, right: number, down: number) => {
  const at = (dx: number, dy: number) => ({ nativeEvent: { locationX: x, pageX: x + dx, pageY: dy } });
  await fireEvent(slider('Sleep'), 'layout', { nativeEvent: { layout: { width: 336 } } });
  await fireEvent(slider('Sleep'), 'responderGrant', at(0, 0));
  await fireEvent(slider('Sleep'), 'responderMove', at(right, down));
  await fireEvent(slider('Sleep'), 'responderRelease', at(right, down));
};

function Scale({ start }: { start?: number }) {
  const [value, setValue] = useState(start);
  return <RatingScale label="Sleep" max={10} value={value} onChange={setValue} />;
}

test.each([
  { way: 'the first key, which answers with the middle', act: () => key('Sleep', 'ArrowRight'), answer: '5' },
  { way: 'the first swipe of a screen reader', act: () => swipe('Sleep', 'decrement'), answer: '5' },
  { way: 'the End key', act: () => key('Sleep', 'End'), answer: '10' },
  { way: 'a touch of the waiting thumb', act: () => slide(168, 0, 0), answer: '5' },
  { way: 'a slide past the end', act: () => slide(168, 900, 20), answer: '10' },
  { way: 'a finger that scrolls the page, which answers nothing', act: () => slide(60, 5, 80), answer: 'Not set' },
  { way: 'a key from 0 downwards', start: 0, act: () => key('Sleep', 'ArrowLeft'), answer: '0' },
  { way: 'a key from 7', start: 7, act: () => key('Sleep', 'ArrowUp'), answer: '8' },
])('a scale and $way', async ({ start, act, answer }) => {
  await render(<Scale start={start} />);
  await act();
  expect(slider('Sleep')).toHaveAccessibilityValue({ text: answer });
});

function Wheels() {
  const [time, setTime] = useState({ hour: '10', minute: '30', midday: 'am' });
  return <TimeWheels value={time} onChange={setTime} />;
}

test('the time wheels turn by key, screen reader, finger and touch', async () => {
  await render(<Wheels />);
  const time = () => ['Hour', 'Minute', 'AM or PM'].map((name) => slider(name).props['aria-valuetext']).join(' ');
  await key('Hour', 'ArrowUp');
  await swipe('AM or PM', 'increment');
  const [minutes] = slider('Minute').children;
  if (!minutes || typeof minutes === 'string') throw new Error('No minutes');
  await fireEvent.scroll(minutes, { nativeEvent: { contentOffset: { y: 5 * 44 + 3 } } });
  expect(time()).toBe('11 05 pm');
  await fireEvent.press(within(minutes).getByText('07', { includeHiddenElements: true }));
  expect(time()).toBe('11 07 pm');
});
