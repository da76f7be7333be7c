import { expect, type Page } from '@playwright/test';
import type { World } from './world';

/** Signs a demo member in and leads to the tabs, past the pending connections where there are any. */
export async function enterAs(page: Page, world: World, member: string) {
  await enterBy(page, await world.signInLink(member));
}

/** The same by a link, in a world that has been lived in: `signInLink` begins it anew. */
export async function enterBy(page: Page, link: string) {
  await page.goto(link);
  const pending = page.getByRole('button', { name: 'Continue' });
  const home = page.getByRole('tab', { name: 'Home' });
  await expect(pending.or(home).first()).toBeVisible();
  if (await pending.isVisible()) await pending.click();
  await expect(home).toBeVisible();
}
