// Builds the phone bundles and walks every journey on an Android phone and on an iPhone.
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import process from 'node:process';
import { answers, root as app, build, freePort, start } from '../scripts/tools.ts';
import { journeys } from './journeys.ts';

const port = String(await freePort());
const platforms = ['android', 'ios'];
/** Bundles that can be read, so that a fault is told with the lines of the sources. */
const readable = ['--no-minify', '--no-bytecode', '--source-maps'];

/** Any value will do for most settings. The hosts are the sandbox, but for that of the cards: it is kept from the log. */
function settings() {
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

const walk = (platform: string, journey: string, bundles: string) =>
  new Promise<number>((resolve) => {
    const phone = start('node', ['phone/run.ts', platform, journey], { PORT: port, BUNDLES: `dist/${bundles}` });
    phone.on('close', (code) => resolve(code ?? 1));
  });

build('phone-plain', platforms, readable);
build('phone-services', platforms, readable, settings());
const sandbox = start('node', ['sandbox/src/server.ts'], { PORT: port }, 'ignore');
await answers(`http://127.0.0.1:${port}/sandbox`);
const wanted = Object.entries(journeys).filter(([journey]) => journey.includes(process.argv[2] ?? ''));
const walks = wanted.flatMap(([journey, { withServices }]) =>
  platforms.map((platform) => () => walk(platform, journey, withServices ? 'phone-services' : 'phone-plain')),
);
/** Each hand takes the next walk when it is done with one. */
const failed: typeof walks = [];
const hand = async () => {
  for (let next = walks.pop(); next; next = walks.pop()) if (await next()) failed.push(next);
};
await Promise.all(Array.from({ length: Math.max(2, availableParallelism() / 2) }, hand));
// A machine that is busy for a moment fails no build: there, what failed is walked once more, alone.
let faults = failed.length;
if (process.env.CI) for (const again of failed) if (!(await again())) faults--;
sandbox.kill();
process.exitCode = faults ? 1 : 0;
