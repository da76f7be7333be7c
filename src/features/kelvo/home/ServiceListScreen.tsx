import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { connectConnections } from '../../../store/connections/connector';
import { PlanHomeComponent } from '../plan/PlanHomeComponent';
import { KelvoIntroduction } from './KelvoIntroduction';
import { useHomeStart } from './useHomeStart';

const useHome = connectConnections(({ appointments, connections, kelvo }) => ({
  // What was there before a restart counts: later loads run behind the page.
  isKnown:
    connections.failed.activeConnections !== undefined &&
    appointments.failed.currentAppointments !== undefined &&
    kelvo.failed.kelvoOnBoardingContext !== undefined,
  hasPlan: kelvo.kelvoOnBoardingContext?.onBoardingStatus === 'COMPLETED',
}));

/** The home tab: the member's plan, or the way to one. */
export function ServiceListScreen() {
  useHomeStart();
  const { isKnown, hasPlan } = useHome();
  if (!isKnown) return <Page isLoading />;
  return hasPlan ? <PlanHomeComponent /> : <KelvoIntroduction />;
}
