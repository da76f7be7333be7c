import { cancel, fork } from 'typed-redux-saga';
import { USER_LOGOUT } from '../auth/actionTypes';
import { MEMBER_CHANGED } from './actionTypes';
import { type Saga, take } from './effects';

/**
 * Runs the slices' workers for one member after the other: at the end of a member's stay all they do ends at once, and
 * they start afresh. `lasting` ones go on: they are for what is to be done at that end.
 */
export function* rootWorker(workers: (() => Saga)[], lasting: (() => Saga)[]): Saga {
  for (const worker of lasting) yield* fork(worker);
  for (;;) {
    const stay = yield* fork(function* () {
      for (const worker of workers) yield* fork(worker);
    });
    yield* take(USER_LOGOUT, MEMBER_CHANGED);
    yield* cancel(stay);
  }
}
