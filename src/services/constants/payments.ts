/*
 * Holds the messages, option tables and form choices around payments and insurance. The tables are
 * plain data without shared state, but FILTER_TRANSACTIONS reads TRANSACTIONS_TYPE while the
 * module loads and so has to come after it.
 */
import { table } from 'ov-mobile-shared/src/constants/table';

export const STRIPE_ERROR = 'Payment service error, please try later';
/**
 * Claims no failure: when the answer is lost, it stays open whether the money has moved.
 */
export const MAY_BE_PAID = 'We got no answer, but your payment may have gone through';

/**
 * Insurance is 'USE_INSURANCE' here but 'INSURANCE' in the two tables below, so values of one
 * table cannot be compared with those of another.
 */
export const PAYMENT_OPTIONS = table('PAY_CASH', 'USE_INSURANCE', 'USE_SUBSCRIPTION');
export const PAYMENT_METHOD = table('OTHER', 'INSURANCE', 'SUBSCRIPTION');
export const PAYEE = table('TRANSACTIONAL', 'INSURANCE', 'RECURRING_SUBSCRIPTION');

export const PAYMENT_MODE_TYPE = { COPAY_PAYMENT: 'COPAY', DEPOSIT_PAYMENT: 'DEPOSIT' } as const;
export const PAYMENT_SCREENS_CONTENT = {
  COPAY_SCREEN: {
    HEADING: 'You have a co-pay for this service',
    SUB_TEXT: 'This amount is based on your insurance coverage. Please reach out if you have any questions',
  },
  DEPOSIT_SCREEN: {
    HEADING: 'Deposit required to book',
    SUB_TEXT:
      'Your insurance is out-of-network. After your benefits are verified we will either credit or invoice you based on your coverage.',
  },
} as const;

export const TRANSACTIONS_TYPE = table(
  'SESSION_PAYMENT',
  'COMMUNITY_PAYMENT',
  'GROUP_PAYMENT',
  'PRIZES',
  'APP_SUBSCRIPTION',
  'WALLET_TOP_UP',
);
/**
 * Pairs a title with the value to filter by. A type added to TRANSACTIONS_TYPE cannot be chosen
 * until it has a row here.
 */
export const FILTER_TRANSACTIONS = [
  { title: 'All transactions', value: '' },
  { title: 'Session payments', value: TRANSACTIONS_TYPE.SESSION_PAYMENT },
  { title: 'Community contributions', value: TRANSACTIONS_TYPE.COMMUNITY_PAYMENT },
  { title: 'Group contributions', value: TRANSACTIONS_TYPE.GROUP_PAYMENT },
  { title: 'Prizes', value: TRANSACTIONS_TYPE.PRIZES },
  { title: 'App subscriptions', value: TRANSACTIONS_TYPE.APP_SUBSCRIPTION },
  { title: 'Wallet Topups', value: TRANSACTIONS_TYPE.WALLET_TOP_UP },
] as const;

// The insurance forms
export const GENDERS = ['MALE', 'FEMALE', 'OTHER'] as const;
export const RELATIONSHIPS_TO_CLIENTS = ['HUSBAND', 'WIFE', 'CHILD', 'OTHER'] as const;
/** The end of the file name of a photo of the insurance card. */
export const ID_CARD_SIDE_IDENTIFIERS = { FRONT: 'id-card-front-side', BACK: 'id-card-back-side' } as const;
