import type { Id, PatientProfile } from 'ov-mobile-shared/src/api/records';
import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import { EDUCATIONAL_CONTENT_BOOKMARKED, EDUCATIONAL_CONTENT_COMPLETED } from '../educational/actionTypes';
import * as Type from './actionTypes';
import type { Marker, Patient, ProfileState } from './types';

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
  failed: {},
};

export function profile(state = DEFAULT, action: AppAction): ProfileState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.profile, ['isLoading', 'error', 'errorMsg', 'educationStatusError']);

    case Type.PROFILE_FETCH:
    case Type.PROFILE_UPDATE:
    case Type.PROFILE_GET_ALL_PROVIDERS:
      return { ...state, isLoading: true };
    case Type.PROFILE_FETCHED:
      return { ...state, isLoading: false, error: false, errorMsg: null, patient: action.payload.data };
    case Type.PROFILE_FETCH_FAILED:
      return { ...state, isLoading: false, error: true, errorMsg: action.errorMsg };
    case Type.PROFILE_UPDATED:
      return { ...state, isLoading: false, profileUpdated: true, patient: updated(state.patient, action.payload) };
    case Type.PROFILE_UPDATE_FAILED:
      return { ...state, isLoading: false, profileUpdated: false, error: true, errorMsg: action.errorMsg };
    case Type.PROFILE_CLEAR_ERRORS:
      return { ...state, isLoading: false, profileUpdated: false, error: false, errorMsg: null };

    case Type.PROFILE_ALLOWED_PROVIDERS_FETCHED:
      return {
        ...state,
        providerAccess: action.payload,
        failed: { ...state.failed, providerAccess: false },
      };
    case Type.PROFILE_ALLOWED_PROVIDERS_FETCH_FAILED:
      return { ...state, errorMsg: action.errorMsg, failed: { ...state.failed, providerAccess: true } };
    case Type.PROFILE_UPDATE_PROVIDER_ACCESS_FAILED:
      return { ...state, isLoading: false, errorMsg: action.errorMsg };

    case Type.PROFILE_MARKED_EDUCATION_CONTENT:
      return {
        ...state,
        isLoading: false,
        bookmarked: action.payload.bookmarkedContentResponse,
        markAsCompleted: action.payload.markAsCompletedContentResponse,
        educationStatusError: null,
        failed: { ...state.failed, bookmarked: false, markAsCompleted: false },
      };
    case Type.PROFILE_GET_EDUCATION_STATUS_FAILED:
      return {
        ...state,
        isLoading: false,
        educationStatusError: action.errorMsg,
        failed: { ...state.failed, bookmarked: true, markAsCompleted: true },
      };
    case EDUCATIONAL_CONTENT_BOOKMARKED: {
      const { markInfo, shouldMark } = action.payload;
      const others = without(state.bookmarked, markInfo.slug);
      const bookmarked = shouldMark ? [...others, { slug: markInfo.slug }] : others;
      return { ...state, isLoading: false, bookmarked };
    }
    case EDUCATIONAL_CONTENT_COMPLETED: {
      const { slug } = action.payload.markInfo;
      return { ...state, isLoading: false, markAsCompleted: [...without(state.markAsCompleted, slug), { slug }] };
    }

    case Type.PROFILE_GET_ALL_PROVIDERS_SUCCESS:
      return {
        ...state,
        isLoading: false,
        allProviders: action.payload.providers,
        failed: { ...state.failed, allProviders: false },
      };
    case Type.PROFILE_GET_ALL_PROVIDERS_FAILED:
      return {
        ...state,
        isLoading: false,
        errorMsg: action.errorMsg,
        failed: { ...state.failed, allProviders: true },
      };

    default:
      return state;
  }
}

const without = (markers: Marker[], slug: Id) => markers.filter((marker) => marker.slug !== slug);

const UPDATED_FIELDS = [
  'fullName',
  'firstName',
  'lastName',
  'dob',
  'age',
  'emailAddress',
  'phoneNumber',
  'address1',
  'address2',
  'city',
  'state',
  'zipCode',
  'emergencyContact',
  'emergencyPhone',
  'appliedFor',
  'gender',
  'isRegistered',
  'profileImage',
] as const;

/** The profile until it is fetched again. What the reply leaves empty stays as it was. */
function updated(patient: Patient | null, reply: Partial<PatientProfile>): Patient {
  const given = UPDATED_FIELDS.filter((field) => reply[field]).map((field) => [field, reply[field]]);
  return {
    ...patient,
    ...Object.fromEntries(given),
    passedFirstAppointmentFlow: reply.passedFirstAppointmentFlow || false,
    allowSessionAnalysis: reply.allowSessionAnalysis ?? patient?.allowSessionAnalysis,
  };
}
