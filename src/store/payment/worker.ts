import { isErrorReply, isNotFound } from 'ov-mobile-shared/src/api/reply';
import { call } from 'typed-redux-saga';
import { MAY_BE_PAID } from '../../services/constants/payments';
import { type Failure, failureOf, isUnsure } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, showError } from '../core/effects';
import { droppedWhileBusy, onceMore, queued } from '../core/ways';
import * as Type from './actionTypes';

export function* paymentWorker(): Saga {
  yield* onceMore(Type.FETCH_CARDS_LIST, loadCards, { outdatedBy: [Type.CARD_ADDED, Type.DELETE_CARD_SUCCESS] });
  yield* queued(Type.DELETE_CARD, deleteCard);
  yield* onceMore([Type.FETCH_WALLET, Type.FETCH_WALLET_SILENT], loadWallet, {
    outdatedBy: [Type.WALLET_TOPUP_SUCCESSFULL],
  });
  yield* droppedWhileBusy(Type.WALLET_TOPUP_REQUESTED, topUp);
}

function* loadCards(): Saga<Failure | undefined> {
  const { PaymentService } = yield* outside();
  try {
    const reply = yield* call(() => PaymentService.getCardsList());
    // Whoever never had a card has no list of them.
    if (isNotFound(reply)) {
      yield* put({ type: Type.CARDS_LIST_FETCHED, payload: [] });
      return;
    }
    if (isErrorReply(reply)) {
      yield* put({ type: Type.CARDS_LIST_FETCH_FAILED, errorMsg: messageOf(reply) });
      return failureOf(reply);
    }
    yield* put({ type: Type.CARDS_LIST_FETCHED, payload: reply });
  } catch (error) {
    console.warn(error);
    yield* showError('Request failed. Please check your internet connection');
    yield* put({ type: Type.CARDS_LIST_FETCH_FAILED, errorMsg: 'Request failed with something unknown' });
    return failureOf(undefined);
  }
}

function* deleteCard({ payload: { payload: cardId } }: ActionOf<typeof Type.DELETE_CARD>): Saga<Failure | undefined> {
  const { AlertUtil, PaymentService } = yield* outside();
  const reply = yield* ask(() => PaymentService.deleteCard(cardId));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: Type.DELETE_CARD_FAILED, errorMsg: messageOf(reply) });
    // It may be gone all the same.
    if (isUnsure(reply)) yield* put({ type: Type.FETCH_CARDS_LIST });
    return failureOf(reply);
  }
  AlertUtil.showSuccessMessage('Card deleted successfully');
  yield* put({ type: Type.DELETE_CARD_SUCCESS, payload: { cardId } });
}

function* loadWallet(): Saga<Failure | undefined> {
  const { PaymentService } = yield* outside();
  const reply = yield* ask(() => PaymentService.fetchWallet());
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: Type.WALLET_FETCH_FAILED });
    return failureOf(reply);
  }
  yield* put({ type: Type.WALLET_FETCH_SUCCESSFUL, payload: reply });
}

function* topUp({ payload: { request } }: ActionOf<typeof Type.WALLET_TOPUP_REQUESTED>): Saga<Failure | undefined> {
  const { AlertUtil, PaymentService } = yield* outside();
  const reply = yield* ask(() => PaymentService.topupWallet(request));
  if (isErrorReply(reply)) {
    yield* showError(isUnsure(reply) ? MAY_BE_PAID : messageOf(reply));
    yield* put({ type: Type.WALLET_TOPUP_FAILED });
    // The balance says whether it was paid, before anybody pays again.
    yield* put(
      isUnsure(reply)
        ? { type: Type.FETCH_WALLET_SILENT, isQuiet: true }
        : { type: Type.PAYMENT_REFUSED, payload: Type.TOP_UP },
    );
    return failureOf(reply);
  }
  yield* put({ type: Type.PAYMENT_ANSWERED, payload: Type.TOP_UP });
  AlertUtil.showSuccessMessage(`$${request.amount} added to wallet successfully`);
  yield* put({ type: Type.WALLET_TOPUP_SUCCESSFULL, payload: { balance: reply.currentBalance } });
  yield* put({ type: Type.FETCH_WALLET_SILENT, isQuiet: true });
}
