import type { Id } from 'ov-mobile-shared/src/api/records';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { DCTReportViewComponent } from 'ov-mobile-shared/src/components/report/DCTReportViewComponent';
import { ask, quietly } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { useMember } from '../../store/auth/connector';

export type DctReportParams = { dctId?: Id; scorable?: boolean } | undefined;

export function DCTReportViewScreen({ route, navigation }: ScreenProps<DctReportParams>) {
  const { dctId = '' } = route.params ?? {};
  const { userId } = useMember();
  const { data, status, loadAgain } = useScreenData(
    () => ask(() => ProfileService.getDCTDetails(userId, dctId), quietly),
    dctId,
  );
  if (!data) return <Page onBack={() => navigation.goBack()} status={status} onRetry={loadAgain} />;
  const { dctTitle, scorable } = data;
  return (
    <DCTReportViewComponent
      {...data}
      dctId={dctId}
      userId={userId}
      backClicked={() => navigation.goBack()}
      dctClicked={({ refId, score, dctCompletionDate, colorCode }) =>
        navigation.push(Screens.OUTCOME_DETAIL_SCREEN, {
          contextId: refId,
          dctId,
          score,
          dctTitle,
          completionDate: dctCompletionDate,
          colorCode,
          scorable,
        })
      }
      dctSeeAll={(params) => navigation.push(Screens.PROGRESS_REPORT_SEE_ALL_SCREEN_DCT, params)}
    />
  );
}
