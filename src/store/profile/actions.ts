import { asker, creator } from '../core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../educational/actionTypes';
import * as Type from './actionTypes';

export const profileActionCreators = {
  updateProfile: creator(Type.PROFILE_UPDATE),
  clearErrors: creator(Type.PROFILE_CLEAR_ERRORS),
  refreshAllowedProviders: asker(Type.PROFILE_GET_ALLOWED_PROVIDERS),
  updateProviderAccess: creator(Type.PROFILE_UPDATE_PROVIDER_ACCESS),
  fetchEducationMarkers: asker(Type.PROFILE_GET_MARKED_EDUCATION_CONTENT),
  fetchContentAssignedToMe: asker(FETCH_ASSIGNED_CONTENT),
  fetchProfile: asker(Type.PROFILE_FETCH),
  fetchAllProviders: asker(Type.PROFILE_GET_ALL_PROVIDERS),
};
