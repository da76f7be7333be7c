// Every check of the project, cheapest first. The first one that fails ends the run.

import { findBrowser, run } from './tools.ts';

const checks: [name: string, command: string, args: string[]][] = [
  ['Formatting and lint', 'biome', ['check', '--error-on-warnings', '.']],
  ['Types', 'tsc', ['--project', '.']],
  ['Unit tests', 'jest', []],
  ['Browser tests', 'playwright', ['test']],
];

for (const [name, command, args] of checks) {
  const begun = Date.now();
  const env: Record<string, string> = command === 'playwright' ? { CHROMIUM: findBrowser() } : {};
  const code = run(command, args, env);
  console.log(`${name}: ${code ? 'failed' : 'passed'} after ${((Date.now() - begun) / 1000).toFixed(1)} s\n`);
  if (code) process.exit(code);
}
