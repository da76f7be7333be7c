import type { Page } from '@playwright/test';
import { enterAs } from './enter';
import { leaveSheet } from './leaveSheet';
import { openScreen } from './openScreen';
import { storedBy } from './storedBy';
import { expect, test, type World } from './world';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).last().click();
const toast = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('alert').filter({ hasText: text }).last()).toBeVisible();
const heading = (page: Page, name: string | RegExp) => expect(page.getByRole('heading', { name }).last()).toBeVisible();
const fail = (world: World, endpoint: string, failure: object = { kind: 'refusal', text: 'Not now.' }) =>
  world.sandbox('/sandbox/failure', { endpoint, times: 1, ...failure });

/** To the question after a payment without an answer. */
async function answer(page: Page, name: string) {
  await heading(page, 'Your last payment may have gone through. Pay again?');
  await press(page, name);
}

const GOOD = '4242424242424242';
const WITHOUT_FUNDS = '4000000000000341';

async function typeCard(page: Page, number: string) {
  await page.getByTestId('cardholder-name-input').fill('Alex Morgan');
  await page.getByTestId('number-input').fill(number);
  await page.getByTestId('expiry-input').fill('0849');
  await page.getByTestId('cvc-input').fill('987');
  await page.getByTestId('postalCode-input').fill('12207');
}

/** Counts the requests to an address from now on. */
function count(page: Page, method: string, path: string | RegExp) {
  const sent: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.method() === method && request.url().match(path)) sent.push(request.postData());
  });
  return sent;
}

test('the wallet keeps cards and money, and the card numbers stay with the processor', async ({ page, world }) => {
  const leaks: string[] = [];
  const look = (where: string, text: string | null) => {
    if (/4242.?4242|424242424|4000000000000002|cvc\W+987/.test(text ?? '')) leaks.push(where);
  };
  page.on('console', (message) => look('console', message.text()));
  page.on('request', (request) => {
    if (!request.url().endsWith('/v1/tokens')) look(request.url(), request.url() + request.postData());
  });

  await enterAs(page, world, 'alex');
  await page.getByRole('tab', { name: 'Appointments' }).click();
  await page.getByRole('tab', { name: 'Past' }).click();
  await page.getByRole('listitem').filter({ hasText: 'Individual therapy' }).first().click();
  await press(page, 'My Wallet');
  await expect(page.getByText('4 payment options')).toBeVisible();
  await expect(page.getByText('$120.5', { exact: true })).toBeVisible();

  await press(page, 'Add Card');
  await typeCard(page, '4000000000000002');
  await press(page, /^Add card$/);
  await toast(page, 'Your card was declined');
  await press(page, 'Add Card');
  await expect(page.getByTestId('number-input')).toHaveValue('4000 0000 0000 0002');
  await typeCard(page, `${GOOD}4`);
  await press(page, /^Add card$/);
  await toast(page, 'This is not a valid stripe card');
  await press(page, 'Add Card');
  await typeCard(page, GOOD);
  const saved = count(page, 'POST', /cards\/add/);
  await fail(world, 'ADD_CARD', { kind: 'lost' });
  await fail(world, 'GET_CARDS_LIST');
  await press(page, /^Add card$/);
  await toast(page, 'Internet connectivity issue');
  await press(page, 'Add Card');
  await press(page, /^Add card$/);
  await toast(page, 'Card added successfully');
  expect(saved).toHaveLength(1);
  await press(page, 'Add Card');
  await typeCard(page, GOOD);
  await fail(world, 'ADD_CARD');
  await press(page, /^Add card$/);
  await toast(page, 'Not now.');
  await expect(page.getByText('5 payment options')).toBeVisible();

  await press(page, 'Add Funds');
  await page.getByRole('button', { name: 'Add $100' }).dblclick();
  await expect(page.getByText('$220.5', { exact: true })).toBeVisible();
  const topUps = page.getByRole('button', { name: /^Wallet Topup.*\$100$/ });
  await expect(topUps).toHaveCount(2);
  await fail(world, 'TOPUP_WALLET', { kind: 'lost' });
  await press(page, 'Add Funds');
  await press(page, 'Add $100');
  await expect(page.getByText('$320.5', { exact: true })).toBeVisible();
  await expect(topUps).toHaveCount(3);
  await expect(page.getByRole('button', { name: 'Add Funds' })).toBeFocused();
  await press(page, 'Add Funds');
  await press(page, 'Add $100');
  await answer(page, 'Cancel');
  await expect(page.getByText('$320.5', { exact: true })).toBeVisible();

  await press(page, /^Mastercard ending/);
  await press(page, 'Delete card');
  await toast(page, 'Card deleted successfully');
  await expect(page.getByText('4 payment options')).toBeVisible();

  look('storage', await storedBy(page));
  expect(leaks).toEqual([]);
});

