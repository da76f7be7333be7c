import type { RouteTable } from '../../services/routing';

export type ReportScreens = object;

export const reportRoutes: RouteTable<ReportScreens> = {};
