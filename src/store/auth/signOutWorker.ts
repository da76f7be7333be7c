import { isErrorReply, isNetworkFailure, isNotFound, isSignedOut } from 'ov-mobile-shared/src/api/reply';
import { statusOf } from 'ov-mobile-shared/src/services/HttpClient';
import { call, delay, fork, race } from 'typed-redux-saga';
import { ONESIGNAL_APP_ID } from '../../services/constants/services';
import { FAULT } from '../../services/outcome';
import type { OwedRemoval } from '../../services/owedRemovals';
import type { ActionOf } from '../core/actions';
import { outside, type Saga, select } from '../core/effects';
import { tellEnd } from '../core/outcome';
import { eachAtOnce, latestWins, TOLD_ELSEWHERE } from '../core/ways';
import { NETWORK_STATUS_CHANGED, USER_LOGGED_IN_SUCCESSFUL, USER_LOGOUT } from './actionTypes';

const PAUSE = 10_000;
/** A storage that hangs keeps nobody on the page that was left. */
const PATIENCE = 3000;

/** Clears up behind a member. The slices are empty by then, and the workers have stopped. */
export function* signOutWorker(): Saga {
  yield* eachAtOnce(USER_LOGOUT, signOut);
  // The network is told of at each start too. Another member's link signs in without a sign-out.
  yield* latestWins([NETWORK_STATUS_CHANGED, USER_LOGGED_IN_SUCCESSFUL], removeFromPushes);
}

/** The member learns of it once nothing is left on this device; the rest is nobody's to wait for. */
function* signOut(action: ActionOf<typeof USER_LOGOUT>): Saga<typeof TOLD_ELSEWHERE> {
  const { AuthService, bugReports, push, SendBirdAction, SocketClient } = yield* outside();
  yield* step(() => SocketClient.getInstance().unregisterConnectivityCallbacks('GlobalSocketWatcher'));
  yield* race([step(() => AuthService.logout()), delay(PATIENCE)]);
  tellEnd(action);
  yield* step(() => bugReports.logOut());
  yield* step(() => SocketClient.getInstance().disconnect());
  yield* fork(step, () => SendBirdAction.getInstance().disconnect());
  yield* fork(step, () => push.unsubscribe(ONESIGNAL_APP_ID));
  yield* removeFromPushes();
  return TOLD_ELSEWHERE;
}

/**
 * Until the back end has heard of it, what is pushed to a former member is read by whoever holds the phone. What it can't
 * do now it is asked for again at the next start, or when the network is back.
 */
function* removeFromPushes(): Saga {
  const { owedRemovals } = yield* outside();
  for (;;) {
    let isCutOff = false;
    for (const owed of yield* call(owedRemovals.getAll)) {
      const isBack = !!owed.memberId && owed.memberId === (yield* select(({ auth }) => auth.meta?.userId));
      const reply = isBack ? undefined : yield* askForRemoval(owed);
      isCutOff ||= isNetworkFailure(reply);
      if (!isErrorReply(reply) || isSignedOut(reply) || isNotFound(reply)) yield* call(owedRemovals.isDone, owed);
    }
    if (!isCutOff) return;
    yield* delay(PAUSE);
  }
}

function* askForRemoval({ playerId, token }: OwedRemoval): Saga<unknown> {
  const { AuthService } = yield* outside();
  try {
    return yield* call(AuthService.removePlayerId, playerId, token);
  } catch (error) {
    console.warn(error);
    return statusOf(error) === 404 ? undefined : FAULT;
  }
}

/** One that fails skips only itself. */
function* step<Result>(act: () => Result | Promise<Result>): Saga<Result | undefined> {
  try {
    return (yield* call(act)) as Result;
  } catch (error) {
    console.warn('A step of signing out failed', error);
    return undefined;
  }
}
