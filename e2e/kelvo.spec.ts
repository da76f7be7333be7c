import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const fail = (world: World, endpoint: string, kind: string, times = 1) =>
  world.sandbox('/sandbox/failure', { endpoint, kind, times, text: 'Not today', code: 'VALIDATION_FAILURE' });

/** From the progress to the first question of a part. */
async function begin(page: Page, part: string) {
  await button(page, part).click();
  await button(page, 'Continue').click();
}

test('leads a new member through all five parts to a plan', async ({ page, world }) => {
  await enterAs(page, world, 'nora');
  await button(page, 'Get Your Plan').click();
  await begin(page, 'Select Reward');
  await page.getByRole('radio', { name: 'Sleep well most nights' }).click();
  await button(page, 'Continue').click();
  await expect(heading(page, 'What would change once you are there?')).toBeVisible();

  // Broken off, it goes on where it was, with what was answered.
  await button(page, 'Back').click();
  await button(page, 'Yes, I’d like to exit').click();
  await button(page, 'Get Your Plan').click();
  await expect(page.getByText('1 of 1 Completed')).toBeVisible();
  await button(page, 'Select Reward').click();
  await page.getByRole('checkbox', { name: 'I would have more patience' }).click();
  await button(page, 'Continue').click();

  // Whoever goes back and comes here once more gets no second token.
  await page.goBack();
  await button(page, 'Back').click();
  await button(page, 'Yes, I’d like to exit').click();
  await button(page, 'Get Your Plan').click();
  await button(page, 'Select Reward').click();
  await expect(heading(page, 'What would change once you are there?')).toBeVisible();
  await button(page, 'Continue').click();

  // A part counts as done when the back end has noted it. The last answer may still be on its way there, and fail too.
  await expect(heading(page, 'You have earned your first token!')).toBeVisible();
  for (const kind of ['refusal', 'fault']) {
    await fail(world, 'UPDATE_KELVO_ON_BOARDING_CONTEXT', kind, 99);
    await button(page, 'Continue').click();
    await expect(page.getByText(kind === 'refusal' ? 'Not today' : /^Something went wrong/)).toBeVisible();
    await expect(button(page, 'Continue')).toBeVisible();
  }
  await world.sandbox('/sandbox/failure/clear', {});
  await button(page, 'Continue').click();

  await begin(page, 'Define Values');
  const values = ['Family', 'Friendship', 'Love', 'Kindness', 'Belonging'];
  for (const name of values) await page.getByRole('checkbox', { name }).click();
  await button(page, 'Continue').click();
  for (const name of values.slice(1)) await button(page, `Use Example: ${name}`).click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('textbox', { name: 'Family' }).fill('I am home for dinner.');
  await button(page, 'Continue').click();
  await expect(page.getByRole('listitem').first()).toContainText('I am home for dinner.');
  await enterBy(page, '/');
  await button(page, 'Get Your Plan').click();
  await button(page, 'Define Values').click();
  await expect(heading(page, 'This is what you stand for')).toBeVisible();
  await button(page, 'Continue').click();
  await page.getByRole('switch', { name: 'I want to live by my values' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Continue').last().click();
  await button(page, 'I need a break').click();
  await expect(page.getByRole('progressbar', { name: 'Your way to a plan' })).toHaveAttribute('aria-valuenow', '40');

  await button(page, 'Get Your Plan').click();
  await begin(page, 'Select Activities');
  await page.getByRole('checkbox', { name: 'Walking' }).click();
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: 'Walking' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Maybe later').click();
  await expect(heading(page, 'What have you done this week already?')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Walking' }).click();
  await button(page, 'Continue').click();
  await expect(heading(page, 'How was it?')).toBeVisible();
  await button(page, 'Continue').click();
  await fail(world, 'UPDATE_KELVO_CONTEXT', 'refusal'); // the token is saved with the part then
  await button(page, 'Not now').click();
  await expect(heading(page, 'That is another token!')).toBeVisible();
  await expect(page.getByText('Not today')).toBeVisible();
  await button(page, 'Continue').click();

  await begin(page, 'Assess Mind & Body');
  await page.getByRole('radio', { name: 'No' }).click();
  await button(page, 'Continue').click();
  await page.getByRole('dialog').getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  for (const question of [/concentrating well/, /eating well/]) {
    await expect(page.getByRole('heading', { name: question })).toBeVisible();
    await page.getByRole('radio', { name: 'Yes' }).click();
    await button(page, 'Continue').click();
  }
  await button(page, 'Continue').click();

  await begin(page, 'Review Plan');
  await button(page, 'Remove Have a first conversation').click();
  await button(page, 'Yes').click();
  await button(page, 'Continue').click();
  await button(page, 'Choose Meet a therapist').click();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Here is your priorities list for this week.')).toBeVisible();
  // One for each part. The wheel may take them.
  const counted = page.waitForRequest((request) => /"tokens":5\b/.test(request.postData() ?? ''));
  await button(page, 'Continue').click();
  await counted;
  await button(page, 'Finish & spin the wheel').click();
  await expect(page).toHaveURL(/KelvoTokenSpinnerScreen$/);
  // What is finished can't be finished again for another prize.
  await page.goBack();
  await expect(page).not.toHaveURL(/KelvoPlanOnboarding/);
  await enterBy(page, '/');
  await expect(heading(page, 'Hi Nora!')).toBeVisible();
  await expect(page.getByRole('button', { name: /^your plan: .*0\/6/ })).toBeVisible();
  await expect(button(page, 'Options: Meet a therapist')).toBeVisible();
});

test('goes on after a check-in that was saved while its member read a message', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'KelvoCheckInActivityScreen', { selectedActivity: 'Walking', refScreen: 'kelvoOnBoarding' });
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  for (const answer of ['Aligned', 'Yes']) {
    await sheet.getByRole('radio', { name: answer, exact: true }).click();
    await sheet.getByRole('button', { name: 'Continue' }).click();
  }
  await fail(world, 'CHECK_IN_ACTIVITY', 'hold');
  await button(page, 'Not now').click();
  await world.sandbox('/sandbox/event', { group: 'Chats', event: 'A contact writes', target: 'maya-okafor' });
  await page.getByRole('button', { name: /New message from Maya Okafor/ }).click();
  const saved = page.waitForResponse(/addCheckIn/);
  await world.sandbox('/sandbox/failure/release', {});
  await saved;
  await button(page, 'Back').click();
  await button(page, 'Not now').click();
  await expect(heading(page, 'Hi Alex!')).toBeVisible();
});

test('shows a changed plan everywhere at once, and takes back what was refused', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const options = (name: string) => button(page, `Options: ${name}`);
  const priority = 'Have a full evaluation';
  await options(priority).click();
  await button(page, 'Remove from Priorities').click();
  await expect(options(priority)).toBeHidden();
  await page.getByRole('button', { name: /See full plan$/ }).click();
  await options(priority).click();
  await button(page, 'Add to Priorities').click();
  await options('Join the Winter Swimmers').click();
  await fail(world, 'UPDATE_KELVO_CONTEXT', 'refusal');
  await button(page, 'Remove from plan').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(options('Join the Winter Swimmers')).toBeVisible();
  await button(page, 'Back').click();
  await expect(options(priority)).toBeVisible();
});

