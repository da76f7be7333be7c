import type { Id } from 'ov-mobile-shared/src/api/records';
import type { ChatState, LiveChatMessageRecord } from './types';

/** How far the phone's clock may be off. */
const CLOCK_ERROR = 5 * 60_000;

type UnsentTexts = ChatState['unsentTexts'];

export function withText(texts: UnsentTexts, channelUrl: Id, text: LiveChatMessageRecord): UnsentTexts {
  const others = texts[channelUrl]?.filter(({ _id }) => _id !== text._id) ?? [];
  return { ...texts, [channelUrl]: [...others, text] };
}

export function withoutText(texts: UnsentTexts, channelUrl: Id, id: Id): UnsentTexts {
  const { [channelUrl]: ofChannel = [], ...rest } = texts;
  const others = ofChannel.filter(({ _id }) => _id !== id);
  return others.length ? { ...rest, [channelUrl]: others } : rest;
}

/** After a start: nothing is on its way any more. */
export function interrupted(texts: UnsentTexts): UnsentTexts {
  const failed = (text: LiveChatMessageRecord) => ({ ...text, sending: false, failed: true });
  return Object.fromEntries(
    Object.entries(texts).map(([channelUrl, ofChannel]) => [channelUrl, ofChannel.map(failed)]),
  );
}

/** A chat's list, newest first, with what the member has written and the chat service has not taken. */
export function withUnsent(messages: LiveChatMessageRecord[], unsent: LiveChatMessageRecord[] = []) {
  if (unsent.length === 0) return messages;
  return [...unsent, ...messages].sort((one, other) => other.createdAt - one.createdAt);
}

/**
 * Unsent texts that the chat service has taken all the same, with its messages: the replies were lost. These are the
 * member's own messages of the same words that the chat did not show yet; each stands for one text.
 */
export function takenAfterAll(
  unsent: LiveChatMessageRecord[],
  newestFirst: LiveChatMessageRecord[],
  shown: LiveChatMessageRecord[] = [],
): { text: LiveChatMessageRecord; message: LiveChatMessageRecord }[] {
  const known = shown.filter(({ sending, failed }) => !sending && !failed);
  const ids = new Set(known.map(({ _id }) => _id));
  // By the service's clock, as far as it is known: what is older than the list is not new.
  const oldest = Math.min(...known.map(({ createdAt }) => createdAt));
  const candidates = newestFirst.filter(({ _id }) => !ids.has(_id));
  return unsent.flatMap((text) => {
    const since = known.length ? oldest : text.createdAt - CLOCK_ERROR;
    const index = candidates.findLastIndex(
      (message) => message.user._id === text.user._id && message.text === text.text && message.createdAt >= since,
    );
    const [message] = index < 0 ? [] : candidates.splice(index, 1);
    return message ? [{ text, message }] : [];
  });
}
