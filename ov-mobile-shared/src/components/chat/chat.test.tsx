import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, ScrollView } from 'react-native';
import { Text } from '../text/Text';
import { MessageBubble } from './MessageBubble';
import { MessageList } from './MessageList';

const makeMessage = (number: number) => ({ _id: `${number}`, createdAt: new Date(2025, 2, 7, 12, number) });

/** Such a list has no name to find it by. */
function scrollView() {
  let view: ReturnType<typeof screen.getByText> | null = screen.getAllByText(/./)[0] ?? null;
  while (view && view.type !== 'RCTScrollView') view = view.parent;
  if (!view) throw new Error('Nothing scrolls');
  return view;
}
const scroll = (y: number) =>
  fireEvent.scroll(scrollView(), {
    nativeEvent: { contentOffset: { y }, contentSize: { height: 9000 }, layoutMeasurement: { height: 700 } },
  });
const shown = () => screen.getAllByText(/^-?\d+$/).map((text) => text.props.children);

test('a long conversation shows in its order, from the newest message up to the control for earlier ones', async () => {
  const messages = Array.from({ length: 100 }, (_, index) => makeMessage(99 - index));
  const drawn: string[] = [];
  const renderMessage = ({ _id }: { _id: string }) => {
    drawn.push(_id);
    return <Text>{_id}</Text>;
  };
  const onEarlier = jest.fn();
  const list = (all: typeof messages) => (
    <MessageList messages={all} renderMessage={renderMessage} onEarlier={onEarlier} />
  );
  const { rerender } = await render(list(messages));
  expect([shown()[0], shown().at(-1)]).toEqual(['60', '99']);

  drawn.length = 0;
  const withNew = [makeMessage(100), ...messages];
  await rerender(list(withNew));
  expect(drawn).toEqual(['100']);

  await scroll(5000);
  expect(shown()).toHaveLength(40);
  await scroll(100);
  await scroll(100);
  expect(shown()).toEqual(withNew.map(({ _id }) => _id).reverse());
  await fireEvent.press(screen.getByRole('button', { name: 'Earlier messages' }));
  expect(onEarlier).toHaveBeenCalledTimes(1);
  await rerender(list([makeMessage(101), ...withNew, makeMessage(-1)]));
  expect([shown()[0], shown().at(-1)]).toEqual(['-1', '101']);
});

test('a phone follows the newest message only while the reader is there, with the keyboard open too', async () => {
  const { scrollToEnd } = (ScrollView as unknown as { prototype: { scrollToEnd: jest.Mock } }).prototype;
  await render(<MessageList messages={[makeMessage(1)]} renderMessage={({ _id }) => <Text>{_id}</Text>} />);
  const follows = async () => {
    scrollToEnd.mockClear();
    await fireEvent(scrollView(), 'contentSizeChange', 390, 9000);
    return scrollToEnd.mock.calls.length > 0;
  };
  expect(await follows()).toBe(true);
  await scroll(8200);
  expect(await follows()).toBe(false);
  await scroll(8300);
  expect(await follows()).toBe(true);
  await fireEvent(scrollView(), 'contentInsetChange', { bottom: 300 });
  await scroll(8500);
  expect(await follows()).toBe(false);
  await scroll(8600);
  expect(await follows()).toBe(true);
});

test('each day is named once, above its first message', async () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 7, 15) });
  const times = [new Date(2025, 2, 7, 0, 1), new Date(2025, 2, 6, 23, 59), new Date(2025, 2, 6, 8), '2024-12-31'];
  await render(
    <MessageList
      messages={times.map((createdAt, index) => ({ _id: `${index}`, createdAt }))}
      renderMessage={({ _id }) => <Text>{_id}</Text>}
    />,
  );
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    'Tuesday, December 31, 2024',
    '3',
    'Yesterday',
    '2',
    '1',
    'Today',
    '0',
  ]);
});

test('web addresses open, without what stands around them', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const text = 'Read (https://example.org/a?b=1), or HTTP://example.org. Never javascript:alert(1) or me@example.org!';
  await render(<MessageBubble isOwn={false} text={text} time={0} />);
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(open.mock.calls.flat()).toEqual(['https://example.org/a?b=1', 'HTTP://example.org']);
});

test('a message that was not sent is sent again by a tap', async () => {
  const onRetry = jest.fn();
  await render(<MessageBubble isOwn text="Hello" time={0} state="failed" onRetry={onRetry} />);
  await fireEvent.press(screen.getByRole('button', { name: /Not sent/ }));
  expect(onRetry).toHaveBeenCalled();
});
