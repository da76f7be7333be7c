import type { Saga } from './core/effects';

/** One for each slice, and one for the live chat. */
export const workers: (() => Saga)[] = [];

/** These go on when a member signs out. */
export const lastingWorkers: (() => Saga)[] = [];
