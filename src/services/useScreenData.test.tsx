/*
 * Tests when `useScreenData` loads, what it shows meanwhile and which answer counts. Focus is
 * mocked, and each request waits in `asked` until the test answers it or lets it fail, so that
 * answers can come late or out of order. The index in `asked` is the order in which the hook
 * asked.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useScreenData } from './useScreenData';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
/**
 * Takes effect at the next render only, hence the `rerender` after a change of focus.
 */
const focus = (isFocused: boolean) => jest.mocked(useIsFocused).mockReturnValue(isFocused);

/** A back end that answers when it is told to. */
function backEnd() {
  const asked: { about: string; answer: (data?: string) => Promise<void>; fail: () => Promise<void> }[] = [];
  const load = (about: string) =>
    new Promise<string | undefined>((resolve, reject) =>
      asked.push({
        about,
        // Inside `act`, so that the state which follows from the answer is settled before the test
        // looks.
        answer: (data) => act(async () => resolve(data)),
        fail: () => act(async () => reject(new Error('No such thing'))),
      }),
    );
  return { asked, load };
}

async function open() {
  focus(true);
  const { asked, load } = backEnd();
  const screen = await renderHook(({ about }: { about: string }) => useScreenData(() => load(about), about), {
    initialProps: { about: 'Anna' },
  });
  return { ...screen, asked };
}

test('is asked for once at every focus, and keeps what it has meanwhile', async () => {
  const { result, rerender, asked } = await open();
  expect(result.current.status).toBe('loading');
  await asked[0]?.answer('first');
  focus(false);
  await rerender({ about: 'Anna' });
  // Losing the focus asks for nothing; only its return does.
  expect(asked).toHaveLength(1);
  focus(true);
  await rerender({ about: 'Anna' });
  expect(asked).toHaveLength(2);
  expect(result.current).toMatchObject({ data: 'first', status: undefined, isRefreshing: false });
  // An answer of `undefined` is a failure: it is reported in `hasFailed`, but what showed before
  // stays.
  await asked[1]?.answer(undefined);
  expect(result.current).toMatchObject({ data: 'first', status: undefined, hasFailed: true });
  // `void` keeps `act` from waiting for the load, which nobody has answered yet.
  await act(async () => void result.current.loadAgain());
  expect(result.current.isRefreshing).toBe(true);
});

// A load can fail by giving nothing or by throwing, and the screen has to treat both alike.
test.each(['answer', 'fail'] as const)('can be asked for anew after a failure (%s)', async (end) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const { result, asked } = await open();
  await asked[0]?.[end]();
  expect(result.current.status).toBe('failed');
  await act(async () => void result.current.loadAgain());
  expect(result.current.status).toBe('loading');
  await asked[1]?.answer('now');
  await waitFor(() => expect(result.current.data).toBe('now'));
});

test('shows nothing of what it was about before, however late that comes', async () => {
  const { result, rerender, asked } = await open();
  const { loadAgain } = result.current;
  await rerender({ about: 'Ben' });
  await asked[1]?.answer('of Ben');
  // Anna's answer arrives after Ben's and must not replace it.
  await asked[0]?.answer('of Anna');
  expect(result.current.data).toBe('of Ben');
  // This `loadAgain` was taken while the screen was about Anna, yet it has to ask about Ben.
  await act(async () => void loadAgain());
  expect(asked.map(({ about }) => about)).toEqual(['Anna', 'Ben', 'Ben']);
});
