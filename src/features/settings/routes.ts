import type { RouteTable } from '../../services/routing';

export interface SettingsScreens {
  SETTINGS_SCREEN: undefined;
  UPDATE_PROFILE_SCREEN: undefined;
  NOTIFICATION_SCREEN: undefined;
  SESSION_ANALYSIS_SCREEN: undefined;
  DELETE_USER_ACCOUNT_SCREEN: undefined;
  ARE_YOU_SURE_TO_DELETE_USER_ACCOUNT: undefined;
}

export const settingsRoutes: RouteTable<SettingsScreens> = {
  SETTINGS_SCREEN: { load: async () => (await import('./SettingsScreen')).SettingsScreen },
  UPDATE_PROFILE_SCREEN: { load: async () => (await import('./UpdateProfileScreen')).UpdateProfileScreen },
  NOTIFICATION_SCREEN: { load: async () => (await import('./NotificationScreen')).NotificationScreen },
  SESSION_ANALYSIS_SCREEN: { load: async () => (await import('./SessionAnalysisScreen')).SessionAnalysisScreen },
  DELETE_USER_ACCOUNT_SCREEN: { load: async () => (await import('./DeleteUserAccountScreen')).DeleteUserAccountScreen },
  ARE_YOU_SURE_TO_DELETE_USER_ACCOUNT: { load: async () => (await import('./AreYouSureScreen')).AreYouSureScreen },
};
