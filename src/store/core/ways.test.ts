import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { call } from 'typed-redux-saga';
import type { Outcome } from '../../services/outcome';
import { USER_LOGOUT } from '../auth/actionTypes';
import { ARCHIVE_CONNECTION, CONNECT } from '../connections/actionTypes';
import type { ActionOf, AppAction } from './actions';
import { MEMBER_CHANGED } from './actionTypes';
import type { Saga } from './effects';
import { rootWorker } from './rootWorker';
import { droppedWhileBusy, eachAtOnce, latestWins, onceMore, queued } from './ways';

type Archive = ActionOf<typeof ARCHIVE_CONNECTION>;
const archive = (payload: string): AppAction => ({ type: ARCHIVE_CONNECTION, payload });

let log: string[];
let answers: Map<string, { resolve: () => void; reject: (error: Error) => void }>;
let work: Task;

/** Handles an action until the test answers, and writes down when it begins and ends. */
function* handle(...actions: Archive[]): Saga {
  const id = actions.map(({ payload }) => payload).join('+');
  log.push(id);
  yield* call(() => new Promise<void>((resolve, reject) => answers.set(id, { resolve, reject })));
  log.push(`${id}.`);
}

function start(worker: () => Saga, lasting: (() => Saga)[] = []) {
  log = [];
  answers = new Map();
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: null = null, _: AppAction) => state,
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(saga),
  });
  work = saga.run(rootWorker, [worker], lasting);
  return async (...steps: (AppAction | string)[]) => {
    for (const step of steps) {
      if (typeof step !== 'string') store.dispatch(step);
      else if (step.endsWith('!')) answers.get(step.slice(0, -1))?.reject(new Error('No'));
      else answers.get(step)?.resolve();
      await new Promise(setImmediate);
    }
    return log.join(' ');
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => work.cancel());

const [a, b] = [archive('a'), archive('b')];
const change: AppAction = { type: CONNECT, payload: { userId: 'a' } };

test.each([
  ['each at once', eachAtOnce, [a, b, 'b', 'a'], 'a b b. a.'],
  ['each at once, after a failure', eachAtOnce, [a, 'a!', b, 'b'], 'a b b.'],
  ['the latest wins', latestWins, [a, b, 'a', 'b', a], 'a b b. a'],
  ['queued, a second tap left out', queued, [a, a, b, b, a, 'a', 'b', 'a'], 'a a. b b. a a.'],
  ['queued, after a failure', queued, [a, b, 'a!', 'b', a], 'a b b. a'],
  ['once more, for all that asked meanwhile', onceMore, [a, b, a, 'a', 'b+a', b], 'a a. b+a b+a. b'],
  ['dropped while busy', droppedWhileBusy, [a, b, 'a', b], 'a a. b'],
])('%s', async (_, way, steps, expected) => {
  const run = start(function* () {
    yield* (way as typeof eachAtOnce)(ARCHIVE_CONNECTION, handle);
  });
  expect(await run(...steps)).toBe(expected);
});

test.each([
  ['queues what may be meant twice', { repeats: true }, queued, [a, a, 'a'], 'a a. a'],
  ['works in several lines', { lineOf: ({ payload }: Archive) => payload }, queued, [a, b, a, 'a'], 'a b a.'],
  [
    'loads different things side by side',
    { sameness: ({ payload }: Archive) => payload },
    onceMore,
    [a, b, a, 'a'],
    'a b a. a',
  ],
  ['loads again what a change has outdated', { outdatedBy: [CONNECT] }, onceMore, [a, b, change, 'a+b'], 'a a+b a+b.'],
])('%s', async (_, option, way, steps, expected) => {
  const run = start(function* () {
    yield* (way as typeof queued)(ARCHIVE_CONNECTION, handle, option as never);
  });
  expect(await run(...steps)).toBe(expected);
});

test.each([
  ['each at once', eachAtOnce, ['a'], 'a done'],
  ['left out as a second tap', queued, ['a', 'a'], 'a done, a done'],
  ['left out while busy', droppedWhileBusy, ['a', 'a', 'b'], 'b refused, a done, a done'],
  ['answered by a later one', latestWins, ['a', 'b'], 'a done, b done'],
  ['answered together', onceMore, ['a', 'b', 'b'], 'a done, b done, b done'],
  ['that fail', queued, ['a', 'a', '!'], 'a refused, a refused'],
])('whoever asked learns how it ended, of actions %s', async (_, way, asked, expected) => {
  const told: string[] = [];
  const run = start(function* () {
    yield* way(ARCHIVE_CONNECTION, handle);
  });
  for (const id of asked.filter((id) => id !== '!')) {
    const onEnd = ({ kind }: Outcome) => {
      told.push(`${id} ${kind}`);
      if (told.length === 1) throw new Error('Boom');
    };
    await run({ ...archive(id), onEnd } as AppAction);
  }
  await run(...(asked.includes('!') ? ['a!'] : ['a', 'b', 'b+b']));
  expect(told.join(', ')).toBe(expected);
});

test.each([USER_LOGOUT, MEMBER_CHANGED])('%s ends all but lasting work, and workers start afresh', async (end) => {
  const run = start(
    () => queued(ARCHIVE_CONNECTION, handle) as never,
    [() => eachAtOnce([USER_LOGOUT, MEMBER_CHANGED], (() => void log.push('end')) as never) as never],
  );
  expect(await run(a, b, { type: end } as AppAction, 'a', b)).toBe('a end b');
});