test.describe('under a finger', () => {
  test.use({ hasTouch: true });

  test('a second tap on what opens a payment pays nothing', async ({ page, world }) => {
    await page.clock.install();
    await enterAs(page, world, 'alex');
    await openScreen(page, 'MyWalletScreen');
    const charges = count(page, 'POST', '/topup');
    const add = await page.getByRole('button', { name: 'Add Funds' }).boundingBox();
    const tap = () => page.touchscreen.tap((add?.x ?? 0) + 100, (add?.y ?? 0) + 30);
    await page.clock.pauseAt(Date.now() + 60_000);
    await tap();
    await page.clock.runFor(500);
    await expect(page.getByRole('button', { name: 'Add $100' })).toBeVisible();
    await tap();
    await page.clock.runFor(500);
    expect(charges).toHaveLength(0);
    await tap();
    await page.clock.resume();
    await expect(page.getByText('$220.5', { exact: true })).toBeVisible();
  });
});

test('whose cards don’t load sees the wallet all the same, and pays with a new one', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const open: typeof openScreen = async (...screen) => {
    await fail(world, 'GET_CARDS_LIST');
    await openScreen(...screen);
  };
  await open(page, 'MyWalletScreen');
  await expect(page.getByText('$120.5', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add Card' })).toBeVisible();
  await open(page, 'CardListScreen');
  await expect(page.getByText('Your saved cards didn’t load').last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add payment method' })).toBeVisible();
  await press(page, 'Back');
  await open(page, 'SubscriptionRequiredScreen');
  await press(page, 'Continue');
  await heading(page, 'Add new card');
  await leaveSheet(page);
  await open(page, 'AddPaymentMethodAndPayScreen', { amount: '10', type: 'DONATIONS', reference: 'community' });
  await choose(page, 'New Card');
  await press(page, 'Retry');
  await expect(page.getByRole('radio', { name: /Mastercard/ })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'New Card' })).toBeChecked();
  await openScreen(page, 'GenericPaymentScreen');
  await press(page, 'Manage');
  await press(page, 'Add payment method');
  await typeCard(page, GOOD);
  await press(page, 'Pay Now');
  await toast(page, 'Payment processed successfully');
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Manage' })).toHaveCount(0);
  await choose(page, /Mastercard/);
});

test('a care plan can be paused though the packages don’t load', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await fail(world, 'GET_SUBSCRIPTION_PACKAGE');
  await openScreen(page, 'SubscriptionPackageScreen', { subscriptions: { status: 'ACTIVE' } });
  await expect(page.getByText('That didn’t load')).toBeVisible();
  await press(page, 'Pause Subscription');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('the history is always what the filter says', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'MyWalletScreen');
  const entry = (name: string) => page.getByRole('button', { name });
  const filter = async (name: string) => {
    await press(page, 'Filter');
    await page.getByRole('checkbox', { name }).click();
  };
  await expect(entry('Sober Sundays')).toBeVisible();

  await filter('Prizes');
  await toast(page, 'Filter applied');
  await expect(entry('Session Prize')).toBeVisible();
  await expect(entry('Sober Sundays')).toHaveCount(0);
  const answer = page.waitForResponse(/\/history\?/);
  await filter('App subscriptions');
  await answer;
  await expect(entry('Session Prize')).toHaveCount(0);
  await fail(world, 'GET_PAYMENT_HISTORY');
  await filter('Session payments');
  await toast(page, 'Not now.');
  await press(page, 'Filter');
  await expect(page.getByRole('checkbox', { name: 'App subscriptions' })).toBeChecked();
  await expect(page.getByText('0 total')).toBeVisible();
  await page.getByRole('checkbox', { name: 'App subscriptions' }).click();
  await expect(entry('Sober Sundays')).toBeVisible();

  await press(page, 'Filter');
  await page.getByRole('tab', { name: 'Calendar' }).click();
  await press(page, 'Month before');
  const day = (date: number) => page.getByRole('button', { name: new RegExp(` ${date}$`) }).first();
  await day(12).click({ delay: 700 });
  await day(10).click({ delay: 700 });
  await toast(page, 'Please select date greater than');
  await day(14).click({ delay: 700 });
  await press(page, 'Show Results');
  await expect(entry('Sober Sundays')).toHaveCount(0);
});

