import type { Id, Money, PaymentDetails } from 'ov-mobile-shared/src/api/records.ts';
import { inDollars } from '../billing/money.ts';
import { allPayers } from '../billing/payers.ts';
import { chargeCard, type Entry, payFromWallet } from '../billing/wallet.ts';
import type { World } from '../core/world.ts';

export interface PaymentOption {
  value: string;
  label: string;
  isPossible: boolean;
  /** Chosen unless the member chooses another one. */
  isFirst: boolean;
}

/** What was just refused is still there, but another one is chosen. */
export function paymentOptions(world: World, memberId: Id, cost: Money, refused?: unknown): PaymentOption[] {
  const { balance, cards, insurance } = world.billing.accounts.of(memberId);
  const payer = allPayers.find(({ _id, active }) => active && _id === insurance?.currentInsurance);
  const options = [
    ...(payer ? [{ value: 'insurance', label: payer.name, isPossible: true }] : []),
    { value: 'wallet', label: `My wallet (${inDollars(balance)})`, isPossible: balance >= cost },
    ...cards.map(({ cardId, brand, last4 }) => ({
      value: cardId,
      label: `${brand} ending on ${last4}`,
      isPossible: true,
    })),
    { value: '', label: 'After the session, you name the price', isPossible: true },
  ];
  const first = options.find(({ isPossible, value }) => isPossible && value !== refused);
  return options.map((option) => ({ ...option, isFirst: option === first }));
}

/** Takes the money in the way that was chosen, or refuses. */
export function takePayment(
  world: World,
  memberId: Id,
  chosen: unknown,
  amountPaid: Money,
  entry: Entry,
): PaymentDetails | null {
  if (!chosen) return null;
  if (chosen === 'insurance') return { paymentMethod: 'INSURANCE' };
  if (chosen !== 'wallet')
    return { paymentMethod: 'Stripe', amountPaid, chargeId: chargeCard(world, memberId, chosen, amountPaid, entry) };
  payFromWallet(world, memberId, amountPaid, entry);
  return { paymentMethod: 'Wallet', amountPaid };
}
