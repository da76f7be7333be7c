import type { Failure, Outcome } from '../../services/outcome';

/** What every action may carry that asks the back end: whoever dispatches it learns once how it ended. */
export interface Asking {
  /** Not called when the member leaves before the answer. */
  onEnd?: (outcome: Outcome) => void;
  /** Nobody waits for it: a message that it failed would read as the failure of what the member did. */
  isQuiet?: true;
}

/** Tells how an action ended. A callback that throws is logged: what waits behind the action is still to be done. */
export function tellEnd(action: object, failure?: Failure) {
  const { onEnd } = action as Asking;
  try {
    onEnd?.(failure ?? { kind: 'done' });
  } catch (error) {
    console.warn('A callback failed', error);
  }
}
