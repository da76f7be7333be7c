import type { Page, Route } from '@playwright/test';
import { balance } from './balance';
import { enterAs } from './enter';
import { openFreeDay } from './openFreeDay';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

// The browser has a camera and a microphone of its own, and lets the page have them.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Nobody has been asked for camera and microphone yet; `answer` is what the browser says when it is asked. */
const forgetPermissions = (page: Page, answer: 'granted' | 'refused' = 'granted') =>
  page.addInitScript((isRefused) => {
    navigator.permissions.query = async () => Object.assign(new EventTarget(), { state: 'prompt' }) as PermissionStatus;
    if (isRefused)
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('No', 'NotAllowedError'));
  }, answer === 'refused');

async function openAppointment(page: Page, service: string) {
  await page.getByRole('tab', { name: 'Appointments' }).click();
  await page.getByRole('tab', { name: 'Current', exact: true }).click();
  await page.getByRole('listitem').filter({ hasText: service }).getByRole('button').first().click();
}

/** A session that goes the way of `course`, right away. */
async function openSession(page: Page, course: string, appointment: object = {}) {
  await openScreen(page, 'TelehealthSessionV2Screen', {
    appointment: {
      appointmentId: 'appointment-soon',
      participantId: 'maya-okafor',
      participantName: 'Maya Okafor',
      practitionerName: 'Maya Okafor',
      startTime: new Date().toISOString(),
      ...appointment,
    },
    sessionId: `session-${course}`,
    token: 'token',
  });
  await expect(heading(page, 'Waiting Room')).toBeVisible();
}

async function enter(page: Page, world: World) {
  await page.clock.install();
  await enterAs(page, world, 'alex');
}

/** From the first question about the session on. */
async function rate(page: Page) {
  await page.getByRole('radio', { name: '2 stars' }).click();
  await expect(page.getByText('Bad', { exact: true })).toBeVisible();
  await button(page, 'Continue').click();
}

/** Past the prize, and past the question for a contribution where there is one. */
async function takePrize(page: Page) {
  await expect(heading(page, 'Let’s see your prize')).toBeVisible();
  await page.clock.runFor(5000);
  await page.getByTestId('keep-the-prize').click();
  const no = button(page, 'No, Thanks');
  await expect(no.or(heading(page, 'Keep up the great work!'))).toBeVisible();
  if (await no.isVisible()) await no.click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
}

test('leads through a session, its rating and the prize back home', async ({ page, world }) => {
  await forgetPermissions(page);
  await enter(page, world);
  await openAppointment(page, 'Individual therapy');
  await button(page, 'Go to waiting room').click();
  await button(page, 'Enable Camera').click();
  await button(page, 'Enable Microphone').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('timer')).toContainText('minute');

  await page.clock.runFor(6000);
  await expect(page.getByRole('img', { name: 'Maya Okafor' })).toBeVisible();
  await page.getByRole('switch', { name: 'Camera' }).click();
  await expect(page.getByRole('img', { name: 'Your camera is off' })).toBeVisible();
  await page.getByRole('switch', { name: 'Camera' }).click();
  await expect(page.getByRole('img', { name: 'Your camera', exact: true })).toBeVisible();

  await world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'refusal', text: 'Not yet' });
  await button(page, 'End call').click();
  await button(page, 'End Session').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  // All is done when only the answer gets lost.
  const loseAnswer = () => world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'lost' });
  await loseAnswer();
  await button(page, 'End call').click();
  await button(page, 'End Session').click();
  await page.clock.runFor(2500);

  await rate(page);
  await page.getByRole('textbox').fill('  Kind and clear');
  await button(page, 'Add Feedback').click();
  await expect(page.getByText('Kind and clear', { exact: true }).last()).toBeVisible();
  await loseAnswer();
  await button(page, 'Send Feedback').click();
  await takePrize(page);

  await page.getByRole('tab', { name: 'Appointments' }).click();
  await page.getByRole('tab', { name: 'Past', exact: true }).click();
  await page.getByRole('listitem').filter({ hasText: 'Individual therapy' }).getByRole('button').first().click();
  await expect(page.getByText('Kind and clear')).toBeVisible();
});

