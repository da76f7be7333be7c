/*
 * Builds the rows of actions for a chat from the partner's type and, for groups, from the group's
 * details. It performs nothing itself: each row carries one of the callbacks that the caller hands
 * in as ChatActions.
 */
import type { GroupDetails } from 'ov-mobile-shared/src/api/records';
import type { ActionRowProps } from 'ov-mobile-shared/src/components/rows/IconTile';
import type { ChatPartner } from '../../flows/liveChat';

export interface ChatActions {
  showContact: () => void;
  startCall: () => void;
  book: () => void;
  shareProvider: () => void;
  shareGroup: () => void;
  endGroup: (how: 'LEAVE' | 'DELETE') => void;
}

/** What can be done from a chat, by whom it is with. */
export function chatOptions(
  { type, groupCallActive }: ChatPartner,
  group: GroupDetails | null | undefined,
  act: ChatActions,
): ActionRowProps[] {
  // A running call changes the title and icon to those for joining, whatever start says. The press
  // leads to startCall either way.
  const call = (start: string): ActionRowProps => ({
    title: groupCallActive ? 'Join Session' : start,
    iconName: groupCallActive ? 'git-merge' : 'users',
    tone: 'blue',
    onPress: act.startCall,
  });
  switch (type) {
    case 'CARE_TEAM':
      return [
        { title: 'View Care Team', iconName: 'heart', tone: 'pink', onPress: act.showContact },
        call('Start Care Team Session'),
      ];
    case 'PRACTITIONER':
      return [
        { title: 'Schedule Appointment', iconName: 'calendar', tone: 'blue', onPress: act.book },
        { title: 'Share Provider Profile', iconName: 'share', tone: 'blue', onPress: act.shareProvider },
      ];
    case 'CHAT_GROUP':
      return [call('Start Group Session'), ...groupOptions(group, act)];
    // Members, chatbots, match makers and partners whose type is not known yet have no actions.
    default:
      return [];
  }
}

function groupOptions(group: GroupDetails | null | undefined, act: ChatActions): ActionRowProps[] {
  // Until the details are there, a group chat offers its call alone, since whether the member is
  // an admin decides what else is shown.
  if (!group) return [];
  const share: ActionRowProps = { title: 'Share Group', iconName: 'share', tone: 'blue', onPress: act.shareGroup };
  const own: ActionRowProps[] = [
    { title: 'Delete Group', iconName: 'trash-2', tone: 'bad', onPress: () => act.endGroup('DELETE') },
    { title: 'Manage Group', iconName: 'settings', tone: 'blue', onPress: act.showContact },
  ];
  const leave: ActionRowProps = {
    title: 'Leave Group',
    iconName: 'log-out',
    tone: 'bad',
    onPress: () => act.endGroup('LEAVE'),
  };
  // Sharing depends on the group being public, the rest on the member's role. An admin of a public
  // group gets Share, Delete and Manage; an ordinary member of a private one gets Leave alone.
  return [...(group.groupTypePublic ? [share] : []), ...(group.isAdmin ? own : [leave])];
}
