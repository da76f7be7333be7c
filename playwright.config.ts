import { defineConfig } from '@playwright/test';

const port = Number(process.env.E2E_PORT ?? 4173);

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/e2e',
  fullyParallel: true,
  // For what goes wrong: on a busy machine all takes ten times as long, and no test that passes waits for these.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  // A machine that is busy for a moment fails no run; what passed only the second time is listed as flaky at the end.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  workers: '100%',
  reporter: 'list',
  use: {
    actionTimeout: 30_000,
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM || undefined,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: {
    command: 'node scripts/preview.ts',
    url: `http://localhost:${port}/`,
    env: { PORT: String(port) },
    timeout: 300_000,
  },
});
