import type { Page } from '@playwright/test';
import { expect, test, type World } from './world';

// The browser has a camera and a microphone of its own, and lets the page have them.
test.use({
  timezoneId: 'America/Chicago',
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

/** Presses one button after the other. The newest of a name is the one on top. */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names)
    await page
      .getByRole('button', { name, exact: typeof name === 'string' })
      .last()
      .click();
}

async function choose(page: Page, role: 'checkbox' | 'radio' | 'switch' | 'tab', ...names: (string | RegExp)[]) {
  for (const name of names) await page.getByRole(role, { name }).click();
}

const see = (page: Page, name: string | RegExp) => expect(page.getByRole('heading', { name })).toBeVisible();

async function signUp(page: Page, world: World) {
  await page.goto('/');
  await press(page, 'Continue');
  await see(page, 'We always keep your information secure.');
  await press(page, 'Continue', /Talk to a real person/);
  await choose(page, 'checkbox', /^Morning/);
  await press(page, 'Continue');
  await page.getByRole('combobox', { name: 'Select your state' }).selectOption('Texas');
  await press(page, 'Continue');
  await see(page, /not an emergency service/);
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'First name or Nickname' }).fill('Robin');
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'Your Email' }).fill('robin@example.com');
  await press(page, 'Confirm Email');
  await see(page, 'Check your email');
  await page.goto((await world.mail())[0]?.link ?? '');
  await press(page, 'Skip for now');
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('512-555-0123');
  await press(page, 'Continue');
}

/** Through all five parts, with a first activity on the way. */
async function makePlan(page: Page) {
  await press(page, 'Get Your Plan', 'Select Reward', 'Continue');
  await choose(page, 'radio', 'Have energy for my day');
  await press(page, 'Continue');
  await choose(page, 'checkbox', 'I would have more patience', 'I would be proud of myself');
  await press(page, 'Continue');

  await see(page, 'You have earned your first token!');
  await press(page, 'Continue', 'Define Values');
  await see(page, 'Values');
  await press(page, 'Continue');
  const values = ['Family', 'Friendship', 'Love', 'Kindness', 'Belonging'];
  await choose(page, 'checkbox', ...values);
  await press(page, 'Continue', ...values.slice(1).map((name) => `Use Example: ${name}`));
  await page.getByRole('textbox', { name: 'Family' }).fill('I am home for dinner.');
  await press(page, 'Continue');
  await see(page, 'This is what you stand for');
  await press(page, 'Continue');
  await see(page, 'Would you like to make yourself a promise?');
  await press(page, 'Continue');

  await see(page, 'One more token for you!');
  await press(page, 'Continue', 'Select Activities');
  await see(page, 'Activities');
  await press(page, 'Continue');
  await choose(page, 'checkbox', 'Walking');
  await press(page, 'Continue');
  await choose(page, 'radio', /^Walking/);
  await press(page, 'Continue', 'Schedule it', 'Schedule', 'No, thanks');
  await expect(page.getByRole('img', { name: 'Scheduled' })).toBeVisible();
  await press(page, 'Continue');
  await choose(page, 'checkbox', 'Walking');
  await press(page, 'Continue');
  await see(page, 'How was it?');
  await press(page, 'Continue');

  await see(page, 'That is another token!');
  await press(page, 'Continue', 'Assess Mind & Body');
  await see(page, 'Mind & Body');
  await press(page, 'Continue');
  for (const question of [/slept well/, /concentrating well/, /eating well/]) {
    await see(page, question);
    await choose(page, 'radio', 'Yes');
    await press(page, 'Continue');
  }

  await see(page, 'You have earned a token!');
  await press(page, 'Continue', 'Review Plan');
  await see(page, 'Plan');
  await press(page, 'Continue');
  await see(page, /outline of a plan/);
  await press(page, 'Continue', 'Choose Have a first conversation', 'Continue');
  await see(page, 'Here is your priorities list for this week.');
  await press(page, 'Continue', 'Finish & spin the wheel');
  await see(page, 'Let’s see your prize');
  await page.clock.runFor(5000);
  await press(page, 'Continue');
  await see(page, 'Hi Robin!');
}

/** Asks the matchmaker for the session that the plan begins with; gives its time. */
async function book(page: Page, world: World): Promise<number> {
  await press(page, /^Not Started.*Have a first conversation$/, 'Schedule');
  await choose(page, 'radio', /Leila Haddad/);
  await press(page, 'Continue');
  const site = page.frameLocator('iframe');
  await expect(site.getByText('Time zone: Chicago')).toBeVisible();
  // Late in the evening today has no times left.
  await site.getByRole('navigation', { name: 'Day' }).getByRole('link').nth(1).click();
  const time = site.locator('a[href*=startTime]').nth(1);
  const start = new URLSearchParams((await time.getAttribute('href')) ?? '').get('startTime');
  await time.click();
  await site.getByRole('button', { name: 'Request appointment' }).click();
  await expect(page.getByRole('alert')).toContainText('Your appointment request is on its way.');
  await world.sandbox('/sandbox/event', { group: 'Appointments', event: 'A provider confirms' });
  await expect(page.getByRole('alert')).toContainText('Your appointment is confirmed.');
  await press(page, 'Close');
  return Date.parse(start ?? '');
}

test('leads a new member from the welcome to a plan, a chat, and a first session with its prize', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await signUp(page, world);
  await makePlan(page);

  await choose(page, 'tab', /^Chats/);
  await press(page, /Leila Haddad/);
  await page.getByRole('textbox', { name: 'Message Leila Haddad' }).fill('Hello, I am new here.');
  await press(page, 'Send');
  await expect(page.getByText(/^Leila Haddad: /)).toBeAttached();
  await press(page, 'Back');
  await choose(page, 'tab', 'Home');
  const start = await book(page, world);

  // The app was closed until shortly before the session.
  await world.sandbox('/sandbox/time', { hours: (start - Date.now()) / 3_600_000 - 0.05 });
  await page.goto('/');
  const home = page.getByRole('tab', { name: 'Home' });
  await expect(home.or(page.getByRole('heading', { name: 'You Have New Pending Connections' }))).toBeVisible();
  if (!(await home.isVisible())) await press(page, 'Continue');
  await choose(page, 'tab', /^Appointments/, 'Current');
  await press(page, /First conversation/, 'Go to waiting room');
  await expect(page.getByRole('timer')).toContainText(/minute|second/);
  await page.clock.runFor(6000);
  await expect(page.getByRole('img', { name: 'Leila Haddad' })).toBeVisible();
  await press(page, 'End call', 'End Session');
  await page.clock.runFor(2500);
  await choose(page, 'radio', '4 stars');
  await press(page, 'Continue', 'Skip For Now');
  await see(page, 'Let’s see your prize');
  await page.clock.runFor(5000);
  await page.getByTestId('keep-the-prize').click();
  await press(page, 'No, Thanks', 'Continue');
  await see(page, 'Hi Robin!');
  await expect(page.getByRole('button', { name: /^Completed.*Have a first conversation$/ })).toBeVisible();
});
