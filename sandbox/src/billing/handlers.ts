import type { Handlers } from '../core/handlers.ts';

export const billingHandlers = {} satisfies Partial<Handlers>;
