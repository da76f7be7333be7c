import type { RouteTable } from '../../services/routing';

export type SessionScreens = object;

export const sessionRoutes: RouteTable<SessionScreens> = {};
