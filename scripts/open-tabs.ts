/*
 * Opens a phone-sized page on a subdomain of localhost, resets the sandbox there for the member
 * alex from inside the page, then follows the link in the reply and presses Continue without
 * waiting for what comes after.
 */
import type { Browser } from '@playwright/test';

/** The tabs of a demo member, in a world of their own. */
export async function openTabs(browser: Browser, world: string, port: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`http://${world}.localhost:${port}/sandbox`);
  const link = await page.evaluate(async () => {
    const headers = { 'content-type': 'application/json' };
    const reply = await fetch('/sandbox/reset', { method: 'POST', headers, body: '{"member":"alex"}' });
    return ((await reply.json()) as { link: string }).link;
  });
  await page.goto(link);
  await page.getByRole('button', { name: 'Continue' }).click();
  return page;
}
