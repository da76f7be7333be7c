import type { Page } from '@playwright/test';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints.ts';
import { enterAs, enterBy } from './enter';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

/** They change nothing, or are there for their answer alone. */
const QUESTIONS = ['GET_CHAT_TOKEN', 'GET_DATA_ELEMENTS', 'AWS_SIGNEDURL', 'FETCH_ALL_PROVIDERS', 'USERS_SUMMARY'];

/** From now on, the answer to whatever is changed says nothing. */
const answerNothing = (world: World) =>
  Promise.all(
    Object.entries(ApiEndpoints)
      .filter(([name, { method }]) => method !== 'GET' && !QUESTIONS.includes(name))
      .map(([endpoint]) => world.sandbox('/sandbox/failure', { endpoint, kind: 'empty', times: 99 })),
  );

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const heading = (page: Page, name: string | RegExp) => expect(page.getByRole('heading', { name }).last()).toBeVisible();
const toast = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('alert').filter({ hasText: text }).last()).toBeVisible();

test('signs up though no answer says more than that it was taken', async ({ page, world }) => {
  await answerNothing(world);
  await page.goto('/');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await press(page, /Explore the app on my own/);
  await page.getByRole('combobox', { name: 'Select your state' }).selectOption('Texas');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'First name or Nickname' }).fill('Robin');
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'Your Email' }).fill('robin@example.com');
  await press(page, 'Confirm Email');
  await heading(page, 'Check your email');
  const [mail] = await world.mail();
  await page.goto(mail?.link ?? '');
  await press(page, 'Allow notifications');
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('(512) 555-0123');
  await press(page, 'Continue');
  await toast(page, 'Patient onboarded successfully');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('gives, switches, books, cancels and talks to a chatbot though the answers are empty', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await answerNothing(world);

  await test.step('a gift, by a new card', async () => {
    await openScreen(page, 'CommunityPaymentScreen', { appointment: { appointmentId: 'appointment-soon' } });
    await press(page, 'Continue');
    await page.getByRole('radio', { name: 'New card' }).click();
    await press(page, 'Pay $10');
    await page.getByLabel('Cardholder Name').fill('Alex Morgan');
    await page.getByLabel('Card number').fill('5555555555554444');
    await page.getByLabel('Expiration').fill('12/40');
    await page.getByLabel('CVC').fill('123');
    await page.getByLabel('Billing zip').fill('12345');
    await press(page, 'Add card');
    await heading(page, 'Keep up the great work!');
  });

  await test.step('a switch', async () => {
    await openScreen(page, 'NotificationScreen');
    const requested = page.getByRole('switch', { name: 'is requested' });
    const saved = page.waitForResponse(
      (response) => response.url().endsWith('settings/notifications') && response.request().method() === 'POST',
    );
    await requested.click();
    expect(await (await saved).text()).toBe('');
    await expect(requested).not.toBeChecked();
    await press(page, 'Back');
  });

  await test.step('a cancellation', async () => {
    await enterBy(page, '/');
    await page.getByRole('tab', { name: 'Appointments' }).click();
    await page.getByRole('tab', { name: 'Current' }).click();
    const appointment = page.getByRole('listitem').filter({ hasText: 'Individual therapy' }).first();
    await appointment.getByRole('button').first().click();
    await press(page, 'More');
    await press(page, 'Cancel appointment');
    await toast(page, 'Appointment successfully canceled.');
  });

  await test.step('an answer to a chatbot', async () => {
    await openScreen(page, 'ChatBotActivity');
    await press(page, 'All questions');
    const skip = page.getByRole('button', { name: 'Skip to next' });
    await expect(async () => {
      if (await skip.isVisible()) await skip.click({ timeout: 1000 });
      await expect(page.getByRole('heading', { name: 'Let’s begin simply' })).toBeVisible({ timeout: 3000 });
    }).toPass();
    await page.getByRole('textbox').fill('Bread');
    await press(page, 'Continue');
    await page.getByRole('radio', { name: 'Early' }).click();
    await press(page, 'Continue');
    await expect(page.getByRole('checkbox', { name: 'Music' })).toBeVisible();
  });
});
