import type { GroupDetails, GroupSummary, Id } from 'ov-mobile-shared/src/api/records';
import type { Connection } from './types';

/** A group as a list of groups, its own page or a notification tells of it. */
export type AnyGroup = GroupSummary | GroupDetails | { channelUrl: Id; name: string };

/** The contact that a group is, over what is `known` of it already. */
export function groupConnection(group: AnyGroup, known?: Connection): Connection {
  const { channelUrl, name } = group;
  const picture = pictureOf(group);
  return {
    joinedDate: '',
    lastMessage: null,
    archived: false,
    ...known,
    ...('joinedMembersCount' in group && group),
    connectionId: channelUrl,
    channelUrl,
    name,
    type: 'CHAT_GROUP',
    profilePicture: picture ?? known?.profilePicture ?? null,
  };
}

function pictureOf(group: AnyGroup) {
  if ('groupImage' in group) return group.groupImage;
  return 'profilePicture' in group ? group.profilePicture : undefined;
}
