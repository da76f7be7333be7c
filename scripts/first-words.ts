// Visits the app in a browser that nobody debugs, over a network as slow as a real one. The page itself tells how it went.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type IncomingMessage, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser, freePort } from './tools.ts';

/** Milliseconds that each answer is on its way. */
export const DISTANCE = 100;

export interface Visit {
  time: number;
  bytes: number;
  modules: number;
}

/** Tells when there is something to read, and how much of the app has run by then. */
const watcher = `<script>
  const moduleRuns = () => { moduleRuns.count++; };
  moduleRuns.count = 0;
  const look = () => {
    if (!document.getElementById('root')?.textContent.trim()) return requestAnimationFrame(look);
    const time = performance.now();
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.includes('.js'));
    const bytes = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    fetch('/told', { method: 'POST', body: JSON.stringify({ time, bytes, modules: moduleRuns.count }) });
  };
  requestAnimationFrame(look);
</script>`;

const watched = (text: string) =>
  text.replace('<head>', `$&${watcher}`).replace(/\b__d\(\(?function\s*\([^)]*\)\s*\{/g, '$&moduleRuns();');

/** Stands before a sandbox. `visit` is always a first one: nothing is in any cache. */
export async function openNetwork(sandbox: string) {
  const port = await freePort();
  let tell = (_: Visit) => {};
  const server = createServer(async (message, response) => {
    const { url, method, headers } = message;
    if (url === '/told') {
      response.end();
      return tell(JSON.parse(Buffer.concat(await message.toArray()).toString()));
    }
    const asked = request({ port: sandbox, path: url, method, headers: { ...headers, 'accept-encoding': 'identity' } });
    asked.end();
    const [answer] = (await once(asked, 'response')) as [IncomingMessage];
    const body = Buffer.concat(await answer.toArray());
    const type = answer.headers['content-type'] ?? '';
    await wait(DISTANCE);
    response.writeHead(answer.statusCode ?? 500, { 'content-type': type });
    response.end(/html|javascript/.test(type) ? watched(body.toString()) : body);
  }).listen(port);

  const visit = async () => {
    const told = new Promise<Visit>((resolve) => {
      tell = resolve;
    });
    const profile = mkdtempSync(join(tmpdir(), 'first-words-'));
    const options = ['--headless=new', '--no-sandbox', '--no-first-run', '--window-size=390,844', '--disable-sync'];
    const quiet = ['--disable-background-networking', '--disable-component-update', `--user-data-dir=${profile}`];
    const browser = spawn(findBrowser(), [...options, ...quiet, `http://localhost:${port}/`], { stdio: 'ignore' });
    const found = await told;
    browser.kill();
    await once(browser, 'exit');
    rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    return found;
  };
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  return { visit, close };
}
