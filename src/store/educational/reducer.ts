import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { EducationalState } from './types';

const DEFAULT: EducationalState = { isLoading: false, markerError: null, assignedContent: null };

export function educational(state = DEFAULT, action: AppAction): EducationalState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.educational, ['isLoading', 'markerError']);
    default:
      return state;
  }
}
