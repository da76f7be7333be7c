import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { openScreen } from './openScreen';
import { storedBy } from './storedBy';
import { expect, test } from './world';

const openSettings = async (page: Page) => {
  await openScreen(page, 'SettingsScreen');
  await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
};

const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

test('a screen opened by keyboard begins at its heading, and the way back leads to what opened it', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  const opener = page.getByRole('button', { name: /Manage notifications/ });
  await opener.press('Enter');
  await expect(page.getByRole('heading', { name: 'Notifications', exact: true })).toBeFocused();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(opener).toBeFocused();
});

test('a changed profile is kept until the back end has taken it', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  await page.getByRole('button', { name: /Edit profile details/ }).click();
  await page.getByRole('button', { name: 'Edit Profile' }).click();
  await page.getByRole('textbox', { name: 'Nick Name' }).fill("José O'Brien");
  const save = page.getByRole('button', { name: 'Save Changes' });

  await world.sandbox('/sandbox/failure', { endpoint: 'UPDATE_PROFILE', kind: 'refusal', times: 1 });
  await save.click();
  await expect(page.getByRole('textbox', { name: 'Nick Name' })).toHaveValue("José O'Brien");
  await expect(save).toBeEnabled();
  await save.click();
  await expect(page.getByRole('button', { name: /José O'Brien/ })).toBeVisible();
});

test('notifications: no switch without the stored choices, the last tap wins, a refused one goes back', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_NOTIFICATION_SETTINGS', kind: 'fault', times: 1 });
  await page.getByRole('button', { name: /Manage notifications/ }).click();
  await page.getByRole('button', { name: 'Retry' }).click();

  const requested = page.getByRole('switch', { name: 'is requested' });
  await expect(requested).toBeChecked();
  await world.sandbox('/sandbox/failure', { endpoint: 'UPDATE_NOTIFICATION_SETTINGS', kind: 'refusal', times: 1 });
  await requested.click();
  await expect(requested).toBeChecked();

  await requested.click();
  await requested.click();
  await requested.click();
  await expect(requested).not.toBeChecked();

  // Left and opened again while they are on their way
  await world.sandbox('/sandbox/failure', { endpoint: 'UPDATE_NOTIFICATION_SETTINGS', kind: 'hold' });
  const confirmed = page.getByRole('switch', { name: 'is confirmed' });
  await requested.click();
  await confirmed.click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: /Manage notifications/ }).click();
  await world.sandbox('/sandbox/failure/release', {});
  await expect(requested).toBeChecked();
  await expect(confirmed).not.toBeChecked();
});

test('the choice on session analysis is what the back end holds', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  await page.getByRole('button', { name: /Manage your preferences/ }).click();
  const choice = page.getByRole('switch', { name: 'Session Analysis' });
  const before = await choice.isChecked();

  await world.sandbox('/sandbox/failure', { endpoint: 'UPDATE_PROFILE', kind: 'refusal', times: 1 });
  await choice.click();
  await expect(choice).toBeChecked({ checked: before });
  await choice.click();
  await expect(toast(page, 'Profile updated successfully')).toBeVisible();
  await expect(choice).toBeChecked({ checked: !before });
  await world.sandbox('/sandbox/failure', { endpoint: 'UPDATE_PROFILE', kind: 'lost', times: 1 });
  await choice.click();
  await expect(toast(page, 'Internet connectivity issue')).toBeVisible();
  await expect(choice).toBeChecked({ checked: before });
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: /Manage your preferences/ }).click();
  await expect(choice).toBeChecked({ checked: before });
});

test('an account is deleted only when the back end agrees, and the member is signed out then', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  await page.getByRole('button', { name: /Delete Your account/ }).click();
  await page.getByRole('button', { name: 'Delete account' }).click();
  await world.sandbox('/sandbox/failure', { endpoint: 'DELETE_USER_ACCOUNT', kind: 'fault', times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(toast(page, 'Whoops ! something went wrong !')).toBeVisible();

  const turnBooking = (event: string) =>
    world.sandbox('/sandbox/event', { member: 'alex', group: 'Appointments', event });
  await turnBooking('Booking is turned off');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(toast(page, 'Your account can’t be deleted while')).toBeVisible();
  await turnBooking('Booking is turned on again');

  expect(await storedBy(page)).toContain('alex@');
  await world.sandbox('/sandbox/failure', { endpoint: 'DELETE_USER_ACCOUNT', kind: 'lost', times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('textbox', { name: /Email/ })).toBeVisible();
  await expect.poll(() => storedBy(page)).not.toMatch(/alex/i);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
});

test('whoever signs in after another one finds nothing of theirs', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openSettings(page);
  const askedByNobody: string[] = [];
  page.on('request', (request) => {
    const isAsked = request.url().includes('/rest/') && request.method() !== 'OPTIONS';
    if (isAsked && !request.headers().authorization) askedByNobody.push(request.url());
  });
  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByRole('textbox', { name: /Email/ })).toBeVisible();
  expect(askedByNobody).toEqual([]);
  const { link } = await world.sandbox<{ link: string }>('/sandbox/link', { member: 'sam' });
  await enterBy(page, link);
  await openSettings(page);
  await expect(page.getByRole('button', { name: /^Sam/ })).toBeVisible();
  await expect(page.getByText('Alex')).toHaveCount(0);
});