test('opens what each item of the plan is about', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await page.getByRole('button', { name: /See full plan$/ }).click();
  await page.getByRole('button', { name: /^Completed/ }).click();
  for (const [item, screen] of [
    ['Have a full evaluation', 'ApptSelectServiceByTypeDetailScreen'],
    ['Have a session', 'SelectServiceTypeScreen'],
    ['Get to know Maya Okafor', 'ProviderDetailScreen'],
    ['Get to know a provider', 'AppointmentSelectProviderScreen'],
    ['Talk to a coach', 'AppointmentSelectProviderScreen'],
    ['Join a group', 'AllGroupsScreen'],
    ['Learn about sleep', 'TopicContentListScreen'],
    ['Read “One wake-up time”', 'EducationalContentPiece'],
    ['Keep a journal', 'KelvoAllActivitiesScreen'],
    ['Look at your nights', 'ChatbotProfileScreen'],
    ['Finish a chatbot', 'ChatBotListScreen'],
  ] as const) {
    await page
      .getByRole('button', { name: new RegExp(`${item}$`) })
      .first()
      .click();
    await expect(page, item).toHaveURL(new RegExp(`/${screen}$`));
    await page.goBack();
    await expect(page).toHaveURL(/PlanHomeDetailsScreen$/);
  }
  await page.getByRole('button', { name: /^Not Started.*Look into a new topic$/ }).click();
  await expect(heading(page, 'Learning Library')).toBeVisible();
});

test('offers its shortcuts without the content service, and keeps what it has loaded', async ({ page, world }) => {
  const link = await world.signInLink('nora');
  await world.sandbox('/sandbox/trouble', { contentDown: true });
  await enterBy(page, link);
  await expect(button(page, 'Get Your Plan')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Meet our providers/ })).toContainText('8 providers');
  await expect(button(page, 'Call us')).toBeVisible();

  // What is missing is asked for again when the member comes back, and nothing else.
  const comeBack = async () => {
    await page.getByRole('tab', { name: /Chats/ }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
  };
  const linkOfAlex = await world.signInLink('alex');
  await fail(world, 'GET_KELVO_ON_BOARDING_CONTEXT', 'fault');
  await enterBy(page, linkOfAlex);
  await expect(heading(page, 'That didn’t load')).toBeVisible(); // nobody knows yet that there is no plan
  await comeBack();
  await expect(page.getByRole('button', { name: /^Awake at three/ })).toBeVisible();
  let queries = 0;
  page.on('request', (request) => {
    if (request.url().includes('/content/')) queries++;
  });
  await comeBack();
  await expect(heading(page, 'Hi Alex!')).toBeVisible();
  expect(queries).toBe(0);
});
