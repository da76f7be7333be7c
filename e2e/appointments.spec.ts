import type { Page } from '@playwright/test';
import { balance } from './balance';
import { openFreeDay } from './openFreeDay';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

/** Signs a member in and opens the appointments. */
async function enter(page: Page, world: World, member: string) {
  await page.goto(await world.signInLink(member));
  const goOn = page.getByRole('button', { name: 'Continue' });
  const tab = page.getByRole('tab', { name: 'Appointments' });
  await expect(goOn.or(tab).first()).toBeVisible();
  if (await goOn.isVisible()) await goOn.click();
  await tab.click();
}

/** The next such call is done, but its answer never comes. */
const loseAnswer = (world: World, endpoint: string) =>
  world.sandbox('/sandbox/failure', { endpoint, kind: 'lost', times: 1 });

const segment = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const card = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text });
/** The booking page, and what it was opened with. */
const booking = async (page: Page) => {
  const address = await page.locator('iframe').getAttribute('src');
  return Object.fromEntries(new URL(address ?? '').searchParams);
};

test('shows the three lists, and finds an appointment in all of them', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await expect(card(page, 'Coaching session')).toContainText('Confirm');
  await button(page, 'Book appointment').focus();
  // Past the other tabs, which lie behind, and around the page's end.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('tab', { name: 'Appointments' })).toBeFocused();
  await segment(page, 'Current').click();
  await expect(card(page, 'Family conversation')).toContainText('Requested appointment');
  await segment(page, 'Past').click();
  await expect(card(page, 'First conversation').first()).toContainText('You missed this appointment');

  await button(page, 'Search').click();
  await page.getByRole('textbox').fill(' DANIEL ');
  await expect(page.getByRole('listitem').first()).toContainText('Daniel Reyes');
  await expect(card(page, 'Maya Okafor')).toHaveCount(0);
  await segment(page, 'Current').click();
  await expect(page.getByRole('listitem').filter({ hasText: /\w/ })).toHaveCount(1);
  await page.getByText('Cancel', { exact: true }).click();
  await expect(card(page, 'Maya Okafor').first()).toBeVisible();
});

test('confirms what is paid, and leads to the payment of what is not', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await loseAnswer(world, 'PATCH_APPOINTMENT');
  await card(page, 'Individual therapy').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('You are booked!')).toBeVisible();
  await button(page, 'Go to chat').click();
  await expect(page).toHaveURL('/chatContactList');

  await page.getByRole('tab', { name: 'Appointments' }).click();
  await card(page, 'Coaching session').getByRole('button', { name: 'Confirm' }).click();
  await button(page, 'Confirm appointment').click();
  await expect(page.frameLocator('iframe').getByText('Coaching session')).toBeVisible();
  expect(await booking(page)).toEqual({
    memberId: 'alex',
    currentState: 'New York',
    selectedServiceId: 'coaching-session.ines-laurent',
    selectedProvider: 'ines-laurent',
    startTime: expect.stringMatching(/^\d{4}-\d\d-\d\dT.*Z$/),
    appointmentId: 'appointment-to-pay',
  });
  await button(page, 'Close').click();
  await expect(page).toHaveURL('/AppointmentsScreen');
});

test('leaves members where they went while a confirmation was under way', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'hold' });
  await card(page, 'Individual therapy').getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('tab', { name: 'Chats' }).click();
  await world.sandbox('/sandbox/failure/release', {});
  await expect(page.getByRole('alert').or(page.getByRole('status')).getByText('You are booked!')).toBeVisible();
  await expect(page).toHaveURL('/chatContactList');
});

test('confirms a paid request from its notification, whatever else fails', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await expect(card(page, 'Individual therapy')).toBeVisible();
  await world.sandbox('/sandbox/event', {
    group: 'Appointments',
    event: 'Reminder, a day before',
    target: 'appointment-to-confirm',
  });
  await page.getByRole('status').getByRole('button').first().click();
  for (const endpoint of ['GET_ALL_APPOINTMENTS_V2', 'LIST_APPOINTMENT_ELIGIBLE_PROVIDERS'])
    await world.sandbox('/sandbox/failure', { endpoint, kind: 'fault', times: 9 });
  await button(page, 'Confirm appointment').click();
  await expect(page.getByText('You are booked!')).toBeVisible();
});

