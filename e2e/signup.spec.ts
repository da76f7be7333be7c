import type { Page } from '@playwright/test';
import type { MagicLoginRequest } from 'ov-mobile-shared/src/api/records.ts';
import { openScreen } from './openScreen.ts';
import { expect, test, type World } from './world.ts';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
/** As some people press everything. */
const pressTwice = (page: Page, name: string) => page.getByRole('button', { name }).dblclick();
const heading = (page: Page, name: string | RegExp) => expect(page.getByRole('heading', { name })).toBeVisible();
const toast = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('alert').filter({ hasText: text })).toBeVisible();
const home = (page: Page) => expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

/** Every test begins with a fresh sandbox and a fresh device. */
async function welcome(page: Page) {
  await page.goto('/');
  await heading(page, 'Feel better, drink less, use less, or quit entirely.');
}

/** From the welcome screen to the choice of a path. */
async function toPaths(page: Page) {
  await welcome(page);
  await pressTwice(page, 'Continue');
  await heading(page, 'We always keep your information secure.');
  await press(page, 'Continue');
  await heading(page, 'How would you like to get started?');
}

async function chooseState(page: Page, state: string) {
  await page.getByRole('combobox', { name: 'Select your state' }).selectOption(state);
  await press(page, 'Continue');
  await heading(page, /not an emergency service/);
  await press(page, 'Continue');
}

async function enterNickname(page: Page, nickname: string) {
  await page.getByRole('textbox', { name: 'First name or Nickname' }).fill(nickname);
  await press(page, 'Continue');
}

/** Gives the request that asks for the link. */
async function confirmEmail(page: Page, email: string): Promise<MagicLoginRequest> {
  await page.getByRole('textbox', { name: 'Your Email' }).fill(email);
  const request = page.waitForRequest(/magicLink/);
  await press(page, 'Confirm Email');
  return (await request).postDataJSON();
}

async function openLink(page: Page, world: World) {
  await heading(page, 'Check your email');
  const [mail] = await world.mail();
  await page.goto(mail?.link ?? '');
}

const paths = [
  {
    path: /Book an appointment/,
    details: { needAppointment: true, exploreAppByOwn: false, talkToMatchMaker: false, skip: false },
    isForSomeTime: true,
  },
  {
    path: /Talk to a real person/,
    details: { needAppointment: false, exploreAppByOwn: false, talkToMatchMaker: true, skip: false },
    isForSomeTime: true,
  },
  {
    path: /Explore the app on my own/,
    details: { needAppointment: false, exploreAppByOwn: true, talkToMatchMaker: false, skip: false },
  },
  {
    path: /I’m not sure what to do/,
    details: { needAppointment: false, exploreAppByOwn: false, talkToMatchMaker: false, skip: true },
  },
];
for (const { path, details, isForSomeTime } of paths)
  test(`a new member signs up: ${path.source}`, async ({ page, world }) => {
    await page.clock.install({ time: '2026-09-29T10:00' });
    await toPaths(page);
    await press(page, path);
    if (isForSomeTime) {
      await heading(page, 'Select date & time');
      await page.getByRole('checkbox', { name: /^Evening/ }).click();
      await page.getByRole('checkbox', { name: /^Morning/ }).click();
      await page.getByRole('radio', { name: 'October' }).click();
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
      await page.getByRole('radio', { name: /^07/ }).click();
      await press(page, 'Continue');
    }
    await chooseState(page, 'Texas');
    await enterNickname(page, ' Robin ');
    const { provisionalPatientDetails: sent } = await confirmEmail(page, 'robin@example.com');
    const time = {
      requestedAppointmentDate: '07',
      requestedAppointmentMonth: 'October',
      requestedAppointmentTime: ['Morning  (9 am - 12 pm)', 'Evening  (6 pm - 9 pm)'],
    };
    expect(sent).toEqual({
      nickName: 'Robin',
      state: 'Texas',
      shortOnBoardingDetails: isForSomeTime ? { ...details, ...time } : details,
    });

    await openLink(page, world);
    await heading(page, 'Notifications are a game changer.');
    await press(page, 'Allow notifications');
    await page.getByRole('textbox', { name: 'Phone Number' }).fill('(512) 555-0123');
    await press(page, 'Continue');
    await toast(page, 'Patient onboarded successfully');
    await home(page);

    // From the next start on, those who would like to be connected come first.
    await page.reload();
    await heading(page, 'You Have New Pending Connections');
  });

