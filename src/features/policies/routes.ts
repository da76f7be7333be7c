import type { RouteTable } from '../../services/routing';

export interface PolicyScreens {
  SUPPORT_SCREEN: undefined;
  ABOUT_SCREEN: undefined;
  PRIVACY_POLICY_SCREEN: undefined;
  TERMS_OF_SERVICE_SCREEN: undefined;
}

export const policyRoutes: RouteTable<PolicyScreens> = {
  SUPPORT_SCREEN: { load: async () => (await import('./Support')).Support },
  ABOUT_SCREEN: { load: async () => (await import('./AboutScreen')).AboutScreen },
  PRIVACY_POLICY_SCREEN: { load: async () => (await import('./PrivacyPolicy')).PrivacyPolicy, in: ['App', 'Auth'] },
  TERMS_OF_SERVICE_SCREEN: { load: async () => (await import('./TermsOfService')).TermsOfService, in: ['App', 'Auth'] },
};
