import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Outcome } from '../../../services/outcome';
import { connectConnections } from '../../../store/connections/connector';

const useHome = connectConnections(({ auth, kelvo }) => ({
  isOnline: auth.networkConnected,
  isPlanLost: !!kelvo.lost.kelvoContext,
  isProgressLost: !!kelvo.lost.kelvoOnBoardingContext,
  hasFailed: !!(kelvo.error || kelvo.unsentElements.length),
}));

/**
 * Loads what the home shows beside what all tabs need. While some of the programme is missing or not saved, it is asked
 * for again when the network is back, or the member is. Gives what loads it anew.
 */
export function useHomeStart() {
  const isFocused = useIsFocused();
  const { isOnline, isPlanLost, isProgressLost, hasFailed, ...store } = useHome();
  const loadProgramme = () => {
    // What the member changed without a network is saved now; the fresh documents follow.
    if (isPlanLost) store.updateKelvoContext(() => {}, orElse(store.fetchKelvoContext));
    else store.fetchKelvoContext();
    store.fetchKelvoOnBoardingContext();
    store.saveProfileElements([]);
    store.fetchKelvoSundayCheckin();
    store.fetchKelvoSundayCheckinsList();
  };
  const load = () => {
    loadProgramme();
    store.fetchEligibleProviders();
    store.fetchAllServices();
    store.fetchChatbots();
  };

  const hasStarted = useRef(false);
  const catchUp = useEffectEvent(() => {
    if (hasStarted.current && (hasFailed || isPlanLost || isProgressLost)) loadProgramme();
  });
  useEffect(() => {
    if (isOnline && isFocused) catchUp();
  }, [isOnline, isFocused]);

  const start = useEffectEvent(() => {
    hasStarted.current = true;
    load();
  });
  useEffect(() => start(), []);
  return load;
}

/** What is refused even then is taken back; after a fault it waits for the next time. */
const orElse = (fetch: () => void) => (outcome: Outcome) => {
  if (outcome.kind === 'refused' && outcome.errorCode) fetch();
};
