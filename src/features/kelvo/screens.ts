// One file for the browser to fetch: these screens lead to each other, and share most of what they draw.

export { KelvoAddActivitiesScreen } from './activities/KelvoAddActivitiesScreen';
export { KelvoAllActivitiesScreen } from './activities/KelvoAllActivitiesScreen';
export { KelvoCheckInActivityScreen } from './checkin/KelvoCheckInActivityScreen';
export { KelvoScheduleActivityScreen } from './checkin/KelvoScheduleActivityScreen';
export { KelvoOnBoardingProgressScreen } from './onboarding/KelvoOnBoardingProgressScreen';
export { KelvoPlanOnboardingScreen } from './onboarding/KelvoPlanOnboardingScreen';
export { KelvoRewardPointScreen } from './onboarding/KelvoRewardPointScreen';
export { KelvoTypeHomeScreen } from './onboarding/KelvoTypeHomeScreen';
export { AddToYourPrioritiesScreen } from './plan/AddToYourPrioritiesScreen';
export { PlanHomeDetailsScreen } from './plan/PlanHomeDetailsScreen';
export { KelvoTokenSpinnerScreen } from './prize/KelvoTokenSpinnerScreen';
export { KelvoQuestionsScreen } from './questions/KelvoQuestionsScreen';
export { KelvoProgressReportScreen } from './report/KelvoProgressReportScreen';
export { KelvoPlanSundayCheckInScreen } from './sunday/KelvoPlanSundayCheckInScreen';
export { KelvoSundayCheckInQuestionsScreen } from './sunday/KelvoSundayCheckInQuestionsScreen';
export { SundayCheckInHomeScreen } from './sunday/SundayCheckInHomeScreen';
