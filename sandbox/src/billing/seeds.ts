import {
  makeContribution,
  makeInsuranceRecord,
  makePaymentTransaction,
  makeSavedCard,
} from 'ov-mobile-shared/src/api/examples/payments.ts';
import { DAY, fromNow, HOUR } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, PaymentTransaction, SavedCard } from 'ov-mobile-shared/src/api/records.ts';
import type { Account } from './records.ts';

const emptyAccount = (): Account => ({
  balance: 0,
  cards: [],
  charges: new Map(),
  history: [],
  contribution: makeContribution(),
  contributionDeclined: false,
  recurringSubscription: null,
  insurance: null,
});

const card = (fields: Partial<SavedCard>) => ({ ...makeSavedCard(fields), refusesCharges: false });

const payment = (days: number, hours: number, fields: Partial<PaymentTransaction>): PaymentTransaction =>
  makePaymentTransaction({ ...fields, paidAt: fromNow(-days * DAY - hours * HOUR) });

const accounts: Record<Id, () => Partial<Account>> = {
  alex: () => ({
    balance: 120.5,
    cards: [
      card({ cardId: 'card-visa' }),
      card({ cardId: 'card-mastercard', brand: 'Mastercard', last4: '4444', expiryMonth: 11 }),
      card({ cardId: 'card-american-express', brand: 'American Express', last4: '0005', expiryMonth: 2 }),
      card({ cardId: 'card-discover', brand: 'Discover', last4: '1117', cardHolderName: 'Robin Morgan' }),
    ],
    history: [
      payment(1, 1, {
        paymentCategory: 'SESSION_PAYMENT',
        amount: 110,
        serviceName: 'Individual therapy',
        providerName: 'Maya Okafor',
        profilePicture: 'people/maya-okafor.png',
        mode: 'card',
        cardLast4: '4242',
      }),
      payment(1, 2, { amount: 100, mode: 'card', cardLast4: '4242' }),
      payment(4, 3, {
        paymentCategory: 'GROUP_PAYMENT',
        amount: 20,
        groupName: 'Sober Sundays',
        profilePicture: 'groups/sober-sundays.png',
        mode: 'wallet',
      }),
      payment(4, 4, { paymentCategory: 'PRIZES', amount: 2 }),
      payment(4, 5, { paymentCategory: 'COMMUNITY_PAYMENT', amount: 10, mode: 'card', cardLast4: '4444' }),
      payment(12, 2, {
        paymentCategory: 'SESSION_PAYMENT',
        amount: 40,
        serviceName: 'Finding your way',
        providerName: 'Tomasz Nowak',
        mode: 'wallet',
      }),
      payment(12, 3, { amount: 50.5, mode: 'card', cardLast4: '0005' }),
    ],
    contribution: makeContribution({ subscriptionAmount: 15, membersHelped: 12, totalContributed: 120 }),
    recurringSubscription: { status: 'INACTIVE' },
  }),
  sam: () => ({
    cards: [card({ cardId: 'card-visa', cardHolderName: 'Samuel Ortiz' })],
    contribution: makeContribution({ subscriptionAmount: 5, cancelled: true, membersHelped: 2, totalContributed: 20 }),
    insurance: makeInsuranceRecord(),
  }),
};

export const seedAccount = (memberId: Id): Account => ({ ...emptyAccount(), ...accounts[memberId]?.() });
