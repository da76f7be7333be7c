import { connectConnections } from '../store/connections/connector';

const useStore = connectConnections(() => ({}));

/** Gives a function to call after the member has joined, left, made or deleted a group: every list then knows of it. */
export function useReloadGroups() {
  const { fetchAllGroups, refreshConnections } = useStore();
  return () => {
    fetchAllGroups();
    refreshConnections();
  };
}
