import type { GenericPayment, Id, Money, PaymentDetails } from 'ov-mobile-shared/src/api/records';

interface ToPay {
  /** Dollars, as the member typed them. */
  amount?: Money | string;
  /** What the money is for: a group's channel, an appointment or a service. */
  reference?: Id;
}

/** What the pay step takes. It leaves the stack first, and tells then. */
export type PayStepParams = ToPay & {
  type?: Exclude<GenericPayment['paymentType'], 'SESSION_POST_PAYMENT'>;
  onSuccess?: (paid: PaymentDetails) => void;
};

/**
 * What the card screen takes. Without `onSuccess` the card is only saved; the last two kinds leave the payment to whoever
 * opened the screen.
 */
export type CardScreenParams =
  | PayStepParams
  | (ToPay & { type: 'SESSION_POST_PAYMENT'; onSuccess?: (chargeId: Id) => void })
  | (ToPay & { type: 'ADD_FUNDS'; onSuccess?: (cardId: Id) => void })
  | (ToPay & {
      type: 'APP_SUBSCRIPTIONS';
      onSuccess?: (cardId: Id, done: () => void, fail: (message: string) => void) => void;
    });
