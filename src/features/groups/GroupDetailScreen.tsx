import type { Id } from 'ov-mobile-shared/src/api/records';
import { GroupDetailComponent } from 'ov-mobile-shared/src/components/groups/GroupDetailComponent';
import type { ActionRowProps } from 'ov-mobile-shared/src/components/rows/IconTile';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useReloadGroups } from '../../flows/groups';
import { useOpenLiveChat } from '../../flows/liveChat';
import { useOpenProfile } from '../../flows/person';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { connectConnections } from '../../store/connections/connector';
import { groupConnection } from '../../store/connections/groupConnection';
import { useGroupPage } from './useGroupPage';

/** Which group it is; whoever opens its page may know more of it. */
export interface GroupDetailParams {
  channelUrl?: Id;
  connection?: { channelUrl?: Id };
}

const useStore = connectConnections(() => ({}));

export function GroupDetailScreen({ route: { params }, navigation }: ScreenProps<GroupDetailParams>) {
  const channelUrl = params.channelUrl ?? params.connection?.channelUrl ?? '';
  const { fetchAppointments } = useStore();
  const reloadGroups = useReloadGroups();
  const openLiveChat = useOpenLiveChat();
  const openProfile = useOpenProfile();
  const { group, isBusy, closeAfter, leaveGroup, shareGroup } = useGroupPage(channelUrl, navigation);

  const joinGroup = () =>
    closeAfter(async () => {
      const reply = await ask(() => ProfileService.joinPublicGroup(channelUrl));
      if (!reply) return false;
      AlertUtil.showSuccessMessage('Group Joined Successfully');
      reloadGroups();
      fetchAppointments();
      return true;
    });
  const goToChat = () => group && openLiveChat(groupConnection(group));

  const options: ActionRowProps[] = group?.joinedGroup
    ? [
        { title: 'Leave group', iconName: 'x-circle', tone: 'bad', onPress: leaveGroup },
        { title: 'Share group', iconName: 'share', tone: 'pink', onPress: shareGroup },
        { title: 'Go to chat', iconName: 'message-circle', tone: 'pink', onPress: goToChat },
      ]
    : [{ title: 'Join group', iconName: 'users', tone: 'blue', onPress: joinGroup }];
  return (
    <GroupDetailComponent
      groupDetails={group}
      isLoading={isBusy}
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
