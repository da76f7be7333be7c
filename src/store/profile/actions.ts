import { asker, creator } from '../core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../educational/actionTypes';
import {
  PROFILE_CLEAR_ERRORS,
  PROFILE_FETCH,
  PROFILE_GET_ALL_PROVIDERS,
  PROFILE_GET_ALLOWED_PROVIDERS,
  PROFILE_GET_MARKED_EDUCATION_CONTENT,
  PROFILE_UPDATE,
  PROFILE_UPDATE_PROVIDER_ACCESS,
} from './actionTypes';

export const profileActionCreators = {
  updateProfile: creator(PROFILE_UPDATE),
  clearErrors: creator(PROFILE_CLEAR_ERRORS),
  refreshAllowedProviders: asker(PROFILE_GET_ALLOWED_PROVIDERS),
  updateProviderAccess: creator(PROFILE_UPDATE_PROVIDER_ACCESS),
  fetchEducationMarkers: asker(PROFILE_GET_MARKED_EDUCATION_CONTENT),
  fetchContentAssignedToMe: asker(FETCH_ASSIGNED_CONTENT),
  fetchProfile: asker(PROFILE_FETCH),
  fetchAllProviders: asker(PROFILE_GET_ALL_PROVIDERS),
};
