/*
 * Describes the payment, subscription and insurance data that the app exchanges with the back end,
 * as types alone, so nothing here is checked at run time. A SavedCard lends its cardId to top-ups
 * and card payments as their paymentToken. BillingProfile joins the recurring subscription with
 * the insurance profile, and either may be null without the other. An InsurancePayer is named in
 * an insurance request by its _id.
 */
import type { Day, Id, Iso, Key, Money } from './common.ts';

export interface SavedCard {
  cardId: Id;
  /** "Visa" …. */
  brand: string | null;
  last4: string;
  cardHolderName: string;
  expiryMonth: number;
  expiryYear: number;
}
export interface PaymentTransaction {
  paymentCategory:
    | 'SESSION_PAYMENT'
    | 'COMMUNITY_PAYMENT'
    | 'GROUP_PAYMENT'
    | 'PRIZES'
    | 'APP_SUBSCRIPTION'
    | 'WALLET_TOP_UP';
  amount: Money;
  paidAt: Iso;
  /**
   * This name and the two after it may be missing as well as null, so test them with `??` or `==
   * null`, which cover both.
   */
  serviceName?: string | null;
  providerName?: string | null;
  groupName?: string | null;
  /** "wallet", "card". */
  mode?: string | null;
  profilePicture?: Key | null;
  cardLast4: string | null;
}
export interface PaymentHistoryPage {
  paymentHistory: PaymentTransaction[];
  currentPage: number;
  totalPages: number;
}
export interface WalletTopUpRequest {
  /** A cardId. */
  paymentToken: Id;
  /**
   * May come as text: convert it before calculating, since `+` would join two strings instead of
   * adding them.
   */
  amount: Money | string;
}
export interface GenericPayment {
  amount: Money | string;
  /** Appointment id, service id or channelUrl. */
  reference: Id;
  /**
   * The type does not tie this to `reference`: a channelUrl beside APPOINTMENT_CHARGES compiles,
   * so the caller has to pair them rightly.
   */
  paymentType: 'APPOINTMENT_CHARGES' | 'SESSION_POST_PAYMENT' | 'DONATIONS' | 'GROUP_DONATIONS';
  /** Card payments: a cardId. */
  paymentToken?: Id;
  insuranceType?: string;
  paymentCategory?: 'COPAY' | 'DEPOSIT' | null;
  /** Wallet payments only. */
  metaData?: {
    type: string;
    amount: Money | string;
    appointmentId?: Id | null;
    channelUrl?: Id | null;
    groupChannelUrl?: Id;
    groupName?: string;
  };
}
export interface ContributionSubscription {
  /** Null or 0: none. */
  subscriptionAmount: Money | null;
  /** Paused. */
  cancelled: boolean;
  membersHelped: number;
  totalContributed: Money;
}
/** Whether a contribution is to be offered. */
export interface SubscriptionStatus {
  subscriptionRequired: boolean;
  subscriptionCancelled: boolean;
}
export interface SubscriptionPackage {
  id: Id;
  name: string;
  /** A month. */
  amount: Money;
  description: string;
  benefits: string[] | null;
}
export interface RecurringSubscription {
  status: 'ACTIVE' | 'INACTIVE' | 'PAUSED' | 'CANCELLED';
}
export interface BillingProfile {
  recurringSubscription: RecurringSubscription | null;
  insuranceProfile: InsuranceProfile | null;
}
export interface InsuranceProfile {
  id: Id;
  active: boolean;
  supported: boolean;
  isCopay?: boolean | null;
  patientInsuranceData?: { memberId: string } | null;
}
export interface InsurancePayer {
  _id: Id;
  /**
   * May be missing or null, unlike `_id`, so `_id` is the one to match payers by.
   */
  id?: Id | null;
  name: string;
  active: boolean;
}
export interface InsuranceProfileNodeRequest {
  userAccountId: Id;
  /** Payer's _id. */
  currentInsurance?: Id | null;
  /**
   * The one status the type admits; a request with another does not compile.
   */
  status: 'APPROVED';
  rejectionNotes: '';
  patientInsuranceData: {
    primaryInsured: boolean;
    fullName: string;
    dob: Day;
    memberId: string;
    memberIdPhotoFront?: Key | null;
    memberIdPhotoBack?: Key | null;
    gender: 'MALE' | 'FEMALE' | 'OTHER';
    relationshipToPrimarySubscriber: 'HUSBAND' | 'WIFE' | 'CHILD' | 'OTHER' | '' | null;
    employerName: string | null;
    employerGroupId: string | null;
  };
}
export interface RewardEntry {
  /**
   * Read it together with `rewardUnit`: 50 is 50 points or 50 dollars, so entries of different
   * units must not be summed. Null has to be handled before any sum.
   */
  rewardAmount: number | null;
  rewardUnit: 'POINTS' | 'DOLLARS';
  type: 'APPOINTMENT' | 'GROUP' | 'KELVO' | null;
  /** Or "KELVO". */
  reference: Id | null;
}
