import { call, delay, race } from 'typed-redux-saga';
import { ask, outside, type Saga } from '../core/effects';
import type { LiveChatMessageRecord } from './liveMessages';

const PATIENCE = 10_000;

/** Files of a chat are shown through links that are signed for the member. Without an answer the stored links stay. */
export function* withSignedLinks(messages: LiveChatMessageRecord[]): Saga<LiveChatMessageRecord[]> {
  const files = messages.flatMap(({ _id, fileMeta }) =>
    fileMeta ? [{ _id, fileMeta: { url: fileMeta.url }, prevMsg: [{}] }] : [],
  );
  if (files.length === 0) return messages;
  const { ConversationService } = yield* outside();
  const { reply } = yield* race({
    reply: call(ask, () => ConversationService.getSignedUrl({ messages: files })),
    late: delay(PATIENCE),
  });
  if (!Array.isArray(reply)) return messages;

  const links = new Map(reply.map(({ _id, fileMeta }) => [_id, fileMeta?.url]));
  return messages.map((message) => {
    const url = links.get(message._id);
    return message.fileMeta && url ? { ...message, fileMeta: { ...message.fileMeta, url } } : message;
  });
}
