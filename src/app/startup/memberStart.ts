import type { Id } from 'ov-mobile-shared/src/api/records';
import { hasNotificationPermissions, requestNotificationPermissions } from 'ov-mobile-shared/src/platform/permissions';
import { isMissed } from 'ov-mobile-shared/src/services/times';
import type { TelesessionDetails } from '../../flows/session';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { EXPIRE_TOKEN } from '../../services/constants/session';
import { NavigationService } from '../../services/NavigationService';
import { Screens } from '../../services/Screens';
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
>;

let isDue = false;

/** A session has begun: the tab view has to load what all tabs need. */
export const memberSignedIn = () => {
  isDue = true;
};

/** Does so once for each session, however often the tab view comes and goes. */
export function startMember(store: Creators, memberId: Id, hasConnections: boolean) {
  if (!isDue) return;
  isDue = false;
  if (EXPIRE_TOKEN)
    return void AuthService.logout().then(() => NavigationService.navigateTo(Screens.MAGIC_LINK_SCREEN));
  // Above the tab view, once it stands.
  setTimeout(() => void turnToMember(memberId).catch(console.warn).then(PushNotificationHandler.subscribeToOneSignal));
  store.fetchAppointments();
  if (hasConnections) store.refreshConnections();
  else store.fetchConnections();
  store.fetchProfile();
  store.fetchWallet();
  store.fetchContentAssignedToMe();
  store.fetchEducationMarkers();
  store.registerTokenRefreshTask();
}

function resume(session: Partial<TelesessionDetails>) {
  const { endTime } = session.appointment ?? {};
  if (endTime && isMissed({ endTime })) void AuthStore.deleteTempSession().catch(console.warn);
  else NavigationService.openOnTop(Screens.TELEHEALTH_WELCOME, session);
}

/** Leads back into a video session that was interrupted. Then comes the system's question about notifications. */
async function turnToMember(memberId: Id) {
  const session = await AuthStore.hasActiveTelesession(memberId);
  if (session) resume(JSON.parse(session));
  const { status } = await hasNotificationPermissions();
  if (status === 'denied') await requestNotificationPermissions();
}
