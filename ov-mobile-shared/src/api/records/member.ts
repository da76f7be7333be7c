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
  /** One is true. */
  skip: boolean;
  /** "07". */
  requestedAppointmentDate?: string;
  /** "March". */
  requestedAppointmentMonth?: string;
  requestedAppointmentTime?: string[];
}
export interface AuthTokenInfo {
  userId: Id;
  /** May be percent-encoded. */
  nickName?: string | null;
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
  /** = userId. */
  connectionId?: Id | null;
  /** The nickname. */
  fullName: string;
  firstName: string | null;
  lastName: string | null;
  dob: Day | null;
  age?: number | null;
  gender: string | null;
  emailAddress: string;
  phoneNumber: string | null;
  address1: string | null;
  address2: string | null;
  city: string | null;
  /** Full name of a US state. */
  state: string | null;
  zipCode: string | null;
  emergencyContact: string | null;
  emergencyPhone: string | null;
  bio: string | null;
  appliedFor?: string | null;
  isRegistered?: boolean | null;
  profileImage: Key | null;
  profilePicture?: Key | null;
  colorCode?: string | null;
  joinedDate: Iso;
  pointsEarned: number;
  allowSessionAnalysis: boolean | null;
  /** Barred from booking. */
  isPatientProhibitive: boolean;
  /** Always send it: a reply without it counts as false. */
  passedFirstAppointmentFlow: boolean;
  /** No final "s" here. */
  shortOnBoardingDetail: { needAppointment: boolean; talkToMatchMaker: boolean; postOnboardingAttempt: boolean };
  // Times of the consents, ISO with offset.
  hipaa?: string | null;
  pcpRelease?: string | null;
  qualityAssurance?: string | null;
}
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
  /** A value or a list of values. */
  profileElementValue: unknown;
  type?: 'RATING_SCALE' | 'USER_DEFINED_VALUES' | 'TEXT_INPUT' | 'DATE_TIME' | 'DAY_TIME' | 'YES_NO' | null;
  method?: ProfileElementMethod | null;
}
/** What becomes of the answers before. */
export type ProfileElementMethod =
  'ALL_RESPONSES_WITH_DATE_TIME_STAMPS' | 'MOST_RECENT_RESPONSE' | 'ALL_RESPONSES_AND_NO_DUPLICATES';

/** A stored element as it comes back: the answers so far, the current one first. */
export type StoredProfileElement = ProfileElement & { value: unknown[] };
