import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import type { Article, Entry, Linked } from '../../api/records';
import { ContentfulClient } from '../../clients/ContentfulClient';
import { useInlineSearch } from './useInlineSearch';

const open = jest.fn();
const article = (title: string, description = ''): Entry<Article> => ({
  sys: { id: title },
  fields: { title, description, slug: title },
});

function Library({ educationOrder }: { educationOrder?: Linked<Article>[] }) {
  const { header, results } = useInlineSearch({
    ...{ screenTitle: 'Library', educationOrder, openSelectedEducation: open },
    markedAsCompleted: [{ slug: 'Sleep' }],
  });
  return (
    <View>
      {header}
      {results}
    </View>
  );
}
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search Learning Library'), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the whole library is asked after a pause, and late answers to an earlier text are dropped', async () => {
  const waiting = new Map<string, (found: object) => void>();
  const getEntries = jest
    .spyOn(ContentfulClient, 'getEntries')
    .mockImplementation(({ query = '' }) => new Promise((answer) => void waiting.set(query, answer as never)));
  await render(<Library />);
  await press('Search');
  for (const text of ['s', 'sl', 'sleep']) await type(text);
  await pass(299);
  expect(getEntries).not.toHaveBeenCalled();
  await pass(1);
  await type('mood');
  await pass(300);
  expect(getEntries.mock.calls.map(([{ query }]) => query)).toEqual(['sleep', 'mood']);
  await act(async () => waiting.get('mood')?.({ total: 1, items: [article('Low mood')] }));
  await act(async () => waiting.get('sleep')?.({ total: 1, items: [article('Sleep')] }));
  expect(screen.queryByText('Sleep')).toBeNull();
  await pass(1000);
  expect(screen.getByText('1 article found')).toBeTruthy();
  await fireEvent.press(screen.getByText('Low mood'));
  expect(open).toHaveBeenCalledWith('Low mood');

  await type('zzz');
  await pass(300);
  await act(async () => waiting.get('zzz')?.({ total: 0, items: [] }));
  expect(screen.getByText('No Search Results Found')).toBeVisible();
  await press('Cancel');
  expect(screen.getByText('Library')).toBeVisible();
  expect(screen.queryByText('No Search Results Found')).toBeNull();
});

test.each([
  { text: 'SLEEP', found: ['Sleep', 'Worry'] },
  { text: 'lost', found: [] },
  { text: '', found: ['Sleep', 'Worry', 'Rest'] },
])('"$text" finds $found among some articles', async ({ text, found }) => {
  const educationOrder = [
    article('Sleep'),
    article('Worry', 'It keeps you from sleep.'),
    article('Rest'),
    { sys: { id: 'lost' } },
  ];
  await render(<Library educationOrder={educationOrder} />);
  await press('Search');
  expect(screen.queryByText('Rest')).toBeNull();
  await type('x');
  await type(text);
  expect(['Sleep', 'Worry', 'Rest'].filter((title) => screen.queryByText(title))).toEqual(found);
});