test('the pay step charges once, whatever comes between', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const open = () =>
    openScreen(page, 'AddPaymentMethodAndPayScreen', { amount: '10', type: 'DONATIONS', reference: 'community' });
  const home = () => expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  const saved = count(page, 'POST', /cards\/add/);
  const charges = count(page, 'POST', /capture\/generic/);

  await open();
  await choose(page, 'My Wallet');
  await press(page, 'Pay From Wallet');
  await toast(page, 'Payment successful');
  await open();
  await expect(page.getByText('$110.5 available')).toBeVisible();
  await choose(page, /Mastercard/);
  await press(page, 'Confirm Pay');
  await home();
  expect(charges).toHaveLength(1);

  await open();
  await choose(page, 'New Card');
  await press(page, 'Add New Card');
  await typeCard(page, WITHOUT_FUNDS);
  for (const refusals of [1, 2]) {
    await press(page, 'Pay Now');
    await expect.poll(() => charges.length).toBe(1 + refusals);
    await expect(page.getByTestId('number-input')).toHaveValue('4000 0000 0000 0341');
  }
  expect(saved).toHaveLength(1);

  await page.getByRole('button', { name: 'Back' }).last().click();
  await fail(world, 'PAY_GENERIC_FROM_WALLET', { kind: 'silence' });
  await choose(page, 'My Wallet');
  await press(page, 'Pay From Wallet');
  await toast(page, 'your payment may have gone through');
  await press(page, 'Pay From Wallet');
  await answer(page, 'Pay again');
  await home();

  // A notification may open another screen in the meantime.
  await open();
  await fail(world, 'PAY_GENERIC_VIA_CARD', { kind: 'hold' });
  await choose(page, /Mastercard/);
  await press(page, 'Confirm Pay');
  await openScreen(page, 'InvoiceScreen');
  await expect.poll(() => charges.length).toBe(4);
  const paid = page.waitForResponse(/capture\/generic/);
  await world.sandbox('/sandbox/failure/release', {});
  await paid;
  await toast(page, 'Payment successful');
  await heading(page, 'Cost Breakdown');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await home();
});

/** A first conversation with somebody who keeps the next hours open. */
function checkout() {
  const HALF_HOUR = 1_800_000;
  const start = Math.ceil((Date.now() + HALF_HOUR / 3) / HALF_HOUR + 4) * HALF_HOUR;
  const slot = { start: new Date(start).toISOString(), end: new Date(start + HALF_HOUR).toISOString() };
  return {
    selectedProvider: { userId: 'ines-laurent', name: 'Inés Laurent' },
    selectedService: { id: 'first-conversation.ines-laurent', name: 'First conversation', duration: 30, cost: 40 },
    selectedSchedule: { slot },
  };
}

test('paying cash books once, though the answer gets lost, the first payment is refused and another price is named', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'alex');
  const bookings = count(page, 'POST', /v2\/scheduling\/appointment$/);
  await openScreen(page, 'ApptPaymentOptionsScreen', checkout());
  await press(page, 'Continue');
  await heading(page, 'The price of this appointment is');
  await fail(world, 'REQUEST_APPOINTMENT', { kind: 'lost' });
  await fail(world, 'PAY_GENERIC_FROM_WALLET');
  await choose(page, /^My wallet/);
  await press(page, 'Continue');
  await toast(page, 'Not now.');
  await press(page, 'I can’t afford that');
  await press(page, 'Less');
  await press(page, 'Pay $39');
  await expect(page.getByText('Appointment request sent')).toBeVisible();
  expect(bookings).toHaveLength(1);
  await openScreen(page, 'MyWalletScreen');
  await expect(page.getByText('$81.5', { exact: true })).toBeVisible();
});

