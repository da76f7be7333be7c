import type { RouteTable } from '../../services/routing';

export type KelvoScreens = object;

export const kelvoRoutes: RouteTable<KelvoScreens> = {};
