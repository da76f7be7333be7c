import type { Id } from 'ov-mobile-shared/src/api/records';
import { isOwn, isUnsent, type LiveChatMessageRecord } from './liveMessages';
import type { ChatState } from './types';

/** How far the phone's clock may be off. */
const CLOCK_ERROR = 5 * 60_000;

type Unsent = ChatState['unsent'];

export function withOne(unsent: Unsent, channelUrl: Id, message: LiveChatMessageRecord): Unsent {
  const others = unsent[channelUrl]?.filter(({ _id }) => _id !== message._id) ?? [];
  return { ...unsent, [channelUrl]: [...others, message] };
}

export function withoutOne(unsent: Unsent, channelUrl: Id, id: Id): Unsent {
  const { [channelUrl]: ofChannel = [], ...rest } = unsent;
  const others = ofChannel.filter(({ _id }) => _id !== id);
  return others.length ? { ...rest, [channelUrl]: others } : rest;
}

/** After a start: nothing is on its way any more, and a picked file may be gone from the device. */
export function interrupted(unsent: Unsent): Unsent {
  const failed = (text: LiveChatMessageRecord) => ({ ...text, sending: false, failed: true });
  return Object.fromEntries(
    Object.entries(unsent).map(([channelUrl, ofChannel]) => [
      channelUrl,
      ofChannel.filter(({ fileMeta }) => !fileMeta).map(failed),
    ]),
  );
}

/** A chat's list, newest first, with what the member has written and the chat service has not taken. */
export function withUnsent(messages: LiveChatMessageRecord[], unsent: LiveChatMessageRecord[] = []) {
  if (unsent.length === 0) return messages;
  return [...unsent, ...messages].sort((one, other) => other.createdAt - one.createdAt);
}

/**
 * What the chat service has taken all the same, with its messages: the replies were lost. A file is known by where it is
 * stored. Of texts these are the member's own messages of the same words that the chat did not show yet; each stands
 * for one text.
 */
export function takenAfterAll(
  unsent: LiveChatMessageRecord[],
  newestFirst: LiveChatMessageRecord[],
  shown: LiveChatMessageRecord[] = [],
): { own: LiveChatMessageRecord; message: LiveChatMessageRecord }[] {
  const known = shown.filter((message) => !isUnsent(message));
  const ids = new Set(known.map(({ _id }) => _id));
  // By the service's clock, as far as it is known: what is older than the list is not new.
  const oldest = Math.min(...known.map(({ createdAt }) => createdAt));
  const candidates = newestFirst.filter(({ _id }) => !ids.has(_id));
  return unsent.flatMap((own) => {
    const since = known.length ? oldest : own.createdAt - CLOCK_ERROR;
    const index = candidates.findLastIndex((message) =>
      own.fileMeta
        ? !!own.fileMeta.location && message.fileMeta?.url === own.fileMeta.location
        : isOwn(message, own.user._id) && message.text === own.text && message.createdAt >= since,
    );
    const [message] = index < 0 ? [] : candidates.splice(index, 1);
    return message ? [{ own, message }] : [];
  });
}

/** It goes by the chat service's id and time from now on. */
export const asSent = (
  own: LiveChatMessageRecord,
  { _id, createdAt }: Pick<LiveChatMessageRecord, '_id' | 'createdAt'>,
): LiveChatMessageRecord => ({ ...own, _id, createdAt, sending: false, failed: false });
