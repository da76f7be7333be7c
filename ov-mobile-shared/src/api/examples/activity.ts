import type { DctDetails, RecentActivity, UserActivity } from '../records.ts';
import { DAY, fromNow, HOUR } from './time.ts';

export const makeRecentActivity = (fields: Partial<RecentActivity> = {}): RecentActivity => ({
  activityType: 'LOGIN',
  activityActionType: 'LOGIN',
  activityDescription: 'You signed in',
  reference: null,
  activityTime: fromNow(-2 * HOUR),
  activityTimeDifference: '2 hours ago',
  ...fields,
});

export const makeUserActivity = (fields: Partial<UserActivity> = {}): UserActivity => ({
  recentActivities: [makeRecentActivity()],
  totalRecentActivities: fields.recentActivities?.length ?? 1,
  outcomeCompleted: { outcomeCompletedList: [] },
  riskTags: { riskTagList: [] },
  totalEducationRead: 0,
  totalCompletedAppointments: 0,
  totalCompletedConversations: 0,
  walletBalance: 0,
  ...fields,
});

export const makeDctDetails = (fields: Partial<DctDetails> = {}): DctDetails => ({
  dctTitle: 'How have you been?',
  scorable: true,
  initialScore: 14,
  currentScore: 9,
  totalAttempt: 1,
  DCTCompletionsList: [{ refId: 'context-1', score: 9, dctCompletionDate: fromNow(-7 * DAY), colorCode: '#0092f1' }],
  ...fields,
});