test('a member signs in and answers the pending connections', async ({ page, world }) => {
  await welcome(page);
  await press(page, 'I already have an account');
  await heading(page, /Please confirm your email/);
  expect((await confirmEmail(page, ' alex@orvanta.test ')).provisionalPatientDetails.nickName).toBeNull();
  await openLink(page, world);

  await heading(page, 'You Have New Pending Connections');
  const entries = page.getByRole('checkbox', { checked: true });
  await expect(entries).toHaveCount(2);
  await entries.first().click();
  await expect(entries).toHaveCount(1);
  await world.sandbox('/sandbox/failure', { endpoint: 'PROCESS_PENDING_CONNECTIONS', kind: 'fault' });
  await press(page, 'Continue');
  await toast(page, 'Whoops ! something went wrong !');
  const request = page.waitForRequest(/pending\/process/);
  // What the member opens meanwhile stays.
  await world.sandbox('/sandbox/failure', { endpoint: 'PROCESS_PENDING_CONNECTIONS', kind: 'hold' });
  await press(page, 'Continue');
  const { acceptedConnections, rejectedConnections } = (await request).postDataJSON();
  expect([acceptedConnections.length, rejectedConnections.length]).toEqual([1, 1]);
  const answered = page.waitForResponse(/pending\/process/);
  await openScreen(page, 'SettingsScreen');
  await world.sandbox('/sandbox/failure/release', {});
  await answered;
  await expect(page).toHaveURL('/SettingsScreen');
  await press(page, 'Back');
  await home(page);
});

