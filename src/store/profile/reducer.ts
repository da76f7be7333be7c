import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { ProfileState } from './types';

const DEFAULT: ProfileState = {
  isLoading: false,
  error: null,
  errorMsg: null,
  patient: null,
  profileUpdated: false,
  providerAccess: { allowedProviders: [], deniedProviders: [] },
  bookmarked: [],
  markAsCompleted: [],
  educationStatusError: null,
  allProviders: [],
};

export function profile(state = DEFAULT, action: AppAction): ProfileState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.profile, ['isLoading', 'error', 'errorMsg', 'educationStatusError']);
    default:
      return state;
  }
}
