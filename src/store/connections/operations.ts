import type { Payload } from 'ov-mobile-shared/src/api/contract';
import { type ErrorResponse, isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { type Failure, failureOf, isUnsure } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, showError } from '../core/effects';
import * as Type from './actionTypes';
import { isContact, isPerson } from './lists';

type Lists = Payload<'GET_CONNECTIONS'>;

/**
 * Changes how the member stands with somebody. When no good answer comes, it may be done all the same: the back end's
 * lists tell whether `isDone`. Gives what went wrong.
 */
function* change(
  how: () => Promise<Reply<unknown>>,
  isDone: (lists: Lists) => unknown,
): Saga<ErrorResponse | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(how);
  if (!isErrorReply(reply)) return undefined;
  const lists = isUnsure(reply) ? yield* ask(() => ProfileService.getConnections()) : reply;
  return !isErrorReply(lists) && isDone(lists) ? undefined : reply;
}

export function* connect({ payload: { userId } }: ActionOf<typeof Type.CONNECT>): Saga<Failure | undefined> {
  const { AlertUtil, ProfileService } = yield* outside();
  const failure = yield* change(
    () => ProfileService.connectWithUser(userId),
    ({ activeConnections, requestedConnections }) =>
      [...(activeConnections ?? []), ...(requestedConnections ?? [])].some(isPerson(userId)),
  );
  if (failure) {
    console.log(messageOf(failure));
    yield* put({ type: Type.CONNECTION_FAILED });
  } else AlertUtil.showSuccessMessage('Connection request sent');
  yield* put({ type: Type.GET_CONNECTIONS, isQuiet: true });
  return failure && failureOf(failure);
}

export function* disconnect({ payload: { userId } }: ActionOf<typeof Type.DISCONNECT>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  yield* put({ type: Type.DISCONNECTING });
  const failure = yield* change(
    () => ProfileService.disconnectProvider(userId),
    ({ activeConnections }) => !activeConnections?.some(isContact(userId)),
  );
  if (failure) {
    console.log('Failed to disconnect');
    yield* showError(messageOf(failure));
  } else yield* put({ type: Type.DISCONNECTED });
  yield* put({ type: Type.GET_CONNECTIONS, isQuiet: true });
  return failure && failureOf(failure);
}

/** The conversation stands among the archived ones already. */
export function* archive({
  payload: connectionId,
}: ActionOf<typeof Type.ARCHIVE_CONNECTION>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const failure = yield* change(
    () => ProfileService.archiveConnection(connectionId),
    ({ activeConnections }) => activeConnections?.find(isContact(connectionId))?.archived,
  );
  if (failure) {
    yield* showError(messageOf(failure));
    yield* put({ type: Type.ARCHIVE_CONNECTION_FAILED, payload: connectionId });
    return failureOf(failure);
  }
  yield* put({ type: Type.CONNECTION_ARCHIVED, payload: connectionId });
}

export function* restartChatbot({
  payload: connectionId,
}: ActionOf<typeof Type.RESTART_CHATBOT>): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  const reply = yield* ask(() => ConversationService.restartChatbot(connectionId));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: Type.RESTART_CHATBOT_FAILED, payload: connectionId });
    return failureOf(reply);
  }
  yield* put({ type: Type.RESTART_CHATBOT_SUCCESS, payload: connectionId });
  yield* put({ type: Type.GET_CONNECTIONS_SILENT, isQuiet: true });
}
