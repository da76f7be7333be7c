/*
 * Lets a page and tests steer one sandbox world over HTTP. The POST routes find the world of their
 * request with worldOf, work on it and answer JSON, often just an empty object; bad input leaves
 * through refuse, which does not return. Much of what is set here takes effect later: failures
 * wait under the name of a call until takeFailure uses them up, and trouble switches are read
 * while other calls are answered.
 */
import { fileURLToPath } from 'node:url';
import express, { type Request, Router } from 'express';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints.ts';
import { demoMembers } from 'ov-mobile-shared/src/api/examples/people.ts';
import { HOUR } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { endChats } from '../chat/channels.ts';
import { check, refuse } from '../core/refusal.ts';
import { originOf } from '../core/rest.ts';
import { type CallName, type Failure, outsideCalls } from '../core/trouble.ts';
import type { World } from '../core/world.ts';
import { worldOf } from '../core/worlds.ts';
import { sendLink } from '../members/signIn.ts';
import { memberOf } from '../members/state.ts';
import { bulk } from './bulk.ts';
import { events } from './events.ts';
import { pageOf } from './page.ts';

const linkFor = (world: World, request: Request, memberId: Id): string =>
  sendLink(world, memberOf(world, memberId).profile.emailAddress, originOf(request), memberId);

/** What a form or a test asks for; numbers may come as text. */
function failureOf({ kind, times = 1, text, code, status, ms }: Record<string, unknown>): Failure {
  const count = { times: Math.max(1, Number(times) || 1) };
  switch (kind) {
    case 'refusal':
      return {
        ...count,
        kind,
        text: String(text || 'Please try again later.'),
        code: code === 'NOT_FOUND' ? code : 'VALIDATION_FAILURE',
      };
    case 'unauthorized':
      // Stored as a refusal with its own code, so that mayFail needs no further case for it.
      return { ...count, kind: 'refusal', text: 'Please sign in again.', code: 'UNAUTHORIZED' };
    case 'fault':
      return { ...count, kind, status: Number(status) === 404 ? 404 : 500 };
    case 'silence':
    case 'lost':
    case 'empty':
    case 'hold':
      return { ...count, kind };
    case 'delay':
      // With no usable number, or with 0, the wait is 3000; -5 gives 0, and 900000 is cut to
      // 300000, five minutes.
      return { ...count, kind, ms: Math.min(Math.max(Number(ms) || 3000, 0), 300_000) };
    default:
      return refuse('kind is one of refusal, unauthorized, fault, silence, lost, empty, hold and delay.');
  }
}

export const controlRouter = Router();
controlRouter.use(express.json());

controlRouter.get('/', (request, response) => {
  // page.js fetches this page every two seconds and copies its live parts, so a stored copy would
  // show an old state.
  response.set('cache-control', 'no-store').send(pageOf(worldOf(request)));
});
controlRouter.use(express.static(fileURLToPath(new URL('page', import.meta.url)), { cacheControl: false }));
controlRouter.use(
  '/fonts',
  express.static(fileURLToPath(new URL('../../../ov-mobile-shared/src/assets/fonts', import.meta.url))),
);

controlRouter.get('/mail', (request, response) => {
  response.json(worldOf(request).mail.map(({ to, subject, link }) => ({ to, subject, link })));
});
/** The app store's place. */
controlRouter.get('/store', (request, response) => {
  const latestVersion = worldOf(request).trouble.updateNeeded ? '99.0.0' : '1.0.0';
  response.json({ latestVersion, storeUrl: `${originOf(request)}/sandbox` });
});

/** Restores everything; with a member's name it answers a sign-in link. */
controlRouter.post('/reset', (request, response) => {
  const world = worldOf(request);
  const { member } = (request.body ?? {}) as { member?: Id };
  if (member !== undefined && !demoMembers.some((id) => id === member)) refuse('There is no such member.');
  // The name is checked before this, so a wrong one leaves the world untouched. The link comes
  // after the restore, which could otherwise undo what sendLink puts into the world.
  world.restore();
  response.json(member ? { link: linkFor(world, request, member) } : {});
});

