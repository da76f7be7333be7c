import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { app } from './app.ts';

/**
 * Stands in for the settings of a real environment. Any value will do for most. The hosts are the sandbox, but for that
 * of the cards: it is kept from the log.
 */
export function serviceSettings() {
  const source = readFileSync(join(app, 'ov-mobile-shared/src/constants/settings.ts'), 'utf8');
  const names = new Set(source.match(/(?<=process\.env\.)EXPO_PUBLIC_\w+/g));
  names.delete('EXPO_PUBLIC_CONFIGURATION');
  const values = [...names].map((name) => {
    if (/URL$/.test(name)) return [name, 'https://x.example/'];
    return [name, /HOSTS?$/.test(name) ? 'sandbox.example' : 'x'];
  });
  return {
    ...Object.fromEntries(values),
    EXPO_PUBLIC_STRIPE_HOST: 'cards.example',
    EXPO_PUBLIC_ENVIRONMENT: 'development',
  };
}
