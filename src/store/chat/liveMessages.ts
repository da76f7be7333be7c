import type { Id, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import type { LiveChatMessageRecord } from './types';

export function fromChatService(message: SendBirdMessage): LiveChatMessageRecord {
  const { messageId, messageType, message: text, createdAt, sender, url, type } = message;
  return {
    _id: messageId,
    text,
    createdAt,
    type: messageType,
    fileMeta: messageType === 'file' ? { url: url ?? '', type: type ?? '' } : null,
    system: messageType === 'admin',
    user: sender
      ? { _id: sender.userId, name: sender.nickname, avatar: sender.profileUrl }
      : { _id: messageId, name: 'System' },
  };
}

// Changes to the list of a live chat, newest first.

/** Once only: in the place of the one that it `replaces`, else in front. */
export function withMessage(messages: LiveChatMessageRecord[], message: LiveChatMessageRecord, replaces?: Id) {
  const others = withoutMessage(messages, replaces);
  if (others.some(({ _id }) => _id === message._id)) return others;
  // What was answered before its reply came stays above the answer.
  const index = messages.findIndex(({ _id }) => _id === replaces);
  return index > 0 ? [...others.slice(0, index), message, ...others.slice(index)] : [message, ...others];
}

/** Texts that are shown already stay the same records: nothing of them is drawn anew. A file has a fresh link. */
export function withKnown(fresh: LiveChatMessageRecord[], shown: LiveChatMessageRecord[]) {
  const known = new Map(shown.map((message) => [message._id, message]));
  return fresh.map((message) => {
    const old = known.get(message._id);
    return old && !message.fileMeta && old.text === message.text && old.user.name === message.user.name ? old : message;
  });
}

export function withoutMessage(messages: LiveChatMessageRecord[], id: Id | undefined) {
  return messages.filter(({ _id }) => _id !== id);
}
