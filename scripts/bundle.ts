// The phone bundles (Hermes bytecode) with their sizes.
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './tools.ts';

const platforms = ['android', 'ios'];
const folder = join('dist', 'phone');

/**
 * One export makes both bundles, as `--platform` is repeated for each name. The folder is relative
 * here and joined to `root` for reading below.
 */
const code = run(
  'expo',
  ['export', ...platforms.flatMap((name) => ['--platform', name]), '--output-dir', folder],
  { CI: '1' },
  true,
);
if (code) process.exit(code);
for (const name of platforms) {
  const files = join(root, folder, '_expo', 'static', 'js', name);
  // Adds up each file directly in the platform's folder, however many the export made.
  const bytes = readdirSync(files).reduce((sum, file) => sum + statSync(join(files, file)).size, 0);
  console.log(`${name}: ${(bytes / 1e6).toFixed(2)} MB`);
}
