import { type ErrorResponse, isErrorReply } from 'ov-mobile-shared/src/api/reply';
import * as effects from 'typed-redux-saga';
import { FAULT, SOMETHING_WENT_WRONG } from '../../services/outcome';
import type { ActionOf, ActionType, AppAction } from './actions';
import type { Outside } from './outside';
import type { RootState } from './state';

export type Saga<Result = void> = effects.SagaGenerator<Result>;

const MINUTE = 60_000;

/** The services, clients and stores that the store was started with. */
export function* outside(): Saga<Outside> {
  return yield* effects.getContext<Outside>('outside');
}

export function* select<Value>(read: (state: RootState) => Value): Saga<Value> {
  return yield* effects.select(read);
}

export function* put(action: AppAction): Saga {
  yield* effects.put(action);
}

export function* take<T extends ActionType>(...types: T[]): Saga<ActionOf<T>> {
  return yield* effects.take<ActionOf<T>>(types);
}

/** Asks a service. A call that fails counts as a refusal. */
export function* ask<Answer>(call: () => Promise<Answer>): Saga<Answer | ErrorResponse> {
  try {
    return yield* effects.call(call);
  } catch (error) {
    console.warn(error);
    return FAULT;
  }
}

/** Tells the member what went wrong, unless the action that led here `isQuiet`. */
export function* showError(text: string): Saga {
  if (!(yield* effects.getContext<true | undefined>('isQuiet'))) (yield* outside()).AlertUtil.showErrorMessage(text);
}

/** What a refusal or an error says. */
export function messageOf(failure: unknown): string {
  if (isErrorReply(failure)) return failure.errors[0]?.endUserMessage || SOMETHING_WENT_WRONG;
  return failure instanceof Error ? failure.message : String(failure);
}

/** Waits in pieces: a timer holds no more than 24.8 days, and those of a phone stand still while it sleeps. */
export function* waitUntil(time: number): Saga {
  for (let rest = time - Date.now(); rest > 0; rest = time - Date.now()) yield* effects.delay(Math.min(rest, MINUTE));
}
