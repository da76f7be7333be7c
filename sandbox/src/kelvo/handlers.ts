import type { Handlers } from '../core/handlers.ts';

export const kelvoHandlers = {} satisfies Partial<Handlers>;
