import type { splashScreen as Native } from './splashScreen';

/** A browser has none. */
export const splashScreen: typeof Native = { keep() {}, hide() {} };
