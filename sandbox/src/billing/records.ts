import type {
  ContributionSubscription,
  Id,
  InsuranceProfileNodeRequest,
  Money,
  PaymentTransaction,
  RecurringSubscription,
  SavedCard,
} from 'ov-mobile-shared/src/api/records.ts';
import type { PerMember } from '../core/perMember.ts';

export interface Card extends Omit<SavedCard, 'cardId'> {
  /** It can be saved, but every charge fails. */
  refusesCharges: boolean;
}

export interface Account {
  balance: Money;
  cards: (Card & { cardId: Id })[];
  /** Which card paid a charge. */
  charges: Map<Id, Pick<SavedCard, 'brand' | 'last4'>>;
  /** Newest first. */
  history: PaymentTransaction[];
  contribution: ContributionSubscription;
  /** The member does not want to be asked for a contribution. */
  contributionDeclined: boolean;
  recurringSubscription: RecurringSubscription | null;
  insurance: InsuranceProfileNodeRequest | null;
}

export interface BillingState {
  accounts: PerMember<Account>;
  /** Cards that were entered, by their token; saving one uses it up. */
  cardTokens: Map<Id, Card>;
}
