import type { Page } from '@playwright/test';

/** Closes the open sheet by the keyboard. It hears keys a moment after it shows, which only a test can be too quick for. */
export async function leaveSheet(page: Page) {
  await page.getByRole('dialog').last().waitFor();
  await page.evaluate(() => new Promise((heard) => requestAnimationFrame(() => setTimeout(heard))));
  await page.keyboard.press('Escape');
}
