// The app in the browser with live reload, against the sandbox. Both stand behind one address.
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { answers, appPort, endTogether, findProgram, freePort, start } from './tools.ts';

const port = await appPort();
const metro = await freePort();
const color = process.stdout.isTTY ? '1' : '0';
const expo = ['start', '--localhost', '--port', String(metro)];
const bundler = start('expo', expo, { BROWSER: 'none', FORCE_COLOR: color }, 'pipe');
// It would tell of a router that is not there, and of its own address, where the app finds no back end.
const isWanted = (line: string) => !/Expo Router|Waiting on|^$/.test(line);
if (bundler.stdout) createInterface(bundler.stdout).on('line', (line) => isWanted(line) && console.log(line));
endTogether(
  bundler,
  start('node', ['--watch-path=sandbox/src', '--watch-path=ov-mobile-shared/src/api', 'sandbox/src/server.ts'], {
    PORT: port,
    APP_ADDRESS: `http://localhost:${metro}`,
  }),
);

await answers(`http://localhost:${metro}/status`);
await answers(`http://127.0.0.1:${port}/sandbox`);
const address = `http://localhost:${port}/sandbox`;
console.log(`\nOrvanta: ${address} (the app alone: http://localhost:${port})\n`);
const opener = findProgram('open', 'xdg-open');
if (opener && !process.env.CI) spawn(opener, [address], { stdio: 'ignore' }).on('error', () => {});
