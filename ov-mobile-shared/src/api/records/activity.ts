import type { Id, Iso, Key, Money } from './common.ts';

export interface UserActivity {
  recentActivities: RecentActivity[] /* always present */;
  totalRecentActivities: number;
  outcomeCompleted: {
    outcomeCompletedList: {
      refId: Id;
      title: string;
      scorable: boolean;
      colorCode: string;
      latestDCTScore: number;
      differenceDCTScore: number;
    }[];
  };
  riskTags: { riskTagList: { title: string }[] };
  totalEducationRead: number;
  totalCompletedAppointments: number;
  totalCompletedConversations: number;
  walletBalance: Money;
}
export interface RecentActivity {
  activityType: 'LOGIN' | 'CONTENT' | 'CONVERSATION' | 'DCT' | string;
  activityActionType: ActivityAction;
  activityDescription: string /* first "%s" = referenceText */;
  referenceText?: string /* CONTENT: an article's entry id; may be an Iso */;
  reference: Id | null /* null: no details */;
  activityTime: Iso;
  activityTimeDifference: string /* "2 hours ago" */;
  activityDetail?: {
    name?: string;
    designation?: string;
    profilePicture?: Key;
    serviceName?: string;
    serviceDuration?: number;
    startText?: Iso;
    endText?: Iso;
  };
}
export type ActivityAction =
  | 'LOGIN'
  | 'CONTENT_BOOKMARKED'
  | 'CONTENT_REMOVED_BOOKMARKED'
  | 'CONTENT_MARKED_AS_COMPLETE'
  | 'CONVERSATION_ASSIGNED'
  | 'CONVERSATION_COMPLETED'
  | 'DCT_STARTED'
  | 'DCT_COMPLETED'
  | 'APPOINTMENT_SCHEDULED'
  | 'APPOINTMENT_COMPLETED'
  | 'CONNECTED'
  | 'DISCONNECTED'
  | 'JOINED_GROUP'
  | 'LEFT_GROUP'
  | 'JOINED_GROUP_SESSION';
export interface DctDetails {
  dctTitle: string;
  scorable: boolean;
  initialScore: number;
  currentScore: number;
  totalAttempt: number;
  DCTCompletionsList: {
    refId: Id /* = contextId */;
    score: number;
    dctCompletionDate: Iso;
    colorCode: '#77c70b' | '#e03c3c' | '#0092f1' | '#f18f14';
  }[];
}
