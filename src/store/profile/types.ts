import type { DirectoryProvider, FileRef, Id, PatientProfile } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type {
  PROFILE_ALLOWED_PROVIDERS_FETCH_FAILED,
  PROFILE_ALLOWED_PROVIDERS_FETCHED,
  PROFILE_CLEAR_ERRORS,
  PROFILE_FETCH,
  PROFILE_FETCH_FAILED,
  PROFILE_FETCHED,
  PROFILE_GET_ALL_PROVIDERS,
  PROFILE_GET_ALL_PROVIDERS_FAILED,
  PROFILE_GET_ALL_PROVIDERS_SUCCESS,
  PROFILE_GET_ALLOWED_PROVIDERS,
  PROFILE_GET_EDUCATION_STATUS_FAILED,
  PROFILE_GET_MARKED_EDUCATION_CONTENT,
  PROFILE_MARKED_EDUCATION_CONTENT,
  PROFILE_UPDATE,
  PROFILE_UPDATE_FAILED,
  PROFILE_UPDATE_MARKED_EDUCATION_CONTENT,
  PROFILE_UPDATE_PROVIDER_ACCESS,
  PROFILE_UPDATE_PROVIDER_ACCESS_FAILED,
  PROFILE_UPDATE_PROVIDER_ACCESS_UPDATED,
  PROFILE_UPDATED,
} from './actionTypes';

/** The member's profile as the store keeps it. */
export type Patient = Partial<PatientProfile> & { lastModified?: string };

export interface ProviderAccess {
  allowedProviders: Id[];
  deniedProviders: Id[];
}

/** An article of the learning library that the member has marked. */
export interface Marker {
  slug: Id;
}

export interface ProfileUpdate {
  profile: Partial<PatientProfile> & { isAppointmentFlow?: boolean };
  file?: FileRef | null;
}

export interface ProfileState {
  isLoading: boolean;
  error: boolean | null;
  errorMsg: string | null;
  patient: Patient | null;
  profileUpdated: boolean;
  providerAccess: ProviderAccess;
  bookmarked: Marker[];
  markAsCompleted: Marker[];
  educationStatusError: string | null;
  allProviders: DirectoryProvider[];
  /** Whether the last load of a list failed; one that was never asked for has no entry. */
  failed: { [List in 'providerAccess' | 'bookmarked' | 'markAsCompleted' | 'allProviders']?: boolean };
}

export interface ProfileActions {
  [PROFILE_FETCH]: Asking;
  [PROFILE_FETCHED]: { payload: { data: Patient } };
  [PROFILE_FETCH_FAILED]: { errorMsg: string };
  [PROFILE_UPDATE]: Asking & { payload: ProfileUpdate };
  [PROFILE_UPDATE_FAILED]: { errorMsg: string };
  [PROFILE_UPDATED]: { payload: Partial<PatientProfile> };
  [PROFILE_CLEAR_ERRORS]: object;
  [PROFILE_GET_ALLOWED_PROVIDERS]: Asking;
  [PROFILE_ALLOWED_PROVIDERS_FETCHED]: { payload: ProviderAccess };
  [PROFILE_ALLOWED_PROVIDERS_FETCH_FAILED]: { errorMsg: string };
  [PROFILE_UPDATE_PROVIDER_ACCESS]: Asking & { payload: { providerId: Id; allowed: boolean | null } };
  [PROFILE_UPDATE_PROVIDER_ACCESS_FAILED]: { errorMsg: string };
  [PROFILE_UPDATE_PROVIDER_ACCESS_UPDATED]: object;
  [PROFILE_GET_MARKED_EDUCATION_CONTENT]: Asking;
  [PROFILE_MARKED_EDUCATION_CONTENT]: {
    payload: { bookmarkedContentResponse: Marker[]; markAsCompletedContentResponse: Marker[] };
  };
  [PROFILE_GET_EDUCATION_STATUS_FAILED]: { errorMsg: string };
  [PROFILE_UPDATE_MARKED_EDUCATION_CONTENT]: object;
  [PROFILE_GET_ALL_PROVIDERS]: Asking;
  [PROFILE_GET_ALL_PROVIDERS_SUCCESS]: { payload: { providers: DirectoryProvider[] } };
  [PROFILE_GET_ALL_PROVIDERS_FAILED]: { errorMsg: string };
}
