import type { Id, Iso, Key, Money } from './common.ts';
import type { EligibleProvider } from './connections.ts';

export type AppointmentStatus = 'NEEDS_ACTION' | 'PROPOSED' | 'BOOKED' | 'FULFILLED' | 'CANCELLED' | 'NO_SHOW';
export interface Appointment {
  appointmentId: Id;
  status: AppointmentStatus;
  statusChangingAuthority?: 'PATIENT' | 'PRACTITIONER';
  participantId: Id;
  participantName: string;
  participantImage: Key | null; // the provider
  practitionerId: Id;
  practitionerName: string; // the same person again
  serviceId: Id;
  serviceName: string;
  serviceType: string;
  serviceDuration: number /* minutes */;
  serviceCost: Money;
  marketCost?: Money;
  recommendedCost?: Money;
  startTime: Iso;
  endTime: Iso;
  instantAppointment: boolean;
  encounterId?: Id;
  sessionId?: Id;
  prePayment?: PrePayment;
  feedback?: { rating: number; publicComment: string | null };
}
export interface PrePayment {
  amountPaid: Money;
  amountRefunded: Money | null /* never left out */;
  paymentMethod: 'Stripe' | 'Wallet' | 'INSURANCE';
  brand?: string;
  last4?: string;
}
export interface PaymentDetails {
  paymentMethod: 'Stripe' | 'Wallet' | 'PAYER' | 'INSURANCE';
  amountPaid?: Money;
  chargeId?: string | null;
} // what requests carry
export interface ServiceType {
  name: string;
  description: string;
  serviceByTypeCount: number;
} // with a picture: Evaluation, Medication, Care Navigation, Coaching, Therapy
export interface ServiceOffering {
  id: Id;
  name: string;
  description: string;
  duration: number /* minutes */;
  cost: Money;
  cashRate?: Money;
  marketCost?: Money;
  recommendedCost?: Money;
  acceptsSlidingScale?: boolean;
  slidingScaleRate?: Money;
  providerFee?: Money;
  systemService?: boolean;
  privateService?: boolean;
  stateLimited?: boolean;
  operatingStates: string[] | null;
  stateUsageInAppointment?: boolean;
  providers?: EligibleProvider[];
}
export interface VideoArrival {
  telesessionId: Id;
  telesessionToken: string;
  sessionStarted: boolean;
  encounterId: Id;
}
