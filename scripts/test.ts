// Every check of the project, cheapest first. Sums up at the end what failed, and how to run just that.
import { run } from './tools.ts';

const checks: [name: string, command: string, args: string[], again: string][] = [
  ['Formatting and lint', 'biome', ['check', '--error-on-warnings', '.'], 'lint'],
  ['Types', 'tsc', ['--project', '.'], 'types'],
  ['Unit tests', 'jest', [], 'unit -- --onlyFailures'],
  ['Phone tests', 'node', ['phone/check.ts'], 'phone'],
  ['Browser tests', 'node', ['scripts/e2e.ts'], 'e2e -- --last-failed'],
];

const failed = checks.filter(([name, command, args]) => {
  const begun = Date.now();
  const code = run(command, args);
  console.log(`${name}: ${code ? 'failed' : 'passed'} after ${((Date.now() - begun) / 1000).toFixed(1)} s\n`);
  return code !== 0;
});
for (const [name, , , again] of failed) console.log(`${name} failed. To run just that: npm run ${again}`);
process.exitCode = failed.length ? 1 : 0;
