import { asker, creator } from '../core/actions';
import * as Type from './actionTypes';

export const paymentActionCreators = {
  fetchCardsList: asker(Type.FETCH_CARDS_LIST),
  cardAdded: creator(Type.CARD_ADDED),
  deleteCard: creator(Type.DELETE_CARD),
  fetchWallet: asker(Type.FETCH_WALLET),
  topupWallet: creator(Type.WALLET_TOPUP_REQUESTED),
  fetchWalletSilently: asker(Type.FETCH_WALLET_SILENT),
  paymentSent: creator(Type.PAYMENT_SENT),
  paymentAnswered: creator(Type.PAYMENT_ANSWERED),
  paymentRefused: creator(Type.PAYMENT_REFUSED),
  paymentKept: creator(Type.PAYMENT_KEPT),
  paymentUsed: creator(Type.PAYMENT_USED),
};
