import { openScreen } from './openScreen.ts';
import { expect, test } from './world.ts';

test('shows the policies before anybody has signed up, and goes back to the notice', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Continue' }).click();
  const notice = page.getByRole('heading', { name: 'We always keep your information secure.' });

  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(notice).toBeVisible();

  await page.getByRole('link', { name: 'Terms and Conditions' }).click();
  await expect(page.getByRole('heading', { name: '8. Governing Law' })).toBeAttached();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(notice).toBeVisible();
});

test('tells a member how to reach us and what we are', async ({ page, world }) => {
  await page.goto(await world.signInLink('alex'));
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await openScreen(page, 'Support');
  await expect(page.getByRole('heading', { name: 'Get Support' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Write email' })).toBeVisible();
  await openScreen(page, 'AboutScreen');
  await expect(page.getByRole('heading', { name: 'About Orvanta' })).toBeVisible();
});
