import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { leaveSheet } from './leaveSheet';
import { expect, test, type World } from './world';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
const goOn = (page: Page) => button(page, 'Continue').click();
const fail = (world: World, endpoint: string, kind = 'refusal') =>
  world.sandbox('/sandbox/failure', { endpoint, kind, times: 1, text: 'Not today', code: 'VALIDATION_FAILURE' });

async function choose(page: Page, ...answers: string[]) {
  for (const name of answers) {
    await page.getByRole('radio', { name, exact: true }).click();
    await goOn(page);
  }
}

/** From the home tab to what can be done with an activity. */
async function openActivity(page: Page, name: string, way: 'Schedule' | 'Check-in') {
  await page.getByRole('radio', { name: new RegExp(`^${name}`) }).click();
  await page.getByRole('dialog', { name }).getByRole('button', { name: way }).click();
}

test('gives activities their time, and a token for thinking them over', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await button(page, 'See all: Activities').click();
  await openActivity(page, 'Gardening', 'Schedule');
  const sheet = page.getByRole('dialog', { name: 'Schedule this activity' });
  const schedule = sheet.getByRole('button', { name: 'Schedule', exact: true });

  // A day, a time by the keys, and nothing before the back end has it.
  await sheet.getByRole('tab', { name: 'Recurring' }).click();
  await expect(schedule).toBeDisabled();
  await sheet.getByRole('tab', { name: 'Once' }).click();
  await sheet.getByRole('slider', { name: 'Hour' }).press('ArrowUp');
  await expect(sheet.getByRole('slider', { name: 'Hour' })).toHaveAttribute('aria-valuetext', '11');
  await fail(world, 'SCHEDULE_ACTIVITY');
  await schedule.click();
  await expect(page.getByText('Not today')).toBeVisible();
  await schedule.click();

  await button(page, 'Answer (+1 token)').click();
  await goOn(page);
  await expect(page.getByText('I ask one more question.')).toBeVisible();
  await choose(page, 'Aligned', 'Yes', 'Yes, possibly');
  await page.getByRole('textbox', { name: 'How can you handle these obstacles?' }).fill('Wear a coat');
  await fail(world, 'SCHEDULE_ACTIVITY', 'fault');
  await goOn(page);
  await expect(page.getByText('Something went wrong, please try later')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue('Wear a coat');
  await fail(world, 'UPDATE_KELVO_CONTEXT');
  await goOn(page);
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(heading(page, /You have earned/)).toBeHidden();
  await goOn(page);
  await expect(page.getByText('Now you have 8 tokens.')).toBeVisible();
  await button(page, 'Save for later').click();

  // The next time, there is something to look back at.
  const tile = page.getByRole('radio', { name: /^Gardening/ });
  await expect(tile.getByRole('img', { name: 'Scheduled' })).toBeVisible();
  await tile.click();
  await openActivity(page, 'Gardening', 'Schedule');
  await sheet.getByRole('tab', { name: 'Recurring' }).click();
  for (const day of ['Monday', 'Friday']) await sheet.getByRole('switch', { name: day }).click();
  await schedule.click();
  await expect(page.getByRole('img', { name: 'Aligned' })).toBeVisible();
  await expect(button(page, 'Update (+1 token)')).toBeVisible();
  await button(page, 'Don’t update').click();

  await button(page, 'Add activities').last().click();
  await button(page, 'Move').click();
  await page.getByRole('checkbox', { name: 'Stretching' }).click();
  await goOn(page);
  await expect(page.getByRole('radio', { name: /^Stretching/ })).toBeVisible();
});

test('looks back at an activity, and turns the prize wheel', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await button(page, 'See all: Activities').click();
  await openActivity(page, 'Reading', 'Check-in');
  await goOn(page);
  // The keyboard goes on with the next question.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: "I'm not sure" })).toBeFocused();
  const answers: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/addMultipleprofileAttributes')) answers.push(request.postData() ?? '');
  });
  await fail(world, 'ADD_MULTIPLE_PROFILE_ELEMENT', 'lost');
  await choose(page, 'Not Aligned');
  await expect(page.getByRole('dialog').getByText('Sleep well most nights')).toBeVisible();
  // One that has arrived without an answer counts once.
  await fail(world, 'CHECK_IN_ACTIVITY');
  await choose(page, 'No');
  await expect(page.getByText('Not today')).toBeVisible();
  await fail(world, 'CHECK_IN_ACTIVITY', 'lost');
  await goOn(page);
  await expect(page.getByText('Internet connectivity issue')).toBeVisible();
  await goOn(page);
  await button(page, "Don't plan").click();
  await button(page, 'Spin the wheel (5 tokens)').click();
  await expect(page.getByText('Rewards added in profile successfully !')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('radio', { name: /^Reading.*1 check-ins/ })).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Hi Alex!')).toBeVisible();
  await expect(page.getByText(/tokens available/)).toBeHidden();
  expect(answers.length).toBeGreaterThan(1);
  // One without a reply may have got lost: it goes out with the next, and not again.
  expect(answers.filter((sent) => sent.includes('Not Aligned')).length).toBeLessThan(3);
});

