import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthStore } from '../services/AuthStore';
import { KeyValueStorage } from '../services/KeyValueStorage';
import { NavigationService } from '../services/NavigationService';
import { startStore } from './configureStore';
import type { AppAction } from './core/actions';
import type { Outside } from './core/outside';
import type { RootState } from './core/state';
import { rootReducer } from './rootReducer';

type Some<T> = T extends (...args: never[]) => unknown ? T : { [Name in keyof T]?: Some<T[Name]> };

const unanswered = () => new Promise(() => {});
const running: (() => void)[] = [];

/**
 * The real store with the real workers, for one test. `state` holds what differs from the default slices, `outside` the
 * operations that the test is about. An operation of which nothing is said never answers; storage, navigation and time
 * are the real ones (Jest's fake timers replace the latter). What is complained of in the log fails the test: that is how
 * a state tells that it was changed in place or can't be stored.
 */
export function testStore({
  state = {},
  outside = {},
}: {
  state?: { [Slice in keyof RootState]?: Partial<RootState[Slice]> };
  outside?: Some<Outside>;
} = {}) {
  const toasts: string[] = [];
  const toast = (text: string | Error | undefined) => toasts.push(text instanceof Error ? text.message : `${text}`);
  const defaults: Partial<Outside> = {
    AlertUtil: { ...AlertUtil, showSuccessMessage: toast, showErrorMessage: toast, showMessage: toast },
    AuthStore,
    KeyValueStorage,
    NavigationService,
  };
  const doubles = new Proxy({} as Outside, {
    get: (_, name: keyof Outside) =>
      new Proxy(
        {},
        { get: (_, operation: never) => outside[name]?.[operation] ?? defaults[name]?.[operation] ?? unanswered },
      ),
  });

  const initial = rootReducer(undefined, { type: '' } as unknown as AppAction);
  const preloaded = Object.entries(initial).map(([slice, fields]) => [
    slice,
    { ...fields, ...state[slice as keyof RootState] },
  ]);
  const errors: Error[] = [];
  const complaints = jest
    .spyOn(console, 'error')
    .mockImplementation((...said) => void errors.push(new Error(said.join(' '))));
  const { store, work } = startStore((error) => errors.push(error), doubles, Object.fromEntries(preloaded));
  running.push(() => {
    work.cancel();
    complaints.mockRestore();
    if (errors[0]) throw errors[0];
  });
  return { store, toasts, errors };
}

afterEach(() => {
  for (const end of running.splice(0)) end();
});
