import type { Money } from 'ov-mobile-shared/src/api/records';

/** Whether there is something to pay. Amounts are numbers, or decimals as they were typed. */
export const isPayable = (amount: Money | string | null | undefined) => Number(amount) > 0;
