import type { Day, Id, Iso, Key, Money } from './common.ts';

export interface SavedCard {
  cardId: Id;
  brand: string /* "Visa" … */;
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
  serviceName?: string;
  providerName?: string;
  groupName?: string;
  mode?: string /* "wallet", "card" */;
  profilePicture?: Key;
  cardLast4: string | null;
}
export interface GenericPayment {
  amount: Money | string;
  reference: Id; // appointment id, service id or channelUrl
  paymentType: 'APPOINTMENT_CHARGES' | 'SESSION_POST_PAYMENT' | 'DONATIONS' | 'GROUP_DONATIONS';
  paymentToken?: Id /* card payments: a cardId */;
  insuranceType?: string;
  paymentCategory?: 'COPAY' | 'DEPOSIT' | null;
  metaData?: {
    type: string;
    amount: Money | string;
    appointmentId?: Id | null;
    channelUrl?: Id | null;
    groupChannelUrl?: Id;
    groupName?: string;
  };
} // wallet payments
export interface Contribution {
  subscriptionAmount: Money | null /* null or 0: none */;
  cancelled: boolean /* paused */;
  membersHelped: number;
  totalContributed: Money;
}
export interface SubscriptionPackage {
  id: Id;
  name: string;
  amount: Money /* a month */;
  description: string;
  benefits: string[];
}
export interface RecurringSubscription {
  status: 'ACTIVE' | 'INACTIVE' | 'PAUSED' | 'CANCELLED';
}
export interface BillingProfile {
  recurringSubscription: RecurringSubscription | null;
  insuranceProfile: {
    id: Id;
    active: boolean;
    supported: boolean;
    isCopay?: boolean;
    patientInsuranceData?: { memberId: string };
  } | null;
}
export interface InsurancePayer {
  _id: Id;
  id?: Id;
  name: string;
  active: boolean;
}
export interface InsuranceRecord {
  userAccountId: Id;
  currentInsurance?: Id /* payer's _id */;
  status: 'APPROVED';
  rejectionNotes: '';
  patientInsuranceData: {
    primaryInsured: boolean;
    fullName: string;
    dob: Day;
    memberId: string;
    memberIdPhotoFront?: Key;
    memberIdPhotoBack?: Key;
    gender: 'MALE' | 'FEMALE' | 'OTHER';
    relationshipToPrimarySubscriber: 'HUSBAND' | 'WIFE' | 'CHILD' | 'OTHER' | '' | null;
    employerName: string | null;
    employerGroupId: string | null;
  };
}
export interface RewardEntry {
  rewardAmount: number | null;
  rewardUnit: 'POINTS' | 'DOLLARS';
  type: 'APPOINTMENT' | 'GROUP' | 'KELVO' | null;
  reference: Id /* or "KELVO" */;
}
