// From a restart to the home tab's greeting, while the back end takes its time with all that the tab asks for.
import type { Browser } from '@playwright/test';
import { openTabs } from './open-tabs.ts';

const ROUNDS = 9;
const PATIENCE = 20_000;
const asked = [
  'GET_KELVO_CONTEXT',
  'GET_KELVO_ON_BOARDING_CONTEXT',
  'GET_SUNDAY_CHECKIN',
  'GET_SUNDAY_CHECKINS',
  'GET_ALL_APPOINTMENTS_V2',
  'LIST_APPOINTMENT_ELIGIBLE_PROVIDERS',
  'GET_ALL_SERVICES',
  'CONVERSATION_LIST',
];

export async function timeRestarts(browser: Browser, port: string) {
  const page = await openTabs(browser, 'restart-times', port);
  const greeting = page.getByRole('heading', { name: 'Hi Alex!' });
  await greeting.waitFor();
  await page.waitForTimeout(5000); // the state is stored
  const times: number[] = [];
  // The loop below loads the page for rounds 0 to 9, so each endpoint gets ten delays, one more
  // than ROUNDS.
  await page.evaluate(
    async (failures) => {
      const headers = { 'content-type': 'application/json' };
      for (const body of failures) await fetch('/sandbox/failure', { method: 'POST', headers, body });
    },
    asked.map((endpoint) => JSON.stringify({ endpoint, kind: 'delay', ms: PATIENCE, times: ROUNDS + 1 })),
  );
  for (let round = 0; round <= ROUNDS; round++) {
    // Only the path is replaced, which keeps the tab on the host of its own world. A full load
    // also starts `performance.now()` from zero, so the value read after the greeting is the time
    // since this restart.
    await page.goto(new URL('/', page.url()).href);
    await greeting.waitFor();
    times.push(await page.evaluate(() => performance.now()));
  }
  await page.close();
  // Each delay lasts PATIENCE, so a time of 20000 or more means that the greeting came no sooner
  // than a delayed answer could.
  if (times.some((time) => time >= PATIENCE)) throw new Error('The home tab has waited for the back end.');
  return times.slice(1);
}
