/*
 * Opens the socket.io server and files each connection under the world its host names and the
 * member its query names. World.notify reaches members through these sets.
 */
import type { Server as HttpServer } from 'node:http';
import type { ClientEvents, Id, ServerEvents } from 'ov-mobile-shared/src/api/records.ts';
import { Server, type Socket } from 'socket.io';
import type { Listener, World } from './world.ts';
import { worldOf } from './worlds.ts';

type Functions<Events> = { [Event in keyof Events]: (payload: Events[Event], acknowledge?: unknown) => void };
export type MemberSocket = Socket<Functions<ClientEvents>, Functions<ServerEvents>>;

/** The app speaks the protocol of socket.io 2. */
export function openSockets(server: HttpServer, welcome: (world: World, memberId: Id, socket: MemberSocket) => void) {
  const io = new Server<Functions<ClientEvents>, Functions<ServerEvents>>(server, {
    allowEIO3: true,
    cors: { origin: true, credentials: true },
    serveClient: false,
    // Other web sockets belong to the app's development server.
    destroyUpgrade: false,
  });
  io.on('connection', (socket) => {
    // Clients of other namespaces come by here too, without a type.
    if (!socket.handshake.query.type) return;
    const world = worldOf(socket.request);
    const memberId = String(socket.handshake.query.userId ?? '');
    const open = world.listeners.get(memberId) ?? new Set();
    // A member's second connection joins the same set, so events go to both.
    world.listeners.set(memberId, open.add(socket as Listener));
    socket.on('disconnect', () => {
      open.delete(socket as Listener);
      // An empty set left in the map would keep listeners.size above 0, and an unused world would
      // not be cleared away.
      if (open.size === 0 && world.listeners.get(memberId) === open) world.listeners.delete(memberId);
    });
    // Comes after the socket is filed, so that events sent to the member during the welcome reach
    // it too.
    welcome(world, memberId, socket);
  });
  return io;
}
