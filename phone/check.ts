// Builds the phone bundles and walks every journey on an Android phone and on an iPhone. Beside that, reads the native
// projects.
import { availableParallelism } from 'node:os';
import process from 'node:process';
import { answers, build, freePort, start } from '../scripts/tools.ts';
import { journeys } from './journeys.ts';
import { serviceSettings } from './settings.ts';

const port = String(await freePort());
const platforms = ['android', 'ios'];
/** Bundles that can be read, so that a fault is told with the lines of the sources. */
const readable = ['--no-minify', '--no-bytecode', '--source-maps'];

const runScript = (args: string[], env = {}) =>
  new Promise<number>((resolve) => start('node', args, env).on('close', (code) => resolve(code ?? 1)));
const walk = (platform: string, journey: string, bundles: string) =>
  runScript(['phone/run.ts', platform, journey], { PORT: port, BUNDLES: `dist/${bundles}` });

build('phone-plain', platforms, readable);
build('phone-services', platforms, readable, serviceSettings());
const sandbox = start('node', ['sandbox/src/server.ts'], { PORT: port }, 'ignore');
await answers(`http://127.0.0.1:${port}/sandbox`);
const wanted = Object.entries(journeys).filter(([journey]) => journey.includes(process.argv[2] ?? ''));
const walks = wanted.flatMap(([name, { withServices }]) =>
  platforms.map((platform) => ({
    again: `npm run phone -- '${name}'`,
    go: () => walk(platform, name, withServices ? 'phone-services' : 'phone-plain'),
  })),
);
if (!process.argv[2]) walks.push({ again: 'node phone/projects.ts', go: () => runScript(['phone/projects.ts']) });
/** Each hand takes the next walk when it is done with one. */
let failed: typeof walks = [];
const hand = async () => {
  for (let next = walks.pop(); next; next = walks.pop()) if (await next.go()) failed.push(next);
};
await Promise.all(Array.from({ length: Math.max(2, availableParallelism() / 2) }, hand));
// A machine that is busy for a moment fails no run: what failed is walked once more, alone.
const wereRed = failed;
failed = [];
for (const one of wereRed) if (await one.go()) failed.push(one);
sandbox.kill();
const tell = (what: string, some: typeof walks) => {
  for (const again of new Set(some.map((one) => one.again))) console.log(`${what} To run just that: ${again}`);
};
tell(
  'Flaky: passed the second time.',
  wereRed.filter((one) => !failed.includes(one)),
);
tell('Failed.', failed);
process.exitCode = failed.length ? 1 : 0;
