import type { RouteTable } from '../../services/routing';
import type { CardScreenParams, PayStepParams } from './payStep';

export interface PaymentsScreens {
  ADD_PAYMENT_METHOD_AND_PAY_SCREEN: PayStepParams | undefined;
  PAYMENT_SCREEN: CardScreenParams | undefined;
  MY_WALLET_SCREEN: undefined;
}

export const paymentsRoutes: RouteTable<PaymentsScreens> = {
  ADD_PAYMENT_METHOD_AND_PAY_SCREEN: {
    load: async () => (await import('./AddPaymentMethodAndPayScreen')).AddPaymentMethodAndPayScreen,
  },
  PAYMENT_SCREEN: { load: async () => (await import('./PaymentCardScreen')).PaymentCardScreen },
  MY_WALLET_SCREEN: { load: async () => (await import('./MyWalletScreen')).MyWalletScreen },
};
