import { uuid } from 'expo';
import { type ErrorResponse, isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { isNetworkFailure } from 'ov-mobile-shared/src/services/HttpClient';
import { all, call, delay, fork, race } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/ask';
import { NETWORK_STATUS_CHANGED } from '../auth/actionTypes';
import { FETCH_BOT_PROGRESS } from '../connections/actionTypes';
import type { Connection } from '../connections/types';
import type { ActionOf } from '../core/actions';
import { ask, FAULT, messageOf, outside, put, type Saga, select, take } from '../core/effects';
import type { Outside } from '../core/outside';
import { droppedWhileBusy, eachAtOnce, latestWins, queued } from '../core/ways';
import {
  CHAT_ADD_MESSAGE,
  CHAT_EXIT,
  CHAT_FETCH_NEXT_MSG,
  CHAT_HIDE_SINGLE_CHOICES,
  CHAT_INIT_FAILED,
  CHAT_INIT_SUCCESSFUL,
  CHAT_INITIALIZING,
  CHAT_LOAD_EARLIER,
  CHAT_LOADED_EARLIER,
  CHAT_LOADING_EARLIER,
  CHAT_REPLY_AWAITED,
  CHAT_REQUEST_INITIALIZE,
  CHAT_RESPONSE_RECEIVED,
  CHAT_SEND_MESSAGE,
  CHAT_SEND_MESSAGE_FAILED,
  CHAT_SEND_MESSAGE_IN_PROGRESS,
  CHAT_SEND_MESSAGE_SUCCESSFUL,
  CHAT_TOKEN_EXPIRED,
} from './actionTypes';
import { fromBlock, fromHistory, isInformation, isSameBlock, memberIn, resumePrompt } from './blocks';
import { ConversationStatus } from './status';
import type { ChatbotMessageRecord, ConversationContext } from './types';

/** From the arrival of a chatbot's message until it shows. */
const THINKING = 1000;
/** Before a conversation is given up of which it is not known how far it is. */
const RETRY_PAUSES = [2000, 5000, 10_000];

interface Conversation {
  contact: Connection;
  context: ConversationContext;
}

/** Holds the member's conversations with chatbots, one at a time: a new one ends the one before it. */
export function* chatWorker(): Saga {
  let open: Connection | undefined;
  yield* latestWins(CHAT_REQUEST_INITIALIZE, function* (request) {
    if (open) yield* put({ type: FETCH_BOT_PROGRESS, payload: open.connectionId });
    const { contact } = request.meta;
    open = contact;
    const { exit } = yield* race({
      conversation: call(converse, request),
      failure: take(CHAT_INIT_FAILED),
      exit: call(exitOf, contact),
    });
    open = undefined;
    if (exit) yield* put({ type: FETCH_BOT_PROGRESS, payload: contact.connectionId });
  });
}

/** The screen of an earlier conversation may close after the next one was opened. */
function* exitOf(contact: Connection): Saga<ActionOf<typeof CHAT_EXIT>> {
  let exit = yield* take(CHAT_EXIT);
  while (!isWith(contact, exit)) exit = yield* take(CHAT_EXIT);
  return exit;
}

function* converse({ payload, meta }: ActionOf<typeof CHAT_REQUEST_INITIALIZE>): Saga {
  const { contact } = meta;
  const { ConversationService } = yield* outside();
  yield* put({ type: CHAT_INITIALIZING, payload: {}, meta });
  const context = yield* ask(() => ConversationService.getChatToken(contact.connectionId));
  if (isErrorReply(context)) return yield* fail(context, contact);
  const history = yield* historyOf(contact, payload.watermark);
  if (isErrorReply(history)) return yield* fail(history, contact);

  const conversation = { contact, context };
  const startsAnew = history.length === 0 || Boolean(payload.pendingAutoReply) || (yield* isToStart(contact));
  const wasLeft = !startsAnew && !contact.archived && history[0] && isInformation(history[0]);
  const shown = wasLeft ? [resumePrompt(contact), ...history] : history;
  yield* open(conversation, shown, payload.watermark + history.length);

  yield* queued(CHAT_RESPONSE_RECEIVED, show);
  yield* droppedWhileBusy(CHAT_LOAD_EARLIER, loadEarlier);
  // Told to whoever renews it: it may have run out while there was no network.
  yield* eachAtOnce(NETWORK_STATUS_CHANGED, function* ({ payload: { isConnected } }) {
    if (isConnected) yield* put({ type: CHAT_TOKEN_EXPIRED });
  });
  if (startsAnew)
    yield* fork(function* () {
      const failure = yield* exchange(eventOf(context, 'Ping'), conversation);
      if (failure) yield* put({ type: CHAT_INIT_FAILED, payload: { errorMsg: failure.message }, meta });
    });
  yield* queued(CHAT_SEND_MESSAGE, function* ({ payload }) {
    while (yield* isReplyAwaited()) yield* take(CHAT_REPLY_AWAITED);
    return yield* exchange(payload, conversation);
  });
  yield* droppedWhileBusy(CHAT_FETCH_NEXT_MSG, function* (action) {
    // A panel may ask late, when another conversation is open, or while the chatbot goes on already.
    if (!isWith(contact, action) || (yield* isReplyAwaited())) return undefined;
    return yield* exchange(eventOf(context, action.payload._id), conversation);
  });
}

function* open({ contact, context }: Conversation, conversationHistory: ChatbotMessageRecord[], watermark: number) {
  yield* put({
    type: CHAT_INIT_SUCCESSFUL,
    payload: {
      conversationContext: context,
      connectionStatus: ConversationStatus.online,
      contact,
      watermark,
      isConnectedBefore: true,
      conversationHistory,
    },
    meta: { contact },
  });
}

function* fail(refusal: ErrorResponse, contact: Connection): Saga {
  const { AlertUtil } = yield* outside();
  const errorMsg = messageOf(refusal);
  AlertUtil.showErrorMessage(errorMsg);
  yield* put({ type: CHAT_INIT_FAILED, payload: { errorMsg }, meta: { contact } });
}

/** Whether the chatbot is to begin by itself although there is a history: it was restarted, or is done and put away. */
function* isToStart({ connectionId }: Connection): Saga<boolean> {
  const connections = yield* select((state) => state.connections.activeConnections);
  const { archived, progress } = connections.find((one) => one.connectionId === connectionId) ?? {};
  return progress?.percentage === 0 || Boolean(archived && progress?.completed);
}

const isReplyAwaited = () => select(({ chat }) => chat.replyAwaited);

/** One at a time, until the reply shows: asked again before that, the chatbot would pass over it. */
function* exchange(message: ChatbotMessageRecord, conversation: Conversation): Saga<Failure | undefined> {
  yield* put({ type: CHAT_REPLY_AWAITED, payload: true });
  const failure = yield* send(message, conversation);
  yield* put({ type: CHAT_REPLY_AWAITED, payload: false });
  return failure;
}

/** Sends an answer or an event as soon as there is a network, and shows what the chatbot says to it. */
function* send(message: ChatbotMessageRecord, conversation: Conversation): Saga<Failure | undefined> {
  const { AlertUtil, ConversationService } = yield* outside();
  const { contact, context } = conversation;
  const meta = { contact };
  yield* online();
  yield* put({ type: CHAT_SEND_MESSAGE_IN_PROGRESS, payload: message, meta });
  const reply = yield* ask(() => tell(ConversationService, message, context));
  if (isErrorReply(reply)) {
    const isUnsure = reply === FAULT || isNetworkFailure(reply);
    if (isUnsure && (yield* wasTaken(message, conversation))) return undefined;
    AlertUtil.showErrorMessage(messageOf(reply));
    yield* put({ type: CHAT_SEND_MESSAGE_FAILED, payload: { ...message, response: reply }, meta });
    return failureOf(reply);
  }

  if (message.type !== 'event') yield* put({ type: CHAT_HIDE_SINGLE_CHOICES });
  yield* put({ type: CHAT_SEND_MESSAGE_SUCCESSFUL, payload: { ...message, response: {} }, meta });
  const next = fromBlock(reply, contact);
  const newest = yield* select(({ chat }) => chat.chatMessages[0]);
  // To an event the back end may repeat the open question, which shows already.
  if (!isInformation(next) && isSameBlock(next, newest)) return undefined;
  yield* put({ type: CHAT_RESPONSE_RECEIVED, payload: next, meta });
  yield* take(CHAT_ADD_MESSAGE);
}

/**
 * The back end may have taken what it gave no reply to. Then its history is further than the transcript and takes its
 * place: an answer to the question that shows would be stored under the next one.
 */
function* wasTaken(message: ChatbotMessageRecord, conversation: Conversation): Saga<boolean> {
  const { contact } = conversation;
  const history = yield* newestHistory(contact);
  if (isErrorReply(history)) {
    yield* fail(history, contact);
    return true;
  }
  const question = yield* select(({ chat }) => chat.chatMessages.find(({ _id }) => _id !== message._id));
  const [newest] = history;
  if (!newest || isSameBlock(newest, question)) return false;
  yield* put({ type: CHAT_SEND_MESSAGE_SUCCESSFUL, payload: { ...message, response: {} }, meta: { contact } });
  yield* open(conversation, history, history.length);
  return true;
}

function* newestHistory(contact: Connection) {
  let page = yield* historyOf(contact, 0);
  for (const pause of RETRY_PAUSES) {
    if (!isErrorReply(page)) break;
    yield* delay(pause);
    yield* online();
    page = yield* historyOf(contact, 0);
  }
  return page;
}

function* online(): Saga {
  while (!(yield* select(({ auth }) => auth.networkConnected))) yield* take(NETWORK_STATUS_CHANGED);
}

function tell(
  service: Outside['ConversationService'],
  { type, text = '', dctId = '' }: ChatbotMessageRecord,
  { patientId, contactId }: ConversationContext,
) {
  if (!Array.isArray(text))
    return service.getNextContentBlock({ patientId, contactId, answers: type === 'event' ? null : [text] });
  const answers = text.map(({ type, cbId, answers }) => ({
    cbId,
    answers: type === 'multi-select' ? [answers.join(',')] : answers,
  }));
  return service.processFullPageResponse({ answers, contactId, dctId, patientId });
}

function* show({ payload: message, meta }: ActionOf<typeof CHAT_RESPONSE_RECEIVED>): Saga {
  const complete = yield* withArticle(message);
  const rest = message.createdAt + THINKING - Date.now();
  yield* delay(Math.min(Math.max(rest, 0), THINKING));
  yield* put({ type: CHAT_ADD_MESSAGE, payload: complete, meta });
}

function* loadEarlier({ payload, meta }: ActionOf<typeof CHAT_LOAD_EARLIER>): Saga {
  yield* put({ type: CHAT_LOADING_EARLIER, payload: {}, meta });
  const page = yield* historyOf(meta.contact, payload.watermark);
  if (isErrorReply(page)) (yield* outside()).AlertUtil.showErrorMessage(messageOf(page));
  const loaded = isErrorReply(page)
    ? { conversationHistory: [], failed: true as const }
    : { conversationHistory: page };
  yield* put({ type: CHAT_LOADED_EARLIER, payload: loaded, meta });
}

function* historyOf(contact: Connection, skip: number): Saga<Reply<ChatbotMessageRecord[]>> {
  const { ConversationService } = yield* outside();
  const page = yield* ask(async () => {
    const reply = await ConversationService.getConversationHistory(contact.connectionId, skip);
    return isErrorReply(reply) ? reply : reply.map((item) => fromHistory(item, contact));
  });
  return isErrorReply(page) ? page : yield* all(page.map(withArticle));
}

/** An offer to read something takes what shows of the article from the library. */
function* withArticle(message: ChatbotMessageRecord): Saga<ChatbotMessageRecord> {
  const { educationSlug } = message;
  if (!educationSlug) return message;
  const { ContentfulClient } = yield* outside();
  const { items } = yield* call(() =>
    ContentfulClient.getEntries({ content_type: 'educationalContent', 'sys.id': educationSlug }),
  );
  const { title, contentLengthduration } = items[0]?.fields ?? {};
  const content = { educationContentSlug: educationSlug, contentfulData: { title, contentLengthduration } };
  return { ...message, type: 'education', attachments: [{ contentType: 'education', content }] };
}

function eventOf(context: ConversationContext, text: string): ChatbotMessageRecord {
  return { _id: uuid.v4(), createdAt: Date.now(), type: 'event', text, user: memberIn(context) };
}

function isWith(contact: Connection, { meta }: { meta: { contact: Connection } }) {
  return meta.contact.connectionId === contact.connectionId;
}
