/*
 * Describes a booking from offer to visit. A service offering carries costs and possibly its
 * eligible providers, an appointment holds the chosen slot with its status and prepayment, and
 * arriving yields the session's id and token. The records refer to one another by plain string
 * ids, so the compiler does not notice when a service's id is passed for a provider's.
 */
import type { Id, Iso, Key, Money } from './common.ts';
import type { EligibleProvider } from './connections.ts';

export type AppointmentStatus =
  | 'NEEDS_ACTION'
  | 'PROPOSED'
  | 'BOOKED'
  | 'FULFILLED'
  | 'CANCELLED'
  | 'NO_SHOW'
  | 'PENDING'
  | 'WAITLIST'
  | 'CONFIRMED'
  | 'ARRIVED'
  | 'CHECKED_IN'
  | 'ENTERED_IN_ERROR';
export interface Appointment {
  appointmentId: Id;
  status: AppointmentStatus;
  statusChangingAuthority?: 'PATIENT' | 'PRACTITIONER' | null;
  participantId: Id;
  participantName: string;
  /** The provider. */
  participantImage: Key | null;
  practitionerId: Id;
  /** The same person again. */
  practitionerName: string;
  serviceId: Id;
  serviceName: string;
  serviceType: string;
  /** Minutes. */
  serviceDuration: number;
  serviceCost: Money;
  marketCost?: Money | null;
  recommendedCost?: Money | null;
  startTime: Iso;
  endTime: Iso;
  instantAppointment: boolean;
  encounterId?: Id | null;
  sessionId?: Id | null;
  prePayment?: PrePayment | null;
  /**
   * Feedback can exist with either part null, so its presence does not prove that there is a
   * rating.
   */
  feedback?: { rating: number | null; publicComment: string | null } | null;
}
export interface PrePayment {
  amountPaid: Money;
  /** Never left out. */
  amountRefunded: Money | null;
  /**
   * Lacks PAYER, which PaymentDetails allows, so a request's method cannot be assigned here
   * without handling that case.
   */
  paymentMethod: 'Stripe' | 'Wallet' | 'INSURANCE';
  brand?: string | null;
  last4?: string | null;
}
/** How a request is paid, as the app names it. */
export interface PaymentDetails {
  paymentMethod: 'Stripe' | 'Wallet' | 'PAYER' | 'INSURANCE';
  /**
   * Convert to a number before adding: with the text "5", 20 + amountPaid gives "205", not 25.
   */
  amountPaid?: Money | string;
  chargeId?: string | null;
}
/** Evaluation, Medication, Care Navigation, Coaching and Therapy have a picture. */
export interface ServiceType {
  name: string;
  description: string;
  serviceByTypeCount: number;
}
export interface ServiceOffering {
  id: Id;
  name: string;
  description: string;
  /** Minutes. */
  duration: number;
  cost: Money;
  cashRate?: Money | null;
  marketCost?: Money | null;
  recommendedCost?: Money | null;
  acceptsSlidingScale?: boolean | null;
  slidingScaleRate?: Money | null;
  providerFee?: Money | null;
  systemService?: boolean | null;
  privateService?: boolean | null;
  stateLimited?: boolean | null;
  /**
   * Unlike the optional fields around it, this one must be present, though it may be null.
   */
  operatingStates: string[] | null;
  stateUsageInAppointment?: boolean | null;
  providers?: EligibleProvider[] | null;
}
export interface ArriveForAppointmentResult {
  telesessionId: Id;
  telesessionToken: string;
  sessionStarted: boolean;
  encounterId: Id;
}
export interface NoShowRescheduleRequest {
  serviceId: Id;
  /** In fact the provider's. */
  memberId: Id;
  /**
   * A UTC instant. The request carries neither an end nor a duration.
   */
  startTime: Iso;
}
