/*
 * Describes the people, groups and chatbots a member is connected with, and the providers to
 * choose from. Connection is the common entry of the full lists and of the paged reply, while
 * pending ones have a smaller shape. Providers come in several shapes that differ in field names
 * and in how they hold the same facts, so code written for one does not fit another.
 */
import type { Day, Id, Iso, Key, Ms } from './common.ts';

/**
 * Chat users' metadata uses this union too, so a value added here also reaches the chat records.
 */
export type ConnectionType =
  | 'PATIENT'
  | 'PRACTITIONER'
  | 'MATCH_MAKER'
  | 'CHAT_BOT'
  | 'CHAT_GROUP'
  | 'CARE_TEAM'
  | 'CARE_NAVIGATOR'
  | 'ADMIN'
  | 'BILLING_SUPPORT';
export interface Connection {
  /** The other side's user id; group: its channelUrl; chatbot: its organizationId; care team: the member's own id. */
  connectionId: Id;
  /** Without one the app drops the entry. */
  name: string;
  firstName?: string | null;
  lastName?: string | null;
  type: ConnectionType;
  designation?: string | null;
  profilePicture: Key | null;
  channelUrl?: string | null;
  joinedDate: Iso;
  /** "connected since". */
  lastModified?: Iso | null;
  lastMessage: string | null;
  /**
   * Milliseconds, whereas joinedDate is text: 1741359600000 is the same instant as
   * "2025-03-07T15:00:00.000Z". Convert one before comparing or sorting them together.
   */
  lastMessageTimestamp?: Ms | null;
  /** Wins over the other. */
  lastMessageTimestampUnix?: Ms | null;
  archived: boolean;
  /** CHAT_BOT: always; the chats tab hides a chatbot without it. */
  progress?: { percentage: number; completed: boolean } | null;
  /** Groups only. */
  groupCallActive?: boolean | null;
  // The last four: chatbots only.
  tags?: string[] | null;
  description?: string | null;
  whoCanBenefit?: string[] | null;
  chatbotToken?: string | null;
}
/**
 * Has no lastMessage or archived, which Connection requires, so it cannot stand in for one.
 */
export interface PendingConnection {
  connectionId: Id;
  joinedDate: Iso;
  name: string;
  profilePicture: Key | null;
  type: ConnectionType;
}

export interface ProviderSummary {
  userId: Id;
  fullName: string;
  designation?: string | null;
  profileImage?: Key | null;
  /** "a,b,c". */
  speciality: string | null;
  type: 'PRACTITIONER' | 'MATCH_MAKER';
}
export interface ProviderProfile {
  providerId: Id;
  fullName: string;
  name?: string | null;
  designation: string;
  /**
   * A list here, but one comma-separated string in ProviderSummary, where "a,b,c" has to be split
   * to give the same three entries. Both can be null.
   */
  speciality: string[] | null;
  approach: string;
  bio: string;
  profileImage: Key | null;
  colorCode?: string | null;
  matchmaker: boolean;
  providerProfile: null | {
    credentials?: string[] | null;
    certifications?: string[] | null;
    backstory?: string | null;
    training?: string | null;
    philosophy?: string | null;
    /** Addresses; one that contains "mp4" is a video. */
    providerImages?: string[] | null;
    /**
     * Names and places are lists, but the image and the dates below are single values, so they
     * cannot be paired with each entry. Education follows the same pattern.
     */
    employmentName?: string[] | null;
    employmentPlace?: string[] | null;
    employmentImage?: Key | null;
    employmentStartDate?: Day | null;
    employmentEndDate?: Day | null;
    educationName?: string[] | null;
    educationPlace?: string[] | null;
    educationImage?: Key | null;
    educationStartDate?: Day | null;
    educationEndDate?: Day | null;
    educationDescription?: string | null;
    affiliationName?: string[] | null;
    affiliationPlace?: string[] | null;
    affiliationImage?: Key | null;
  };
}
export interface EligibleProvider {
  userId: Id;
  connectionId?: Id | null;
  name: string;
  designation: string;
  specialities?: string[] | null;
  approach?: string | null;
  profilePicture: Key | null;
  type: 'PRACTITIONER' | 'MATCH_MAKER';
  operatingStates: string[] | null;
  stateLimited: boolean;
  /** 0–5. */
  combinedRating?: number | null;
  totalReviews?: number | null;
  matchmaker: boolean;
  fixedProvider?: boolean | null;
}
export interface DirectoryProvider {
  providerId: Id;
  name: string;
  designation: string;
  profilePicture: Key | null;
  /**
   * The schedule itself is required, but its slots may be null or empty; check both before reading
   * a first start.
   */
  schedule: { slots: { start: Iso }[] | null };
  providerProfile?: { rating?: number | null } | null;
}
export interface ProviderReview {
  rating: number;
  createdAt: Iso;
  publicComment: string;
}
/**
 * Carries two ids of the same string type, so the compiler does not catch one used for the other.
 */
export interface PersonSummary {
  userAccountId: Id;
  id: Id;
  name?: string | null;
  userNickName: string;
  designation?: string | null;
  type: ConnectionType;
  profilePicture?: Key | null;
}
/** Of all contacts at once. */
export interface ConnectionLists {
  activeConnections: Connection[];
  pastConnections: Connection[];
  requestedConnections?: Connection[] | null;
}
export interface ConnectionPage {
  results: Connection[];
  total: number;
}
export interface FeedbackSummary {
  totalReviews: number;
  combinedRating: number;
  recentReviews: ProviderReview[];
}
export interface UsersSummary {
  adminDetailsList: PersonSummary[];
  memberDetailList: PersonSummary[];
  providerDetailList: PersonSummary[];
}
