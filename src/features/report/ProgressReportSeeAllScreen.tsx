import { ProgressReportSeeAllComponent } from 'ov-mobile-shared/src/components/report/ProgressReportSeeAllComponent';
import { useEffect } from 'react';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { usePages } from '../../services/usePages';
import { useMember } from '../../store/auth/connector';
import { type AttemptsOf, loadSection, type ProgressReportSection } from './sections';

export type ProgressReportSeeAllParams =
  { section?: ProgressReportSection; title?: string; data?: AttemptsOf | [] } | undefined;

const KEY = 'ProgressReportSeeAllComponent';

export function ProgressReportSeeAllScreen({ route, navigation }: ScreenProps<ProgressReportSeeAllParams>) {
  const { section, title = '', data } = route.params ?? {};
  const { userId } = useMember();
  const about = data && 'dctId' in data ? data : undefined;
  const list = usePages((page) => loadSection(section, page, userId, about ?? {}), `${section} ${about?.dctId}`);

  const { onRefresh } = list;
  useEffect(() => {
    if (section === 'ASSIGNED_CONTENT')
      PushNotificationHandler.addNotificationCallback('CONTENT_ASSIGNED', KEY, onRefresh);
    return () => PushNotificationHandler.removeNotificationCallback('CONTENT_ASSIGNED', KEY);
  }, [section, onRefresh]);

  return (
    <ProgressReportSeeAllComponent
      {...list}
      title={title}
      section={section}
      backClicked={() => navigation.goBack()}
      dctClicked={(dctId, scorable) => navigation.push(Screens.DCT_REPORT_VIEW_SCREEN, { dctId, scorable })}
      dctAttemptClicked={({ refId, dctCompletionDate, ...attempt }) =>
        navigation.push(Screens.OUTCOME_DETAIL_SCREEN, {
          ...attempt,
          dctId: about?.dctId,
          contextId: refId,
          completionDate: dctCompletionDate,
        })
      }
    />
  );
}
