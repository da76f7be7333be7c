import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import type { connectConnections } from '../../store/connections/connector';

type Connected = ReturnType<ReturnType<typeof connectConnections>>;
type Creators = Pick<
  Connected,
  | 'fetchAppointments'
  | 'fetchConnections'
  | 'refreshConnections'
  | 'fetchProfile'
  | 'fetchWallet'
  | 'fetchContentAssignedToMe'
  | 'fetchEducationMarkers'
  | 'registerTokenRefreshTask'
  | 'fetchAllGroups'
>;

let isDue = false;

/** A session has begun: the tab view has to load what all tabs need. */
export const memberSignedIn = () => {
  isDue = true;
};

/** Does so once for each session, however often the tab view comes and goes, and `again` where some of it has failed. */
export function startMember(store: Creators, hasConnections: boolean, again: boolean) {
  if (!isDue && !again) return;
  isDue = false;
  void PushNotificationHandler.subscribeToOneSignal();
  store.fetchAppointments();
  if (hasConnections) store.refreshConnections();
  else store.fetchConnections();
  store.fetchProfile();
  store.fetchWallet();
  store.fetchContentAssignedToMe();
  store.fetchEducationMarkers();
  store.registerTokenRefreshTask();
  store.fetchAllGroups();
}
