import { isErrorReply, isNetworkFailure } from 'ov-mobile-shared/src/api/reply';
import { all, call, delay, fork } from 'typed-redux-saga';
import { USER_ID } from '../../services/constants/session';
import { messageOf, outside, type Saga, select } from '../core/effects';
import { eachAtOnce } from '../core/ways';
import { USER_LOGOUT } from './actionTypes';

const PLAYER_ID = 'playerId';
const PAUSE = 10_000;

/** Clears up behind a member. The slices are empty by then, and the workers have stopped. */
export function* signOutWorker(): Saga {
  yield* eachAtOnce(USER_LOGOUT, signOut);
}

function* signOut(): Saga {
  const { AuthService, AuthStore, bugReports, KeyValueStorage, SendBirdAction, SocketClient } = yield* outside();
  yield* step(() => SocketClient.getInstance().unregisterConnectivityCallbacks('GlobalSocketWatcher'));
  // Asked for together, so that no request can take the token in between.
  const { memberId, token } = yield* all({
    memberId: step(() => KeyValueStorage.get(USER_ID)),
    token: step(() => AuthStore.getAuthToken()),
    removal: step(() => AuthService.logout()),
  });
  yield* step(() => bugReports.logOut());
  yield* step(() => SocketClient.getInstance().disconnect());
  yield* fork(step, () => SendBirdAction.getInstance().disconnect());

  const playerId = yield* step(() => KeyValueStorage.get(PLAYER_ID));
  if (!playerId || !token) return;
  const { session } = AuthStore;
  const removal = () => AuthService.removePlayerId(playerId, token);
  let reply = yield* step(removal);
  // Until the back end hears of it, what is pushed to this member is read by whoever holds the phone.
  while (isNetworkFailure(reply)) {
    yield* delay(PAUSE);
    if (memberId && memberId === (yield* select(({ auth }) => auth.meta?.userId))) return;
    reply = yield* step(removal);
  }
  if (!reply) return;
  if (isErrorReply(reply)) console.log(messageOf(reply));
  // Whoever has signed in meanwhile has registered the same id.
  else if (session === AuthStore.session) yield* step(() => KeyValueStorage.remove(PLAYER_ID));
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
