import type {
  ContributionSubscription,
  InsuranceProfileNodeRequest,
  PaymentTransaction,
  SavedCard,
  SubscriptionPackage,
} from '../records.ts';
import { DAY, fromNow } from './time.ts';

export const makeSavedCard = (fields: Partial<SavedCard> = {}): SavedCard => ({
  cardId: 'card-visa',
  brand: 'Visa',
  last4: '4242',
  cardHolderName: 'Alex Morgan',
  expiryMonth: 8,
  expiryYear: new Date().getFullYear() + 3,
  ...fields,
});

export const makePaymentTransaction = (fields: Partial<PaymentTransaction> = {}): PaymentTransaction => ({
  paymentCategory: 'WALLET_TOP_UP',
  amount: 50,
  paidAt: fromNow(-DAY),
  cardLast4: null,
  ...fields,
});

export const makeContribution = (fields: Partial<ContributionSubscription> = {}): ContributionSubscription => ({
  subscriptionAmount: null,
  cancelled: false,
  membersHelped: 0,
  totalContributed: 0,
  ...fields,
});

export const makeSubscriptionPackage = (fields: Partial<SubscriptionPackage> = {}): SubscriptionPackage => ({
  id: 'steady-care',
  name: 'Steady care',
  amount: 120,
  description: 'One price a month, and somebody to talk to whenever you need it.',
  benefits: [
    'Two sessions of your choice each month',
    'Messages answered within a day',
    'Every group, as often as you like',
    'A yearly look back with your matchmaker',
  ],
  ...fields,
});

export const makeInsuranceRecord = (
  fields: Partial<InsuranceProfileNodeRequest> = {},
): InsuranceProfileNodeRequest => ({
  userAccountId: 'sam',
  currentInsurance: 'payer-lantern',
  status: 'APPROVED',
  rejectionNotes: '',
  patientInsuranceData: {
    primaryInsured: true,
    fullName: 'Samuel Ortiz',
    dob: '1988-04-17',
    memberId: 'LFH-204-7781',
    gender: 'OTHER',
    relationshipToPrimarySubscriber: null,
    employerName: null,
    employerGroupId: null,
  },
  ...fields,
});
