import type { GenericPayment, Money, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { PAYMENT_MODE_TYPE, PAYMENT_SCREENS_CONTENT } from '../../../services/constants/payments';
import type { CheckoutParams } from './params';

/** In what the screens that say a price differ. */
export interface PriceKind {
  /** What is shown and what is charged. */
  price: (params: CheckoutParams, service: Partial<ServiceOffering> | undefined) => Money | string;
  texts: (params: CheckoutParams) => { heading: string; text: string };
  category: (params: CheckoutParams) => Pick<GenericPayment, 'paymentCategory'>;
  /** Books in the older form, with this for a missing payee. */
  older?: { payee: string | null };
  /** Also members who are covered pay; an appointment is confirmed only when the opener says so. */
  alwaysPays?: boolean;
}

const { COPAY_SCREEN, DEPOSIT_SCREEN } = PAYMENT_SCREENS_CONTENT;
const textsOf = ({ HEADING, SUB_TEXT }: typeof COPAY_SCREEN | typeof DEPOSIT_SCREEN) => ({
  heading: HEADING,
  text: SUB_TEXT,
});
const costOf = (service: Partial<ServiceOffering> | undefined) => String(service?.cost ?? 0);

export const actualPrice: PriceKind = {
  price: (_, service) => service?.cashRate || costOf(service),
  texts: ({ paymentMethod }) => ({
    heading: paymentMethod === 'PAY_CASH' ? 'The price of this appointment is' : "We don't have their insurance yet",
    text:
      paymentMethod === 'USE_INSURANCE'
        ? 'We are working on it! In the meantime, this is the cost to cover your appointment,'
        : 'Please select your payment method below.',
  }),
  category: () => ({ paymentCategory: null }),
};

export const deposit: PriceKind = {
  price: ({ depositAmount }, service) => depositAmount ?? costOf(service),
  texts: () => textsOf(DEPOSIT_SCREEN),
  category: () => ({}),
  older: { payee: '' },
};

export const coPay: PriceKind = {
  price: ({ copayAmount }, service) => copayAmount ?? costOf(service),
  texts: () => textsOf(COPAY_SCREEN),
  category: () => ({}),
  older: { payee: null },
};

export const coPayOrDeposit: PriceKind = {
  price: ({ amount }, service) => amount ?? (service?.cashRate || costOf(service)),
  texts: ({ isCoPayScreen }) => textsOf(isCoPayScreen ? COPAY_SCREEN : DEPOSIT_SCREEN),
  category: ({ isCoPayScreen }) => ({
    paymentCategory: isCoPayScreen ? PAYMENT_MODE_TYPE.COPAY_PAYMENT : PAYMENT_MODE_TYPE.DEPOSIT_PAYMENT,
  }),
  alwaysPays: true,
};
