import type { Id } from 'ov-mobile-shared/src/api/records';
import { GroupDetailComponent } from 'ov-mobile-shared/src/components/groups/GroupDetailComponent';
import type { ActionRowProps } from 'ov-mobile-shared/src/components/rows/IconTile';
import { useOpenLiveChat } from '../../flows/liveChat';
import { useOpenProfile } from '../../flows/person';
import type { ScreenProps } from '../../services/routing';
import { groupConnection } from '../../store/connections/groupConnection';
import { useGroupPage } from './useGroupPage';

/** Which group it is; whoever opens its page may know more of it. */
export interface GroupDetailParams {
  channelUrl?: Id;
  connection?: { channelUrl?: Id };
}

export function GroupDetailScreen({ route: { params }, navigation }: ScreenProps<GroupDetailParams>) {
  const channelUrl = params.channelUrl ?? params.connection?.channelUrl ?? '';
  const openLiveChat = useOpenLiveChat();
  const openProfile = useOpenProfile();
  const { joinGroup, leaveGroup, shareGroup, ...page } = useGroupPage(channelUrl, navigation);
  const { groupDetails: group } = page;
  const goToChat = () => group && openLiveChat(groupConnection({ ...group, channelUrl }));

  const options: ActionRowProps[] = group?.joinedGroup
    ? [
        { title: 'Leave group', iconName: 'x-circle', tone: 'bad', onPress: leaveGroup },
        { title: 'Share group', iconName: 'share', tone: 'pink', onPress: shareGroup },
        { title: 'Go to chat', iconName: 'message-circle', tone: 'pink', onPress: goToChat },
      ]
    : [{ title: 'Join group', iconName: 'users', tone: 'blue', onPress: joinGroup }];
  return (
    <GroupDetailComponent
      {...page}
      buttonOptions={options}
      navigateBack={navigation.goBack}
      joinGroup={joinGroup}
      goToGroupChat={goToChat}
      navigateToConnectionProfile={({ userId, userType, ...member }) =>
        openProfile({ ...member, connectionId: userId, type: userType })
      }
    />
  );
}
