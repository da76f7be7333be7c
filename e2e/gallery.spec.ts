import { faultsOf } from './accessibility.ts';
import { expect, test } from './world.ts';

// Only what is in view is looked at.
test.use({ viewport: { width: 390, height: 6000 } });

test('every control can be used by screen reader and keyboard', async ({ page }) => {
  await page.goto('/gallery');
  await expect(page.getByRole('heading', { name: 'Gallery' })).toBeVisible();
  const names = await page.getByRole('button').allTextContents();
  for (const name of names) {
    await page.getByRole('button', { name, exact: true }).click();
    await expect(page.getByRole('heading', { name, exact: true }).first()).toBeVisible();
    expect.soft(await faultsOf(page), name).toEqual([]);
    await page.getByRole('button', { name: 'Back' }).first().click();
  }
});
