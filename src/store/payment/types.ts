import type { Payload } from 'ov-mobile-shared/src/api/contract';
import type {
  Id,
  Money,
  PaymentDetails,
  PaymentTransaction,
  SavedCard,
  WalletTopUpRequest,
} from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type {
  CARD_ADDED,
  CARDS_LIST_FETCH_FAILED,
  CARDS_LIST_FETCHED,
  DELETE_CARD,
  DELETE_CARD_FAILED,
  DELETE_CARD_SUCCESS,
  FETCH_CARDS_LIST,
  FETCH_WALLET,
  FETCH_WALLET_SILENT,
  PAYMENT_ANSWERED,
  PAYMENT_KEPT,
  PAYMENT_REFUSED,
  PAYMENT_SENT,
  PAYMENT_USED,
  WALLET_FETCH_FAILED,
  WALLET_FETCH_SUCCESSFUL,
  WALLET_TOPUP_FAILED,
  WALLET_TOPUP_REQUESTED,
  WALLET_TOPUP_SUCCESSFULL,
} from './actionTypes';

export interface PaymentState {
  isLoading: boolean;
  cardsList: SavedCard[];
  error: null;
  errorMsg: string | null;
  successMsg: null;
  wallet: { balance: Money; transactionHistory: PaymentTransaction[]; isLoading: boolean };
  /**
   * What was paid for without an answer, once for each try: the money may have gone, also when the app ended meanwhile. A
   * refusal tells of its own try alone.
   */
  unanswered: string[];
  /** By service, what was paid for a session that is not booked yet. It pays for any time. */
  kept: Record<Id, PaymentDetails>;
  /** Whether the last load failed; what was never asked for has no entry. */
  failed: { [Loaded in 'cardsList' | 'wallet']?: boolean };
}

export interface PaymentActions {
  [FETCH_CARDS_LIST]: Asking;
  [CARDS_LIST_FETCHED]: { payload: SavedCard[] };
  [CARDS_LIST_FETCH_FAILED]: { errorMsg: string };
  [CARD_ADDED]: { payload: SavedCard };
  [DELETE_CARD]: Asking & { payload: { payload: Id } };
  [DELETE_CARD_SUCCESS]: { payload: { cardId: Id } };
  [DELETE_CARD_FAILED]: { errorMsg: string };
  [FETCH_WALLET]: Asking;
  [FETCH_WALLET_SILENT]: Asking;
  [WALLET_FETCH_SUCCESSFUL]: { payload: Payload<'GET_WALLET'> };
  [WALLET_FETCH_FAILED]: object;
  [WALLET_TOPUP_REQUESTED]: Asking & { payload: { request: WalletTopUpRequest } };
  [WALLET_TOPUP_SUCCESSFULL]: { payload: { balance?: Money } };
  [WALLET_TOPUP_FAILED]: object;
  [PAYMENT_SENT]: { payload: string };
  [PAYMENT_ANSWERED]: { payload: string };
  [PAYMENT_REFUSED]: { payload: string };
  [PAYMENT_KEPT]: { payload: { serviceId: Id; paid: PaymentDetails } };
  [PAYMENT_USED]: { payload: { serviceId: Id } };
}
