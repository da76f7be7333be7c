import type { AppointmentsActions } from '../appointments/types';
import type { AuthActions } from '../auth/types';
import type { ChatActions } from '../chat/types';
import type { ConnectionsActions } from '../connections/types';
import type { EducationalActions } from '../educational/types';
import type { KelvoActions } from '../kelvo/types';
import type { PaymentActions } from '../payment/types';
import type { ProfileActions } from '../profile/types';
import type { MEMBER_CHANGED, STATE_RESTORED } from './actionTypes';
import type { Asking } from './outcome';
import type { RootState } from './state';

/** All that can happen, by type, with what each action carries beside its type. */
export interface Actions
  extends AppointmentsActions,
    AuthActions,
    ChatActions,
    ConnectionsActions,
    EducationalActions,
    KelvoActions,
    PaymentActions,
    ProfileActions {
  [STATE_RESTORED]: { payload: Partial<RootState> };
  [MEMBER_CHANGED]: object;
}

export type ActionType = keyof Actions;
export type ActionOf<T extends ActionType> = { [Type in T]: { type: Type } & Actions[Type] }[T];
export type AppAction = ActionOf<ActionType>;

type Payload<T extends ActionType> = Actions[T] extends { payload: infer Payload }
  ? [payload: Payload]
  : Actions[T] extends { payload?: infer Payload }
    ? 'payload' extends keyof Actions[T]
      ? [payload?: Payload]
      : []
    : [];
type OnEnd<T extends ActionType> = 'onEnd' extends keyof Actions[T] ? [onEnd?: Asking['onEnd']] : [];

/** Makes actions of a type from what is to be their payload, and `onEnd` for those that ask the back end. */
export function creator<T extends ActionType>(type: T) {
  return (...[payload, onEnd]: [...Payload<T>, ...OnEnd<T>]) =>
    ({ type, ...(payload !== undefined && { payload }), ...(onEnd && { onEnd }) }) as unknown as ActionOf<T>;
}

/** The same for those that carry nothing else: `fetchWallet(onEnd)`, `refreshConnections({ isQuiet: true })`. */
export function asker<T extends ActionType>(type: Payload<T> extends [] ? T : never) {
  return (asked?: Asking['onEnd'] | Pick<Asking, 'isQuiet'>) => {
    const carried = typeof asked === 'function' ? { onEnd: asked } : asked?.isQuiet && { isQuiet: true };
    return { type, ...carried } as unknown as ActionOf<T>;
  };
}

/** Makes actions of a type from a record of `payload` and `meta`. */
export function recordCreator<T extends ActionType>(type: T) {
  return (record: Actions[T]) => ({ type, ...record }) as ActionOf<T>;
}
