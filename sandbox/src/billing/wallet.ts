import { randomUUID } from 'node:crypto';
import { makePaymentTransaction } from 'ov-mobile-shared/src/api/examples/payments.ts';
import type { Id, Money, PaymentTransaction, SavedCard } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { inCents } from './money.ts';

/** What a payment was for. */
export type Entry = Omit<PaymentTransaction, 'amount' | 'paidAt' | 'cardLast4'>;

/** The history knows the newest payment first. */
export function note(world: World, memberId: Id, amount: Money, entry: Entry, cardLast4: string | null = null): void {
  const paidAt = new Date().toISOString();
  world.billing.accounts.of(memberId).history.unshift(makePaymentTransaction({ ...entry, amount, cardLast4, paidAt }));
}

export function addToWallet(world: World, memberId: Id, amount: Money): void {
  const account = world.billing.accounts.of(memberId);
  account.balance = inCents(account.balance + amount);
}

export function payFromWallet(world: World, memberId: Id, amount: Money, entry: Entry): void {
  if (world.billing.accounts.of(memberId).balance < amount)
    refuse('There is not enough money in your wallet. Please add funds first.');
  addToWallet(world, memberId, -amount);
  note(world, memberId, amount, { ...entry, mode: 'wallet' });
}

/** Charges a saved card and gives the charge's id. */
export function chargeCard(world: World, memberId: Id, cardId: unknown, amount: Money, entry: Entry): Id {
  const { cards, charges } = world.billing.accounts.of(memberId);
  const card = cards.find((one) => one.cardId === cardId) ?? refuse('We could not find this card.');
  if (card.refusesCharges) refuse('Your card has insufficient funds. Please try another one.');
  const chargeId: Id = `ch_${randomUUID()}`;
  charges.set(chargeId, { brand: card.brand, last4: card.last4 });
  note(world, memberId, amount, { ...entry, mode: 'card' }, card.last4);
  return chargeId;
}

export const cardOfCharge = (
  world: World,
  memberId: Id,
  chargeId?: Id | null,
): Pick<SavedCard, 'brand' | 'last4'> | undefined => world.billing.accounts.of(memberId).charges.get(chargeId ?? '');
