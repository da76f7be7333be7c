// Every check of the project, cheapest first. The first one that fails ends the run.
import { run } from './tools.ts';

const checks: [name: string, command: string, args: string[]][] = [
  ['Formatting and lint', 'biome', ['check', '--error-on-warnings', '.']],
  ['Types', 'tsc', ['--project', '.']],
  ['Unit tests', 'jest', []],
  ['Phone tests', 'node', ['phone/check.ts']],
  ['Browser tests', 'node', ['scripts/e2e.ts']],
];

for (const [name, command, args] of checks) {
  const begun = Date.now();
  const code = run(command, args);
  console.log(`${name}: ${code ? 'failed' : 'passed'} after ${((Date.now() - begun) / 1000).toFixed(1)} s\n`);
  if (code) process.exit(code);
}
