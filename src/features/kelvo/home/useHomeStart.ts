import { useEffect, useEffectEvent, useRef } from 'react';
import { connectConnections } from '../../../store/connections/connector';

const useHome = connectConnections(({ appointments, auth, connections, kelvo }) => ({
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
  const { isOnline, hasFailed, ...store } = useHome();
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

  const start = useEffectEvent(() => {
    hasStarted.current = true;
    load();
  });
  useEffect(() => start(), []);
}
