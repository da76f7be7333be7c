import type { RouteTable } from '../../services/routing';

export type GroupsScreens = object;

export const groupsRoutes: RouteTable<GroupsScreens> = {};
