import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import type { PaymentState } from './types';

const DEFAULT: PaymentState = {
  isLoading: false,
  cardsList: [],
  error: null,
  errorMsg: null,
  successMsg: null,
  wallet: { balance: 0, transactionHistory: [], isLoading: false },
  unanswered: [],
  kept: {},
  failed: {},
};

export function payment(state = DEFAULT, action: AppAction): PaymentState {
  switch (action.type) {
    case STATE_RESTORED: {
      const stored = restored(state, action.payload.payment, ['isLoading', 'error', 'errorMsg']);
      return { ...stored, wallet: { ...stored.wallet, isLoading: false } };
    }

    case Type.FETCH_CARDS_LIST:
    case Type.DELETE_CARD:
      return { ...state, isLoading: true };
    case Type.CARDS_LIST_FETCHED:
      return { ...state, isLoading: false, cardsList: action.payload, failed: { ...state.failed, cardsList: false } };
    case Type.CARDS_LIST_FETCH_FAILED:
      return {
        ...state,
        isLoading: false,
        errorMsg: action.errorMsg,
        failed: { ...state.failed, cardsList: true },
      };
    case Type.CARD_ADDED: {
      const others = state.cardsList.filter(({ cardId }) => cardId !== action.payload.cardId);
      return { ...state, cardsList: [...others, action.payload] };
    }
    case Type.DELETE_CARD_SUCCESS: {
      const cardsList = state.cardsList.filter(({ cardId }) => cardId !== action.payload.cardId);
      return { ...state, isLoading: false, cardsList };
    }
    case Type.DELETE_CARD_FAILED:
      return { ...state, isLoading: false, errorMsg: action.errorMsg };

    case Type.FETCH_WALLET:
      return { ...state, wallet: { ...state.wallet, isLoading: true } };
    case Type.WALLET_TOPUP_REQUESTED:
      return { ...state, wallet: { ...state.wallet, isLoading: true }, unanswered: [...state.unanswered, Type.TOP_UP] };
    case Type.WALLET_FETCH_SUCCESSFUL: {
      const { balance, transactionHistory } = action.payload;
      const wallet = { balance, transactionHistory, isLoading: false };
      return { ...state, wallet, failed: { ...state.failed, wallet: false } };
    }
    case Type.WALLET_FETCH_FAILED:
      return {
        ...state,
        wallet: { ...state.wallet, isLoading: false },
        failed: { ...state.failed, wallet: true },
      };
    case Type.WALLET_TOPUP_SUCCESSFULL:
      return {
        ...state,
        wallet: { ...state.wallet, balance: action.payload.balance ?? state.wallet.balance, isLoading: false },
      };
    case Type.WALLET_TOPUP_FAILED:
      return { ...state, wallet: { ...state.wallet, isLoading: false } };

    case Type.PAYMENT_SENT:
      return { ...state, unanswered: [...state.unanswered, action.payload] };
    case Type.PAYMENT_ANSWERED:
      return { ...state, unanswered: state.unanswered.filter((purpose) => purpose !== action.payload) };

    case Type.PAYMENT_REFUSED: {
      const refused = state.unanswered.lastIndexOf(action.payload);
      return { ...state, unanswered: state.unanswered.filter((_, index) => index !== refused) };
    }

    case Type.PAYMENT_KEPT: {
      const { serviceId, paid } = action.payload;
      return { ...state, kept: { ...state.kept, [serviceId]: paid } };
    }
    case Type.PAYMENT_USED: {
      const { [action.payload.serviceId]: _, ...kept } = state.kept;
      return { ...state, kept };
    }

    default:
      return state;
  }
}
