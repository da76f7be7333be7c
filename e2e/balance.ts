import type { Page } from '@playwright/test';
import { enterBy } from './enter';

/** What the member's wallet holds. The app is started for that. */
export async function balance(page: Page): Promise<number> {
  await page.goto('about:blank'); // what is still on its way to the app is an earlier answer
  const wallet = page.waitForResponse((response) => response.url().endsWith('/billing/wallet'));
  await enterBy(page, '/');
  return (await (await wallet).json()).balance;
}
