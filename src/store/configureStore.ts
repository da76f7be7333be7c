import { configureStore as createStore, type Middleware, type Store } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { USER_LOGGED_IN_SUCCESSFUL } from './auth/actionTypes';
import type { AppAction } from './core/actions';
import { MEMBER_CHANGED, STATE_RESTORED } from './core/actionTypes';
import type { Outside } from './core/outside';
import { type Persistor, persist } from './core/persistence';
import { rootWorker } from './core/rootWorker';
import type { RootState } from './core/state';
import { rootReducer } from './rootReducer';
import { lastingWorkers, workers } from './workers';

export type AppStore = Store<RootState, AppAction>;

/** The one store, with its workers running and its copy on the device. */
export function configureStore(
  onError: (error: Error) => void,
  outside: Outside,
): { store: AppStore; persistor: Persistor } {
  const { store } = startStore(onError, outside);
  return { store, persistor: persist(store, outside.KeyValueStorage) };
}

/** `onError` is told of faults in the program: what a reducer throws, and what gets past the guard around handlers. */
export function startStore(onError: (error: Error) => void, outside: Outside, preloadedState?: RootState) {
  const saga = createSagaMiddleware({ context: { outside }, onError });
  const store: AppStore = createStore({
    preloadedState,
    devTools: process.env.NODE_ENV === 'development',
    reducer(state: RootState | undefined, action: AppAction): RootState {
      try {
        return rootReducer(state, action);
      } catch (error) {
        if (!state || action.type === STATE_RESTORED) throw error; // what was stored is no fault in the program
        console.error(error);
        onError(error as Error);
        return state;
      }
    },
    // In development the defaults watch that the state is never changed in place and can be written down.
    middleware: (defaults) =>
      defaults({ thunk: false, serializableCheck: { ignoreActions: true } })
        .prepend(memberChange)
        .concat(saga),
  });
  return { store, work: saga.run(rootWorker, workers, lastingWorkers) };
}

/** What is not known to be the data of the member who signs in goes first, and all work for it. */
const memberChange: Middleware<object, RootState> = (store) => (next) => (action) => {
  const { type, data } = action as AppAction & { data?: { userId: string } };
  if (type === USER_LOGGED_IN_SUCCESSFUL && data?.userId !== store.getState().auth.dataOwner)
    store.dispatch({ type: MEMBER_CHANGED });
  return next(action);
};
