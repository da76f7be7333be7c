import { race } from 'typed-redux-saga';
import * as AppointmentsType from './appointments/actionTypes';
import { NETWORK_STATUS_CHANGED } from './auth/actionTypes';
import * as ConnectionsType from './connections/actionTypes';
import type { ActionType, AppAction } from './core/actions';
import { outside, put, type Saga, select, take, waitUntil } from './core/effects';
import type { RootState } from './core/state';
import { droppedWhileBusy } from './core/ways';
import { ASSIGNED_CONTENT_FETCH_FAILED, FETCH_ASSIGNED_CONTENT } from './educational/actionTypes';
import * as KelvoType from './kelvo/actionTypes';
import { FETCH_WALLET_SILENT, WALLET_FETCH_FAILED } from './payment/actionTypes';
import * as ProfileType from './profile/actionTypes';

type Load = [failed: ActionType, isMissing: (state: RootState) => unknown, again: AppAction];

const LOADS: Load[] = [
  [
    AppointmentsType.APPOINTMENTS_FETCH_FAILED,
    ({ appointments: { failed } }) =>
      failed.currentAppointments || failed.pastAppointments || failed.pendingAppointments,
    { type: AppointmentsType.APPOINTMENTS_FETCH_SILENT },
  ],
  [
    AppointmentsType.ALL_SERVICES_FAILED,
    ({ appointments }) => appointments.failed.allServices,
    { type: AppointmentsType.FETCH_ALL_SERVICES },
  ],
  [
    ConnectionsType.GET_CONNECTIONS_FAILED,
    ({ connections }) => connections.failed.activeConnections,
    { type: ConnectionsType.GET_CONNECTIONS_SILENT },
  ],
  [
    ConnectionsType.CONNECTIONS_V2_FAILED,
    ({ connections: { failed, activeTotalV2 } }) =>
      failed.activeConnectionsV2 && !failed.activeConnections && !activeTotalV2,
    { type: ConnectionsType.GET_CONNECTIONS_V2 },
  ],
  [
    ConnectionsType.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED,
    ({ connections }) => connections.failed.eligibleProviders,
    { type: ConnectionsType.FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS },
  ],
  [
    ConnectionsType.ALL_GROUPS_FAILED,
    ({ connections }) => connections.failed.allGroups,
    { type: ConnectionsType.FETCH_ALL_GROUPS },
  ],
  [
    ConnectionsType.FETCH_CHATBOTS_FAILURE,
    ({ connections }) => connections.failed.chatbotList,
    { type: ConnectionsType.FETCH_CHATBOTS },
  ],
  [
    KelvoType.KELVO_CONTEXT_FETCHED_FAILED,
    ({ kelvo }) => kelvo.failed.kelvoContext,
    { type: KelvoType.KELVO_CONTEXT_FETCH, isFollowing: true },
  ],
  [
    KelvoType.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED,
    ({ kelvo }) => kelvo.failed.kelvoOnBoardingContext,
    { type: KelvoType.KELVO_ON_BOARDING_CONTEXT_FETCH, isFollowing: true },
  ],
  [ProfileType.PROFILE_FETCH_FAILED, ({ profile }) => profile.error, { type: ProfileType.PROFILE_FETCH }],
  [
    ProfileType.PROFILE_GET_EDUCATION_STATUS_FAILED,
    ({ profile }) => profile.failed.markAsCompleted,
    { type: ProfileType.PROFILE_GET_MARKED_EDUCATION_CONTENT },
  ],
  [
    ASSIGNED_CONTENT_FETCH_FAILED,
    ({ educational }) => educational.failed.assignedContent,
    { type: FETCH_ASSIGNED_CONTENT },
  ],
  [WALLET_FETCH_FAILED, ({ payment }) => payment.failed.wallet, { type: FETCH_WALLET_SILENT }],
];

const FIRST_PAUSE = 8000;

/**
 * What the tabs show is asked for again by itself when it failed: once the network is back, or each time after a longer
 * pause. Other screens have ways of their own to load again, and may show a loader meanwhile.
 */
export function* catchUpWorker(): Saga {
  const { NavigationService } = yield* outside();
  for (const [failed, isMissing, again] of LOADS) {
    let pause = FIRST_PAUSE;
    let lastTry = 0;
    yield* droppedWhileBusy(failed, function* () {
      // A failure long after the last try is another trouble.
      if (Date.now() - lastTry > pause) pause = FIRST_PAUSE;
      do yield* race([waitUntil(Date.now() + pause), take(NETWORK_STATUS_CHANGED)]);
      while (!(NavigationService.isShowingTabs() && (yield* select(({ auth }) => auth.networkConnected))));
      pause *= 4;
      lastTry = Date.now();
      if (yield* select(isMissing)) yield* put({ ...again, isQuiet: true } as AppAction);
    });
  }
}
