/*
 * Plays two disconnects and one reconnect to the hook through the socket client, and compares the
 * order of what is sent.
 */
import { renderHook } from '@testing-library/react-native';
import { SocketClient } from '../../services/SocketClient';
import { useCallPresence } from './useCallPresence';

test('an interruption counts the member out once, and in again', async () => {
  SocketClient.init('http://localhost', () => {});
  const client = SocketClient.getInstance();
  // Records the messages instead of sending them.
  const told = jest.spyOn(client, 'emitAsync').mockReturnValue();
  await renderHook(() => useCallPresence('quiet-courage', true));
  client.notifyDisconnected();
  // Has to stay silent, as the member is already counted out.
  client.notifyDisconnected();
  client.notifyReconnected();
  const targets = told.mock.calls.map(([{ target }]) => target);
  expect(targets).toEqual(['group-call-joined', 'group-call-left', 'group-call-joined']);
});
