import { APPOINTMENTS_FETCHED } from '../appointments/actionTypes';
import { BOT_PROGRESS_UPDATED, CONNECTIONS_FETCHED } from '../connections/actionTypes';
import type { ActionType } from '../core/actions';
import { put, type Saga, select } from '../core/effects';
import type { RootState } from '../core/state';
import { eachAtOnce } from '../core/ways';
import { KELVO_CONTEXT_FETCH } from './actionTypes';

/** Chatbots, groups and appointments move the plan's items on. The back end notes it there. */
export function* followProgress(): Saga {
  yield* refreshOnChange([CONNECTIONS_FETCHED, BOT_PROGRESS_UPDATED], ({ connections }) =>
    connections.activeConnections.map(({ connectionId, progress }) => `${connectionId} ${progress?.completed}`),
  );
  yield* refreshOnChange([APPOINTMENTS_FETCHED], ({ appointments }) =>
    appointments.appointments.map(({ appointmentId, status }) => `${appointmentId} ${status}`),
  );
}

function* refreshOnChange(types: ActionType[], read: (state: RootState) => string[]): Saga {
  let known: string | undefined;
  yield* eachAtOnce(types, function* () {
    const before = known;
    known = (yield* select(read)).sort().join();
    if (before !== undefined && before !== known) yield* refreshPlan();
  });
}

/** To be called once the back end knows of something that may complete an item of the plan. */
export function* refreshPlan(): Saga {
  if (yield* select(({ kelvo }) => !!kelvo.kelvoContext)) yield* put({ type: KELVO_CONTEXT_FETCH, isFollowing: true });
}
