import type { Money } from 'ov-mobile-shared/src/api/records';

/** Whether there is something to pay. Amounts are numbers, or decimals as they were typed. */
export const isPayable = (amount: Money | string | null | undefined) => Number(amount) > 0;

/** With cents, also where there are none: $5.00. */
export const inDollars = (amount: Money) => `$${amount.toFixed(2)}`;

/** An amount that has become another by counting: 1.07 and 1 are 2.0700000000000003 otherwise. */
export const inCents = (amount: Money): Money => Math.round(amount * 100) / 100;
