import type { Page } from '@playwright/test';
import { enterAs } from './enter';
import { leaveSheet } from './leaveSheet';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const question = (page: Page, text: string) => page.getByRole('heading', { name: text });
const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

/** Opens the conversation with one of the member's chatbots, as the list of them does. */
async function talkTo(page: Page, world: World, name: string) {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ChatBotActivity');
  await page.getByRole('button', { name }).click();
  await expect(button(page, 'Close')).toBeVisible();
}

/** Past the first message, which also goes on by itself after a while. */
async function skipGreeting(page: Page) {
  const skip = button(page, 'Skip to next');
  const next = question(page, 'Let’s begin simply');
  await expect(async () => {
    if (await skip.isVisible()) await skip.click({ timeout: 1000 });
    await expect(next).toBeVisible({ timeout: 3000 });
  }).toPass();
}

test('a conversation with every kind of question is answered to its end, stays to be read, and begins anew', async ({
  page,
  world,
}) => {
  await talkTo(page, world, 'All questions');
  await skipGreeting(page);
  await expect(question(page, 'Let’s begin simply')).toBeFocused();
  await page.getByRole('textbox').fill('Bread');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: 'Early' }).click();
  await button(page, 'Continue').click();
  await page.getByRole('checkbox', { name: 'Music' }).click();
  await page.getByRole('checkbox', { name: 'A walk' }).click();
  await button(page, 'Continue').click();
  // Left and opened again, a question still has its scale.
  await expect(page.getByRole('slider')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Back').click();
  await page.getByRole('button', { name: 'All questions' }).click();
  await page.getByRole('slider').press('ArrowRight');
  await button(page, 'Continue').click();

  await page.getByRole('combobox', { name: 'Day' }).selectOption('Tomorrow');
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByRole('combobox', { name: 'Time' }).selectOption('Evening');
  // It is not known then what the article is called: it can be read all the same.
  await world.sandbox('/sandbox/failure', { endpoint: 'CONTENT_QUERY', kind: 'fault' });
  await button(page, 'Submit').click();

  await button(page, 'Read now').click();
  await expect(question(page, 'Breathe out for longer')).toBeVisible();
  await button(page, 'Mark as complete').click();
  await expect(question(page, 'Awesome, you just learned something new!')).toBeVisible();
  await button(page, 'Continue').click();

  await expect(question(page, 'Get introduced to our clinical team:')).toBeVisible();
  await button(page, 'I don’t have time right now').click();
  await button(page, 'Connect').click();
  await page.goBack();
  await button(page, 'Continue Chatbot').click();
  await expect(question(page, 'Learn more about our clinical services')).toBeVisible();
  await button(page, 'I don’t have time right now').click();
  await button(page, "I've already added funds").click();
  await button(page, 'I did it').click();

  await page.getByRole('textbox', { name: 'What went well?' }).fill('Lunch');
  await page.getByRole('radio', { name: 'Well', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Work' }).click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('slider').click();
  await button(page, 'Continue').click();

  await expect(question(page, 'Congratulations')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Back').click();
  await page.getByRole('button', { name: 'All questions Completed' }).click();
  await world.sandbox('/sandbox/failure', { endpoint: 'RESTART_CHATBOT', kind: 'refusal', text: 'Not now' });
  await button(page, 'Restart Chatbot').click();
  await expect(toast(page, 'Not now')).toBeVisible();
  await page.keyboard.press('Escape');
  for (const answer of ["I've already added funds", 'I did it', 'What went well? Lunch'])
    await expect(page.getByText(answer)).toBeVisible();

  await button(page, 'Resume Chat').click();
  await button(page, 'Restart Chatbot').click();
  await expect(page.getByText('Welcome to the grand tour!').first()).toBeVisible();
  await skipGreeting(page);
});

test('an answer that is not taken stays in its field; one given offline is sent later', async ({
  page,
  world,
  context,
}) => {
  await talkTo(page, world, 'All questions');
  await skipGreeting(page);
  const field = page.getByRole('textbox');
  for (const [answer, reason] of [
    ['/fail', 'This answer could not be taken'],
    ['/fault', 'Something went wrong'],
  ] as const) {
    await field.fill(answer);
    await button(page, 'Continue').click();
    await expect(toast(page, reason)).toBeVisible();
    await expect(field).toHaveValue(answer);
  }

  await field.fill('Bread');
  await context.setOffline(true);
  await button(page, 'Continue').click();
  await expect(page.getByText('Reconnecting...').last()).toBeVisible();
  await expect(button(page, 'Back')).toBeVisible();
  await context.setOffline(false);
  await expect(question(page, 'How do you like your mornings?')).toBeVisible();
});

test('a message to read goes on by itself, can be held and skipped, and never keeps the member', async ({
  page,
  world,
}) => {
  await talkTo(page, world, 'Sleep check');
  await page.getByRole('radio', { name: 'Get Started' }).click();
  await button(page, 'Continue').click();
  await expect(question(page, 'What time could you get up every day')).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'All questions' }).click();
  const ring = page.getByRole('progressbar', { name: 'Time to read' });
  await button(page, 'Pause').click();
  const held = await ring.getAttribute('aria-valuenow');
  await page.waitForTimeout(500);
  await expect(ring).toHaveAttribute('aria-valuenow', `${held}`);
  await button(page, 'Play').click();
  await expect(ring).not.toHaveAttribute('aria-valuenow', `${held}`);

  await button(page, 'Back').click();
  await button(page, 'Resume Chat').click();
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_NEXT_CONTENT_BLOCK', kind: 'silence' });
  await button(page, 'Skip to next').click();
  await expect(async () => {
    await button(page, 'Back').click();
    expect(await button(page, 'Resume Chat').isVisible()).toBe(true);
  }).toPass();
});

