import type { Id, Iso } from 'ov-mobile-shared/src/api/records';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { OutcomeDetailComponent } from 'ov-mobile-shared/src/components/report/OutcomeDetailComponent';
import { ask, quietly } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { useScreenData } from '../../services/useScreenData';

export type OutcomeDetailParams =
  | {
      contextId?: Id;
      dctId?: Id;
      score?: number;
      dctTitle?: string;
      completionDate?: Iso;
      colorCode?: string;
      scorable?: boolean;
    }
  | undefined;

export function OutcomeDetailScreen({ route, navigation }: ScreenProps<OutcomeDetailParams>) {
  const { contextId = '', dctId = '', ...attempt } = route.params ?? {};
  const { data, status, loadAgain } = useScreenData(
    () => ask(() => ProfileService.getOutcomeDetail(contextId, dctId), quietly),
    contextId,
  );
  const backClicked = () => navigation.goBack();
  if (status === 'loading') return <Page onBack={backClicked} status={status} />;
  return (
    <OutcomeDetailComponent
      key={contextId}
      {...attempt}
      outcomeData={data}
      backClicked={backClicked}
      retry={loadAgain}
    />
  );
}
