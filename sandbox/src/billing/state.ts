import type {
  ContributionSubscription,
  Id,
  InsuranceProfileNodeRequest,
  Money,
  PaymentTransaction,
  RecurringSubscription,
  SavedCard,
} from 'ov-mobile-shared/src/api/records.ts';
import { PerMember } from '../core/perMember.ts';
import type { World } from '../core/world.ts';
import type { Card } from './cards.ts';
import { seedAccount } from './seeds.ts';
import { addToWallet, note } from './wallet.ts';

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

declare module '../core/world.ts' {
  interface States {
    billing: BillingState;
  }
}

export function makeBillingState(world: World): BillingState {
  const accounts = new PerMember(seedAccount);
  world.on('rewarded', ({ memberId, reward: { rewardUnit, rewardAmount } }) => {
    if (rewardUnit !== 'DOLLARS') return;
    addToWallet(world, memberId, rewardAmount);
    note(world, memberId, rewardAmount, { paymentCategory: 'PRIZES' });
  });
  world.on('accountDeleted', ({ memberId }) => accounts.delete(memberId));
  return { accounts, cardTokens: new Map() };
}
