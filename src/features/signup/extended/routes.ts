/*
 * Declares which params each of these screens takes and how its component is loaded. The interface
 * types the table, and the table's loaders import a screen's module only when they are called, so
 * listing a screen here does not pull in its code. The flows are not closed: some screens lead on
 * to ones that are not listed here, such as the privacy disclosure after the goals.
 */
import type { RouteTable } from '../../../services/routing';
import type { SignupAnswers } from '../answers';
import type { IntakeParams } from '../useIntake';
import type { ConsentParams, OnboardingParams } from './params';

/** Further ways through sign-up, onboarding and the intake. Each begins at a screen that nothing in the app opens. */
export interface ExtendedSignupScreens {
  /**
   * Plain undefined means that the screen takes no params.
   */
  EMERGENCY_SERVICE_SCREEN: undefined;

  /**
   * The sign-up answers grow from screen to screen. Undefined is allowed because a screen can be
   * opened without any, so the screens have to read their params with that in mind.
   */
  PERSONALIZED_WELCOME_SCREEN: SignupAnswers | undefined;
  SELECT_GOALS_SCREEN: SignupAnswers | undefined;
  LIFE_EVENTS_SCREEN: SignupAnswers | undefined;
  REAL_PERSON_SCREEN: SignupAnswers | undefined;
  TIME_OF_DAY_SCREEN: SignupAnswers | undefined;
  ENTER_DATE_OF_BIRTH: SignupAnswers | undefined;
  ENTER_ZIP_CODE_SCREEN: SignupAnswers | undefined;
  ENTER_EMAIL_SCREEN: undefined;

  APPT_PATIENT_INFORMATION_SCREEN: IntakeParams | undefined;
  /**
   * Wider than the params of the patient form before it, which adds its answers as profileRequest.
   */
  CONSENT_SCREEN: ConsentParams | undefined;

  /**
   * These hand the same params along, with the picture and the suggestions added on the way.
   */
  ACCESS_AND_QUALITY_SCREEN: OnboardingParams | undefined;
  PROFILE_IMAGE_SCREEN: OnboardingParams | undefined;
  DIFFICULTIES_SCREEN: OnboardingParams | undefined;
  PROVIDER_INTEREST_SCREEN: OnboardingParams | undefined;
  CONTRIBUTION_GATE_SCREEN: OnboardingParams | undefined;

  ENTER_PROVIDER_CODE_SCREEN: OnboardingParams | undefined;
  MATCH_MAKER_SCREEN: undefined;
}

/**
 * The keys have to match the interface above, so a new screen is entered in both.
 */
export const extendedSignupRoutes: RouteTable<ExtendedSignupScreens> = {
  EMERGENCY_SERVICE_SCREEN: {
    // The screens are named exports, so each loader waits for the module and then picks the
    // component out of it. Renaming a component means changing its loader too.
    load: async () => (await import('./EmergencyServiceScreen')).EmergencyServiceScreen,
    in: ['Auth'],
    locked: true,
  },

  PERSONALIZED_WELCOME_SCREEN: {
    load: async () => (await import('./PersonalizedWelcomeScreen')).PersonalizedWelcomeScreen,
    in: ['Auth'],
  },
  SELECT_GOALS_SCREEN: { load: async () => (await import('./SelectGoalsScreen')).SelectGoalsScreen, in: ['Auth'] },
  LIFE_EVENTS_SCREEN: { load: async () => (await import('./LifeEventsScreen')).LifeEventsScreen, in: ['Auth'] },
  REAL_PERSON_SCREEN: { load: async () => (await import('./RealPersonScreen')).RealPersonScreen, in: ['Auth'] },
  TIME_OF_DAY_SCREEN: { load: async () => (await import('./TimeOfDayScreen')).TimeOfDayScreen, in: ['Auth'] },
  ENTER_DATE_OF_BIRTH: {
    load: async () => (await import('./EnterDateOfBirthScreen')).EnterDateOfBirthScreen,
    in: ['Auth'],
  },
  ENTER_ZIP_CODE_SCREEN: { load: async () => (await import('./EnterZipCodeScreen')).EnterZipCodeScreen, in: ['Auth'] },
  ENTER_EMAIL_SCREEN: { load: async () => (await import('./EnterEmailScreen')).EnterEmailScreen },

  APPT_PATIENT_INFORMATION_SCREEN: {
    load: async () => (await import('./PatientInformationScreen')).PatientInformationScreen,
  },
  CONSENT_SCREEN: { load: async () => (await import('./ConsentScreen')).ConsentScreen },

  ACCESS_AND_QUALITY_SCREEN: { load: async () => (await import('./AccessAndQualityScreen')).AccessAndQualityScreen },
  PROFILE_IMAGE_SCREEN: { load: async () => (await import('./ProfileImageScreen')).ProfileImageScreen },
  DIFFICULTIES_SCREEN: { load: async () => (await import('./DifficultiesScreen')).DifficultiesScreen },
  PROVIDER_INTEREST_SCREEN: { load: async () => (await import('./ProviderInterestScreen')).ProviderInterestScreen },
  CONTRIBUTION_GATE_SCREEN: { load: async () => (await import('./ContributionGateScreen')).ContributionGateScreen },

  ENTER_PROVIDER_CODE_SCREEN: {
    load: async () => (await import('./EnterProviderCodeScreen')).EnterProviderCodeScreen,
  },
  MATCH_MAKER_SCREEN: { load: async () => (await import('./MatchMakerScreen')).MatchMakerScreen },
};
