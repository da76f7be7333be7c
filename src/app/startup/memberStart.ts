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

/** Loads it once for each session, however often the tab view comes and goes. */
export function startMember(store: Creators, hasConnections: boolean) {
  if (!isDue) return;
  isDue = false;
  void PushNotificationHandler.subscribeToOneSignal();
  loadMember(store, hasConnections);
  store.registerTokenRefreshTask();
}

/** What all tabs need. */
export function loadMember(store: Creators, hasConnections: boolean) {
  store.fetchAppointments();
  if (hasConnections) store.refreshConnections();
  else store.fetchConnections();
  store.fetchProfile();
  store.fetchWallet();
  store.fetchContentAssignedToMe();
  store.fetchEducationMarkers();
  store.fetchAllGroups();
}
