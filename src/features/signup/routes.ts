import type { RouteTable } from '../../services/routing';
import type { SignupAnswers } from './answers';
import { EnterNameScreen } from './EnterNameScreen';
import type { IntakeParams } from './useIntake';
import { WelcomeScreen } from './WelcomeScreen';

export interface SignupScreens {
  WELCOME_SCREEN: undefined;
  PRIVACY_DISCLOSURE_SCREEN: SignupAnswers | undefined;
  CHOOSE_PATH_SCREEN: SignupAnswers | undefined;
  SCHEDULE_SCREEN: SignupAnswers;
  SELECT_STATE_SCREEN: SignupAnswers;
  EXCLUSION_CRITERIA_SCREEN: SignupAnswers & IntakeParams;
  ENTER_NAME_SCREEN: SignupAnswers | undefined;
  MAGIC_LINK_SCREEN: SignupAnswers | undefined;
  SENT_MAGIC_LINK_SCREEN: SignupAnswers;
  SIGNUP_NOTIFICATION_SCREEN: SignupAnswers | undefined;
  ENTER_PHONE_SCREEN: undefined;
}

// The first screens of a new member stand in the file that the browser starts with.
export const signupRoutes: RouteTable<SignupScreens> = {
  WELCOME_SCREEN: { load: async () => WelcomeScreen, in: ['Auth'] },
  PRIVACY_DISCLOSURE_SCREEN: {
    load: async () => (await import('./PrivacyDisclosureScreen')).PrivacyDisclosureScreen,
    in: ['Auth'],
  },
  CHOOSE_PATH_SCREEN: { load: async () => (await import('./ChoosePathScreen')).ChoosePathScreen, in: ['Auth'] },
  SCHEDULE_SCREEN: { load: async () => (await import('./ScheduleScreen')).ScheduleScreen, in: ['Auth'] },
  SELECT_STATE_SCREEN: { load: async () => (await import('./SelectStateScreen')).SelectStateScreen, in: ['Auth'] },
  EXCLUSION_CRITERIA_SCREEN: {
    load: async () => (await import('./ExclusionCriteriaScreen')).ExclusionCriteriaScreen,
    in: ['Auth', 'App'],
  },
  ENTER_NAME_SCREEN: { load: async () => EnterNameScreen, in: ['Auth', 'App'] },
  MAGIC_LINK_SCREEN: { load: async () => (await import('./MagicLinkScreen')).MagicLinkScreen, in: ['Auth'] },
  SENT_MAGIC_LINK_SCREEN: {
    load: async () => (await import('./SentMagicLinkScreen')).SentMagicLinkScreen,
    in: ['Auth'],
  },
  SIGNUP_NOTIFICATION_SCREEN: {
    load: async () => (await import('./SignupNotificationsScreen')).SignupNotificationsScreen,
    in: ['Auth', 'App'],
  },
  ENTER_PHONE_SCREEN: { load: async () => (await import('./EnterPhoneScreen')).EnterPhoneScreen },
};
