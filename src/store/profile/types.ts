import type { DirectoryProvider, FileRef, Id, PatientProfile } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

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
  [Type.PROFILE_FETCH]: Asking;
  [Type.PROFILE_FETCHED]: { payload: { data: Patient } };
  [Type.PROFILE_FETCH_FAILED]: { errorMsg: string };
  [Type.PROFILE_UPDATE]: Asking & { payload: ProfileUpdate };
  [Type.PROFILE_UPDATE_FAILED]: { errorMsg: string };
  [Type.PROFILE_UPDATED]: { payload: Partial<PatientProfile> };
  [Type.PROFILE_CLEAR_ERRORS]: object;
  [Type.PROFILE_GET_ALLOWED_PROVIDERS]: Asking;
  [Type.PROFILE_ALLOWED_PROVIDERS_FETCHED]: { payload: ProviderAccess };
  [Type.PROFILE_ALLOWED_PROVIDERS_FETCH_FAILED]: { errorMsg: string };
  [Type.PROFILE_UPDATE_PROVIDER_ACCESS]: Asking & { payload: { providerId: Id; allowed: boolean | null } };
  [Type.PROFILE_UPDATE_PROVIDER_ACCESS_FAILED]: { errorMsg: string };
  [Type.PROFILE_UPDATE_PROVIDER_ACCESS_UPDATED]: object;
  [Type.PROFILE_GET_MARKED_EDUCATION_CONTENT]: Asking;
  [Type.PROFILE_MARKED_EDUCATION_CONTENT]: {
    payload: { bookmarkedContentResponse: Marker[]; markAsCompletedContentResponse: Marker[] };
  };
  [Type.PROFILE_GET_EDUCATION_STATUS_FAILED]: { errorMsg: string };
  [Type.PROFILE_UPDATE_MARKED_EDUCATION_CONTENT]: object;
  [Type.PROFILE_GET_ALL_PROVIDERS]: Asking;
  [Type.PROFILE_GET_ALL_PROVIDERS_SUCCESS]: { payload: { providers: DirectoryProvider[] } };
  [Type.PROFILE_GET_ALL_PROVIDERS_FAILED]: { errorMsg: string };
}
