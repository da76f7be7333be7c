import type { Member } from '../auth/types';
import type { Attachment, LiveChatMessageRecord } from './types';

/** What stands in a live chat for a file until it has been sent. */
export function getArtificialLoadingMediaMessage(
  { _id, file }: Omit<Attachment, 'meta'>,
  { userId, nickname }: Member,
): LiveChatMessageRecord {
  return {
    _id,
    text: null,
    createdAt: Date.now(),
    type: 'file',
    fileMeta: { url: file.uri, type: file.type, loading: true, progress: 0 },
    system: false,
    user: { _id: userId, name: nickname },
  };
}
