import { hasNotificationPermissions, requestNotificationPermissions } from 'ov-mobile-shared/src/platform/permissions';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AuthStore } from '../../../services/AuthStore';
import { NavigationService } from '../../../services/NavigationService';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';

const useHome = connectConnections(({ appointments, auth, connections, kelvo }) => ({
  memberId: auth.meta?.userId,
  isOnline: auth.networkConnected,
  hasFailed: !!(
    kelvo.error ||
    connections.failed.eligibleProviders ||
    connections.failed.chatbotList ||
    appointments.failed.allServices
  ),
}));

/** Loads what the home shows beside what all tabs need, and again once the network is back and some of it is missing. */
export function useHomeStart() {
  const { memberId, isOnline, hasFailed, ...store } = useHome();
  const load = () => {
    store.fetchKelvoContext();
    store.fetchKelvoOnBoardingContext();
    store.fetchKelvoSundayCheckin();
    store.fetchKelvoSundayCheckinsList();
    store.fetchEligibleProviders();
    store.fetchAllServices();
    store.fetchChatbots();
  };

  const hasStarted = useRef(false);
  const catchUp = useEffectEvent(() => {
    if (hasStarted.current && hasFailed) load();
  });
  useEffect(() => {
    if (isOnline) catchUp();
  }, [isOnline]);

  const start = useEffectEvent(async () => {
    hasStarted.current = true;
    load();
    if (memberId) await resumeSession(memberId);
    if ((await hasNotificationPermissions()).status === 'denied') await requestNotificationPermissions();
  });
  useEffect(() => void start(), []);
}

/** The member had left a video session to allow camera and microphone in the settings. */
async function resumeSession(memberId: string) {
  const session = await AuthStore.hasActiveTelesession(memberId);
  if (session) NavigationService.openOnTop(Screens.TELEHEALTH_WELCOME, JSON.parse(session));
}
