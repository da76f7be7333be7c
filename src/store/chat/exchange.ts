import { uuid } from 'expo';
import { type ErrorResponse, isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { delay } from 'typed-redux-saga';
import { type Failure, failureOf, isUnsure } from '../../services/outcome';
import { NETWORK_STATUS_CHANGED } from '../auth/actionTypes';
import type { Connection } from '../connections/types';
import { ask, messageOf, outside, put, type Saga, select, showError, take } from '../core/effects';
import type { Outside } from '../core/outside';
import * as Type from './actionTypes';
import { fromBlock, isBare, isInformation, isSameBlock, memberIn } from './blocks';
import { historyOf, withArticle } from './history';
import { ConversationStatus } from './status';
import type { ChatbotMessageRecord, ConversationContext } from './types';

/** Before a conversation is given up of which it is not known how far it is. */
const RETRY_PAUSES = [2000, 5000, 10_000];

export interface Conversation {
  contact: Connection;
  context: ConversationContext;
  /** Is done when the back end has answered what it was told last. */
  onTold: (done: Promise<unknown>) => void;
}

export const isReplyAwaited = () => select(({ chat }) => chat.replyAwaited);

/** One at a time, until the reply shows: asked again before that, the chatbot would pass over it. */
export function* exchange(message: ChatbotMessageRecord, conversation: Conversation): Saga<Failure | undefined> {
  yield* put({ type: Type.CHAT_REPLY_AWAITED, payload: true });
  const failure = yield* send(message, conversation);
  yield* put({ type: Type.CHAT_REPLY_AWAITED, payload: false });
  return failure;
}

/** Sends an answer or an event as soon as there is a network, and shows what the chatbot says to it. */
function* send(message: ChatbotMessageRecord, conversation: Conversation): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  const { contact, context, onTold } = conversation;
  const meta = { contact };
  yield* online();
  yield* put({ type: Type.CHAT_SEND_MESSAGE_IN_PROGRESS, payload: message, meta });
  const reply = yield* ask(() => {
    const answer = tell(ConversationService, message, context);
    onTold(answer.catch(() => {}));
    return answer;
  });
  if (isErrorReply(reply)) {
    if (isUnsure(reply) && (yield* wasTaken(message, conversation))) {
      const newest = yield* select(({ chat }) => chat.chatMessages[0]);
      // Nothing was said to the answer yet, the conversation ended with it, or the next question can't be answered so.
      return newest && (newest.type === 'message' || isBare(newest))
        ? yield* send(eventOf(context, 'Next'), conversation)
        : undefined;
    }
    yield* showError(messageOf(reply));
    yield* put({ type: Type.CHAT_SEND_MESSAGE_FAILED, payload: { ...message, response: reply }, meta });
    return failureOf(reply);
  }

  if (message.type !== 'event') yield* put({ type: Type.CHAT_HIDE_SINGLE_CHOICES });
  yield* put({ type: Type.CHAT_SEND_MESSAGE_SUCCESSFUL, payload: { ...message, response: {} }, meta });
  const next = fromBlock(reply, contact);
  const newest = yield* select(({ chat }) => chat.chatMessages[0]);
  // To an event the back end may repeat the open question, which shows already, but maybe without what it is answered with.
  if (newest && !isInformation(next) && isSameBlock(next, newest)) {
    const { _id, createdAt, timestamp } = newest;
    const payload = yield* withArticle({ ...next, _id, createdAt, timestamp });
    yield* put({ type: Type.CHAT_ADD_MESSAGE, payload, meta });
    return undefined;
  }
  yield* put({ type: Type.CHAT_RESPONSE_RECEIVED, payload: next, meta });
  yield* take(Type.CHAT_ADD_MESSAGE);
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
  yield* put({ type: Type.CHAT_SEND_MESSAGE_SUCCESSFUL, payload: { ...message, response: {} }, meta: { contact } });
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

export function eventOf(context: ConversationContext, text: string): ChatbotMessageRecord {
  return { _id: uuid.v4(), createdAt: Date.now(), type: 'event', text, user: memberIn(context) };
}

export function* open(
  { contact, context }: Conversation,
  conversationHistory: ChatbotMessageRecord[],
  watermark: number,
) {
  yield* put({
    type: Type.CHAT_INIT_SUCCESSFUL,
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

export function* fail(refusal: ErrorResponse, contact: Connection): Saga {
  const errorMsg = messageOf(refusal);
  yield* showError(errorMsg);
  yield* put({ type: Type.CHAT_INIT_FAILED, payload: { errorMsg }, meta: { contact } });
}
