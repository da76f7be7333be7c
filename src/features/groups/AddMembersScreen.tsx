import type { GroupDetails, Id } from 'ov-mobile-shared/src/api/records';
import { AddMembersComponent } from 'ov-mobile-shared/src/components/groups/AddMembersComponent';
import type { NewGroup } from 'ov-mobile-shared/src/components/groups/CreateGroupComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { ask, askAndLook } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useTask } from '../../services/useTask';
import { connectConnections } from '../../store/connections/connector';
import { contactsStatus, isContact } from '../../store/connections/lists';

export type AddMembersParams =
  { group: NewGroup; editMode?: false } | { group: GroupDetails; editMode: true; onSuccess?: () => void };

const useConnections = connectConnections(({ connections }) => ({
  activeConnections: connections.activeConnections,
  status: contactsStatus(connections),
}));

/** Makes a new group of the chosen people, or adds them to one. */
export function AddMembersScreen({ route: { params }, navigation }: ScreenProps<AddMembersParams>) {
  const { activeConnections, status, newChatGroupCreated, refreshConnections } = useConnections();
  const { busyWith, run } = useTask();
  const inGroup = params.editMode ? [...(params.group.members ?? []), ...(params.group.pendingMembers ?? [])] : [];
  const offered = activeConnections.filter(
    ({ type, connectionId }) => type !== 'CHAT_BOT' && !inGroup.some(({ userId }) => userId === connectionId),
  );

  const findNew = async (groupName: string) => {
    const lists = await ask(
      () => ProfileService.getConnections(),
      () => undefined,
    );
    const made = lists?.activeConnections?.find(
      ({ type, name, connectionId }) =>
        type === 'CHAT_GROUP' && name === groupName && !activeConnections.some(isContact(connectionId)),
    );
    return made && { channelUrl: made.connectionId, profilePicture: made.profilePicture };
  };
  const create = async ({ name: groupName, file }: NewGroup, selectedConnections: Id[]) => {
    const group = { groupName, selectedConnections };
    const created = await askAndLook(
      () => ProfileService.createGroup(file ? { group, file } : { group }),
      () => findNew(groupName),
    );
    if (!created) return;
    newChatGroupCreated({ groupName, ...created });
    refreshConnections({ isQuiet: true });
    AlertUtil.showSuccessMessage('New chat group created.');
    navigation.navigate(Screens.TAB_VIEW);
  };
  const addTo = async ({ channelUrl }: GroupDetails, selectedConnections: Id[], onSuccess?: () => void) => {
    const reply = await ask(() => ProfileService.addGroupMembers({ channelUrl, selectedConnections }));
    if (!reply) return;
    AlertUtil.showSuccessMessage('New members added successfully');
    navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl });
    onSuccess?.();
  };
  return (
    <AddMembersComponent
      connections={offered}
      status={status}
      isLoading={busyWith !== undefined}
      editMode={!!params.editMode}
      goBack={navigation.goBack}
      createGroup={(chosen) =>
        void run(() => (params.editMode ? addTo(params.group, chosen, params.onSuccess) : create(params.group, chosen)))
      }
      refresh={refreshConnections}
    />
  );
}