test('keeps the stars of those who skip the comment, also when the provider ends', async ({ page, world }) => {
  await enter(page, world);
  await openSession(page, 'end');
  await page.clock.runFor(31_000);
  const sent = page.waitForRequest((request) => request.method() === 'PATCH');
  await rate(page);
  await button(page, 'Skip For Now').click();
  expect((await sent).postDataJSON().memberFeedbackDto).toEqual({
    privateFeedback: null,
    publicComment: null,
    rating: 2,
    sessionConnected: true,
    sessionWorks: true,
  });
  await takePrize(page);
});

test('refunds a session to which nobody came, and finds a new time', async ({ page, world }) => {
  await enter(page, world);
  const before = await balance(page);
  await openAppointment(page, 'Coaching session');
  await button(page, 'Go to waiting room').click();
  await expect(page.getByRole('timer')).toContainText(/minute|second/);
  await page.clock.fastForward('02:00');
  await expect(heading(page, 'Ines Laurent is running late.')).toBeVisible();
  await page.clock.fastForward('05:00');

  await world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'refusal', text: 'Not yet' });
  await button(page, 'Leave waiting room').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'lost' });
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_WALLET', kind: 'refusal', text: 'No wallet' });
  const wallet = page.waitForResponse(/billing\/wallet$/);
  await button(page, 'Leave waiting room').click();
  await (await wallet).finished();
  await expect(page.getByText('We refunded you.')).toBeVisible();
  await expect(page.getByText('No wallet')).toHaveCount(0);
  await button(page, 'Reschedule Now').click();
  await openFreeDay(page);
  await page.getByRole('radiogroup', { name: 'Time' }).getByRole('radio').first().click();
  await button(page, 'Next').click();
  await expect(heading(page, 'You’re rescheduled.')).toBeVisible();
  expect((await balance(page)) - before).toBe(80 + 25);
});

