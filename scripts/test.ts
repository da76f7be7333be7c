// Every check of the project, cheapest first. The first one that fails ends the run.

import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findProgram, run } from './tools.ts';

const checks: [name: string, command: string, args: string[]][] = [
  ['Formatting and lint', 'biome', ['check', '--error-on-warnings', '.']],
  ['Types', 'tsc', ['--project', '.']],
  ['Unit tests', 'jest', []],
  ['Browser tests', 'playwright', ['test']],
];

/** Where browser tests find their browser: the PATH, else Playwright's own, else Debian's package. */
function findBrowser(): string {
  const found = () =>
    process.env.CHROMIUM ??
    findProgram('chromium', 'chromium-browser', 'google-chrome') ??
    [chromium.executablePath()].find(existsSync);
  const ready = found();
  if (ready) return ready;
  console.log('No Chromium on the PATH: fetching one.');
  if (run('playwright', ['install', 'chromium'], {}, true) && process.getuid?.() === 0 && findProgram('apt-get')) {
    run('apt-get', ['update'], {}, true);
    run('apt-get', ['install', '--yes', 'chromium'], { DEBIAN_FRONTEND: 'noninteractive' }, true);
  }
  const fetched = found();
  if (fetched) return fetched;
  console.error(
    'The browser tests need Chromium or Chrome, and none could be fetched.\n' +
      'Install one (Debian: sudo apt-get install chromium) so that it is on the PATH, or set CHROMIUM to its file.',
  );
  process.exit(1);
}

for (const [name, command, args] of checks) {
  const begun = Date.now();
  const env: Record<string, string> = command === 'playwright' ? { CHROMIUM: findBrowser() } : {};
  const code = run(command, args, env);
  console.log(`${name}: ${code ? 'failed' : 'passed'} after ${((Date.now() - begun) / 1000).toFixed(1)} s\n`);
  if (code) process.exit(code);
}
