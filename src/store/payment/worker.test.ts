import type { SavedCard } from 'ov-mobile-shared/src/api/records';
import { MAY_BE_PAID } from '../../services/constants/payments';
import { SOMETHING_WENT_WRONG } from '../../services/outcome';
import { testStore } from '../testing';
import { paymentActionCreators } from './actions';
import { TOP_UP } from './actionTypes';

const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };
const notFound = { errors: [{ endUserMessage: 'No cards', errorCode: 'NOT_FOUND' as const }] };
const lose = () => Promise.reject(new Error('Boom'));
const cards = [{ cardId: '1' }, { cardId: '2' }] as SavedCard[];
const settle = () => new Promise(setImmediate);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test.each([
  ['arrives', async () => cards, cards, [], false],
  ['is refused', async () => refusal, cards.slice(1), [], true],
  ['does not exist', async () => notFound, [], [], false],
  ['is lost', lose, cards.slice(1), ['Request failed. Please check your internet connection'], true],
])('a list of cards that %s', async (_, getCardsList, cardsList, expectedToasts, isFailure) => {
  const { store, toasts } = testStore({
    state: { payment: { cardsList: cards.slice(1) } },
    outside: { PaymentService: { getCardsList } },
  });
  store.dispatch(paymentActionCreators.fetchCardsList());
  expect(store.getState().payment.isLoading).toBe(true);
  await settle();
  expect(store.getState().payment).toMatchObject({ isLoading: false, cardsList, failed: { cardsList: isFailure } });
  expect(toasts).toEqual(expectedToasts);
});

test.each([
  ['goes when the back end has deleted it', async () => ({}), 'Card deleted successfully', ['2']],
  ['stays when that is refused', async () => refusal, 'No', ['1', '2']],
  ['goes when only the answer was lost', lose, SOMETHING_WENT_WRONG, ['2']],
])('a card %s', async (_, deleteCard, toast, left) => {
  const { store, toasts } = testStore({
    state: { payment: { cardsList: cards } },
    outside: { PaymentService: { deleteCard, getCardsList: async () => cards.slice(1) } },
  });
  store.dispatch(paymentActionCreators.deleteCard({ payload: '1' }));
  store.dispatch(paymentActionCreators.deleteCard({ payload: '1' }));
  await settle();
  expect(toasts).toEqual([toast]);
  expect(store.getState().payment.cardsList.map(({ cardId }) => cardId)).toEqual(left);
  expect(store.getState().payment.isLoading).toBe(false);
});

describe('the wallet', () => {
  const request = { paymentToken: '1', amount: 25 };
  const callback = jest.fn();
  beforeEach(() => callback.mockClear());
  const reply = { topupAmount: 25, previousBalance: 10, currentBalance: 35 };

  test('shows a top-up, though it was being loaded from before', async () => {
    let balance = 10;
    const loads: (() => void)[] = [];
    const { store, toasts } = testStore({
      outside: {
        PaymentService: {
          async topupWallet() {
            balance = 35;
            return reply;
          },
          fetchWallet() {
            const wallet = { balance, transactionHistory: [] };
            return new Promise((resolve) => loads.push(() => resolve(wallet)));
          },
        },
      },
    });
    const wallet = () => store.getState().payment.wallet;
    store.dispatch(paymentActionCreators.fetchWalletSilently());
    expect(wallet().isLoading).toBe(false);
    store.dispatch(paymentActionCreators.topupWallet({ request }, callback));
    store.dispatch(paymentActionCreators.topupWallet({ request }, callback));
    expect(wallet().isLoading).toBe(true);
    await settle();
    expect(toasts).toEqual(['$25 added to wallet successfully']);
    expect(callback.mock.calls).toEqual([[{ kind: 'done' }], [{ kind: 'done' }]]);
    for (const load of loads) {
      load();
      await settle();
    }
    expect(wallet()).toEqual({ balance: 35, transactionHistory: [], isLoading: false });
  });

  test('shows a top-up though it can’t be loaded after that, and says nothing of it', async () => {
    const { store, toasts } = testStore({
      outside: { PaymentService: { topupWallet: async () => reply, fetchWallet: lose } },
    });
    store.dispatch(paymentActionCreators.topupWallet({ request }));
    await settle();
    expect(toasts).toEqual(['$25 added to wallet successfully']);
    expect(store.getState().payment.wallet).toMatchObject({ balance: 35, isLoading: false });
  });

  test('shows what was paid in though the reply to the top-up was lost, and knows that it was, also after a refusal', async () => {
    const fetchWallet = async () => ({ balance: 35, transactionHistory: [] });
    const topupWallet = jest.fn(async () => refusal).mockImplementationOnce(lose);
    const { store } = testStore({ outside: { PaymentService: { topupWallet, fetchWallet } } });
    for (let tries = 0; tries < 2; tries += 1) {
      store.dispatch(paymentActionCreators.topupWallet({ request }));
      await settle();
    }
    expect(store.getState().payment).toMatchObject({
      wallet: { balance: 35, isLoading: false },
      unanswered: [TOP_UP],
    });
  });

  test.each([
    ['a top-up', { topupWallet: lose }, paymentActionCreators.topupWallet({ request }, callback), MAY_BE_PAID],
    ['a silent load', { fetchWallet: lose }, paymentActionCreators.fetchWalletSilently(callback), SOMETHING_WENT_WRONG],
  ])('stays as it is when %s fails', async (_, PaymentService, action, toast) => {
    const known = { balance: 10, transactionHistory: [], isLoading: false };
    const { store, toasts } = testStore({ state: { payment: { wallet: known } }, outside: { PaymentService } });
    store.dispatch(action);
    await settle();
    expect(toasts).toEqual([toast]);
    expect(callback).toHaveBeenCalledWith(expect.objectContaining({ kind: 'refused', message: SOMETHING_WENT_WRONG }));
    expect(store.getState().payment.wallet).toEqual(known);
  });
});