test('checks in on the week in three sections, and goes on where it was left', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const begin = (section: string) =>
    page.getByRole('button', { name: new RegExp(`^${section}.*Do a check-in$`) }).click();
  await page.getByRole('button', { name: /Check-in now/ }).click();
  await begin('Progress');
  await page.getByRole('slider').press('Home');
  await page.getByRole('slider').press('PageUp');
  await goOn(page);
  await page.getByRole('checkbox', { name: 'Talk to a coach' }).click();
  await fail(world, 'UPDATE_SUNDAY_CHECKIN');
  await goOn(page);
  await expect(page.getByText('Not today')).toBeVisible();
  await goOn(page);

  await begin('Mind & Body');
  await choose(page, 'No');
  await page.getByRole('dialog').getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  for (const topic of [/concentrating/, /eating/, /accomplished/]) {
    await expect(page.getByRole('heading', { name: topic })).toBeVisible();
    await choose(page, 'Yes');
  }
  await button(page, 'Back').click();
  await button(page, 'Yes, I’d like to exit').click();
  await begin('Mind & Body');
  for (const topic of [/energized/, /relaxed/, /worries/, /interest/, /hopeful/, /physically/]) {
    await expect(page.getByRole('heading', { name: topic })).toBeVisible();
    await choose(page, 'Yes');
  }
  await begin('Plan');
  await button(page, 'Choose Talk to a coach').click();
  await goOn(page);
  await expect(button(page, 'Finish check-in')).toBeVisible(); // all before it is saved

  await fail(world, 'UPDATE_KELVO_CONTEXT');
  await button(page, 'Finish check-in').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await button(page, 'Finish check-in').click();
  await expect(heading(page, 'You have earned 1 token for completing your weekly check-in!')).toBeVisible();
  await goOn(page);
  await expect(page.getByText('You have 8 tokens available!')).toBeVisible();

  await world.sandbox('/sandbox/time', { hours: 168 });
  const { link } = await world.sandbox<{ link: string }>('/sandbox/link', { member: 'alex' });
  await enterBy(page, link);
  await expect(page.getByText('0/3')).toBeVisible();
});

test('reports week by week, and lets an open one be completed', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await page.getByRole('button', { name: /See Progress/ }).click();
  await button(page, 'Complete check-in').click();
  await expect(page.getByRole('button', { name: /^Mind & Body.*Do a check-in$/ })).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByText('0/3')).toBeVisible();

  await page.getByRole('button', { name: /See Progress/ }).click();
  await button(page, 'Older week').click();
  await expect(page.getByText('Great progress! Keep doing what you are doing.')).toBeVisible();
  for (const [row, text] of [
    [/^Plan/, 'Go to my plan'],
    [/^Mind & body/, 'You are doing better this week compared to a previous one.'],
    [/^Activities/, /completed of \d+ scheduled/],
    [/^Appointments/, 'No appointments scheduled this week.'],
    [/^Group sessions/, 'Groups joined'],
    [/^Chatbots/, 'In progress'],
  ] as const) {
    await page.getByRole('button', { name: row }).click();
    await expect(page.getByRole('dialog').getByText(text)).toBeVisible();
    await leaveSheet(page);
    await expect(page.getByRole('dialog')).toBeHidden();
  }

  // A week without appointments leads to the booking.
  const none = page.getByRole('button', { name: /^Appointments 0 of 0/ });
  while (!(await none.isVisible())) await button(page, 'Older week').click();
  await none.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Schedule' }).click();
  await expect(page).toHaveURL(/BookAppointment/);
});

test('plans and looks back on the way to a plan', async ({ page, world }) => {
  await enterAs(page, world, 'sam');
  await button(page, 'Get Your Plan').click();
  await button(page, 'Select Activities').click();
  await page.getByRole('radio', { name: /^Cycling/ }).click();
  await goOn(page);
  await button(page, 'Schedule it').click();
  await button(page, 'Schedule').click();
  await button(page, 'Answer (+1 token)').click();
  await goOn(page);
  await choose(page, 'Aligned', 'Yes', "No, I don't think so");
  await button(page, 'Not now').click();
  await page.getByRole('checkbox', { name: 'Cycling' }).click();
  await goOn(page);
  await page.getByRole('radio', { name: /^Cycling/ }).click();
  await goOn(page);
  await button(page, 'Check in').click();
  await goOn(page);
  await choose(page, 'Aligned', 'Yes');
  await button(page, 'Not now').click();
  await expect(heading(page, 'That is another token!')).toBeVisible();
  await button(page, 'I need a break').click();
  await expect(button(page, 'Get Your Plan')).toBeVisible();
});
