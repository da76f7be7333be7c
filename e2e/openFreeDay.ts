import { expect, type Page } from '@playwright/test';

/** Opens the first day with a free time: the rest of this month may have none. */
export async function openFreeDay(page: Page) {
  const day = page.getByRole('radiogroup', { name: 'Day' }).getByRole('radio', { disabled: false }).first();
  for (;;) {
    await expect(day.or(page.getByText('No time slot available this month')).first()).toBeVisible();
    if (await day.isVisible()) return day.click();
    await page.getByRole('button', { name: 'Next month' }).click();
  }
}
