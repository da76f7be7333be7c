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
  connectionId: Id; // the other side's user id; group: its channelUrl; chatbot: its organizationId; care team: the member's own id
  name: string /* without one the app drops the entry */;
  firstName?: string;
  lastName?: string;
  type: ConnectionType;
  designation?: string;
  profilePicture: Key | null;
  channelUrl?: string | null;
  joinedDate: Iso;
  lastModified?: Iso /* "connected since" */;
  lastMessage: string | null;
  lastMessageTimestamp?: Ms;
  lastMessageTimestampUnix?: Ms /* wins over the other */;
  archived: boolean;
  progress?: { percentage: number; completed: boolean }; // CHAT_BOT: always; the chats tab hides a chatbot without it
  groupCallActive?: boolean; // CHAT_GROUP
  tags?: string[];
  description?: string;
  whoCanBenefit?: string[];
  chatbotToken?: string;
} // CHAT_BOT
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
  speciality: string /* "a,b,c" */;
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
    providerImages?: string[]; // addresses; one that contains "mp4" is a video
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
} // one single image and date per list [own]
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
  combinedRating?: number /* 0–5 */;
  totalReviews?: number;
  matchmaker: boolean;
  fixedProvider?: boolean;
}
export interface DirectoryProvider {
  providerId: Id;
  name: string;
  designation: string;
  profilePicture: Key | null; // entry of FETCH_ALL_PROVIDERS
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
