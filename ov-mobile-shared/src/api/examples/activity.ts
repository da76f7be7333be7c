import type { RecentActivity } from '../records.ts';
import { fromNow, HOUR } from './time.ts';

export const makeRecentActivity = (fields: Partial<RecentActivity> = {}): RecentActivity => ({
  activityType: 'LOGIN',
  activityActionType: 'LOGIN',
  activityDescription: 'You signed in',
  reference: null,
  activityTime: fromNow(-2 * HOUR),
  activityTimeDifference: '2 hours ago',
  ...fields,
});
