import type { Handlers } from '../core/handlers.ts';

export const appointmentsHandlers = {} satisfies Partial<Handlers>;
