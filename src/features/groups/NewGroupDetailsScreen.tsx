/*
 * Shows a group's page by handing what useGroupPage returns to GroupDetailComponent, with options
 * chosen by membership. The two actions are taken out of the hook's result to become presses in
 * that list; the rest passes through as props.
 */
import type { Id } from 'ov-mobile-shared/src/api/records';
import { GroupDetailComponent } from 'ov-mobile-shared/src/components/groups/GroupDetailComponent';
import type { ActionRowProps } from 'ov-mobile-shared/src/components/rows/IconTile';
import type { ScreenProps } from '../../services/routing';
import { useGroupPage } from './useGroupPage';

/** A group's page as it may become. Of what it offers, leaving and sharing work so far. */
export function NewGroupDetailsScreen({ route, navigation }: ScreenProps<{ channelUrl: Id }>) {
  const { leaveGroup, shareGroup, ...page } = useGroupPage(route.params.channelUrl, navigation);
  // While groupDetails is still undefined, the list falls to the single Join entry, just as for a
  // group not joined.
  const options: ActionRowProps[] = page.groupDetails?.joinedGroup
    ? [
        { title: 'Leave group', iconName: 'x-circle', tone: 'bad', onPress: leaveGroup },
        { title: 'Share group', iconName: 'share', tone: 'pink', onPress: shareGroup },
        { title: 'Invite Members', iconName: 'user-plus', tone: 'waiting' },
        { title: 'Contribute to the group', iconName: 'dollar-sign', tone: 'good' },
      ]
    : [{ title: 'Join group', iconName: 'users', tone: 'blue' }];
  return <GroupDetailComponent {...page} buttonOptions={options} navigateBack={navigation.goBack} />;
}
