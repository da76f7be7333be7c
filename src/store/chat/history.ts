import { isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { loadEntry } from 'ov-mobile-shared/src/library/content';
import { all, call, delay, race } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { Connection } from '../connections/types';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, showError } from '../core/effects';
import { type CHAT_LOAD_EARLIER, CHAT_LOADED_EARLIER, CHAT_LOADING_EARLIER } from './actionTypes';
import { fromHistory } from './blocks';
import type { ChatbotMessageRecord } from './types';

/** For what the library says of an article: it can be offered without that. */
const PATIENCE = 3000;

export function* loadEarlier({ payload, meta }: ActionOf<typeof CHAT_LOAD_EARLIER>): Saga<Failure | undefined> {
  yield* put({ type: CHAT_LOADING_EARLIER, payload: {}, meta });
  const page = yield* historyOf(meta.contact, payload.watermark);
  if (isErrorReply(page)) {
    yield* showError(messageOf(page));
    yield* put({ type: CHAT_LOADED_EARLIER, payload: { conversationHistory: [], failed: true }, meta });
    return failureOf(page);
  }
  yield* put({ type: CHAT_LOADED_EARLIER, payload: { conversationHistory: page }, meta });
}

export function* historyOf(contact: Connection, skip: number): Saga<Reply<ChatbotMessageRecord[]>> {
  const { ConversationService } = yield* outside();
  const page = yield* ask(async () => {
    const reply = await ConversationService.getConversationHistory(contact.connectionId, skip);
    return isErrorReply(reply) ? reply : reply.map((item) => fromHistory(item, contact));
  });
  return isErrorReply(page) ? page : yield* all(page.map(withArticle));
}

/** An offer to read something takes what shows of the article from the library. */
export function* withArticle(message: ChatbotMessageRecord): Saga<ChatbotMessageRecord> {
  const { educationSlug } = message;
  if (!educationSlug) return message;
  const { ContentfulClient } = yield* outside();
  const { found } = yield* race({
    found: call(() => loadEntry('educationalContent', educationSlug, ContentfulClient)),
    late: delay(PATIENCE),
  });
  const { title, contentLengthduration } = found?.entry?.fields ?? {};
  const content = {
    educationContentSlug: educationSlug,
    contentfulData: !found || found.failed ? undefined : { title, contentLengthduration },
  };
  return { ...message, type: 'education', attachments: [{ contentType: 'education', content }] };
}
