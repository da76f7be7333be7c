import { creator } from '../core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../educational/actionTypes';
import {
  PROFILE_CLEAR_ERRORS,
  PROFILE_FETCH,
  PROFILE_GET_ALL_PROVIDERS,
  PROFILE_GET_ALLOWED_PROVIDERS,
  PROFILE_UPDATE,
  PROFILE_UPDATE_PROVIDER_ACCESS,
} from './actionTypes';

export const profileActionCreators = {
  updateProfile: creator(PROFILE_UPDATE),
  clearErrors: creator(PROFILE_CLEAR_ERRORS),
  refreshAllowedProviders: creator(PROFILE_GET_ALLOWED_PROVIDERS),
  updateProviderAccess: creator(PROFILE_UPDATE_PROVIDER_ACCESS),
  fetchContentAssignedToMe: creator(FETCH_ASSIGNED_CONTENT),
  fetchProfile: creator(PROFILE_FETCH),
  fetchAllProviders: creator(PROFILE_GET_ALL_PROVIDERS),
};
