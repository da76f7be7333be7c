import type { Locator, Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { expect, test } from './world';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Presses like a patient member: again, until what comes next is there. */
async function insist(page: Page, press: Locator, next: Locator) {
  await expect(async () => {
    const retry = button(page, 'Retry');
    if (await retry.isVisible()) await retry.click();
    else if (!(await next.isVisible())) await press.click({ timeout: 1000 });
    await expect(next).toBeVisible({ timeout: 4000 });
  }).toPass({ timeout: 60_000 });
}

test('on a bad line all gets done, and only once', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await world.sandbox('/sandbox/trouble', { badLine: true });

  await test.step('a check-in', async () => {
    await insist(
      page,
      page.getByRole('button', { name: /Check-in now/ }),
      page.getByRole('button', { name: /^Progress.*Do a check-in$/ }),
    );
    await insist(page, page.getByRole('button', { name: /^Progress.*Do a check-in$/ }), page.getByRole('slider'));
    await page.getByRole('slider').press('End');
    await insist(page, button(page, 'Continue'), page.getByRole('checkbox', { name: 'Talk to a coach' }));
    await page.getByRole('checkbox', { name: 'Talk to a coach' }).click();
    await insist(page, button(page, 'Continue'), page.getByText('Check-in completed'));
    await insist(page, button(page, 'Back'), page.getByText('1/3'));
  });

  await test.step('an article', async () => {
    await insist(page, button(page, /^Not Started.*Read “One wake-up time”/), button(page, 'Mark As Complete'));
    await insist(page, button(page, 'Mark As Complete'), page.getByText('Marked As Complete'));
    await insist(page, button(page, 'Back'), page.getByText('1/3'));
  });

  const texts = ['The first', 'The second', 'The third'].map((name) => `${name} through a tunnel`);
  await test.step('messages', async () => {
    const maya = page.getByRole('button', { name: /^Online Maya Okafor/ });
    await insist(page, page.getByRole('tab', { name: /^Chats/ }), maya);
    await insist(page, maya, page.getByRole('textbox', { name: /^Message/ }));
    for (const text of texts) {
      await page.getByRole('textbox', { name: /^Message/ }).fill(text);
      await button(page, 'Send').click();
    }
    const unsent = page.getByText(/Not sent|Sending/);
    await expect(async () => {
      const failed = button(page, 'Not sent. Tap to try again.').first();
      if (await failed.isVisible()) await failed.click();
      await expect(unsent).toHaveCount(0, { timeout: 3000 });
    }).toPass({ timeout: 60_000 });
  });

  await test.step('each of it is there once', async () => {
    await world.sandbox('/sandbox/trouble', { badLine: false });
    await enterBy(page, '/');
    await expect(page.getByText('1/3')).toBeVisible();
    await page.getByRole('button', { name: /See full plan/ }).click();
    await expect(button(page, 'Completed 12 items')).toBeVisible();
    await button(page, 'Back').click();
    await page.getByRole('tab', { name: /^Chats/ }).click();
    await page.getByRole('button', { name: /^Online Maya Okafor/ }).click();
    for (const text of texts) await expect(page.getByText(text)).toHaveCount(1);
  });
});
