import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { AppointmentsState } from './types';

const DEFAULT: AppointmentsState = {
  isLoading: false,
  isSilentLoading: false,
  isCurrentLoading: false,
  isPastLoading: false,
  isPendingLoading: false,
  error: false,
  errorMsg: null,
  appointments: [],
  currentAppointments: [],
  pastAppointments: [],
  pendingAppointments: [],
  allServices: [],
};

export function appointments(state = DEFAULT, action: AppAction): AppointmentsState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.appointments, [
        'isLoading',
        'isSilentLoading',
        'isCurrentLoading',
        'isPastLoading',
        'isPendingLoading',
        'error',
        'errorMsg',
      ]);
    default:
      return state;
  }
}
