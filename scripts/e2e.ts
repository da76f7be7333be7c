// Browser tests in the browser that this machine has. What follows goes to Playwright: `npm run e2e -- signup`.
import { findBrowser, run } from './tools.ts';

process.exit(run('playwright', ['test', ...process.argv.slice(2)], { CHROMIUM: findBrowser() }));
