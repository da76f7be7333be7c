import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { ListPage } from './ListPage';
import { type NextPage, useNextPage } from './useNextPage';

const onRefresh = jest.fn();
const onNextPage = jest.fn();
beforeEach(() => jest.clearAllMocks());

const page = (about: { rows?: string[]; status?: 'loading' | 'failed'; nextPage?: NextPage }) => (
  <ListPage
    rows={[]}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Text>{item}</Text>}
    skeleton={<Text>To come</Text>}
    empty={<Text>Nothing</Text>}
    onRefresh={onRefresh}
    onNextPage={onNextPage}
    {...about}
  />
);

test.each([
  { about: {}, shown: 'Nothing' },
  { about: { status: 'loading' }, shown: 'To come' },
  { about: { status: 'failed' }, shown: 'That didn’t load', retry: onRefresh },
  { about: { nextPage: 'loading' }, shown: 'To come' },
  { about: { nextPage: 'failed' }, shown: 'That didn’t load', retry: onNextPage },
  { about: { rows: ['Ann'], status: 'loading' }, shown: 'Ann' },
  { about: { rows: ['Ann'], status: 'failed' }, shown: 'Ann' },
  { about: { rows: ['Ann'], nextPage: 'failed' }, shown: 'The rest didn’t load.', retry: onNextPage },
] as const)('$about shows "$shown"', async ({ about, shown, ...rest }) => {
  await render(page(about as Parameters<typeof page>[0]));
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryAllByText(/Nothing|To come|didn’t load/)).toHaveLength(shown === 'Ann' ? 0 : 1);
  if (!('retry' in rest)) return expect(screen.queryByText('Retry')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(rest.retry).toHaveBeenCalledTimes(1);
});

test('asks for each next page once, and for none that has failed', async () => {
  const initialProps: { count: number; nextPage?: NextPage } = { count: 20, nextPage: 'there' };
  const { result, rerender } = await renderHook(
    (now: typeof initialProps) => useNextPage(now.count, now.nextPage, onNextPage),
    {
      initialProps,
    },
  );
  const see = (index: number) => result.current({ viewableItems: [{ index }] });
  const steps: [what: string, step: () => unknown, asked: number][] = [
    ['far from the end', () => see(9), 0],
    ['close to it', () => see(16), 1],
    ['closer', () => see(17), 1],
    ['on its way', () => rerender({ count: 20, nextPage: 'loading' }), 1],
    ['here', () => rerender({ count: 40, nextPage: 'there' }), 1],
    ['close to the new end', () => see(39), 2],
    ['on its way again', () => rerender({ count: 40, nextPage: 'loading' }), 2],
    ['here, but a search shows none of it', () => rerender({ count: 40, nextPage: 'there' }), 3],
    ['failed', () => rerender({ count: 40, nextPage: 'failed' }), 3],
    ['scrolled after that', () => see(38), 3],
    ['the last one is here', () => rerender({ count: 41 }), 3],
  ];
  for (const [what, step, asked] of steps) {
    await step();
    expect([what, onNextPage.mock.calls.length]).toEqual([what, asked]);
  }
});
