import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Band } from 'ov-mobile-shared/src/components/page/Band';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppointmentService } from '../../../services/AppointmentService';
import { ask } from '../../../services/ask';
import type { ScreenProps } from '../../../services/routing';
import { useScreenData } from '../../../services/useScreenData';
import { connectKelvo } from '../../../store/kelvo/connector';
import { Drawers } from './drawers/Drawers';
import { Earned } from './Earned';
import { type Drawer, Summaries } from './Summaries';
import { WeekSlider } from './WeekSlider';
import { WeekState } from './WeekState';

const useStore = connectKelvo(({ kelvo }) => ({
  weeks: kelvo.kelvoSundayCheckInsList,
  hasFailed: kelvo.failed.kelvoSundayCheckInsList,
  reward: kelvo.kelvoContext?.reward?.name,
}));

/** How the programme went, week by week. */
export function KelvoProgressReportScreen({ navigation }: ScreenProps) {
  const { weeks, hasFailed, reward, fetchKelvoSundayCheckinsList } = useStore();
  const [shown, setShown] = useState<WeekEntry['id']>();
  const load = useEffectEvent(() => void fetchKelvoSundayCheckinsList());
  useEffect(() => load(), []);
  // Without a choice, or when the chosen week is gone, it is the newest.
  const index = Math.max(
    0,
    weeks.findIndex(({ id }) => id === shown),
  );
  const week = weeks[index];
  return (
    <Page
      opening={
        <Band
          colors={['mainBlue', 'reportTo']}
          centred
          onBack={() => navigation.goBack()}
          above="Current Reward"
          heading={reward}
        />
      }
      status={week || hasFailed === false ? undefined : hasFailed ? 'failed' : 'loading'}
      onRetry={() => fetchKelvoSundayCheckinsList()}
    >
      {week ? (
        <>
          <WeekSlider weeks={weeks} index={index} onChange={setShown} />
          <Week week={week} />
        </>
      ) : (
        <Telling picture="no-reports" title="No sunday check-in yet" />
      )}
    </Page>
  );
}

function Week({ week }: { week: WeekEntry }) {
  const { startDateTime: startDate, endDateTime: endDate, userAccountId: patientId } = week;
  const appointments = useScreenData(
    () => ask(() => AppointmentService.getProgressReportAppointments({ startDate, endDate, patientId })),
    week.id,
  );
  const [drawer, setDrawer] = useState<Drawer>();
  return (
    <>
      <WeekState week={week} />
      <Earned week={week} />
      <Summaries week={week} onOpen={setDrawer} />
      <Drawers week={week} appointments={appointments} open={drawer} onClosed={() => setDrawer(undefined)} />
    </>
  );
}
