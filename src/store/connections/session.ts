import type { Id, ServerEvents } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import type { ConnectedSocket } from 'ov-mobile-shared/src/services/SocketClient';
import { call, cancel, delay, fork, race } from 'typed-redux-saga';
import { USER_TYPE } from '../../services/constants/session';
import { APPOINTMENTS_FETCH, APPOINTMENTS_FETCH_SILENT } from '../appointments/actionTypes';
import { SOCKET_CONNECTED, SOCKET_DISCONNECTED, USER_RESET_AUTH } from '../auth/actionTypes';
import type { Member } from '../auth/types';
import * as ChatType from '../chat/actionTypes';
import { incomingMessageHandler } from '../chat/incomingMessages';
import type { AppAction } from '../core/actions';
import { messageOf, outside, put, type Saga, select, take } from '../core/effects';
import { listen } from '../core/ways';
import * as Type from './actionTypes';

const RETRY_PAUSE = 1000;
const STATE_PERIOD = 2000;
const TIMES_PERIOD = 60_000;
/** So many readings in a row, and the session's token may have run out: a new one is asked for. */
const CLOSED_FOR_GOOD = 5;

/** Both real-time links, from the sign-in until the member leaves or the session has run out. */
export function* keepConnected(): Saga {
  const member = yield* select(({ auth }) => auth.meta);
  if (!member) return;
  const { hasRunOut } = yield* race({ stay: call(stayConnected, member), hasRunOut: take(USER_RESET_AUTH) });
  if (!hasRunOut) return;
  const { SendBirdAction, SocketClient } = yield* outside();
  SocketClient.getInstance().disconnect();
  // Not waited for: the member may sign in again at once.
  SendBirdAction.getInstance().disconnect().catch(console.warn);
}

function* stayConnected(member: Member): Saga {
  yield* fork(followSocket, member);
  yield* put({ type: ChatType.SENDBIRD_CONNECTING });
  const heard = new Set<Id>();
  for (;;) {
    try {
      yield* keepChat(heard);
    } catch (error) {
      console.log('Send Bird Issue', error);
    }
    yield* delay(RETRY_PAUSE);
    yield* put({ type: ChatType.SENDBIRD_RECONNECTING });
  }
}

function* followSocket({ userId }: Member): Saga {
  const { AlertUtil, SocketClient } = yield* outside();
  const client = SocketClient.getInstance();
  client.connect(userId, USER_TYPE);
  yield* put({ type: SOCKET_CONNECTED });

  yield* listen<{ isConnected: boolean }>(
    (emit) => {
      client.registerConnectivityCallbacks(
        'GlobalSocketWatcher',
        () => emit({ isConnected: false }),
        () => emit({ isConnected: true }),
      );
      return () => client.unregisterConnectivityCallbacks('GlobalSocketWatcher');
    },
    function* ({ isConnected }) {
      const wasConnected = yield* select(({ auth }) => auth.socketConnected);
      yield* put({ type: isConnected ? SOCKET_CONNECTED : SOCKET_DISCONNECTED });
      // What was told meanwhile has not come.
      if (isConnected && !wasConnected) yield* put({ type: APPOINTMENTS_FETCH_SILENT, isQuiet: true });
    },
  );

  const socket = client.getConnectedSocket();
  yield* listen(on(socket, 'refresh-connections'), function* ({ connectionId }) {
    console.log('Got a refresh event');
    if (connectionId) yield* put({ type: Type.GET_SPECIFIC_CONNECTION, payload: { connectionId } });
  });
  yield* listen(on(socket, 'user-disconnected-by'), function* ({ userName }) {
    console.log('Got a disconnected event');
    if (!userName) return;
    AlertUtil.showMessage(`You're disconnected by ${userName}`, { name: userName });
    yield* put({ type: Type.GET_CONNECTIONS, isQuiet: true });
    yield* put({ type: APPOINTMENTS_FETCH_SILENT, isQuiet: true }); // those with this person are called off
  });
  yield* listen(on(socket, 'appt-changed'), function* ({ data }) {
    console.log('Got an appointment status change event');
    if (!data?.message) return;
    AlertUtil.showSuccessMessage(data.message);
    yield* put({ type: APPOINTMENTS_FETCH });
  });

  for (;;) {
    yield* delay(TIMES_PERIOD);
    yield* put({ type: Type.REFRESH_CHAT_TIMESTAMPS, payload: {} });
  }
}

