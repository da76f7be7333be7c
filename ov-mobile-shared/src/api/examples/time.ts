import type { Day, Iso } from '../records.ts';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const WEEK = 7 * DAY;

/** The moment so many milliseconds from now; a negative number lies in the past. */
export const fromNow = (ms: number): Iso => new Date(Date.now() + ms).toISOString();
export const dayOf = (time: Iso): Day => time.slice(0, 10);
