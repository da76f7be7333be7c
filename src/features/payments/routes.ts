import type { RouteTable } from '../../services/routing';

export type PaymentsScreens = object;

export const paymentsRoutes: RouteTable<PaymentsScreens> = {};