/** A sign-in link, and all stays as it is. */
controlRouter.post('/link', (request, response) => {
  check(request.body, { member: '' });
  response.json({ link: linkFor(worldOf(request), request, request.body.member) });
});

controlRouter.post('/time', (request, response) => {
  const hours = Number(request.body?.hours);
  // Written as a negation because NaN fails both comparisons: missing or unreadable hours are
  // refused too. 1.5 passes, and so does 8784, the upper end.
  if (!(hours > 0 && hours <= 24 * 366)) refuse('hours is a number above 0, up to a year.');
  worldOf(request).moveOn(hours * HOUR);
  response.json({});
});

/** Adds appointments, connections or messages: each name with a number. */
controlRouter.post('/fill', (request, response) => {
  const world = worldOf(request);
  const { member = 'alex', ...sizes } = (request.body ?? {}) as Record<string, unknown>;
  for (const [name, size] of Object.entries(sizes)) {
    // Own names only: "constructor" would otherwise find an inherited function.
    const fill = Object.hasOwn(bulk, name) ? bulk[name] : undefined;
    if (!fill || !(Number(size) > 0 && Number(size) <= 10_000)) refuse(`${name} can’t be filled up with that.`);
    else fill(world, memberOf(world, String(member)).profile.userId, Number(size));
  }
  response.json({});
});

controlRouter.post('/failure', (request, response) => {
  check(request.body, { endpoint: '' });
  const { endpoint, ...failure } = request.body;
  if (!Object.hasOwn({ ...ApiEndpoints, ...outsideCalls }, endpoint)) refuse('There is no such endpoint.');
  // failureOf runs before set, so an unknown kind leaves an earlier failure in place. A valid one
  // replaces it, and their counts do not add up.
  worldOf(request).failures.set(endpoint as CallName, failureOf(failure));
  response.json({});
});
controlRouter.post('/failure/clear', (request, response) => {
  const world = worldOf(request);
  world.failures.clear();
  // A held reply has already taken its failure and waits in world.held, so clearing the map alone
  // would not let it go.
  world.release();
  response.json({});
});
controlRouter.post('/failure/release', (request, response) => {
  // The failures stay: a hold with times left catches the next call again.
  worldOf(request).release();
  response.json({});
});

/** Switches troubles on or off, each by its name. */
controlRouter.post('/trouble', (request, response) => {
  const world = worldOf(request);
  // Goes by the world's own names, so unknown ones in the body are ignored and missing ones keep
  // their value. Only true, as text or boolean, switches on.
  for (const name of Object.keys(world.trouble) as (keyof World['trouble'])[])
    if (name in (request.body ?? {})) world.trouble[name] = String(request.body[name]) === 'true';
  if (world.trouble.chatClosed || world.trouble.chatTokenExpired) endChats(world);
  response.json({});
});

/** Lets something happen to one member, else to all who have the app open. The target is an appointment, contact or group. */
controlRouter.post('/event', (request, response) => {
  const world = worldOf(request);
  check(request.body, { group: '', event: '' });
  const { group, event, member, target } = request.body as Record<string, string | undefined>;
  const happen = events[group ?? '']?.[event ?? ''] ?? refuse('There is no such event.');
  const online = [...world.listeners.keys()].filter((id) => world.members.byId.has(id));
  // What was chosen on the page is that of the first one.
  const members = member ? [member] : target ? online.slice(0, 1) : online;
  if (members.length === 0) refuse('Nobody is signed in. Open the app as somebody first.');
  // The filter also does the work: happen runs for each chosen member, and only an exact false
  // counts as switched off. An empty target is passed on as undefined.
  const silent = members.filter(
    (id) => happen(world, memberOf(world, id).profile.userId, target || undefined) === false,
  );
  // By now the event has happened to the others, and this refusal does not undo it.
  if (silent.length > 0) refuse(`${silent.join(' and ')} switched such notifications off.`);
  response.json({});
});
