import { creator } from '../core/actions';
import {
  DELETE_CARD,
  FETCH_CARDS_LIST,
  FETCH_WALLET,
  FETCH_WALLET_SILENT,
  WALLET_TOPUP_REQUESTED,
} from './actionTypes';

export const paymentActionCreators = {
  fetchCardsList: creator(FETCH_CARDS_LIST),
  deleteCard: creator(DELETE_CARD),
  fetchWallet: creator(FETCH_WALLET),
  topupWallet: creator(WALLET_TOPUP_REQUESTED),
  fetchWalletSilently: creator(FETCH_WALLET_SILENT),
};
