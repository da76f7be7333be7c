import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthStore } from '../services/AuthStore';
import { KeyValueStorage } from '../services/KeyValueStorage';
import { NavigationService } from '../services/NavigationService';
import { owedRemovals } from '../services/owedRemovals';
import { startStore } from './configureStore';
import type { AppAction } from './core/actions';
import type { Outside } from './core/outside';
import type { RootState } from './core/state';
import { rootReducer } from './rootReducer';

type Some<T> = T extends (...args: never[]) => unknown ? T : { [Name in keyof T]?: Some<T[Name]> };
type Doubles = Some<Outside>;

interface TestStart {
  /** What differs from the default slices. */
  state?: { [Slice in keyof RootState]?: Partial<RootState[Slice]> };
  outside?: Doubles;
}

/** An operation that never answers, or a client whose operations never do. */
const silent = (): unknown =>
  new Proxy(new Promise(() => {}), { get: (never, name) => (name === 'then' ? never.then.bind(never) : silent) });
const running: (() => void)[] = [];
afterEach(() => {
  for (const end of running.splice(0)) end();
});

/**
 * The real store with the real workers, for one test. What is complained of in the log fails the test: that is how a
 * state tells that it was changed in place or can't be stored. For workers that wait, Jest's fake timers set the time.
 */
export function testStore({ state = {}, ...doubles }: TestStart = {}) {
  const { outside, toasts } = testOutside(doubles.outside);
  const errors: Error[] = [];
  const complaints = jest.spyOn(console, 'error').mockImplementation((...said) => {
    // What still moves when a test goes on, such as a sheet that leaves, ends whenever it does.
    if (!/not wrapped in act/.test(said[0])) errors.push(new Error(said.join(' ')));
  });
  const { store, work } = startStore((error) => errors.push(error), outside, preloaded(state));
  running.push(() => {
    work.cancel();
    complaints.mockRestore();
    if (errors[0]) throw errors[0];
  });
  return { store, toasts };
}

/**
 * What the workers reach, with `doubles` in place of the operations that a test is about. Storage and navigation are the
 * real ones, toasts are written down, and what nothing is said of never answers.
 */
export function testOutside(doubles: Doubles = {}) {
  const toasts: string[] = [];
  const toast = (text: string | Error | undefined) => toasts.push(text instanceof Error ? text.message : `${text}`);
  const defaults: Doubles = {
    AlertUtil: { ...AlertUtil, showSuccessMessage: toast, showErrorMessage: toast, showMessage: toast },
    AuthStore,
    KeyValueStorage,
    NavigationService,
    owedRemovals,
  };
  const operationsOf = (name: keyof Outside) =>
    new Proxy(
      {},
      { get: (_, operation: never) => doubles[name]?.[operation] ?? defaults[name]?.[operation] ?? silent },
    );
  const outside = new Proxy({} as Outside, { get: (_, name: keyof Outside) => operationsOf(name) });
  return { outside, toasts };
}

function preloaded(changes: NonNullable<TestStart['state']>): RootState {
  const state = rootReducer(undefined, { type: '' } as unknown as AppAction);
  const slices = Object.entries(state).map(([slice, fields]) => [
    slice,
    { ...fields, ...changes[slice as keyof RootState] },
  ]);
  return Object.fromEntries(slices);
}
