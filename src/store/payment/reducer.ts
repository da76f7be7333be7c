import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { PaymentState } from './types';

const DEFAULT: PaymentState = {
  isLoading: false,
  cardsList: [],
  error: null,
  errorMsg: null,
  successMsg: null,
  wallet: { balance: 0, transactionHistory: [], isLoading: false },
};

export function payment(state = DEFAULT, action: AppAction): PaymentState {
  switch (action.type) {
    case STATE_RESTORED: {
      const stored = restored(state, action.payload.payment, ['isLoading', 'error', 'errorMsg']);
      return { ...stored, wallet: { ...stored.wallet, isLoading: false } };
    }
    default:
      return state;
  }
}
