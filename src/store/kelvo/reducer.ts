import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { KelvoState } from './types';

const DEFAULT: KelvoState = {
  isLoading: false,
  error: false,
  errorMsg: null,
  kelvoContext: null,
  kelvoContextUpdated: false,
  kelvoOnBoardingContext: null,
  kelvoOnBoardingContextUpdated: false,
  kelvoSundayCheckIn: null,
  kelvoSundayCheckInUpdated: false,
  kelvoSundayCheckInsList: [],
};

export function kelvo(state = DEFAULT, action: AppAction): KelvoState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.kelvo, ['isLoading', 'error', 'errorMsg']);
    default:
      return state;
  }
}
