// Trouble on demand: any call can be told to fail, those of the outside services too.

import type { RequestHandler, Response } from 'express';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply.ts';
import type { Answered, CallName, Failure } from './trouble.ts';
import type { World } from './world.ts';
import { worldOf } from './worlds.ts';

export const pause = (ms: number) => new Promise((wake) => setTimeout(wake, ms));

export const untilReleased = ({ held }: World) => new Promise<void>((go) => held.add(go));

/** What a bad line does to one call in ten, and to another one in ten. */
const lineFailures: Record<number, Failure> = {
  5: { times: 1, kind: 'refusal', text: 'Please try again later.', code: 'VALIDATION_FAILURE' },
  10: { times: 1, kind: 'silence' },
  15: { times: 1, kind: 'fault', status: 500 },
  0: { times: 1, kind: 'lost' },
};

/** The failure that a call was told to have, which is used up by it. On a bad line every call comes a second late. */
export async function takeFailure(world: World, ...names: CallName[]): Promise<Failure | undefined> {
  const { failures, trouble } = world;
  const name = names.find((one) => failures.has(one));
  const failure = name && failures.get(name);
  if (failure && --failure.times <= 0) failures.delete(name);
  if (failure || !trouble.badLine) return failure;
  await pause(1000);
  world.callsOnBadLine += 1;
  return lineFailures[world.callsOnBadLine % 20];
}

/** Browsers send a request again when its connection breaks before the answer begins. */
function breakOff(response: Response): void {
  response.writeHead(200, { 'content-length': 100 }).flushHeaders();
  setTimeout(() => response.destroy(), 50);
}

/** Goes before what answers the calls of these names. Each service has its own way to say that something failed. */
export const mayFail =
  (names: CallName[], say: (failure: Answered, response: Response) => unknown): RequestHandler =>
  async (request, response, next) => {
    const world = worldOf(request);
    const failure = await takeFailure(world, ...names);
    if (failure?.kind === 'refusal' || failure?.kind === 'fault') return say(failure, response);
    if (failure?.kind === 'silence') return breakOff(response);
    if (failure?.kind === 'delay') await pause(failure.ms);
    if (failure?.kind === 'lost')
      response.json = () => {
        breakOff(response);
        return response;
      };
    const answer = response.json.bind(response);
    if (failure?.kind === 'empty') response.json = (body) => (isErrorReply(body) ? answer(body) : response.end());
    if (failure?.kind === 'hold')
      response.json = (body) => {
        untilReleased(world).then(() => answer(body));
        return response;
      };
    next();
  };
