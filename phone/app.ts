import { join } from 'node:path';

/** The folder of the app. */
export const app = join(import.meta.dirname, '..');

/** The folder of the phone bundles that are tried. */
export const bundles = join(app, process.env.BUNDLES ?? 'dist/phone-plain');
