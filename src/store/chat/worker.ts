import type { Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { all, call, delay, fork, race } from 'typed-redux-saga';
import { NETWORK_STATUS_CHANGED } from '../auth/actionTypes';
import { FETCH_BOT_PROGRESS } from '../connections/actionTypes';
import type { Connection } from '../connections/types';
import type { ActionOf } from '../core/actions';
import { ask, outside, put, type Saga, select, take } from '../core/effects';
import { droppedWhileBusy, eachAtOnce, latestWins, queued } from '../core/ways';
import * as Type from './actionTypes';
import { isBare, isInformation, resumePrompt } from './blocks';
import { eventOf, exchange, fail, isReplyAwaited, open } from './exchange';
import { historyOf, loadEarlier, withArticle } from './history';

/** From the arrival of a chatbot's message until it shows. */
const THINKING = 1000;
/** For the reply to what was said before a conversation was left. */
const PATIENCE = 15_000;

/** Holds the member's conversations with chatbots, one at a time: a new one ends the one before it. */
export function* chatWorker(): Saga {
  let current: Connection | undefined;
  const told: Told = new Map();
  yield* latestWins(Type.CHAT_REQUEST_INITIALIZE, function* (request) {
    if (current) yield* put({ type: FETCH_BOT_PROGRESS, payload: current.connectionId });
    const { contact } = request.meta;
    current = contact;
    const { exit } = yield* race({
      conversation: call(converse, request, told),
      failure: take(Type.CHAT_INIT_FAILED),
      exit: call(exitOf, contact),
    });
    current = undefined;
    if (exit) yield* put({ type: FETCH_BOT_PROGRESS, payload: contact.connectionId });
  });
}

/** By chatbot, what the back end was told last. Whoever leaves a conversation doesn't call back what was said in it. */
type Told = Map<Id, Promise<unknown>>;

/** The screen of an earlier conversation may close after the next one was opened. */
function* exitOf(contact: Connection): Saga<ActionOf<typeof Type.CHAT_EXIT>> {
  let exit = yield* take(Type.CHAT_EXIT);
  while (!isWith(contact, exit)) exit = yield* take(Type.CHAT_EXIT);
  return exit;
}

function* converse({ payload, meta }: ActionOf<typeof Type.CHAT_REQUEST_INITIALIZE>, told: Told): Saga {
  const { contact } = meta;
  const { ConversationService } = yield* outside();
  yield* put({ type: Type.CHAT_INITIALIZING, payload: {}, meta });
  const { context, history } = yield* all({
    context: ask(() => ConversationService.getChatToken(contact.connectionId)),
    history: call(function* () {
      // Before that the history ends with a question that is answered already: a second answer would go to the next one.
      yield* race([call(() => told.get(contact.connectionId)), delay(PATIENCE)]);
      return yield* historyOf(contact, payload.watermark);
    }),
  });
  if (isErrorReply(context)) return yield* fail(context, contact);
  if (isErrorReply(history)) return yield* fail(history, contact);

  const onTold = (done: Promise<unknown>) => void told.set(contact.connectionId, done);
  const conversation = { contact, context, onTold };
  const startsAnew = history.length === 0 || Boolean(payload.pendingAutoReply) || (yield* isToStart(contact));
  const wasLeft = !startsAnew && !contact.archived && history[0] && isInformation(history[0]);
  const shown = wasLeft ? [resumePrompt(contact), ...history] : history;
  yield* open(conversation, shown, payload.watermark + history.length);

  yield* queued(Type.CHAT_RESPONSE_RECEIVED, show);
  yield* droppedWhileBusy(Type.CHAT_LOAD_EARLIER, loadEarlier);
  // Told to whoever renews it: it may have run out while there was no network.
  yield* eachAtOnce(NETWORK_STATUS_CHANGED, function* ({ payload: { isConnected } }) {
    if (isConnected) yield* put({ type: Type.CHAT_TOKEN_EXPIRED });
  });
  if (startsAnew || (history[0] && isBare(history[0])))
    yield* fork(function* () {
      const failure = yield* exchange(eventOf(context, 'Ping'), conversation);
      if (failure) yield* put({ type: Type.CHAT_INIT_FAILED, payload: { errorMsg: failure.message }, meta });
    });
  yield* queued(Type.CHAT_SEND_MESSAGE, function* ({ payload }) {
    while (yield* isReplyAwaited()) yield* take(Type.CHAT_REPLY_AWAITED);
    return yield* exchange(payload, conversation);
  });
  yield* droppedWhileBusy(Type.CHAT_FETCH_NEXT_MSG, function* (action) {
    // A panel may ask late, when another conversation is open, or while the chatbot goes on already.
    if (!isWith(contact, action) || (yield* isReplyAwaited())) return undefined;
    return yield* exchange(eventOf(context, action.payload._id), conversation);
  });
}

/** Whether the chatbot is to begin by itself although there is a history: it was restarted, or is done and put away. */
function* isToStart({ connectionId }: Connection): Saga<boolean> {
  const connections = yield* select((state) => state.connections.activeConnections);
  const { archived, progress } = connections.find((one) => one.connectionId === connectionId) ?? {};
  return progress?.percentage === 0 || Boolean(archived && progress?.completed);
}

function* show({ payload: message, meta }: ActionOf<typeof Type.CHAT_RESPONSE_RECEIVED>): Saga {
  const complete = yield* withArticle(message);
  const rest = message.createdAt + THINKING - Date.now();
  yield* delay(Math.min(Math.max(rest, 0), THINKING));
  yield* put({ type: Type.CHAT_ADD_MESSAGE, payload: complete, meta });
}

function isWith(contact: Connection, { meta }: { meta: { contact: Connection } }) {
  return meta.contact.connectionId === contact.connectionId;
}
