import { asker, creator } from '../core/actions';
import {
  DELETE_CARD,
  FETCH_CARDS_LIST,
  FETCH_WALLET,
  FETCH_WALLET_SILENT,
  PAYMENT_ANSWERED,
  PAYMENT_SENT,
  WALLET_TOPUP_REQUESTED,
} from './actionTypes';

export const paymentActionCreators = {
  fetchCardsList: asker(FETCH_CARDS_LIST),
  deleteCard: creator(DELETE_CARD),
  fetchWallet: asker(FETCH_WALLET),
  topupWallet: creator(WALLET_TOPUP_REQUESTED),
  fetchWalletSilently: asker(FETCH_WALLET_SILENT),
  paymentSent: creator(PAYMENT_SENT),
  paymentAnswered: creator(PAYMENT_ANSWERED),
};
