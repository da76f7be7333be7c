import type { RouteTable } from '../../services/routing';

export interface IntroScreens {
  ON_BOARDING_SCREEN: undefined;
}

export const introRoutes: RouteTable<IntroScreens> = {
  ON_BOARDING_SCREEN: { load: async () => (await import('./OnBoardingScreen')).OnBoardingScreen, in: ['Auth'] },
};
