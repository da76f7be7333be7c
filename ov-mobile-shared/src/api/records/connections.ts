import type { Day, Id, Iso, Key, Ms } from './common.ts';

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
  firstName?: string;
  lastName?: string;
  type: ConnectionType;
  designation?: string;
  profilePicture: Key | null;
  channelUrl?: string | null;
  joinedDate: Iso;
  /** "connected since". */
  lastModified?: Iso;
  lastMessage: string | null;
  lastMessageTimestamp?: Ms;
  /** Wins over the other. */
  lastMessageTimestampUnix?: Ms;
  archived: boolean;
  /** CHAT_BOT: always; the chats tab hides a chatbot without it. */
  progress?: { percentage: number; completed: boolean };
  /** Groups only. */
  groupCallActive?: boolean;
  // The last four: chatbots only.
  tags?: string[];
  description?: string;
  whoCanBenefit?: string[];
  chatbotToken?: string;
}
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
  designation?: string;
  profileImage?: Key;
  /** "a,b,c". */
  speciality: string;
  type: 'PRACTITIONER' | 'MATCH_MAKER';
}
export interface ProviderProfile {
  providerId: Id;
  fullName: string;
  name?: string;
  designation: string;
  speciality: string[];
  approach: string;
  bio: string;
  profileImage: Key | null;
  colorCode?: string;
  matchmaker: boolean;
  providerProfile: null | {
    credentials?: string[];
    certifications?: string[];
    backstory?: string;
    training?: string;
    philosophy?: string;
    /** Addresses; one that contains "mp4" is a video. */
    providerImages?: string[];
    employmentName?: string[];
    employmentPlace?: string[];
    employmentImage?: Key;
    employmentStartDate?: Day;
    employmentEndDate?: Day;
    educationName?: string[];
    educationPlace?: string[];
    educationImage?: Key;
    educationStartDate?: Day;
    educationEndDate?: Day;
    educationDescription?: string;
    affiliationName?: string[];
    affiliationPlace?: string[];
    affiliationImage?: Key;
  };
}
export interface EligibleProvider {
  userId: Id;
  connectionId?: Id;
  name: string;
  designation: string;
  specialities?: string[];
  approach?: string;
  profilePicture: Key | null;
  type: 'PRACTITIONER' | 'MATCH_MAKER';
  operatingStates: string[] | null;
  stateLimited: boolean;
  /** 0–5. */
  combinedRating?: number;
  totalReviews?: number;
  matchmaker: boolean;
  fixedProvider?: boolean;
}
export interface DirectoryProvider {
  providerId: Id;
  name: string;
  designation: string;
  profilePicture: Key | null;
  schedule: { slots: { start: Iso }[] };
  providerProfile?: { rating?: number };
}
export interface ProviderReview {
  rating: number;
  createdAt: Iso;
  publicComment: string;
}
export interface PersonSummary {
  userAccountId: Id;
  id: Id;
  name?: string;
  userNickName: string;
  designation?: string;
  type: ConnectionType;
  profilePicture?: Key;
}