test('somebody without an account is told so, and can sign up on a phone that knows another member', async ({
  page,
  world,
}) => {
  const registration = page.waitForRequest(/auth\/player\//);
  await page.goto(await world.signInLink('sam'));
  await home(page);
  await registration;
  await world.sandbox('/sandbox/failure', { endpoint: 'REFRESH_AUTH_TOKEN', kind: 'unauthorized' });
  await page.goto('/');
  await heading(page, /Please confirm your email/);
  await confirmEmail(page, 'nobody@example.com');
  await toast(page, 'Please enter registered email address');
  const removal = page.waitForRequest(/removePlayer/);
  await press(page, "I don't have an account.");
  await removal; // nothing more is pushed to the other member here
  await heading(page, 'Feel better, drink less, use less, or quit entirely.');
  await page.reload();
  await heading(page, 'Feel better, drink less, use less, or quit entirely.');
});

test('an expired link leads to another one', async ({ page, world }) => {
  await welcome(page);
  await press(page, 'I already have an account');
  await confirmEmail(page, 'expired@orvanta.test');
  await openLink(page, world);
  await heading(page, 'This link doesn’t work any more.');
  await confirmEmail(page, 'sam@orvanta.test');
  await openLink(page, world);
  await home(page);
});

test('whatever fails on the way can be tried again', async ({ page, world }) => {
  const fail = (endpoint: string, kind: string, times = 1) =>
    world.sandbox('/sandbox/failure', { endpoint, kind, times });
  await toPaths(page);
  await press(page, 'I’m not sure what to do');
  await chooseState(page, 'Ohio');
  await enterNickname(page, 'Robin');

  await confirmEmail(page, 'refused@orvanta.test');
  await toast(page, 'We can’t send a link to this address.');
  await fail('MAGIC_LOGIN', 'silence');
  await confirmEmail(page, 'robin@example.com');
  await toast(page, 'Internet connectivity issue');
  await fail('MAGIC_LOGIN', 'fault');
  await press(page, 'Confirm Email');
  await toast(page, 'Something went wrong, please try later');
  await press(page, 'Confirm Email');

  await heading(page, 'Check your email');
  await fail('MAGIC_LOGIN', 'silence');
  await press(page, 'Re-send link');
  await toast(page, 'Internet connectivity issue');
  await press(page, 'Re-send link');
  await toast(page, /sent a sign-in link/);
  await expect(page.getByRole('button', { name: 'Re-send link' })).toBeDisabled();

  await fail('CHECK_PATIENT_ONBOARDING_STATUS', 'fault');
  await openLink(page, world);
  await heading(page, 'Something went wrong, please try later');
  await fail('CHECK_PATIENT_ONBOARDING_STATUS', 'silence');
  await press(page, 'Retry');
  await heading(page, 'You Have New Pending Connections');
  await fail('PROCESS_PENDING_CONNECTIONS', 'silence');
  await press(page, 'Continue');
  await toast(page, 'Internet connectivity issue');
  await home(page);

  // What is left of the onboarding waits for the next start. Notifications are allowed by then: the tabs ask for them.
  await page.waitForFunction(() => localStorage.getItem('permission.notifications'));
  await page.reload();
  await heading(page, /Let’s keep in touch/);
  await fail('PATIENT_ON_BOARDING', 'silence');
  await press(page, 'Skip for now');
  await toast(page, 'Internet connectivity issue');
  await fail('PATIENT_ON_BOARDING', 'fault');
  await press(page, 'Skip for now');
  await toast(page, 'Something went wrong, please try later');
  await press(page, 'Skip for now');
  await home(page);

  // Neither may keep a member out.
  await fail('PENDING_CONNECTIONS', 'silence', 9);
  await fail('SAVE_MEMBER_TIMEZONE', 'silence', 9);
  await page.reload();
  await toast(page, 'Internet connectivity issue');
  await home(page);
});

test('every answer can be looked at again and changed', async ({ page }) => {
  const back = () => pressTwice(page, 'Back');
  await toPaths(page);
  await press(page, /Talk to a real person/);
  await page.getByRole('checkbox', { name: /^Afternoon/ }).click();
  await press(page, 'Continue');
  await chooseState(page, 'Texas');
  await enterNickname(page, 'Robin');
  await page.getByRole('textbox', { name: 'Your Email' }).fill('robin@example.com');

  await back();
  await expect(page.getByRole('textbox', { name: 'First name or Nickname' })).toHaveValue('Robin');
  await back();
  await heading(page, /not an emergency service/);
  await page.setViewportSize({ width: 320, height: 568 });
  await expect(page.getByText('741-741')).toBeInViewport({ ratio: 1 });
  await back();
  await expect(page.getByRole('combobox', { name: 'Select your state' })).toHaveValue('Texas');
  await back();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(/Afternoon/);
  await back();
  await press(page, /Explore the app on my own/);

  await chooseState(page, 'Ohio');
  await enterNickname(page, 'Kim');
  expect((await confirmEmail(page, 'kim@example.com')).provisionalPatientDetails).toEqual({
    nickName: 'Kim',
    state: 'Ohio',
    shortOnBoardingDetails: { needAppointment: false, exploreAppByOwn: true, talkToMatchMaker: false, skip: false },
  });
});

/** Moves on with the tab key until the control has the focus. */
async function reach(page: Page, role: 'button' | 'checkbox' | 'combobox' | 'textbox', name: string | RegExp) {
  const control = page.getByRole(role, { name });
  await expect(control).toBeVisible();
  for (let presses = 0; presses < 50; presses++) {
    if (await control.evaluate((element) => element === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard doesn’t reach ${name}`);
}

test('the keyboard alone is enough to sign up', async ({ page, world }) => {
  const pressKey = async (key: string, ...control: [role: 'button' | 'checkbox', name: string | RegExp]) => {
    await reach(page, ...control);
    await page.keyboard.press(key);
  };
  await page.goto('/');
  await pressKey('Enter', 'button', 'Continue');
  await heading(page, 'We always keep your information secure.');
  await pressKey('Enter', 'button', 'Continue');
  await pressKey('Enter', 'button', /Book an appointment/);
  await pressKey('Space', 'checkbox', /^Morning/);
  await pressKey('Enter', 'button', 'Continue');
  await reach(page, 'combobox', 'Select your state');
  await page.keyboard.type('Texas');
  await pressKey('Enter', 'button', 'Continue');
  await heading(page, /not an emergency service/);
  await pressKey('Enter', 'button', 'Continue');
  await reach(page, 'textbox', 'First name or Nickname');
  await page.keyboard.type('Robin');
  await page.keyboard.press('Enter');
  await reach(page, 'textbox', 'Your Email');
  await page.keyboard.type('robin@example.com');
  await page.keyboard.press('Enter');
  await openLink(page, world);
  await pressKey('Enter', 'button', 'Skip for now');
  await reach(page, 'textbox', 'Phone Number');
  await page.keyboard.type('555-0123');
  await pressKey('Enter', 'button', 'Continue');
  await home(page);
});