test('follows the clock while an appointment is open, and leads into its session', async ({ page, world }) => {
  await page.clock.install();
  await enter(page, world, 'alex');
  await expect(card(page, 'Coaching session')).toBeVisible();
  await segment(page, 'Current').click();
  await card(page, 'Individual therapy').getByRole('button').first().click();
  await expect(page.getByRole('timer', { name: /^0 hours, \d minutes, / })).toBeVisible();
  await page.clock.fastForward('01:00:00');
  await expect(page.getByRole('timer')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Upcoming appointment' })).toBeVisible();

  await world.sandbox('/sandbox/failure', { endpoint: 'PATCH_APPOINTMENT', kind: 'refusal', text: 'Not yet' });
  await button(page, 'Go to waiting room').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await button(page, 'Go to waiting room').click();
  await expect(page).toHaveURL(/Telehealth/);
  const loaded = page.waitForResponse(/appointment\/search/);
  await page.goBack();

  // The list that was left still shows, also once it is loaded anew.
  await loaded;
  await card(page, 'Individual therapy').getByRole('button').first().click();
  await page.clock.fastForward('25:00:00');
  await expect(page.getByRole('heading', { name: 'Missed appointment' })).toBeVisible();
  await expect(button(page, 'Request new appointment')).toBeVisible();
  await expect(page.getByText('Reconnecting Chat Service')).toBeHidden(); // a day without a sign of life
});

test('gives a new time after a provider who did not come, once', async ({ page, world }) => {
  await enter(page, world, 'alex');
  const missed = { appointmentId: 'appointment-provider-missing', participantId: 'tomasz-nowak' };
  await openScreen(page, 'AppointmentSelectDateTimeScreen', {
    selectedProvider: missed.participantId,
    selectedService: 'finding-your-way.tomasz-nowak',
    originalAppointment: missed,
    isNoShowReschedule: true,
  });
  await expect(page.getByText('No time slot available this month')).toBeVisible();
  await openFreeDay(page);
  await page.getByRole('radiogroup', { name: 'Time' }).getByRole('radio').first().click();
  await loseAnswer(world, 'RESCCHDULE_NO_SHOW');
  await button(page, 'Next').click();
  await expect(page.getByRole('heading', { name: 'You’re rescheduled.' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/AppointmentsScreen');
});

const cancellations = [
  ['Individual therapy', 'Appointment successfully canceled. payment refunded to your wallet.', 80],
  ['Full evaluation', 'Your appointment has been cancelled.', 0],
  ['Finding your way', 'Your appointment has been cancelled.', 0],
] as const;

test('cancels, and says what becomes of the money', async ({ page, world }) => {
  await enter(page, world, 'alex');
  for (const [service, toast, refund] of cancellations)
    await test.step(service, async () => {
      const before = await balance(page);
      await page.getByRole('tab', { name: 'Appointments' }).click();
      await segment(page, 'Current').click();
      await card(page, service).first().getByRole('button').first().click();
      await button(page, 'More').click();
      await loseAnswer(world, 'PATCH_APPOINTMENT');
      await button(page, 'Cancel appointment').click();
      await expect(page.getByText(toast)).toBeVisible();
      expect((await balance(page)) - before).toBe(refund);
    });
});

const ways: [string, (page: Page) => Promise<void>][] = [
  ['the button on the list', (page) => button(page, 'Book appointment').last().click()],
  [
    'the home',
    async (page) => {
      await page.getByRole('tab', { name: 'Home' }).click();
      await page.getByText('Meet our providers').click();
    },
  ],
  [
    'what a provider offers',
    async (page) => {
      await openScreen(page, 'ProviderDetailScreen');
      await page.getByText('First conversation').click();
      await button(page, 'Book Appointment').click();
    },
  ],
  [
    'a service of a kind',
    async (page) => {
      await openScreen(page, 'SelectServiceByTypeScreen', { serviceType: 'Coaching' });
      await page.getByRole('radio').first().click();
      await button(page, 'Schedule').click();
    },
  ],
  [
    'a service',
    async (page) => {
      const service = { id: 'coaching-session', name: 'Coaching session', duration: 60, cost: 80, description: '' };
      await openScreen(page, 'ApptSelectServiceByTypeDetailScreen', { selectedItem: { service, providers: [] } });
      await button(page, 'Schedule').click();
    },
  ],
  [
    'a provider',
    async (page) => {
      await openScreen(page, 'AppointmentSelectProviderScreen');
      await page.getByRole('radio').first().click();
      await button(page, 'Select provider').click();
    },
  ],
  [
    'a service of a provider',
    async (page) => {
      await openScreen(page, 'AppointmentSelectServiceScreen', { selectedProvider: { userId: 'maya-okafor' } });
      await page.getByRole('radio').first().click();
      await button(page, 'Schedule').click();
    },
  ],
  [
    'an appointment that is over',
    async (page) => {
      const appointment = {
        appointmentId: 'over',
        status: 'CANCELLED',
        startTime: '2026-01-05',
        endTime: '2026-01-05',
      };
      await openScreen(page, 'NewApptDetailsScreen', { appointment });
      await button(page, 'Request new appointment').click();
    },
  ],
  [
    'the last step',
    async (page) => {
      await openScreen(page, 'AppointmentConfirmDetailsScreen', {});
      await button(page, 'Confirm Appointment').click();
    },
  ],
];

test('lets nobody book who is barred from it', async ({ page, world }) => {
  await enter(page, world, 'bo');
  for (const [way, book] of ways)
    await test.step(way, async () => {
      await book(page);
      await expect(page.getByText('Right now, your ability to book appointments')).toBeVisible();
      await button(page, 'Back to Home').click();
      await page.getByRole('tab', { name: 'Appointments' }).click();
    });
});

test('books somebody new on the booking page, and shows what becomes of it', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await button(page, 'Book appointment').last().click();
  await expect(page.getByRole('radio', { name: /Maya Okafor.*(Available Today|Next available)/ })).toBeVisible();
  await page.getByRole('radio', { name: 'Book with a new provider' }).click();
  await button(page, 'Continue').click();
  const site = page.frameLocator('iframe');
  await site.getByText('Medication visit').click();
  await site.getByText('Daniel Reyes').click();
  await site.locator('a[href*=startTime]').first().click();
  await site.getByRole('button', { name: 'Request appointment' }).click();
  await expect(site.getByText('Your request is on its way')).toBeVisible();
  await page.getByLabel('Close').first().click();
  await segment(page, 'Current').click();
  await expect(card(page, 'Medication visit')).toContainText('Requested appointment');
});

/** Chooses a kind of service, one of them, its provider and the first free time. */
async function chooseTherapy(page: Page) {
  await openScreen(page, 'SelectServiceTypeScreen');
  await page.getByText('Therapy', { exact: true }).click();
  await page.getByRole('radio', { name: /Individual therapy/ }).click();
  await button(page, 'Schedule').click();
  await page.getByRole('radio', { name: /Maya Okafor/ }).click();
  await button(page, 'Select provider').click();
  await openFreeDay(page);
  await page.getByRole('radiogroup', { name: 'Time' }).getByRole('radio').last().click();
  await button(page, 'Next').click();
}

test('asks for an appointment at once for who is insured, with the reason', async ({ page, world }) => {
  await enter(page, world, 'sam');
  await chooseTherapy(page);
  await button(page, 'Add Reason for Appointment').click();
  await page.getByRole('textbox').fill('I sleep badly');
  await button(page, 'Add Message').click();
  await page.getByRole('button', { name: / 20\d\d/ }).click(); // another time
  await page.getByRole('radiogroup', { name: 'Time' }).getByRole('radio').first().click();
  await button(page, 'Next').click();
  const request = page.waitForRequest(
    (one) => one.method() === 'POST' && one.url().endsWith('/scheduling/appointment'),
  );
  await loseAnswer(world, 'REQUEST_APPOINTMENT');
  await button(page, 'Confirm Appointment').click();
  expect((await request).postDataJSON()).toMatchObject({ providerId: 'maya-okafor', primaryConcern: 'I sleep badly' });
  await expect(page.getByText('Appointment request sent')).toBeVisible();
  await page.goBack();
  await segment(page, 'Current').click();
  await expect(card(page, 'Individual therapy')).toContainText('Requested appointment');
});

test.describe('in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('an evening stands under its own day, up to the booking page', async ({ page, world }) => {
    await page.clock.setFixedTime(new Date());
    await enter(page, world, 'alex');
    // By then the next day has begun in Greenwich.
    const evening = await page.evaluate(() => {
      const now = new Date();
      return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 3, 20).getTime();
    });
    const slot = { start: new Date(evening).toISOString(), end: new Date(evening + 3_600_000).toISOString() };
    await page.route('**/masterSchedule*', (route) => route.fulfill({ json: [slot] }));
    await openScreen(page, 'AppointmentSelectDateTimeScreen', {
      selectedProvider: { userId: 'maya-okafor', name: 'Maya Okafor' },
      selectedService: { id: 'individual-therapy', name: 'Individual therapy', duration: 60 },
    });
    await openFreeDay(page);
    const day = new Intl.DateTimeFormat('en-US', { timeZone: 'America/New_York', day: '2-digit' }).format(evening);
    await expect(page.getByRole('radiogroup', { name: 'Day' }).getByRole('radio', { checked: true })).toContainText(
      day,
    );
    await page.getByRole('radio', { name: '08:00 PM to 09:00 PM' }).click();
    await button(page, 'Next').click();
    await expect(page.getByText('08:00 pm - 09:00 pm')).toBeVisible();
    await expect(page.getByText(new RegExp(`, ${day} `))).toBeVisible();
    await button(page, 'Confirm Appointment').click();
    await expect(page.locator('iframe')).toBeVisible();
    expect(await booking(page)).toMatchObject({ startTime: slot.start, selectedProvider: 'maya-okafor' });
  });
});
