import type { Money } from 'ov-mobile-shared/src/api/records';
import type { RouteTable } from '../../services/routing';
import type { CheckoutParams } from './checkout/params';
import type { StateConsentParams, StateRefusalParams } from './checkout/StateQuestion';
import type { GenericPaymentParams } from './GenericPaymentScreen';
import type { CardScreenParams, PayStepParams } from './payStep';
import type { SessionCostParams } from './SessionCostScreen';
import type { SubscriptionPackageParams } from './SubscriptionPackageScreen';

export interface PaymentsScreens {
  ADD_PAYMENT_METHOD_AND_PAY_SCREEN: PayStepParams | undefined;
  PAYMENT_SCREEN: CardScreenParams | undefined;
  MY_WALLET_SCREEN: undefined;
  // Nothing in the app leads to these yet.
  SUBSCRIPTION_PACKAGE_SCREEN: SubscriptionPackageParams | undefined;
  CARD_LIST_SCREEN: CardScreenParams | undefined;
  GENERIC_PAYMENT_SCREEN: GenericPaymentParams;
  SESSION_COST_SCREEN: SessionCostParams;
  SESSION_PAID_SCREEN: undefined;
  INVOICE_SCREEN: { serviceCost?: Money } | undefined;
  APPOINTMENT_PAYMENT_OPTIONS_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_INSURANCE_LIST_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_OTHER_INSURANCE_OPTIONS_LIST_SCREEN: CheckoutParams | undefined;
  ADD_INSURANCE_INFORMATION: CheckoutParams | undefined;
  ADD_INSURANCE_PHOTO_ID_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_ACTUAL_PRICE_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_CASH_DEPOSIT_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_COPAY_SCREEN: CheckoutParams | undefined;
  APPOINTMENT_GENERIC_COPAY_DEPOSIT_SCREEN: CheckoutParams | undefined;
  NEW_PAYMENT_DETAILS_SCREEN: CheckoutParams | undefined;
  CONFIRM_AND_PAY_SCREEN: CheckoutParams | undefined;
  EXCLUSION_CRITERIA_FOR_CLINICIANS_SCREEN: CheckoutParams | undefined;
  EXCLUSION_CRITERIA_NOT_PASSED_SCREEN: StateRefusalParams | undefined;
  REQUEST_APPT_STATE_CONSENT_SCREEN: StateConsentParams | undefined;
  REQUEST_APPT_STATE_CONSENT_REJECTION_SCREEN: StateRefusalParams | undefined;
}

export const paymentsRoutes: RouteTable<PaymentsScreens> = {
  ADD_PAYMENT_METHOD_AND_PAY_SCREEN: { load: async () => (await import('./screens')).AddPaymentMethodAndPayScreen },
  PAYMENT_SCREEN: { load: async () => (await import('./screens')).PaymentCardScreen },
  MY_WALLET_SCREEN: { load: async () => (await import('./screens')).MyWalletScreen },
  SUBSCRIPTION_PACKAGE_SCREEN: { load: async () => (await import('./screens')).SubscriptionPackageScreen },
  CARD_LIST_SCREEN: { load: async () => (await import('./screens')).CardListScreen },
  GENERIC_PAYMENT_SCREEN: { load: async () => (await import('./screens')).GenericPaymentScreen },
  SESSION_COST_SCREEN: { load: async () => (await import('./screens')).SessionCostScreen },
  SESSION_PAID_SCREEN: { load: async () => (await import('./screens')).SessionPaidScreen },
  INVOICE_SCREEN: { load: async () => (await import('./screens')).InvoiceScreen },
  APPOINTMENT_PAYMENT_OPTIONS_SCREEN: { load: async () => (await import('./screens')).ApptPaymentOptionsScreen },
  APPOINTMENT_INSURANCE_LIST_SCREEN: { load: async () => (await import('./screens')).ApptInsuranceListScreen },
  APPOINTMENT_OTHER_INSURANCE_OPTIONS_LIST_SCREEN: {
    load: async () => (await import('./screens')).ApptOtherInsuranceOptionsListScreen,
  },
  ADD_INSURANCE_INFORMATION: { load: async () => (await import('./screens')).AddInsuranceInformationScreen },
  ADD_INSURANCE_PHOTO_ID_SCREEN: { load: async () => (await import('./screens')).AddInsurancePhotoIDScreen },
  APPOINTMENT_ACTUAL_PRICE_SCREEN: { load: async () => (await import('./screens')).ApptActualPriceScreen },
  APPOINTMENT_CASH_DEPOSIT_SCREEN: { load: async () => (await import('./screens')).CashDepositScreen },
  APPOINTMENT_COPAY_SCREEN: { load: async () => (await import('./screens')).CoPayAmountScreen },
  APPOINTMENT_GENERIC_COPAY_DEPOSIT_SCREEN: { load: async () => (await import('./screens')).GenericCopayDepositScreen },
  NEW_PAYMENT_DETAILS_SCREEN: { load: async () => (await import('./screens')).NewPaymentDetailsScreen },
  CONFIRM_AND_PAY_SCREEN: { load: async () => (await import('./screens')).ConfirmAndPayScreen },
  EXCLUSION_CRITERIA_FOR_CLINICIANS_SCREEN: {
    load: async () => (await import('./screens')).ExclusionCriteriaForCliniciansScreen,
  },
  EXCLUSION_CRITERIA_NOT_PASSED_SCREEN: {
    load: async () => (await import('./screens')).ExclusionCriteriaNotPassedScreen,
  },
  REQUEST_APPT_STATE_CONSENT_SCREEN: { load: async () => (await import('./screens')).ApptStateLimitedConsentScreen },
  REQUEST_APPT_STATE_CONSENT_REJECTION_SCREEN: {
    load: async () => (await import('./screens')).ApptStateLimitedConsentRejectionScreen,
  },
};
