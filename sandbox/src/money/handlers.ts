/*
 * Offers an empty handler table, still checked against the Handlers type.
 */
import type { Handlers } from '../core/handlers.ts';

export const moneyHandlers = {} satisfies Partial<Handlers>;
