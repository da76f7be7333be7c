/*
 * Runs the hook with fake timers, so that the waits between attempts pass at once, and plays the
 * part of the video session by calling the handlers in `result.current.session`. Each step goes
 * through `act`, so that the state it sets is rendered before the next expectation reads
 * `result.current`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ScreenShown } from '../sheet/Overlay';
import { useVideoCall } from './useVideoCall';

const provider = { streamId: 'one', name: 'Maya', creationTime: '' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('connects anew after an error, until that succeeds', async () => {
  const { result } = await renderHook(() => useVideoCall());
  await act(() => result.current.session.onConnected());
  await act(() => result.current.session.onStreamCreated(provider));
  expect(result.current).toMatchObject({ isLost: false, streams: [provider] });

  await act(() => result.current.session.onError());
  for (const attempt of [1, 2]) {
    // `onError` leaves the state at "failed", and 5000 ms later the timer raises `attempt` by one:
    // 0 to 1, then 1 to 2. The streams stay empty, as the new attempt starts without any.
    expect(result.current).toMatchObject({ isLost: true, isConnected: false, streams: [] });
    await act(() => jest.advanceTimersByTime(5000));
    expect(result.current.attempt).toBe(attempt);
    await act(() => result.current.session.onError());
  }
  await act(() => result.current.session.onConnected());
  // A minute is longer than either wait of the hook, so a timer left running after the connection
  // would show as attempt 3.
  await act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toMatchObject({ attempt: 2, isLost: false, streams: [] });
});

test('ends the call that runs when another one begins', async () => {
  const onReplaced = jest.fn();
  const first = await renderHook(() => useVideoCall({ onReplaced }));
  const second = await renderHook(() => useVideoCall());
  expect(onReplaced).toHaveBeenCalledTimes(1);
  await first.unmount();
  await second.unmount();
  await renderHook(() => useVideoCall());
  expect(onReplaced).toHaveBeenCalledTimes(1);
});

test('sends nothing while another screen lies over it', async () => {
  const { result } = await renderHook(() => useVideoCall(), {
    wrapper: ({ children }) => <ScreenShown value={false}>{children}</ScreenShown>,
  });
  expect(result.current.sent).toMatchObject({ publishVideo: false, publishAudio: false });
});
