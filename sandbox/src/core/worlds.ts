import type { IncomingMessage } from 'node:http';
import { MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import { type Areas, World } from './world.ts';

const UNUSED = 20 * MINUTE;
const worlds = new Map<string, World>();
let areas: Areas;

/** Says, before the first request, what each world holds. */
export function openWorlds(all: Areas): void {
  areas = all;
}

/** The world that the request's host names: "anna.localhost" is Anna's, every other host the common one. */
export function worldOf({ headers }: Pick<IncomingMessage, 'headers'>): World {
  const name = /^([a-z0-9-]+)\.localhost(:\d+)?$/i.exec(headers.host ?? '')?.[1]?.toLowerCase() ?? '';
  const world = worlds.get(name) ?? new World(name, areas);
  worlds.set(name, world);
  world.lastUse = Date.now();
  return world;
}

setInterval(() => {
  for (const [name, world] of worlds)
    if (name && world.listeners.size === 0 && Date.now() - world.lastUse > UNUSED) {
      world.close();
      worlds.delete(name);
    }
}, MINUTE).unref();
