import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import {
  CARD_ADDED,
  CARDS_LIST_FETCH_FAILED,
  CARDS_LIST_FETCHED,
  DELETE_CARD,
  DELETE_CARD_FAILED,
  DELETE_CARD_SUCCESS,
  FETCH_CARDS_LIST,
  FETCH_WALLET,
  PAYMENT_ANSWERED,
  PAYMENT_KEPT,
  PAYMENT_REFUSED,
  PAYMENT_SENT,
  PAYMENT_USED,
  TOP_UP,
  WALLET_FETCH_FAILED,
  WALLET_FETCH_SUCCESSFUL,
  WALLET_TOPUP_FAILED,
  WALLET_TOPUP_REQUESTED,
  WALLET_TOPUP_SUCCESSFULL,
} from './actionTypes';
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

    case FETCH_CARDS_LIST:
    case DELETE_CARD:
      return { ...state, isLoading: true };
    case CARDS_LIST_FETCHED:
      return { ...state, isLoading: false, cardsList: action.payload, failed: { ...state.failed, cardsList: false } };
    case CARDS_LIST_FETCH_FAILED:
      return {
        ...state,
        isLoading: false,
        errorMsg: action.errorMsg,
        failed: { ...state.failed, cardsList: true },
      };
    case CARD_ADDED: {
      const others = state.cardsList.filter(({ cardId }) => cardId !== action.payload.cardId);
      return { ...state, cardsList: [...others, action.payload] };
    }
    case DELETE_CARD_SUCCESS: {
      const cardsList = state.cardsList.filter(({ cardId }) => cardId !== action.payload.cardId);
      return { ...state, isLoading: false, cardsList };
    }
    case DELETE_CARD_FAILED:
      return { ...state, isLoading: false, errorMsg: action.errorMsg };

    case FETCH_WALLET:
      return { ...state, wallet: { ...state.wallet, isLoading: true } };
    case WALLET_TOPUP_REQUESTED:
      return { ...state, wallet: { ...state.wallet, isLoading: true }, unanswered: [...state.unanswered, TOP_UP] };
    case WALLET_FETCH_SUCCESSFUL: {
      const { balance, transactionHistory } = action.payload;
      const wallet = { balance, transactionHistory, isLoading: false };
      return { ...state, wallet, failed: { ...state.failed, wallet: false } };
    }
    case WALLET_FETCH_FAILED:
      return {
        ...state,
        wallet: { ...state.wallet, isLoading: false },
        failed: { ...state.failed, wallet: true },
      };
    case WALLET_TOPUP_SUCCESSFULL:
      return {
        ...state,
        wallet: { ...state.wallet, balance: action.payload.balance ?? state.wallet.balance, isLoading: false },
      };
    case WALLET_TOPUP_FAILED:
      return { ...state, wallet: { ...state.wallet, isLoading: false } };

    case PAYMENT_SENT:
      return { ...state, unanswered: [...state.unanswered, action.payload] };
    case PAYMENT_ANSWERED:
      return { ...state, unanswered: state.unanswered.filter((purpose) => purpose !== action.payload) };

    case PAYMENT_REFUSED: {
      const refused = state.unanswered.lastIndexOf(action.payload);
      return { ...state, unanswered: state.unanswered.filter((_, index) => index !== refused) };
    }

    case PAYMENT_KEPT: {
      const { serviceId, paid } = action.payload;
      return { ...state, kept: { ...state.kept, [serviceId]: paid } };
    }
    case PAYMENT_USED: {
      const { [action.payload.serviceId]: _, ...kept } = state.kept;
      return { ...state, kept };
    }

    default:
      return state;
  }
}
