import type { BillingProfile, InsurancePayer, Money, PaymentDetails } from 'ov-mobile-shared/src/api/records';
import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import type { PAYEE, PAYMENT_OPTIONS } from '../../../services/constants/payments';
import type { BookingFlowParams } from '../../appointments/bookingSteps';
import type { InsuranceFormData } from './insuranceForm';

/** What the steps of a checkout hand on to each other, each with all that it has received. */
export interface CheckoutParams extends BookingFlowParams {
  /** One that is to be confirmed or changed. Without it a new one is booked. */
  appointment?: KnownAppointment | null;
  paymentMethod?: keyof typeof PAYMENT_OPTIONS;
  payee?: keyof typeof PAYEE;
  selectedInsurance?: InsurancePayer | null;
  insuranceList?: InsurancePayer[];
  insuranceData?: InsuranceFormData;
  selectedBillingProfile?: BillingProfile | null;
  profile?: { patient?: { passedFirstAppointmentFlow?: boolean } | null } | null;
  amount?: Money | string;
  depositAmount?: Money | string;
  copayAmount?: Money | string;
  isCoPayScreen?: boolean;
  isCnfirmApptByMemberflow?: boolean;
  /** Takes the payment, and does the rest itself. */
  onConfirmOrRequestAppointmentByMember?: (paid: PaymentDetails) => void;
}

/** Only the member's own record says so: a payer with whom there is a contract may still not cover them. */
export const isInsured = (profile: BillingProfile | null | undefined) =>
  !!(profile?.insuranceProfile?.active || profile?.insuranceProfile?.supported);
