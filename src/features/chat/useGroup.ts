import type { GroupDetails } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { useEffect, useState } from 'react';
import { useLeaveGroup, useReloadGroups } from '../../flows/groups';
import type { ChatPartner } from '../../flows/liveChat';
import { ask, type Failure, SOMETHING_WENT_WRONG, WHOOPS } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import { useScreenData } from '../../services/useScreenData';

/** What a chat needs of its group, and the ways out of it. Without a group there are no details: `null`. */
export function useGroup({ type, connectionId, channelUrl, name }: ChatPartner, leave: () => void) {
  const groupUrl = channelUrl || connectionId;
  const isGroup = type === 'CHAT_GROUP';
  const reloadGroups = useReloadGroups();
  const leaveThisGroup = useLeaveGroup();
  const [isBusy, setIsBusy] = useState(false);

  const tell = ({ message, ...failure }: Failure) => {
    const isDeleted = failure.kind === 'refused' && failure.errorCode === 'NOT_FOUND';
    if (isDeleted) reloadGroups();
    else if (details) return;
    AlertUtil.showErrorMessage(
      isDeleted ? 'The group has been deleted' : message === SOMETHING_WENT_WRONG ? WHOOPS : message,
    );
    leave();
  };
  const { data: details } = useScreenData<GroupDetails | null>(
    async () => (isGroup ? ask(() => ProfileService.getGroupDetails(groupUrl), tell) : null),
    groupUrl,
  );

  useEffect(() => {
    // Whether a call is running: the answer reaches the store.
    if (isGroup)
      SocketClient.getInstance().emitAsync({ target: 'check-group-call-active', payload: { channelUrl: groupUrl } });
  }, [isGroup, groupUrl]);

  const end = async (task: () => Promise<boolean>) => {
    setIsBusy(true);
    const isDone = await task();
    setIsBusy(false);
    if (isDone) leave();
  };
  const deleteThisGroup = async () => {
    const reply = await ask(() => ProfileService.deleteGroup(groupUrl));
    if (!reply) return false;
    AlertUtil.showSuccessMessage('Group deleted successfully.');
    reloadGroups();
    return true;
  };
  return {
    details,
    isBusy,
    leaveGroup: () => end(() => leaveThisGroup(groupUrl, name)),
    deleteGroup: () => end(deleteThisGroup),
  };
}
