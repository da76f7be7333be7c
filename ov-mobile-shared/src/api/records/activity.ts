/*
 * Describes what a member has done in the app: a summary with running totals and a list of recent
 * entries, and two detail shapes, one for a DCT's scores with its completions and one for the
 * questions and answers. These are types only, so no reply is checked against them at run time.
 */
import type { Id, Iso, Key, Money } from './common.ts';

export interface UserActivity {
  /** Always present. */
  recentActivities: RecentActivity[];
  totalRecentActivities: number;
  /**
   * The wrapper and its list are both required: with no outcomes the list is empty, not missing.
   */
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
  /**
   * A union with string widens to plain string, so the compiler accepts other values and cannot
   * tell whether a switch covers the four named ones.
   */
  activityType: 'LOGIN' | 'CONTENT' | 'CONVERSATION' | 'DCT' | string;
  activityActionType: ActivityAction;
  /** First "%s" = referenceText. */
  activityDescription: string;
  /** CONTENT: an article's entry id; may be an Iso. */
  referenceText?: string | null;
  /** Null: no details. */
  reference: Id | null;
  activityTime: Iso;
  /** "2 hours ago". */
  activityTimeDifference: string;
  /**
   * May be absent, null, or an object whose parts are all missing, so each part needs its own
   * fallback.
   */
  activityDetail?: {
    name?: string | null;
    designation?: string | null;
    profilePicture?: Key | null;
    serviceName?: string | null;
    serviceDuration?: number | null;
    startText?: Iso | null;
    endText?: Iso | null;
  } | null;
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
  DCTCompletionsList: DctCompletion[];
}
export interface DctCompletion {
  /** = contextId. */
  refId: Id;
  score: number;
  dctCompletionDate: Iso;
  colorCode: '#77c70b' | '#e03c3c' | '#0092f1' | '#f18f14';
}
export interface OutcomeDetail {
  outcomeDetailsList: { question: string; answer: string }[];
}
