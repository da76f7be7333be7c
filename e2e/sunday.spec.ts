import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { storedBy } from './storedBy';
import { expect, test } from './world';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const goOn = (page: Page) => button(page, 'Continue').click();

async function signOut(page: Page) {
  await page.getByRole('tab', { name: /^Progress report/ }).click();
  await button(page, /^Settings/).click();
  await button(page, 'Log Out').click();
  await expect(page.getByRole('textbox', { name: /Email/ })).toBeVisible();
}

test('Alex’s Sunday, and Sam’s on the same phone', async ({ page, world }) => {
  await page.clock.install();
  await page.context().grantPermissions(['camera', 'microphone']);
  await enterAs(page, world, 'alex');

  await test.step('the check-in, and last week’s report', async () => {
    await page.getByRole('button', { name: /Check-in now/ }).click();
    await page.getByRole('button', { name: /^Progress.*Do a check-in$/ }).click();
    await page.getByRole('slider').press('End');
    await goOn(page);
    await page.getByRole('checkbox', { name: 'Talk to a coach' }).click();
    await goOn(page);
    await expect(page.getByText('Check-in completed')).toBeVisible();
    await button(page, 'Back').click();
    await expect(page.getByText('1/3')).toBeVisible();

    await page.getByRole('button', { name: /See Progress/ }).click();
    await button(page, 'Older week').click();
    await page.getByRole('button', { name: /^Plan/ }).click();
    await button(page, 'Go to my plan').click();
  });

  await test.step('an article from the plan, which is done then', async () => {
    await button(page, /^Not Started.*Read “One wake-up time”/).click();
    await button(page, 'Mark As Complete').click();
    await expect(page.getByText('Marked As Complete')).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, 'Completed 12 items')).toBeVisible();
  });

  await test.step('a group’s call, and a gift after it', async () => {
    const happen = (event: string, target?: string) =>
      world.sandbox('/sandbox/event', { group: 'Groups', event, target });
    await happen('All group calls end');
    await happen('A group call starts', 'group-sober-sundays');
    await page.getByText('Sober Sundays is on a call').click();
    await button(page, 'I Agree').click();
    await page.clock.runFor(2000);
    await button(page, 'End call').click();
    await goOn(page);
    await page.getByRole('radio', { name: /^My Wallet/ }).click();
    await button(page, /^Pay From Wallet/i).click();
    await page.evaluate(() => {
      Math.random = () => 0.5; // draws 50 points
    });
    await goOn(page);
    await page.clock.runFor(5000);
    await button(page, 'Thanks Quibly!').click();
    await page.getByRole('tab', { name: /^Progress report/ }).click();
    await expect(page.getByText('290 points earned')).toBeVisible();
  });

  await test.step('a message that stays unsent, and the way out', async () => {
    await page.getByRole('tab', { name: /^Chats/ }).click();
    await page.getByRole('button', { name: /Maya Okafor/ }).click();
    await page.getByRole('textbox', { name: /^Message/ }).fill('Between you and me');
    await button(page, 'Back').click();
    await signOut(page);
  });

  const enterAgain = async (member: string) => {
    const { link } = await world.sandbox<{ link: string }>('/sandbox/link', { member });
    await enterBy(page, link);
  };
  await test.step('nothing of it is there for Sam', async () => {
    // Only what ends the pushes to Alex may wait for the back end, and that knows no name.
    expect(await storedBy(page)).not.toMatch(/Alex|Between you and me/);
    await expect.poll(() => storedBy(page)).not.toMatch(/alex/i);
    await enterAgain('sam');
    for (const tab of [/^Appointments/, /^Chats/, /^Learning library/, /^Home/, /^Progress report/]) {
      await page.getByRole('tab', { name: tab }).click();
      // The two know each other: among Sam's chats is one with Alex.
      await expect(page.getByText(/Hi Alex|Sleep well most nights|One wake-up time|Maya Okafor/)).toHaveCount(0);
    }
    await expect(page.getByRole('heading', { name: 'Sam', exact: true })).toBeVisible();
    await signOut(page);
  });

  await test.step('all of it is there for Alex', async () => {
    await enterAgain('alex');
    await expect(page.getByText('1/3')).toBeVisible();
    await page.getByRole('button', { name: /See full plan/ }).click();
    await expect(button(page, 'Completed 12 items')).toBeVisible();
  });
});
