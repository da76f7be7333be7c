/*
 * Ties each screen name to the parameters it takes and to a function that loads its component on
 * demand. The interface and the table share their keys through RouteTable, so navigation and
 * loading are described side by side. The parameter types are type-only imports and vanish when
 * compiled, so reading this table loads no screen.
 */
import type { RouteTable } from '../../services/routing';
import type { ActivityParams } from './checkin/params';
import type { RewardParams } from './onboarding/KelvoRewardPointScreen';
import type { PlanDetailsParams } from './plan/PlanHomeDetailsScreen';
import type { PartParams, QuestionsParams } from './questions/useCourse';
import type { WeeklyQuestionParams } from './sunday/KelvoSundayCheckInQuestionsScreen';

/**
 * undefined marks a screen that is opened without parameters. A change to a parameter type reaches
 * the callers through this interface.
 */
export interface KelvoScreens {
  SERVICE_LIST_SCREEN: undefined;
  KELVO_ON_BOARDING_PROGRESS_SCREEN: undefined;
  KELVO_TYPE_HOME_SCREEN: PartParams;
  KELVO_QUESTIONS_SCREEN: QuestionsParams;
  KELVO_REWARD_POINT_SCREEN: RewardParams;
  KELVO_PLAN_ONBOARDING: PartParams;
  /**
   * Both ways are allowed: opened plainly, or with details such as the seeFullPlan that the plan
   * drawer passes.
   */
  PLAN_HOME_DETAILS_SCREEN: PlanDetailsParams | undefined;
  ADD_YOUR_PRIORITIES_SCREEN: undefined;
  KELVO_TOKEN_SPINNER_SCREEN: undefined;
  KELVO_ALL_ACTIVITIES_SCREEN: undefined;
  KELVO_ADD_ACTIVITIES_SCREEN: undefined;
  KELVO_SCHEDULE_ACTIVITY: ActivityParams;
  KELVO_CHECK_IN_ACTIVITY: ActivityParams;
  SUNDAY_CHECK_IN_HOME_SCREEN: undefined;
  KELVO_SUNDAY_CHECK_IN_QUESTIONS_SCREEN: WeeklyQuestionParams;
  KELVO_PLAN_SUNDAY_CHECKIN_SCREEN: undefined;
  KELVO_PROGRESS_REPORT_SCREEN: undefined;
}

/**
 * Apart from the service list, the entries import the same './screens' module. The first of them
 * to be opened loads it, and later imports get the module that is already there.
 */
export const kelvoRoutes: RouteTable<KelvoScreens> = {
  SERVICE_LIST_SCREEN: { load: async () => (await import('./home/ServiceListScreen')).ServiceListScreen },
  KELVO_ON_BOARDING_PROGRESS_SCREEN: {
    load: async () => (await import('./screens')).KelvoOnBoardingProgressScreen,
    // The id is the same whatever the parameters, so repeated requests for this screen name one
    // and the same entry.
    getId: () => 'the only one',
  },
  KELVO_TYPE_HOME_SCREEN: {
    load: async () => (await import('./screens')).KelvoTypeHomeScreen,
  },
  KELVO_QUESTIONS_SCREEN: {
    // locked is set here and on the reward, plan onboarding and token spinner routes; the other
    // entries leave it out.
    load: async () => (await import('./screens')).KelvoQuestionsScreen,
    locked: true,
  },
  KELVO_REWARD_POINT_SCREEN: {
    load: async () => (await import('./screens')).KelvoRewardPointScreen,
    locked: true,
  },
  KELVO_PLAN_ONBOARDING: {
    load: async () => (await import('./screens')).KelvoPlanOnboardingScreen,
    locked: true,
  },
  PLAN_HOME_DETAILS_SCREEN: {
    load: async () => (await import('./screens')).PlanHomeDetailsScreen,
  },
  ADD_YOUR_PRIORITIES_SCREEN: {
    // The exported name differs from the route name here, so neither can be derived from the
    // other.
    load: async () => (await import('./screens')).AddToYourPrioritiesScreen,
  },
  KELVO_TOKEN_SPINNER_SCREEN: {
    load: async () => (await import('./screens')).KelvoTokenSpinnerScreen,
    locked: true,
  },
  KELVO_ALL_ACTIVITIES_SCREEN: {
    load: async () => (await import('./screens')).KelvoAllActivitiesScreen,
  },
  KELVO_ADD_ACTIVITIES_SCREEN: {
    load: async () => (await import('./screens')).KelvoAddActivitiesScreen,
  },
  KELVO_SCHEDULE_ACTIVITY: {
    load: async () => (await import('./screens')).KelvoScheduleActivityScreen,
  },
  KELVO_CHECK_IN_ACTIVITY: {
    load: async () => (await import('./screens')).KelvoCheckInActivityScreen,
  },
  SUNDAY_CHECK_IN_HOME_SCREEN: {
    load: async () => (await import('./screens')).SundayCheckInHomeScreen,
    // A constant id as for the onboarding progress; the remaining routes define none.
    getId: () => 'the only one',
  },
  KELVO_SUNDAY_CHECK_IN_QUESTIONS_SCREEN: {
    load: async () => (await import('./screens')).KelvoSundayCheckInQuestionsScreen,
  },
  KELVO_PLAN_SUNDAY_CHECKIN_SCREEN: {
    load: async () => (await import('./screens')).KelvoPlanSundayCheckInScreen,
  },
  KELVO_PROGRESS_REPORT_SCREEN: {
    load: async () => (await import('./screens')).KelvoProgressReportScreen,
  },
};
