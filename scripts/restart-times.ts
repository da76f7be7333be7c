// From a restart to the home tab's greeting, while the back end takes its time with all that the tab asks for.
import type { Browser } from '@playwright/test';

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
  const address = `http://restart-times.localhost:${port}`;
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${address}/sandbox`);
  const sandbox = (path: string, body: object) =>
    page.evaluate(
      async ([to, text]) => {
        const headers = { 'content-type': 'application/json' };
        return (await fetch(`/sandbox/${to}`, { method: 'POST', headers, body: text })).json().catch(() => ({}));
      },
      [path, JSON.stringify(body)] as const,
    );
  const { link } = (await sandbox('reset', { member: 'alex' })) as { link: string };
  await page.goto(link);
  await page.getByRole('button', { name: 'Continue' }).click();
  const greeting = page.getByRole('heading', { name: 'Hi Alex!' });
  await greeting.waitFor();
  await page.waitForTimeout(5000); // the state is stored
  const times: number[] = [];
  for (const endpoint of asked) await sandbox('failure', { endpoint, kind: 'delay', ms: PATIENCE, times: ROUNDS + 1 });
  for (let round = 0; round <= ROUNDS; round++) {
    await page.goto(address);
    await greeting.waitFor();
    times.push(await page.evaluate(() => performance.now()));
  }
  await page.close();
  if (times.some((time) => time >= PATIENCE)) throw new Error('The home tab has waited for the back end.');
  return times.slice(1);
}
