import type { Store } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { AppAction } from './actions';
import { STATE_RESTORED } from './actionTypes';
import type { Outside } from './outside';
import type { RootState } from './state';

const KEY = 'state';
/** From a change until it is written, so that changes that come together are written together. */
const PAUSE = 1000;
const PATIENCE = 10_000;
const EARLY = 30_000;

export interface Persistor {
  /** Done when the state is as the last start left it, or when there is nothing to restore. */
  restored: Promise<void>;
  /** Writes at once what has changed: the app may end at any time now. */
  flush(): Promise<void>;
  /** After a crash. If it came soon after the start, what was stored may be its cause: the next start is without it. */
  crashed(): Promise<void>;
}

/** What only this phone knows. All else can be loaded again. */
const OWN: { [Slice in keyof RootState]?: (keyof RootState[Slice])[] } = {
  auth: ['meta', 'dataOwner'],
  chat: ['unsent', 'drafts', 'begunAnswers'],
  kelvo: ['unsentElements', 'sentElements', 'openAnswers'],
  payment: ['unanswered', 'kept'],
};
const ownOf = (state: Partial<RootState>) =>
  Object.fromEntries(
    Object.entries(OWN).map(([slice, fields]) => {
      const all: object = state[slice as keyof RootState] ?? {};
      return [slice, Object.fromEntries(Object.entries(all).filter(([field]) => fields.includes(field as never)))];
    }),
  );

/** Keeps a copy of the state on the device. */
export function persist(store: Store<RootState, AppAction>, storage: Outside['KeyValueStorage']): Persistor {
  const startedAt = Date.now();
  let written: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();
  /** What of the state is stored. */
  let keep: (state: RootState) => object = (state) => state;
  let hasOwnAlone = false;

  async function restore() {
    let patience: ReturnType<typeof setTimeout> | undefined;
    const nothing = new Promise<undefined>((resolve) => {
      patience = setTimeout(() => resolve(undefined), PATIENCE);
    });
    const text = await Promise.race([storage.get(KEY), nothing]).finally(() => clearTimeout(patience));
    if (!text) return;
    const stored: Partial<RootState> = JSON.parse(text);
    hasOwnAlone = !stored.connections;
    try {
      store.dispatch({ type: STATE_RESTORED, payload: stored });
    } catch (error) {
      console.warn('Starts without the stored lists', error);
      hasOwnAlone = true;
      store.dispatch({ type: STATE_RESTORED, payload: ownOf(stored) });
    }
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    if (written && isChanged(written, state)) write(state);
    return writing;
  }

  function write(state: RootState) {
    written = state;
    writing = storage.set(KEY, toText(keep(state))).catch((error) => console.warn('Cant store the state', error));
  }

  function schedule() {
    const { auth, kelvo, payment } = store.getState();
    // The data of somebody who has left goes at once. What must not be sent or paid twice is noted before the app can end.
    const isUrgent =
      written?.auth.dataOwner !== auth.dataOwner ||
      written?.payment.unanswered !== payment.unanswered ||
      written?.payment.kept !== payment.kept ||
      written?.kelvo.sentElements !== kelvo.sentElements;
    if (isUrgent) flush();
    else timer ??= setTimeout(() => writing.then(flush), PAUSE);
  }

  const restored = restore()
    .catch((error) => console.warn('Cant restore the state', error))
    .then(() => {
      written = store.getState();
      store.subscribe(schedule);
    });

  return {
    restored,
    flush,
    async crashed() {
      if (Date.now() - startedAt > EARLY) return;
      keep = hasOwnAlone ? () => ({}) : ownOf;
      await undefined; // while a reducer fails, nobody can read the state
      write(store.getState());
      await writing;
    },
  };
}

/** A slice may be a new record of the same values, only to have the screens drawn anew. */
function isChanged(before: RootState, now: RootState) {
  return Object.entries(now).some(([slice, fields]) => !shallowEqual(fields, before[slice as keyof RootState]));
}

/** Slices, their fields and the entries of lists: an entry that has not changed is not turned into text again. */
const ENTRY_DEPTH = 3;
const texts = new WeakMap<object, string>();

function toText(state: object): string {
  const parts: string[] = [];
  const add = (value: unknown, depth: number) => {
    if (typeof value !== 'object' || value === null) parts.push(JSON.stringify(value) ?? 'null');
    else if (depth === ENTRY_DEPTH) parts.push(textOf(value));
    else if (Array.isArray(value)) {
      parts.push('[');
      for (const [index, entry] of value.entries()) {
        if (index > 0) parts.push(',');
        add(entry, depth + 1);
      }
      parts.push(']');
    } else {
      let before = '{';
      for (const [name, field] of Object.entries(value)) {
        if (field === undefined) continue;
        parts.push(before, JSON.stringify(name), ':');
        add(field, depth + 1);
        before = ',';
      }
      parts.push(before === '{' ? '{}' : '}');
    }
  };
  add(state, 0);
  return parts.join('');
}

function textOf(entry: object): string {
  const known = texts.get(entry);
  if (known) return known;
  const text = JSON.stringify(entry);
  texts.set(entry, text);
  return text;
}
