import { uuid } from 'expo';
import type { FileRef } from 'ov-mobile-shared/src/api/records';
import type { Member } from '../auth/types';
import type { LiveChatMessageRecord } from './liveMessages';

/** What stands in a live chat for a file from the moment it is picked. */
export const getArtificialLoadingMediaMessage = (
  { uri, type, name }: FileRef,
  { userId, nickname }: Member,
): LiveChatMessageRecord => ({
  _id: uuid.v4(),
  text: null,
  createdAt: Date.now(),
  type: 'file',
  fileMeta: { url: uri, type, name, progress: 0 },
  user: { _id: userId, name: nickname },
});
