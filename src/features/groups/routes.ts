import type { Id } from 'ov-mobile-shared/src/api/records';
import type { RouteTable } from '../../services/routing';
import type { AllGroupsParams } from './AllGroupsScreen';
import type { GroupDetailParams } from './GroupDetailScreen';

export interface GroupsScreens {
  ALL_GROUPS_SCREEN: AllGroupsParams;
  GROUP_DETAIL_SCREEN: GroupDetailParams;
  NEW_GROUP_DETAILS_SCREEN: { channelUrl: Id };
  GROUP_ACTIVITY_SCREEN: undefined;
}

export const groupsRoutes: RouteTable<GroupsScreens> = {
  ALL_GROUPS_SCREEN: { load: async () => (await import('./AllGroupsScreen')).AllGroupsScreen },
  GROUP_DETAIL_SCREEN: { load: async () => (await import('./GroupDetailScreen')).GroupDetailScreen },
  NEW_GROUP_DETAILS_SCREEN: { load: async () => (await import('./NewGroupDetailsScreen')).NewGroupDetailsScreen },
  GROUP_ACTIVITY_SCREEN: { load: async () => (await import('./GroupActivityScreen')).GroupActivityScreen },
};
