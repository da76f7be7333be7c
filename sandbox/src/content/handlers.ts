/*
 * An empty set of handlers, checked against `Handlers` but keeping its own type.
 */
import type { Handlers } from '../core/handlers.ts';

export const contentHandlers = {} satisfies Partial<Handlers>;
