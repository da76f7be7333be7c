// The app in the browser with live reload, against the sandbox. Both stand behind one address.
import { spawn } from 'node:child_process';
import { answers, appPort, endTogether, findProgram, freePort, start } from './tools.ts';

const port = await appPort();
const metro = await freePort();
endTogether(
  start('expo', ['start', '--localhost', '--port', String(metro)], { BROWSER: 'none' }),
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
