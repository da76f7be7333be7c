import { buffers, eventChannel, type Task } from 'redux-saga';
import { call, cancel, fork, take } from 'typed-redux-saga';
import type { ActionOf, ActionType } from './actions';
import type { Saga } from './effects';

/*
 * The ways of handling actions. Each starts a watcher and returns at once; the watcher lives as long as the worker that
 * started it, at the longest until the member signs out or another one signs in. What it started ends with it: replies
 * are dropped, timers and waiting work too. A handler that fails is logged, and the next action is taken.
 */

type Types<T extends ActionType> = T | T[];
type Handler<T extends ActionType> = (action: ActionOf<T>) => void;

/** Every action is handled when it comes, whatever else runs. */
export function* eachAtOnce<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    for (;;) yield* fork(guarded, handle, yield* take<ActionOf<T>>(types));
  });
}

/** A new action ends what the one before it still does. */
export function* latestWins<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    let running: Task | undefined;
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      if (running) yield* cancel(running);
      running = yield* fork(guarded, handle, action);
    }
  });
}

/**
 * One after the other, none lost. An action that equals the last one still running or waiting is a second tap and left
 * out, unless `repeats` says that the same may be meant twice.
 */
export function* queued<T extends ActionType>(
  types: Types<T>,
  handle: Handler<T>,
  { repeats = false } = {},
): Saga<Task> {
  const queue: ActionOf<T>[] = [];
  function* work() {
    for (let next = queue[0]; next; next = queue[0]) {
      yield* guarded(handle, next);
      queue.shift();
    }
  }
  return yield* fork(function* () {
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      const last = queue.at(-1);
      if (last && !repeats && isSame(last, action)) continue;
      if (queue.push(action) === 1) yield* fork(work);
    }
  });
}

/**
 * For loading: what is asked for while the same runs is run once more after it, as the running answer may be from
 * before a change. The handler gets all actions that this run is for. `sameness` tells loads of different things apart;
 * these run side by side.
 */
export function* onceMore<T extends ActionType>(
  types: Types<T>,
  handle: (...actions: [ActionOf<T>, ...ActionOf<T>[]]) => void,
  sameness: (action: ActionOf<T>) => unknown = () => undefined,
): Saga<Task> {
  const waiting = new Map<unknown, ActionOf<T>[]>();
  function* work(key: unknown) {
    for (let [first, ...others] = waiting.get(key) ?? []; first; [first, ...others] = waiting.get(key) ?? []) {
      waiting.set(key, []);
      yield* guarded(handle, first, ...others);
    }
    waiting.delete(key);
  }
  return yield* fork(function* () {
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      const key = sameness(action);
      const line = waiting.get(key);
      if (line) line.push(action);
      else {
        waiting.set(key, [action]);
        yield* fork(work, key);
      }
    }
  });
}

/** While one is handled, others of these types are not seen. */
export function* droppedWhileBusy<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    for (;;) yield* guarded(handle, yield* take<ActionOf<T>>(types));
  });
}

/** The same for what comes from outside the store: each event in turn, none lost. */
export function* listen<Event extends object>(
  subscribe: (emit: (event: Event) => void) => () => void,
  handle: (event: Event) => void,
): Saga<Task> {
  return yield* fork(function* () {
    const events = eventChannel<Event>(subscribe, buffers.expanding());
    try {
      for (;;) yield* guarded(handle, yield* take(events));
    } finally {
      events.close();
    }
  });
}

function* guarded<Args extends unknown[]>(handle: (...args: Args) => void, ...args: Args): Saga {
  try {
    yield* call(handle, ...args);
  } catch (error) {
    console.warn('A worker failed', (args[0] as { type?: string }).type, error);
  }
}

/** Callbacks don't count: every tap makes new ones. */
function isSame(one: object, other: object): boolean {
  try {
    return JSON.stringify(one) === JSON.stringify(other);
  } catch {
    return false;
  }
}
