// All of them come in one piece: whoever pays goes through several.
export { AddPaymentMethodAndPayScreen } from './AddPaymentMethodAndPayScreen';
export { CardListScreen } from './CardListScreen';
export { AddInsuranceInformationScreen } from './checkout/AddInsuranceInformationScreen';
export { AddInsurancePhotoIDScreen } from './checkout/AddInsurancePhotoIDScreen';
export { ApptPaymentOptionsScreen } from './checkout/ApptPaymentOptionsScreen';
export { ConfirmAndPayScreen } from './checkout/ConfirmAndPayScreen';
export { ApptInsuranceListScreen, ApptOtherInsuranceOptionsListScreen } from './checkout/Insurers';
export { NewPaymentDetailsScreen } from './checkout/NewPaymentDetailsScreen';
export {
  ApptActualPriceScreen,
  CashDepositScreen,
  CoPayAmountScreen,
  GenericCopayDepositScreen,
} from './checkout/PriceScreen';
export {
  ApptStateLimitedConsentRejectionScreen,
  ApptStateLimitedConsentScreen,
  ExclusionCriteriaForCliniciansScreen,
  ExclusionCriteriaNotPassedScreen,
} from './checkout/StateQuestion';
export { GenericPaymentScreen } from './GenericPaymentScreen';
export { InvoiceScreen } from './InvoiceScreen';
export { MyWalletScreen } from './MyWalletScreen';
export { PaymentCardScreen } from './PaymentCardScreen';
export { SessionCostScreen } from './SessionCostScreen';
export { SessionPaidScreen } from './SessionPaidScreen';
export { SubscriptionPackageScreen } from './SubscriptionPackageScreen';
