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
import type * as Type from './actionTypes';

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
  [Type.FETCH_CARDS_LIST]: Asking;
  [Type.CARDS_LIST_FETCHED]: { payload: SavedCard[] };
  [Type.CARDS_LIST_FETCH_FAILED]: { errorMsg: string };
  [Type.CARD_ADDED]: { payload: SavedCard };
  [Type.DELETE_CARD]: Asking & { payload: { payload: Id } };
  [Type.DELETE_CARD_SUCCESS]: { payload: { cardId: Id } };
  [Type.DELETE_CARD_FAILED]: { errorMsg: string };
  [Type.FETCH_WALLET]: Asking;
  [Type.FETCH_WALLET_SILENT]: Asking;
  [Type.WALLET_FETCH_SUCCESSFUL]: { payload: Payload<'GET_WALLET'> };
  [Type.WALLET_FETCH_FAILED]: object;
  [Type.WALLET_TOPUP_REQUESTED]: Asking & { payload: { request: WalletTopUpRequest } };
  [Type.WALLET_TOPUP_SUCCESSFULL]: { payload: { balance?: Money } };
  [Type.WALLET_TOPUP_FAILED]: object;
  [Type.PAYMENT_SENT]: { payload: string };
  [Type.PAYMENT_ANSWERED]: { payload: string };
  [Type.PAYMENT_REFUSED]: { payload: string };
  [Type.PAYMENT_KEPT]: { payload: { serviceId: Id; paid: PaymentDetails } };
  [Type.PAYMENT_USED]: { payload: { serviceId: Id } };
}
