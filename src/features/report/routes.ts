import type { RouteTable } from '../../services/routing';
import type { Connection } from '../../store/connections/types';
import type { DctReportParams } from './DCTReportViewScreen';
import type { OutcomeDetailParams } from './OutcomeDetailScreen';
import type { ProgressReportSeeAllParams } from './ProgressReportSeeAllScreen';

export interface ReportScreens {
  PROGRESS_REPORT_SCREEN: undefined;
  PROGRESS_REPORT_SEE_ALL_SCREEN: ProgressReportSeeAllParams;
  PROGRESS_REPORT_SEE_ALL_SCREEN_DCT: ProgressReportSeeAllParams;
  DCT_REPORT_VIEW_SCREEN: DctReportParams;
  OUTCOME_DETAIL_SCREEN: OutcomeDetailParams;
  TAKE_ASSESSMENT_SCREEN: { contact?: Connection } | undefined;
}

const seeAll = { load: async () => (await import('./ProgressReportSeeAllScreen')).ProgressReportSeeAllScreen };

export const reportRoutes: RouteTable<ReportScreens> = {
  PROGRESS_REPORT_SCREEN: { load: async () => (await import('./ProgressReportScreen')).ProgressReportScreen },
  PROGRESS_REPORT_SEE_ALL_SCREEN: seeAll,
  PROGRESS_REPORT_SEE_ALL_SCREEN_DCT: seeAll,
  DCT_REPORT_VIEW_SCREEN: { load: async () => (await import('./DCTReportViewScreen')).DCTReportViewScreen },
  TAKE_ASSESSMENT_SCREEN: { load: async () => (await import('./TakeAssessmentScreen')).TakeAssessmentScreen },
  OUTCOME_DETAIL_SCREEN: { load: async () => (await import('./OutcomeDetailScreen')).OutcomeDetailScreen },
};
