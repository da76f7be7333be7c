/*
 * Runs the client against a real Socket.IO server on a local port. The server side records
 * arrivals, departures and messages in the shared `events`, and the tests poll that list with
 * `until` before they compare it. Client and server live on from test to test, so the order
 * matters: the first test calls `init` and leaves alex connected, the second replaces alex with
 * nora and ends with a closed connection, and the third starts from there.
 */
import type { AddressInfo } from 'node:net';
import { Server } from 'socket.io';
import { SocketClient } from './SocketClient';

let server: Server;
let events: string[] = [];

/** Notes who comes and goes, and what they send. */
function open(port: number) {
  // Port 0 lets the system pick a free one, which is why the real port is read back below.
  // `allowEIO3` admits clients that speak the older Engine.IO protocol 3.
  server = new Server(port, { allowEIO3: true });
  server.on('connection', (socket) => {
    const { userId, type } = socket.handshake.query;
    events.push(`${userId} comes as ${type}`);
    socket.on('disconnect', () => events.push(`${userId} goes`));
    socket.onAny((event, payload) => events.push(`${userId}: ${event} ${JSON.stringify(payload)}`));
    socket.on('check-users-online-status', (userIds, acknowledge) => acknowledge(userIds));
  });
  return (server.httpServer.address() as AddressInfo).port;
}

async function until(condition: () => boolean) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 20));
}

beforeAll(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
beforeEach(() => {
  events = [];
});
afterAll(async () => {
  SocketClient.getInstance().disconnect();
  await until(() => server.engine.clientsCount === 0);
  await server.close();
});

test('comes back after the server was away, and sends what was to be sent meanwhile', async () => {
  expect(() => SocketClient.getInstance()).toThrow('Socket Not Initialized');
  const port = open(0);
  const onConnected = jest.fn();
  SocketClient.init(`http://127.0.0.1:${port}`, onConnected);
  const client = SocketClient.getInstance();
  expect(() => client.getConnectedSocket()).toThrow("Socket isn't connected");

  // There is no socket yet, so this event waits in the client's queue until the `connect` handler
  // sends it.
  client.emitAsync({ target: 'group-call-joined', payload: { channelUrl: 'first' } });
  client.connect('alex', 'PATIENT');
  expect(onConnected).toHaveBeenCalledWith(client.getConnectedSocket());
  await until(() => events.length === 2);

  const told: string[] = [];
  client.registerConnectivityCallbacks('replaced', () => told.push('wrong'));
  // The same key replaces the callback above but keeps its place, so `a` is still told before `b`.
  client.registerConnectivityCallbacks('replaced', () => told.push('a lost'));
  client.registerConnectivityCallbacks(
    'b',
    () => told.push('b lost'),
    () => told.push('b back'),
  );
  client.registerConnectivityCallbacks('gone', () => told.push('wrong'));
  client.unregisterConnectivityCallbacks('gone');
  await server.close();
  await until(() => told.length > 0);
  // The server is down, so this waits too. Reopening on the same port lets the client's own
  // retries find it.
  client.emitAsync({ target: 'group-call-joined', payload: { channelUrl: 'second' } });
  open(port);
  await until(() => told.includes('b back') && events.length === 5);

  // Each failed attempt tells the callbacks of the loss again, so repeats are dropped and the
  // order of first calls is compared.
  expect([...new Set(told)]).toEqual(['a lost', 'b lost', 'b back']);
  expect(events).toEqual([
    'alex comes as PATIENT',
    'alex: group-call-joined {"channelUrl":"first"}',
    'alex goes',
    'alex comes as PATIENT',
    'alex: group-call-joined {"channelUrl":"second"}',
  ]);
}, 15_000);

test('closes the connection of the member before, and comes back when the server ends its own', async () => {
  const client = SocketClient.getInstance();
  client.connect('nora', 'PATIENT');
  await until(() => events.length === 2);
  // Sorted because the departure and the arrival come over two connections, in either order.
  expect(events.sort()).toEqual(['alex goes', 'nora comes as PATIENT']);
  const online = await new Promise((resolve) => client.checkOnlineStatus(['sam'], resolve));
  expect(online).toEqual(['sam']);

  events = [];
  // After this kind of disconnect the library does not retry. The client reopens the socket itself
  // after its pause of 1000 ms.
  server.disconnectSockets();
  await until(() => events.length === 2);
  expect(events).toEqual(['nora goes', 'nora comes as PATIENT']);
  client.disconnect();
  await until(() => events.includes('nora goes'));
  expect(client.getConnectedSocket().connected).toBe(false);
});

test('tells nothing of a member on the connection of the next one', async () => {
  const client = SocketClient.getInstance();
  const joins = (channelUrl: string) => client.emitAsync({ target: 'group-call-joined', payload: { channelUrl } });
  joins('waits when Nora signs out');
  client.disconnect();
  // Queued after `disconnect` has emptied the queue, so it is `connect` that must drop it, on
  // seeing another user id.
  joins('comes after that');
  client.connect('alex', 'PATIENT');
  joins('of Alex');
  await until(() => events.some((event) => event.includes('of Alex')));
  expect(events.filter((event) => event.includes('joined'))).toEqual([
    'alex: group-call-joined {"channelUrl":"of Alex"}',
  ]);
});
