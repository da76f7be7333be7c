import type { GroupDetails, Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { shareLinks } from '../links/shareLinks';
import { ask, askAndLook, type Failure } from '../services/ask';
import { ProfileService } from '../services/ProfileService';
import { useScreenData } from '../services/useScreenData';
import { useTask } from '../services/useTask';
import { useMember } from '../store/auth/connector';
import { connectConnections } from '../store/connections/connector';
import { share } from './sharing';

const useStore = connectConnections(() => ({}));

/**
 * A group as the back end has it now, and what can be done with it; without a `channelUrl` it is `null`. `leave` goes
 * away from the screen, once the member has joined or left, or there is no such group any more: `goneText` says so.
 */
export function useGroup(channelUrl: Id | undefined, leave: () => void, goneText?: string) {
  const { userId: memberId } = useMember();
  const { fetchAppointments, refreshConnections } = useStore();
  const { busyWith, run } = useTask();

  const tell = (failure: Failure) => {
    if (!isGone(failure)) {
      // The page itself tells that there is no group; a refusal has a reason too.
      if (!group && failure.kind === 'refused' && failure.errorCode) AlertUtil.showErrorMessage(failure.message);
      return;
    }
    AlertUtil.showErrorMessage(goneText ?? failure.message);
    refreshConnections({ isQuiet: true });
    leave();
  };
  const {
    data: group,
    status,
    loadAgain,
  } = useScreenData<GroupDetails | null>(
    async () => (channelUrl === undefined ? null : ask(() => ProfileService.getGroupDetails(channelUrl), tell)),
    channelUrl,
  );

  const change = (how: (url: Id) => Promise<Reply<unknown>>, doneText: string, name?: string) =>
    run(async () => {
      if (!channelUrl) return;
      const look = () => hasChanged(channelUrl, group);
      if (!(await askAndLook(() => how(channelUrl), look))) return;
      AlertUtil.showSuccessMessage(doneText, { name });
      refreshConnections({ isQuiet: true });
      fetchAppointments();
      leave();
    });
  return {
    memberId,
    group,
    status: channelUrl === undefined ? undefined : status,
    loadAgain,
    isBusy: !!busyWith,
    joinGroup: () => change(ProfileService.joinPublicGroup, 'Group Joined Successfully'),
    leaveGroup: () =>
      change(
        (url) => ProfileService.removeMember(url, memberId),
        `You are no longer participant of ${group?.name} group`,
        group?.name,
      ),
    deleteGroup: () => change(ProfileService.deleteGroup, 'Group deleted successfully.'),
    shareGroup: () => share(shareLinks.shareGroupLink('facebook', channelUrl ?? '')),
  };
}

const isGone = (failure: Failure) => failure.kind === 'refused' && failure.errorCode === 'NOT_FOUND';

/** Whether the member has joined or left since. A group that is gone has been left. */
async function hasChanged(channelUrl: Id, before: GroupDetails | null | undefined) {
  let hasEnded = false;
  const now = await ask(
    () => ProfileService.getGroupDetails(channelUrl),
    (failure) => {
      hasEnded = isGone(failure);
    },
  );
  return now ? now.joinedGroup !== before?.joinedGroup : hasEnded && !!before?.joinedGroup;
}
