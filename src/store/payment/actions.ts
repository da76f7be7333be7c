import { asker, creator } from '../core/actions';
import {
  CARD_ADDED,
  DELETE_CARD,
  FETCH_CARDS_LIST,
  FETCH_WALLET,
  FETCH_WALLET_SILENT,
  PAYMENT_ANSWERED,
  PAYMENT_KEPT,
  PAYMENT_REFUSED,
  PAYMENT_SENT,
  PAYMENT_USED,
  WALLET_TOPUP_REQUESTED,
} from './actionTypes';

export const paymentActionCreators = {
  fetchCardsList: asker(FETCH_CARDS_LIST),
  cardAdded: creator(CARD_ADDED),
  deleteCard: creator(DELETE_CARD),
  fetchWallet: asker(FETCH_WALLET),
  topupWallet: creator(WALLET_TOPUP_REQUESTED),
  fetchWalletSilently: asker(FETCH_WALLET_SILENT),
  paymentSent: creator(PAYMENT_SENT),
  paymentAnswered: creator(PAYMENT_ANSWERED),
  paymentRefused: creator(PAYMENT_REFUSED),
  paymentKept: creator(PAYMENT_KEPT),
  paymentUsed: creator(PAYMENT_USED),
};
