import type { Money } from 'ov-mobile-shared/src/api/records';
import type { Member } from '../../../store/auth/types';

/** How the offer of a monthly contribution is opened: from sign-up without any of these. */
export interface OfferParams {
  /** Chosen before, on the member's own contributions. */
  subscriptionAmount?: Money | null;
  /** From inside the app. */
  manualSubscription?: boolean;
  /** What is being changed runs; otherwise it is paused, or there is none. */
  subscriptionActive?: boolean;
  /** The result of the sign-in, for the end of the sign-up. */
  data?: Member | null;
}

export const NO_SUBSCRIPTION_SERVICE = 'Something went wrong with the subscription service.';
