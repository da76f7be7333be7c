import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import type { EducationalState } from './types';

const DEFAULT: EducationalState = { isLoading: false, markerError: null, assignedContent: null, failed: {} };

/** Bookmarks and completions are kept with the profile. */
export function educational(state = DEFAULT, action: AppAction): EducationalState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.educational, ['isLoading', 'markerError']);
    // So that a second failure shows too.
    case Type.EDUCATIONAL_BOOKMARK_CONTENT:
    case Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT:
      return state.markerError === null ? state : { ...state, markerError: null };
    case Type.EDUCATIONAL_BOOKMARK_CONTENT_FAILED:
    case Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED:
      return { ...state, markerError: action.errorMsg };
    case Type.ASSIGNED_CONTENT_FETCHED:
      return { ...state, assignedContent: action.payload, failed: { assignedContent: false } };
    case Type.ASSIGNED_CONTENT_FETCH_FAILED:
      return { ...state, failed: { assignedContent: true } };
    case Type.CONTENT_ASSIGNED: {
      const { assignedContent = [], totalCount = 0 } = state.assignedContent ?? {};
      return {
        ...state,
        assignedContent: {
          assignedContent: [...assignedContent, action.payload],
          totalCount: assignedContent.length ? totalCount + 1 : 1,
        },
      };
    }
    default:
      return state;
  }
}
