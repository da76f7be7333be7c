import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { call, race } from 'typed-redux-saga';
import { type Failure, failureOf, isUnsure } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, showError, take, waitUntil } from '../core/effects';
import { droppedWhileBusy, latestWins, TOLD_ELSEWHERE } from '../core/ways';
import * as Type from './actionTypes';

/** How long before its end a token is renewed. */
const MARGIN = 10_000;
/** One lost answer must not end the session: within the margin there is time for more. */
const TRIES = 4;
const PAUSE = 2000;
const FALLBACK = 3_600_000;

export function* authWorker(): Saga {
  yield* droppedWhileBusy(Type.USER_MAGIC_LOGIN, function* (login) {
    // Whoever opens the form anew can ask at once, for another address too.
    const { link, reset } = yield* race({ link: call(requestLink, login), reset: take(Type.USER_RESET_AUTH) });
    return reset ? TOLD_ELSEWHERE : link;
  });
  yield* latestWins(Type.REGISTER_TOKEN_REFRESH_TASK, keepTokenFresh);
}

function* requestLink({ payload: { request } }: ActionOf<typeof Type.USER_MAGIC_LOGIN>): Saga<Failure | undefined> {
  const { AuthService, AlertUtil } = yield* outside();
  const reply = yield* ask(() => AuthService.loginViaMagicLink(request));
  if (isErrorReply(reply)) {
    const isUnknown =
      messageOf(reply) === 'Name is required for onboarding' && !request.provisionalPatientDetails.nickName;
    const errorMsg = isUnknown ? 'Please enter registered email address' : messageOf(reply);
    yield* showError(errorMsg);
    yield* put({ type: Type.USER_LOGIN_FAILED, errorMsg });
    return { ...failureOf(reply), message: errorMsg };
  }
  if (reply.successMessage) AlertUtil.showSuccessMessage(reply.successMessage);
  yield* put({ type: Type.MAGIC_LOGIN_EMAIL_SENT });
}

/** The renewed token comes in the reply's header; the REST client stores it. */
function* keepTokenFresh(): Saga {
  console.log('Registering timer channel');
  const { AuthService, AuthStore } = yield* outside();
  const expiration = Number(yield* call(AuthStore.getTokenExpiration));
  let timeout = expiration ? expiration - Date.now() : FALLBACK;
  if (!expiration) console.log(`Backend has not provided expiration time. Using fallback expiry time ${timeout}ms`);

  for (;;) {
    yield* waitUntil(Date.now() + timeout - MARGIN);
    console.log('Auth Token is expiring soon. Refreshing...');
    let reply = yield* ask(() => AuthService.refreshAuthToken());
    for (let tries = 1; isUnsure(reply) && tries < TRIES; tries++) {
      yield* waitUntil(Date.now() + PAUSE);
      reply = yield* ask(() => AuthService.refreshAuthToken());
    }
    if (isErrorReply(reply)) console.log('Failed to refresh Auth Token. App session will be logged out soon');
    else {
      console.log('Auth Token Refreshed Successfully. Setting new timeout for token refresh');
      if (reply.expiration) timeout = reply.expiration - Date.now();
      else console.log('Backend has not provided Expiration time. Using previous expiration timeout for token refresh');
    }
    // Near or past already: refreshes must not follow one another without a pause.
    if (timeout <= MARGIN) timeout = FALLBACK;
  }
}
