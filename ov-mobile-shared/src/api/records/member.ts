import type { Day, Id, Iso, Key, Ms } from './common.ts';

export interface MagicLoginRequest {
  email: string;
  type: 'PATIENT';
  suicidal: boolean;
  // signing up: nickName, shortOnBoardingDetails, state, maybe usageTimePlan; a returning member: the other four, all null; sent again unchanged
  provisionalPatientDetails: {
    nickName?: string | null;
    state?: string | null;
    usageTimePlan?: string[] | null;
    onboardingGoals?: null;
    shortOnBoardingDetails?: PathChoice;
  };
}
export interface PathChoice {
  needAppointment: boolean;
  exploreAppByOwn: boolean;
  talkToMatchMaker: boolean;
  skip: boolean; // one is true
  requestedAppointmentDate?: string /* "07" */;
  requestedAppointmentMonth?: string /* "March" */;
  requestedAppointmentTime?: string[];
}
export interface AuthTokenInfo {
  userId: Id;
  nickName: string /* may be percent-encoded */;
  expiration: Ms;
}
export interface SystemConfig {
  onboardingGoals: string[];
  contexts: Choice[];
  usageTimePlan: Choice[];
  connectionSuggestions: Choice[];
}
export interface Choice {
  label: string;
  isExclusive: boolean;
}

export interface PatientProfile {
  userId: Id;
  connectionId?: Id /* = userId */;
  fullName: string /* the nickname */;
  firstName: string | null;
  lastName: string | null;
  dob: Day | null;
  age?: number;
  gender: string | null;
  emailAddress: string;
  phoneNumber: string | null;
  address1: string | null;
  address2: string | null;
  city: string | null;
  state: string | null /* full name of a US state */;
  zipCode: string | null;
  emergencyContact: string | null;
  emergencyPhone: string | null;
  bio: string | null;
  appliedFor?: string;
  isRegistered?: boolean;
  profileImage: Key | null;
  profilePicture?: Key;
  colorCode?: string;
  joinedDate: Iso;
  pointsEarned: number;
  allowSessionAnalysis: boolean | null;
  isPatientProhibitive: boolean /* barred from booking */;
  passedFirstAppointmentFlow: boolean; // always send it: a reply without it counts as false
  shortOnBoardingDetail: { needAppointment: boolean; talkToMatchMaker: boolean; postOnboardingAttempt: boolean }; // no final "s" here
  hipaa?: string;
  pcpRelease?: string;
  qualityAssurance?: string;
} // times of the consents, ISO with offset
export type NotificationSetting =
  | 'appointmentReminder'
  | 'appointmentPreReminder'
  | 'appointmentRequested'
  | 'appointmentConfirmed'
  | 'appointmentCancelled'
  | 'appointmentNeedsAction'
  | 'appointmentFeedbackCompleted'
  | 'groupCreated'
  | 'groupMemberAdded'
  | 'groupMemberRemoved'
  | 'chatMessageReceived'
  | 'conversationAssigned'
  | 'conversationCompleted'
  | 'conversationPendingSince48Hours'
  | 'contentAssigned'
  | 'contentRead'
  | 'contentPendingSince48Hours';
/** A missing key shows as off. */
export type NotificationSettings = Partial<Record<NotificationSetting, boolean | null>>;
export interface ProfileElement {
  profileElementKey: string;
  profileElementValue: unknown; // a value or a list of values
  type?: 'RATING_SCALE' | 'USER_DEFINED_VALUES' | 'TEXT_INPUT' | 'DATE_TIME' | 'DAY_TIME' | 'YES_NO';
  method?: 'ALL_RESPONSES_WITH_DATE_TIME_STAMPS' | 'MOST_RECENT_RESPONSE' | 'ALL_RESPONSES_AND_NO_DUPLICATES';
}

/** A stored element as it comes back: the answers so far, the current one first. */
export type StoredProfileElement = ProfileElement & { value: unknown[] };
