import { buffers, eventChannel, type Task } from 'redux-saga';
import { call, cancel, fork, race, setContext, take } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf, ActionType } from './actions';
import type { Saga } from './effects';
import { type Asking, tellEnd } from './outcome';

/*
 * The ways of handling actions. Each starts a watcher and returns at once; the watcher lives as long as the worker that
 * started it, at the longest until the member signs out or another one signs in. What it started ends with it: replies
 * are dropped, timers and waiting work too. A handler that fails is logged, and the next action is taken.
 *
 * What a handler returns is how the action ended, for its `onEnd`: a failure, or nothing when it was done. An action that
 * is answered together with others, or left out as a second tap, is told the same as these.
 */

/** The handler tells `onEnd` itself, or hands it on with another action. */
export const TOLD_ELSEWHERE = 'told elsewhere';
export type Ending = Failure | typeof TOLD_ELSEWHERE | undefined;

type Types<T extends ActionType> = T | T[];
type Handled = Saga<Ending> | Saga<Failure | undefined> | Saga<typeof TOLD_ELSEWHERE> | Saga;
type Handler<T extends ActionType> = (action: ActionOf<T>) => Handled;

/** Every action is handled when it comes, whatever else runs. */
export function* eachAtOnce<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      yield* fork(function* () {
        tell([action], yield* guarded(handle, action));
      });
    }
  });
}

/** A new action ends what the one before it still does. */
export function* latestWins<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    let running: Task | undefined;
    let untold: ActionOf<T>[] = [];
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      if (running) yield* cancel(running);
      untold = [...untold.filter(hasCallback), action];
      running = yield* fork(function* () {
        const ending = yield* guarded(handle, action);
        tell(untold.splice(0), ending);
      });
    }
  });
}

/**
 * One after the other, none lost. An action that equals the last one still running or waiting is a second tap and left
 * out, unless `repeats` says that the same may be meant twice. `lineOf` tells actions apart that need not wait for each
 * other.
 */
export function* queued<T extends ActionType>(
  types: Types<T>,
  handle: Handler<T>,
  { repeats = false, lineOf }: { repeats?: boolean; lineOf?: (action: ActionOf<T>) => unknown } = {},
): Saga<Task> {
  /** Each entry is an action with the second taps on it. */
  type Line = [ActionOf<T>, ...ActionOf<T>[]][];
  const lines = new Map<unknown, Line>();
  function* work(key: unknown, line: Line) {
    for (let next = line[0]; next; next = line[0]) {
      const ending = yield* guarded(handle, next[0]);
      line.shift();
      tell(next, ending);
    }
    lines.delete(key);
  }
  return yield* fork(function* () {
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      const key = lineOf?.(action);
      const line = lines.get(key);
      const last = line?.at(-1);
      if (last && !repeats && isSame(last[0], action)) last.push(action);
      else if (line) line.push([action]);
      else {
        const started: Line = [[action]];
        lines.set(key, started);
        yield* fork(work, key, started);
      }
    }
  });
}

interface LoadOptions<T extends ActionType> {
  /** Tells loads of different things apart; these run side by side. */
  sameness?: (action: ActionOf<T>) => unknown;
  /** Changes that a running answer may not know of yet: it is dropped, and asked for again. */
  outdatedBy?: ActionType[];
}

/**
 * For loading: what is asked for while the same runs is run once more after it, as the running answer may be from
 * before a change. The handler gets all actions that this run is for.
 */
export function* onceMore<T extends ActionType>(
  types: Types<T>,
  handle: (...actions: [ActionOf<T>, ...ActionOf<T>[]]) => Handled,
  { sameness = () => undefined, outdatedBy = [] }: LoadOptions<T> = {},
): Saga<Task> {
  const waiting = new Map<unknown, ActionOf<T>[]>();
  function* work(key: unknown) {
    for (let [first, ...others] = waiting.get(key) ?? []; first; [first, ...others] = waiting.get(key) ?? []) {
      waiting.set(key, []);
      const { ending, change } = yield* race({
        ending: call(guarded, handle, first, ...others),
        ...(outdatedBy.length > 0 && { change: take(outdatedBy) }),
      });
      if (change) waiting.get(key)?.unshift(first, ...others);
      else tell([first, ...others], ending);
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

/** While one is handled, others of these types are left out. */
export function* droppedWhileBusy<T extends ActionType>(types: Types<T>, handle: Handler<T>): Saga<Task> {
  return yield* fork(function* () {
    let running: ActionOf<T>[] = [];
    for (;;) {
      const action = yield* take<ActionOf<T>>(types);
      const [first] = running;
      if (!first) {
        running = [action];
        yield* fork(function* () {
          const ending = yield* guarded(handle, action);
          const told = running;
          running = [];
          tell(told, ending);
        });
      } else if (isSame(first, action)) running.push(...[action].filter(hasCallback));
      else tell([action], failureOf(undefined));
    }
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

function* guarded<Args extends object[]>(handle: (...args: Args) => unknown, ...args: Args): Saga<Ending> {
  try {
    const isQuiet = args.every((action) => (action as Asking).isQuiet);
    return (yield* isQuiet ? call(quietly, handle, ...args) : call(handle, ...args)) as Ending;
  } catch (error) {
    console.warn('A worker failed', (args[0] as { type?: string }).type, error);
    return failureOf(undefined);
  }
}

/** Holds for this call and what it calls. */
function* quietly<Args extends object[]>(handle: (...args: Args) => unknown, ...args: Args): Saga<unknown> {
  yield* setContext({ isQuiet: true });
  return yield* call(handle, ...args);
}

const hasCallback = (action: object) => 'onEnd' in action;

function tell(actions: object[], ending: Ending) {
  if (ending === TOLD_ELSEWHERE) return;
  for (const action of actions) tellEnd(action, ending);
}

/** Callbacks don't count: every tap makes new ones. */
function isSame(one: object, other: object): boolean {
  try {
    return JSON.stringify(one) === JSON.stringify(other);
  } catch {
    return false;
  }
}