test('what was paid for a session that could not be booked pays for the next try', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const charges = count(page, 'POST', /generic\/pay/);
  await openScreen(page, 'ConfirmAndPayScreen', checkout());
  await page.getByTestId('cost-input').fill('20');
  await press(page, 'Continue');
  await fail(world, 'REQUEST_APPOINTMENT');
  await press(page, 'Pay From Wallet');
  await toast(page, 'Not now.');
  await expect(page.getByText('Your payment of $20 is kept for this session.')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await openScreen(page, 'ConfirmAndPayScreen', checkout());
  await press(page, 'Continue');
  await expect(page.getByText('Appointment request sent')).toBeVisible();
  expect(charges).toHaveLength(1);
});

test('a monthly contribution can be paid where any amount can', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const open = () =>
    openScreen(page, 'GenericPaymentScreen', {
      paymentDetails: { title: 'Every month', subTitle: 'Confirm', amount: 5, paymentType: 'APP_SUBSCRIPTIONS' },
    });
  await open();
  await press(page, 'Manage');
  await press(page, 'Add payment method');
  await typeCard(page, GOOD);
  await press(page, 'Pay Now');
  await press(page, 'Back');
  await press(page, 'Pay With A Card');
  await toast(page, 'Payment successful');
});

/** From the insurer to the photos of the card. */
async function addInsurance(page: Page, insurer: string) {
  await openScreen(page, 'ApptPaymentOptionsScreen', checkout());
  await choose(page, /^Use insurance/);
  await press(page, 'Continue');
  await press(page, 'I have another insurance');
  await choose(page, insurer);
  await press(page, 'Continue');
  await press(page, 'Continue');
  await toast(page, 'Invalid gender');
  await page.getByRole('combobox', { name: 'Select Gender' }).selectOption('OTHER');
  await page.getByTestId('id-card').fill('LFH 2208');
  await press(page, 'Continue');
  await heading(page, 'Add photo of ID');
  for (const side of ['front', 'back']) {
    await page.getByRole('button', { name: 'Add photo' }).first().click();
    await heading(page, `Insurance card - ${side} side`);
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Select from gallery');
    await (await chooser).setFiles('assets/icon.png');
    await press(page, 'Use photo');
    await expect(page.getByRole('button', { name: 'Retake photo' })).toHaveCount(side === 'front' ? 1 : 2);
  }
}

test('an insurer who covers pays, and a photo that is stored is not sent again', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const uploads = count(page, 'POST', /uploadFile/);
  await addInsurance(page, 'Lantern Family Health');
  await fail(world, 'S3_UPLOAD');
  await press(page, 'Continue');
  await toast(page, 'Not now.');
  await expect(page.getByRole('button', { name: 'Retake photo' })).toHaveCount(1);
  await press(page, 'Continue');
  await expect(page.getByText('Appointment request sent')).toBeVisible();
  expect(uploads).toHaveLength(3);
});

test('whoever is not covered comes to the price', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await addInsurance(page, 'Bluebell Basic');
  await press(page, 'Continue');
  await heading(page, "We don't have their insurance yet");
  await choose(page, /^Saved card 4242/);
  await press(page, 'Continue');
  await toast(page, 'Payment successful');
  await expect(page.getByText('Appointment request sent')).toBeVisible();
});

test('a contribution after a session leads from its amount to the prize', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'PostSessionContributionScreen', {
    appointment: { appointmentId: 'appointment-soon', serviceCost: 110 },
    name: 'Maya Okafor',
    encounterId: 'encounter',
  });
  await choose(page, /^\$5/);
  await press(page, 'Continue');
  await press(page, 'Pay With A Card');
  await toast(page, 'Payment successful');
  await press(page, 'Continue');
  await heading(page, /Let’s see your prize/);
});

test('whoever will be where the clinician may work goes on to the booking', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const { selectedProvider, selectedService } = checkout();
  await openScreen(page, 'ExclusionCriteriaScreen', {
    updateProfileRequest: { profile: { city: 'Albany' }, file: null },
    selectedProvider: { ...selectedProvider, stateLimited: true },
    selectedService: { ...selectedService, stateUsageInAppointment: true, operatingStates: ['Texas', 'Ohio'] },
  });
  await press(page, 'Continue');
  await choose(page, 'No');
  await press(page, 'Continue');
  await expect(page.getByText('you’re not located in Ohio or Texas.')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await choose(page, 'Yes');
  await choose(page, 'Yes');
  await press(page, 'Continue');
  await heading(page, /Orvanta is not an/);
  await press(page, 'Continue');
  await expect(page.locator('iframe')).toBeVisible();
});
