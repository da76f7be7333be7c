// One phone, one journey. Ends with 1 where anything went wrong.
import { performance } from 'node:perf_hooks';
import process from 'node:process';
import type { Platform } from './contracts.ts';
import { faults, report } from './faults.ts';
import { journeys } from './journeys.ts';
import { summary } from './modules.ts';
import { askSandbox, sandboxLink } from './native/network.ts';
import { startPhone } from './phone.ts';

const [platform, name = ''] = process.argv.slice(2) as [Platform, string];
const { member, withServices, walk } = journeys[name] ?? {};
if (!walk) throw new Error(`The journeys are: ${Object.keys(journeys).join(', ')}`);

const sandbox = { port: Number(process.env.PORT ?? 8090), world: `${platform}-${name.replaceAll(' ', '-')}` };
const { link } = await askSandbox<{ link?: string }>(sandbox, '/sandbox/reset', { member });
const started = performance.now();
const { stdout } = process;
const device = startPhone({ platform, sandbox, link: link && sandboxLink(link, platform, withServices) });
await walk(device, sandbox).catch((error) => report('crash', error));

const times = new Map<string, number>();
for (const { kind, text } of faults) times.set(`${kind}: ${text}`, (times.get(`${kind}: ${text}`) ?? 0) + 1);
const seconds = ((performance.now() - started) / 1000).toFixed(1);
const lines = [...times].map(([text, count]) => `  ${count > 1 ? `${count} times ` : ''}${text}`);
stdout.write(
  [`${platform} ${name}: ${faults.length || 'no'} faults, ${seconds} s; modules run: ${summary()}`, ...lines, ''].join(
    '\n',
  ),
  () => process.exit(faults.length ? 1 : 0),
);
