import type { Id, Ms, SendBirdMessage } from 'ov-mobile-shared/src/api/records';

/** A message of a live chat, as the screens show it. */
export interface LiveChatMessageRecord {
  _id: Id;
  text: string | null;
  createdAt: Ms;
  type?: 'user' | 'file' | 'admin';
  fileMeta?: FileMeta | null;
  system?: boolean;
  user: { _id: Id; name: string; avatar?: string };
  /** On its way. */
  sending?: boolean;
  /** It was not taken: the same record is sent again. */
  failed?: boolean;
}
interface FileMeta {
  url: string;
  type: string;
  /** Of one that the member has picked. */
  name?: string;
  progress?: number;
  /** Where the media store keeps it. */
  location?: string;
}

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

/**
 * Whether the member wrote it, on this device or another one. The contacts can't tell: the care team's entry among them
 * has the member's own id.
 */
export const isOwn = ({ user }: { user: { _id: Id } }, memberId: Id | null | undefined) => user._id === memberId;

/** On its way or not taken: its time is the phone's, not the chat service's. */
export const isUnsent = ({ sending, failed }: LiveChatMessageRecord) => !!sending || !!failed;

// Changes to the list of a live chat, newest first.

/** Once only: in front or in the place of the one that it `replaces`, and from there to where its time puts it. */
export function withMessage(messages: LiveChatMessageRecord[], message: LiveChatMessageRecord, replaces?: Id) {
  const others = withoutMessage(messages, replaces);
  if (others.some(({ _id }) => _id === message._id)) return others;
  let place = Math.max(
    0,
    messages.findIndex(({ _id }) => _id === replaces),
  );
  /** How much later it was written. The phone's times say nothing beside those of the service. */
  const after = (other: LiveChatMessageRecord | undefined) =>
    !other || isUnsent(other) || isUnsent(message) ? 0 : message.createdAt - other.createdAt;
  while (after(others[place - 1]) > 0) place--;
  while (after(others[place]) < 0) place++;
  return [...others.slice(0, place), message, ...others.slice(place)];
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
