import type { Id, Key } from 'ov-mobile-shared/src/api/records';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '../core/state';

/** The pictures of all contacts, past ones too, by id. The record stays the same until one of them changes. */
export const usePictures = (): Record<Id, Key> => useSelector(picturesOf, shallowEqual);

function picturesOf({ connections }: RootState): Record<Id, Key> {
  const pictures: Record<Id, Key> = {};
  for (const { connectionId, profilePicture } of [...connections.pastConnections, ...connections.activeConnections])
    if (profilePicture) pictures[connectionId] = profilePicture;
  return pictures;
}