test('a long conversation shows whole, none of it twice, although a page of it fails', async ({ page, world }) => {
  await talkTo(page, world, 'Long talk');
  await button(page, 'Back').click();
  const earlier = button(page, 'Earlier messages');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_CHAT_BOT_HISTORY', kind: 'refusal', text: 'Not now' });
  await earlier.click();
  await expect(toast(page, 'Not now')).toBeVisible();
  for (let more = 0; more < 3; more++) {
    await expect(earlier).toBeEnabled();
    await earlier.click();
  }
  await expect(earlier).toBeHidden();
  await expect(page.getByText(/^\d+:\d\d [AP]M$/)).toHaveCount(36);
  await expect(page.getByText('Hello Alex! Do you have a moment?')).toHaveCount(1);
});

test('a conversation that does not open is tried again', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ChatBotActivity');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_CHAT_TOKEN', kind: 'refusal' });
  await page.getByRole('button', { name: 'Sleep check' }).click();
  await expect(page.getByText('Failed to connect')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByRole('radio', { name: 'Get Started' })).toBeVisible();
});

test('a new chatbot is found by its tag and started', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ChatBotListScreen');
  await button(page, 'Filter').click();
  await page.getByRole('checkbox', { name: 'Cravings' }).click();
  await expect(page.getByText('1 total')).toBeVisible();
  await leaveSheet(page);
  await expect(page.getByRole('radio')).toHaveCount(1);
  await page.getByRole('radio', { name: 'Coping skills' }).click();
  await world.sandbox('/sandbox/failure', { endpoint: 'SELF_ASSIGN_CONVERSATION', kind: 'refusal', text: 'Not now' });
  await button(page, 'Start chatbot').click();
  await expect(toast(page, 'Not now')).toBeVisible();
  await button(page, 'Start chatbot').click();
  await page.getByRole('checkbox', { name: 'Calling someone' }).click();
  await button(page, 'Continue').click();
  await expect(question(page, 'Who could you call')).toBeVisible();

  await page.goBack();
  await button(page, 'Filter').click();
  await page.getByRole('checkbox', { name: 'Cravings' }).click();
  await leaveSheet(page);
  await page.getByRole('radio', { name: 'Missing article' }).click();
  await button(page, 'Start chatbot').click();
  await expect(page.getByText('Content Unavailable')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(question(page, 'Congratulations')).toBeVisible();
});
