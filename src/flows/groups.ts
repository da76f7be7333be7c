import type { Id } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { ask } from '../services/ask';
import { ProfileService } from '../services/ProfileService';
import { connectConnections } from '../store/connections/connector';

const useStore = connectConnections(({ auth }) => ({ memberId: auth.meta?.userId ?? '' }));

/** Gives a function to call after the member has joined, left, made or deleted a group: every list then knows of it. */
export function useReloadGroups() {
  const { fetchAllGroups, refreshConnections } = useStore();
  return () => {
    fetchAllGroups();
    refreshConnections();
  };
}

/** Gives a function that takes the member out of a group, and tells whether that worked. The member learns it too. */
export function useLeaveGroup() {
  const { memberId } = useStore();
  const reloadGroups = useReloadGroups();
  return async (channelUrl: Id, name: string | undefined) => {
    const reply = await ask(() => ProfileService.removeMember(channelUrl, memberId));
    if (!reply) return false;
    AlertUtil.showSuccessMessage(`You are no longer participant of ${name} group`);
    reloadGroups();
    return true;
  };
}
