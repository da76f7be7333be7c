import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, showError } from '../core/effects';
import {
  type ARCHIVE_CONNECTION,
  ARCHIVE_CONNECTION_FAILED,
  type CONNECT,
  CONNECTION_ARCHIVED,
  CONNECTION_FAILED,
  type DISCONNECT,
  DISCONNECTED,
  DISCONNECTING,
  GET_CONNECTIONS,
  GET_CONNECTIONS_SILENT,
  type RESTART_CHATBOT,
  RESTART_CHATBOT_FAILED,
  RESTART_CHATBOT_SUCCESS,
} from './actionTypes';

export function* connect({ payload: { userId } }: ActionOf<typeof CONNECT>): Saga<Failure | undefined> {
  const { AlertUtil, ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.connectWithUser(userId));
  if (isErrorReply(reply)) {
    console.log(messageOf(reply));
    yield* put({ type: CONNECTION_FAILED });
  } else AlertUtil.showSuccessMessage('Connection request sent');
  yield* put({ type: GET_CONNECTIONS, isQuiet: true });
  return isErrorReply(reply) ? failureOf(reply) : undefined;
}

export function* disconnect({ payload: { userId } }: ActionOf<typeof DISCONNECT>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  yield* put({ type: DISCONNECTING });
  const reply = yield* ask(() => ProfileService.disconnectProvider(userId));
  if (isErrorReply(reply)) {
    console.log('Failed to disconnect');
    yield* showError(messageOf(reply));
  } else yield* put({ type: DISCONNECTED });
  yield* put({ type: GET_CONNECTIONS, isQuiet: true });
  return isErrorReply(reply) ? failureOf(reply) : undefined;
}

/** The conversation stands among the archived ones already. */
export function* archive({ payload: connectionId }: ActionOf<typeof ARCHIVE_CONNECTION>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.archiveConnection(connectionId));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: ARCHIVE_CONNECTION_FAILED, payload: connectionId });
    return failureOf(reply);
  }
  yield* put({ type: CONNECTION_ARCHIVED, payload: connectionId });
}

export function* restartChatbot({
  payload: connectionId,
}: ActionOf<typeof RESTART_CHATBOT>): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  const reply = yield* ask(() => ConversationService.restartChatbot(connectionId));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: RESTART_CHATBOT_FAILED, payload: connectionId });
    return failureOf(reply);
  }
  yield* put({ type: RESTART_CHATBOT_SUCCESS, payload: connectionId });
  yield* put({ type: GET_CONNECTIONS_SILENT, isQuiet: true });
}