test('leaves a session that its provider has cancelled meanwhile', async ({ page, world }) => {
  await forgetPermissions(page);
  await enter(page, world);
  await openSession(page, 'join');
  await page.clock.runFor(6000);
  const cancel = (target: string) =>
    world.sandbox('/sandbox/event', { group: 'Appointments', event: 'A provider cancels', target });
  await cancel('appointment-soon');
  await button(page, 'End call').click();
  await button(page, 'End Session').click();
  await expect(page.getByText('This appointment has been cancelled.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  const isTold = async () => {
    await expect(page.getByText('This appointment has been cancelled.').last()).toBeVisible();
    await expect(heading(page, 'Appointments')).toBeVisible();
  };
  await openAppointment(page, 'Medication follow-up');
  await button(page, 'Go to waiting room').click();
  await button(page, 'Enable Camera').click();
  await button(page, 'Enable Microphone').click();
  const news = page.waitForResponse(/type=PAST/);
  await cancel('appointment-tomorrow');
  await (await news).finished();
  await button(page, 'Continue').click();
  await isTold();

  await openAppointment(page, 'Coaching session');
  await button(page, 'Go to waiting room').click();
  await expect(page.getByRole('timer')).toBeVisible();
  await cancel('appointment-nobody-comes');
  await isTold();
});

test('rates a session that has ended while the member was out of it', async ({ page, world }) => {
  await enter(page, world);
  await openAppointment(page, 'Individual therapy');
  const end = async (route: Route) => {
    const { authorization = '' } = await route.request().allHeaders();
    await page.evaluate(
      ([address, token]) => {
        const headers = { authorization: token, 'content-type': 'application/json' };
        return fetch(address, { method: 'PATCH', headers, body: '{"action":"COMPLETE_APPOINTMENT"}' });
      },
      [route.request().url(), authorization] as const,
    );
    await route.continue();
  };
  await page.route('**/appointment/appointment-soon', end, { times: 1 });
  await button(page, 'Go to waiting room').click();
  await expect(heading(page, 'Rate your session')).toBeVisible();
});

test('puts a prize in money into the wallet, once', async ({ page, world }) => {
  await enter(page, world);
  const before = await balance(page);
  await page.evaluate(() => {
    Math.random = () => 0.02;
  });
  await openScreen(page, 'SessionRewardScreen');
  await page.clock.runFor(5000);
  await world.sandbox('/sandbox/failure', { endpoint: 'SAVE_REWARDS_PROFILE', kind: 'refusal', text: 'Not yet' });
  await button(page, 'Keep the prize').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await world.sandbox('/sandbox/failure', { endpoint: 'SAVE_REWARDS_PROFILE', kind: 'lost' });
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_PATIENT_INSURANCE_PROFILE', kind: 'fault' });
  await button(page, 'Keep the prize').click();
  await expect(button(page, 'Pay it forward')).toBeHidden();
  await takePrize(page);
  expect((await balance(page)) - before).toBe(2);
});

test('says when the connection is lost, and brings the provider back', async ({ page, world }) => {
  await enter(page, world);
  await openSession(page, 'drop');
  const provider = page.getByRole('img', { name: 'Maya Okafor' });
  await page.clock.runFor(6000);
  await expect(provider).toBeVisible();
  await page.clock.runFor(15_000);
  await expect(heading(page, 'Connection lost.')).toBeVisible();
  await expect(provider).toBeHidden();
  await page.clock.runFor(10_000);
  await expect(provider).toBeVisible();

  await button(page, 'End call').click();
  await button(page, 'I will be Back').click();
  await expect(page.getByRole('textbox', { name: 'Message Maya Okafor' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('knows beneath another screen that the provider has ended the session', async ({ page, world }) => {
  await enter(page, world);
  await openSession(page, 'end');
  await openScreen(page, 'Support');
  await expect(button(page, 'Call us')).toBeVisible();
  await page.clock.runFor(31_000);
  await expect(button(page, 'Call us')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Rate your session')).toBeVisible();
});

for (const instantAppointment of [true, false])
  test(`always has a way out of ${instantAppointment ? 'an instant' : 'a booked'} session without a connection`, async ({
    page,
    world,
  }) => {
    await enter(page, world);
    await openSession(page, 'error', { instantAppointment });
    await page.clock.runFor(4000);
    await expect(heading(page, 'Connection lost.')).toBeVisible();
    await page.clock.fastForward('10:00');
    await expect(button(page, 'Leave waiting room')).toBeHidden();
    await button(page, 'Back').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });

test('comes back to a refused camera with its session after a restart', async ({ page, world }) => {
  await forgetPermissions(page, 'refused');
  await enterAs(page, world, 'alex');
  await openAppointment(page, 'Individual therapy');
  await button(page, 'Go to waiting room').click();
  await button(page, 'Enable Camera').click();
  await button(page, 'GO TO SETTINGS').click();
  await expect(page.getByText('beside the address')).toBeVisible();
  await page.goto('/');
  await expect(heading(page, 'Allow access to camera')).toBeVisible();
  await expect(button(page, 'Enable Camera')).toBeVisible();
});

test('takes a late feedback, and goes back to where it began', async ({ page, world }) => {
  await enter(page, world);
  const appointment = { appointmentId: 'appointment-this-morning', participantName: 'Leila Haddad' };
  await openScreen(page, 'CompletedSessionScreen', { appointment, name: 'Leila Haddad', delayedFeedback: true });
  await rate(page);
  await page.getByRole('textbox').fill('Thank you');
  await button(page, 'Add Feedback').click();
  await button(page, 'Edit Feedback').click();
  await expect(page.getByRole('textbox')).toHaveValue('Thank you');
  await button(page, 'Add Feedback').click();
  await button(page, 'Send Feedback').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('keeps the words for one provider from the next one, until their session is rated too', async ({
  page,
  world,
}) => {
  await enter(page, world);
  const rated = (appointmentId: string, name: string) => ({ appointment: { appointmentId }, name });
  await openScreen(page, 'CompletedSessionScreen', rated('appointment-soon', 'Maya'));
  await button(page, 'Continue').click();
  await page.getByRole('textbox').fill('For Maya');

  await openScreen(page, 'CompletedSessionScreen', rated('appointment-instant', 'Jonah'));
  await button(page, 'Continue').click();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await button(page, 'Skip For Now').click();
  await expect(heading(page, 'Let’s see your prize')).toBeVisible();
  await page.clock.runFor(5000);
  await page.getByTestId('keep-the-prize').click();
  await button(page, 'Continue').click();

  await expect(page.getByRole('textbox')).toHaveValue('For Maya');
  await button(page, 'Add Feedback').click();
  await page.goBack();
  await expect(page.getByRole('textbox')).toHaveValue('For Maya');
});

test('leads back to a half-filled page that a session has come between', async ({ page, world }) => {
  await enter(page, world);
  await openScreen(page, 'AddInsuranceInformationScreen');
  const field = page.getByRole('textbox').first();
  await field.fill('Half');
  await openSession(page, 'join');
  await page.clock.runFor(6000);
  await button(page, 'End call').click();
  await button(page, 'I will be Back').click();
  await expect(page.getByRole('textbox', { name: /^Message / })).toBeVisible();
  await button(page, 'Back').click();
  await expect(field).toHaveValue('Half');

  await openScreen(page, 'QuiblyQuestionScreen');
  await button(page, 'Continue').click();
  await expect(field).toHaveValue('Half');
});

test('an answer that comes late ends no other session', async ({ page, world }) => {
  await enter(page, world);
  await openScreen(page, 'AppointmentSelectDateTimeScreen', {
    selectedProvider: 'tomasz-nowak',
    selectedService: 'finding-your-way.tomasz-nowak',
    originalAppointment: { appointmentId: 'appointment-provider-missing', participantId: 'tomasz-nowak' },
    isNoShowReschedule: true,
  });
  await openFreeDay(page);
  await page.getByRole('radiogroup', { name: 'Time' }).getByRole('radio').first().click();
  await world.sandbox('/sandbox/failure', { endpoint: 'RESCCHDULE_NO_SHOW', kind: 'hold' });
  await button(page, 'Next').click();
  await openSession(page, 'late');
  await world.sandbox('/sandbox/failure/release', {});
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(heading(page, 'Waiting Room')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'You’re rescheduled.')).toBeVisible();
});

test('asks for a contribution on the older way, and goes on without one', async ({ page, world }) => {
  await enter(page, world);
  await openScreen(page, 'PostSessionContributionScreen');
  const ten = page.getByRole('radio', { name: '$10' });
  await ten.click();
  await expect(ten).toBeChecked();
  await ten.click();
  await expect(ten).not.toBeChecked();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Share your Feedback')).toBeVisible();

  await openScreen(page, 'CommunityCongratsScreen');
  await expect(heading(page, "Congrats! You've sent $10 to the Orvanta Community.")).toBeVisible();
  await button(page, 'Continue').click();
  await expect(heading(page, 'You’re doing great!')).toBeVisible();
  await page.clock.runFor(5000);
  await expect(page.getByText('Rewards added in profile successfully !')).toBeVisible();
  await button(page, 'Thanks Quibly!').click();
  await expect(heading(page, 'Share your Feedback')).toBeVisible();

  await openScreen(page, 'PublicFeedbackScreen');
  await button(page, 'Skip For Now').click();
  await expect(heading(page, 'Keep up the great work!')).toBeVisible();
});

test('waits and talks over the app’s own connection', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'WaitingRoomScreen');
  await expect(heading(page, 'Waiting Room')).toBeVisible();
  await button(page, 'Mark as No Show').click();
  await button(page, 'Keep waiting').click();
  await expect(page.getByRole('img', { name: 'Maya Okafor' })).toBeVisible();
  await button(page, 'End call').click();
  await button(page, 'End Session').click();
  await expect(heading(page, 'Rate your session')).toBeVisible();
});
