import type { Handlers } from '../core/handlers.ts';

export const membersHandlers = {} satisfies Partial<Handlers>;
