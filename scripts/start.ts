// The app in the browser with live reload, against the sandbox. Both stand behind one address.
import { answers, findProgram, freePort, start } from './tools.ts';

const port = process.env.PORT ?? '8090';

const metro = await freePort();
const bundler = start('expo', ['start', '--localhost', '--port', String(metro)], { BROWSER: 'none' });
const sandbox = start(
  'node',
  ['--watch-path=sandbox/src', '--watch-path=ov-mobile-shared/src/api', 'sandbox/src/server.ts'],
  {
    PORT: port,
    APP_ADDRESS: `http://localhost:${metro}`,
  },
);
const stop = () => {
  bundler.kill();
  sandbox.kill();
};
bundler.on('exit', stop);
sandbox.on('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop);

await answers(`http://localhost:${metro}/status`);
await answers(`http://127.0.0.1:${port}/sandbox`);
const address = `http://localhost:${port}/sandbox`;
console.log(`\nOrvanta: ${address} (the app alone: http://localhost:${port})\n`);
const opener = findProgram('open', 'xdg-open');
if (opener && !process.env.CI) start(opener, [address], {}, true).on('error', () => {});
