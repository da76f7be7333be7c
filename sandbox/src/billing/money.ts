import type { Money } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';

export const inCents = (amount: Money): Money => Math.round(amount * 100) / 100;

/** "$40", "$120.50". */
export const inDollars = (amount: Money): string => `$${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;

/** Amounts travel as numbers or as decimal text; only those above 0 count. */
export function amountOf(value: unknown, most = 100_000): Money {
  const isDecimal = typeof value === 'number' || (typeof value === 'string' && /^\d*\.?\d+$/.test(value));
  const amount = isDecimal ? inCents(Number(value)) : 0;
  if (!(amount > 0)) refuse('Please enter an amount above $0.');
  if (amount > most) refuse(`Please enter an amount up to ${inDollars(most)}.`);
  return amount;
}