function on<Event extends keyof ServerEvents>(socket: ConnectedSocket, event: Event) {
  return (emit: (payload: Partial<ServerEvents[Event]>) => void) => {
    const listener = (payload?: ServerEvents[Event]) => emit(payload ?? {});
    socket.on(event, listener);
    return () => socket.off(event, listener);
  };
}

/** Opens a session with the chat service. Ends when it can't be kept any longer. */
function* keepChat(heard: Set<Id>): Saga {
  const { AuthService, SendBirdConnection } = yield* outside();
  const member = yield* select(({ auth }) => auth.meta);
  if (!member) return;
  yield* endSessionOfOthers(member);
  console.log(`Connecting Sendbird for ${member.nickname} having id ${member.userId}`);
  const reply = yield* call(AuthService.getSendbirdSessionToken);
  if (isErrorReply(reply)) throw new Error(messageOf(reply));
  yield* enterChat(member, reply.token);

  const work = yield* fork(function* () {
    yield* fork(incomingMessageHandler, heard);
    yield* listen<AppAction>((emit) => {
      const connection = SendBirdConnection.getInstance();
      // The open chat loads again what it may have missed, and so do the lists.
      connection.add(undefined, () => {
        emit({ type: ChatType.SENDBIRD_CONNECTED });
        emit({ type: Type.GET_CONNECTIONS_SILENT, isQuiet: true });
      });
      return () => connection.add();
    }, put);
  });
  yield* put({ type: ChatType.SENDBIRD_CONNECTED });
  yield* watchState();
  yield* cancel(work);
}

/** What the chat service keeps of another member on the device goes with that member's session. */
function* endSessionOfOthers({ userId }: Member): Saga {
  const { SendBirdAction } = yield* outside();
  const client = SendBirdAction.getInstance();
  const user = client.getCurrentUser();
  if (user && user.userId !== userId) yield* call(() => client.disconnect());
}

function* enterChat({ userId, nickname }: Member, token: string): Saga {
  const { SendBirdAction } = yield* outside();
  const client = SendBirdAction.getInstance();
  const isInside = () => client.getCurrentUser()?.userId === userId;
  const entering = client.connect(userId, nickname, token);
  let isIn = false;
  try {
    yield* call(() => entering);
    isIn = true;
  } finally {
    // The member left on the way in.
    if (!isIn) entering.then(() => (isInside() ? client.disconnect() : undefined)).catch(() => {});
  }
}

/** Tells the slice how the chat service's own connection fares. */
function* watchState(): Saga {
  console.log('Watching Sendbird Connection');
  const { SendBirdAction } = yield* outside();
  const { sb } = SendBirdAction.getInstance();
  for (let closed = 0; closed < CLOSED_FOR_GOOD; ) {
    yield* delay(STATE_PERIOD);
    const status = yield* select(({ chat }) => chat.sendbirdStatus);
    const state = sb.connectionState;
    closed = state === 'CLOSED' ? closed + 1 : 0;
    if (state === 'CLOSED') {
      yield* put({ type: ChatType.SENDBIRD_CONNECT_FAILED });
      sb.reconnect();
    } else if (state === 'CONNECTING' && status !== 3) yield* put({ type: ChatType.SENDBIRD_RECONNECTING });
    else if (state === 'OPEN' && status !== 2) yield* put({ type: ChatType.SENDBIRD_CONNECTED });
  }
}
