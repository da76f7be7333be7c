import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useState } from 'react';
import { connectConnections } from '../../../store/connections/connector';
import { PlanHomeComponent } from '../plan/PlanHomeComponent';
import { KelvoIntroduction } from './KelvoIntroduction';
import { useHomeStart } from './useHomeStart';

const useHome = connectConnections(({ appointments, connections, kelvo }) => ({
  // What was there before a restart counts: later loads run behind the page.
  hasLists: connections.failed.activeConnections !== undefined && appointments.failed.currentAppointments !== undefined,
  hasPlan: kelvo.kelvoOnBoardingContext?.onBoardingStatus === 'COMPLETED',
  isPlanKnown: !!kelvo.kelvoOnBoardingContext || kelvo.failed.kelvoOnBoardingContext === false,
  hasFailed: !!kelvo.failed.kelvoOnBoardingContext && !kelvo.isLoading,
}));

/** The home tab: the member's plan, or the way to one. */
export function ServiceListScreen() {
  const loadAgain = useHomeStart();
  const { hasLists, hasPlan, isPlanKnown, hasFailed } = useHome();
  // Who was found to have no plan keeps that home when a later load fails.
  const [wasKnown, setWasKnown] = useState(isPlanKnown);
  if (isPlanKnown && !wasKnown) setWasKnown(true);

  if (!wasKnown && hasFailed) return <Page status="failed" onRetry={loadAgain} />;
  if (!wasKnown || (hasPlan && !hasLists)) return <Page isLoading />;
  return hasPlan ? <PlanHomeComponent /> : <KelvoIntroduction />;
}
