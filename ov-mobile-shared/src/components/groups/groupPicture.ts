import type { Key } from '../../api/records';
import { DEFAULT_GROUP_IMAGE } from '../../constants/pictures';
import { getAvatar } from '../../services/avatars';

/** A group's own picture, or the one that stands for any group. */
export const groupPicture = (picture: Key | null | undefined) => ({
  uri: getAvatar({ profilePicture: picture || DEFAULT_GROUP_IMAGE }),
});
