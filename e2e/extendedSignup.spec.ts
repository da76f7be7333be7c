import type { FileChooser, Page } from '@playwright/test';
import type { RouteName } from '../src/services/Screens.ts';
import { openScreen } from './openScreen.ts';
import { storedBy } from './storedBy.ts';
import { expect, test, type World } from './world.ts';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const heading = (page: Page, name: string | RegExp) =>
  expect(page.getByRole('heading', { name }).filter({ visible: true })).toBeVisible();
const toast = (page: Page, text: string) => expect(page.getByRole('alert').filter({ hasText: text })).toBeVisible();

async function signIn(page: Page, world: World, member: string) {
  await page.goto(await world.signInLink(member));
  await heading(page, 'You Have New Pending Connections');
}

/** What the app sends in the JSON part of a form. */
const formPart = (body: string | null, name: string) =>
  JSON.parse(body?.split(`name="${name}"`)[1]?.split('\r\n\r\n')[1]?.split('\r\n--')[0] ?? '');

const systemConfig = {
  contexts: [
    { label: 'A loss', isExclusive: false },
    { label: 'None of these', isExclusive: true },
  ],
  usageTimePlan: [{ label: 'Evening', isExclusive: false }],
};

/** Each way through sign-up begins at a screen of its own and ends in the one that everybody takes. */
const ways: {
  opened: RouteName;
  params?: object;
  steps: [heading: string | RegExp, choice?: string][];
  end: string | RegExp;
}[] = [
  {
    opened: 'PersonalizedWelcomeScreen',
    params: { nickname: 'Kim' },
    steps: [[/^Welcome, Kim!/], ['We can help with a lot. Where should we start?', 'Sleep better']],
    end: 'We always keep your information secure.',
  },
  {
    opened: 'LifeEventsScreen',
    params: { systemConfig },
    steps: [['Can you give us more context?', 'A loss'], ['You’ll be connected to a real person in the app.']],
    end: /not an emergency service/,
  },
  {
    opened: 'TimeOfDayScreen',
    params: { systemConfig },
    steps: [['When do you plan on using Orvanta Health services?', 'Evening']],
    end: 'Notifications are a game changer.',
  },
];
for (const { opened, params, steps, end } of ways)
  test(`the way through sign-up from ${opened}`, async ({ page }) => {
    await page.goto('/');
    await heading(page, /^Feel better/);
    await openScreen(page, opened, params);
    for (const [name, choice] of steps) {
      await heading(page, name);
      if (choice) await page.getByRole('checkbox', { name: choice }).click();
      await press(page, 'Continue');
    }
    await heading(page, end);
  });

test('asks for date of birth and ZIP code', async ({ page }) => {
  await page.goto('/');
  await heading(page, /^Feel better/);
  await openScreen(page, 'EnterDateOfBirthScreen');
  await expect(page.getByRole('button', { name: 'Continue' }).last()).toBeDisabled();
  await page.getByLabel('Date of Birth').fill('1990-03-07');
  await press(page, 'Continue');
  await heading(page, 'We’re happy to help you with that.');
  const zipCode = page.getByRole('textbox', { name: 'Zip Code' });
  await zipCode.fill('1234');
  await press(page, 'Continue');
  await expect(zipCode).toHaveAccessibleName('Zip Code, Invalid Zip Code');
  await zipCode.fill(' 12345 ');
  await press(page, 'Continue');
  await heading(page, /not an emergency service/);
});

test('the e-mail screen leads over to sign-up', async ({ page, world }) => {
  await signIn(page, world, 'nora');
  await openScreen(page, 'EnterEmailScreen');
  await heading(page, /^Please confirm your email/);
  await press(page, 'Continue');
  await heading(page, 'We always keep your information secure.');
});

test('in an emergency the service is told, and the phone signed out', async ({ page, world }) => {
  await signIn(page, world, 'nora');
  const report = page.waitForResponse(/token\/suicidal/);
  await openScreen(page, 'EmergencyServiceScreen');
  expect(await (await report).request().headerValue('authorization')).toMatch(/^Bearer /);
  await expect(page.getByRole('link', { name: /You should call 911/ })).toBeVisible();
  await expect(page.getByRole('link', { name: '1-800-273-8255.' })).toBeVisible();
  await expect.poll(() => storedBy(page)).not.toContain('Bearer');
  await page.goto('/');
  await heading(page, /^Feel better/);
});

test('the longer onboarding sends a picture and what the member would like', async ({ page, world }) => {
  const fail = (endpoint: string, failure: object) => world.sandbox('/sandbox/failure', { endpoint, ...failure });
  await signIn(page, world, 'nora');
  await openScreen(page, 'AccessAndQualityScreen');
  await press(page, 'Continue');

  await heading(page, 'Upload a profile picture');
  type Files = Parameters<FileChooser['setFiles']>[0];
  const choose = async (name: string, file: Files) => {
    await press(page, name);
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Select from gallery');
    await (await chooser).setFiles(file);
  };
  const upload = async (name: string) => {
    await choose(name, 'assets/icon.png');
    await press(page, 'Use photo');
  };
  const text = { name: 'me.png', mimeType: 'image/png', buffer: Buffer.from('No picture') };
  await choose('Update profile picture', text);
  await toast(page, 'This file is not a picture');
  await fail('UPLOAD_IMAGE', { kind: 'refusal', text: 'We can’t read this picture.' });
  await upload('Update profile picture');
  await toast(page, 'We can’t read this picture.');
  await fail('UPLOAD_IMAGE', { kind: 'fault' });
  await upload('Update profile picture');
  await toast(page, 'Something went wrong, please try later');
  await upload('Update profile picture');
  await expect(page.getByText('Here is how we’ll see you in the app.')).toBeVisible();
  await press(page, 'Continue');

  await heading(page, /^Life can be difficult/);
  await fail('GET_PATIENT_ON_BOARDING_GOALS', { kind: 'silence' });
  await press(page, 'Continue');
  await toast(page, 'Internet connectivity issue');
  await press(page, 'Retry');
  await page.getByRole('checkbox', { name: 'A support group' }).click();
  await page.getByRole('checkbox', { name: 'A provider' }).click();
  const request = page.waitForRequest(/onboard\/patient$/);
  await press(page, 'Continue');
  expect(formPart((await request).postData(), 'profile')).toEqual({
    providerId: null,
    profileImage: expect.stringMatching(/^profileImages\//),
    connectionSuggestion: ['A provider', 'A support group'],
  });

  await heading(page, 'Our community is here to support each other.');
  await fail('UPDATE_SUBSCRIPTION_STATUS', { kind: 'fault' });
  await press(page, 'Continue');
  await toast(page, 'Something went wrong, please try later');
  await press(page, 'Continue');
  await heading(page, 'You Have New Pending Connections');
});

test('a provider counts for the code that was looked up', async ({ page, world }) => {
  await signIn(page, world, 'nora');
  await openScreen(page, 'EnterProviderCodeScreen');
  const code = page.getByRole('textbox', { name: 'Provider Code' });
  await code.fill('MAYA');
  await code.press('Enter');
  await toast(page, 'Code must be 6 characters long');
  await world.sandbox('/sandbox/failure', { endpoint: 'SEARCH_PROVIDER_BY_CODE', kind: 'fault' });
  await code.fill(' MAYA01 ');
  await code.press('Enter');
  await toast(page, 'Something went wrong, please try later');
  await press(page, 'Continue');
  await expect(page.getByText('You’re now connected with Maya Okafor, Therapist.')).toBeVisible();

  await code.fill('NOCODE');
  await press(page, 'Continue');
  await toast(page, 'This provider could not be found.');
  await code.fill('MAYA01');
  await code.press('Enter');
  await heading(page, 'Congratulations!');
  const request = page.waitForRequest(/onboard\/patient$/);
  await press(page, 'Continue');
  expect(formPart((await request).postData(), 'profile')).toEqual({ providerId: 'maya-okafor', profileImage: null });
  await heading(page, 'Notifications are a game changer.');
});

test('the intake form keeps what the member says and agrees to', async ({ page, world }) => {
  await signIn(page, world, 'nora');
  await openScreen(page, 'PatientInformationScreen');
  const type = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).first().fill(text);
  await type('First Name', ' Nora ');
  await type('Last Name', 'Berg-');
  await type('Nick Name', 'Nora');
  await page.getByLabel('Date of Birth').fill('1990-03-07');
  await type('Phone Number', '512 555 0123');
  await type('Address 1', '1 Main Street ');
  await type('City', ' Austin');
  await page.getByRole('combobox', { name: 'State' }).selectOption('Texas');
  await expect(page.getByRole('button', { name: 'CONTINUE' })).toBeDisabled();
  await type('Zip code', '78701');
  await press(page, 'CONTINUE');
  await toast(page, 'Invalid Last Name');
  await page.getByRole('textbox', { name: /^Last Name/ }).fill('Berg');
  await press(page, 'CONTINUE');

  await expect(page.getByRole('checkbox')).toHaveCount(3);
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'Your full name' }).fill('Nora Berg');
  await press(page, 'I agree');
  await heading(page, /not an emergency service/);
  const request = page.waitForRequest(/profile\/update$/);
  await press(page, 'Continue');
  const time = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/);
  expect(formPart((await request).postData(), 'profile')).toEqual({
    firstName: 'Nora',
    lastName: 'Berg',
    fullName: 'Nora',
    dob: '1990-03-07',
    phoneNumber: '512 555 0123',
    zipCode: '78701',
    city: 'Austin',
    state: 'Texas',
    address1: '1 Main Street',
    address2: '',
    emergencyContact: '',
    emergencyPhone: '',
    isAppointmentFlow: true,
    hipaa: time,
    pcpRelease: time,
    qualityAssurance: time,
  });
  await toast(page, 'Profile updated successfully');
});

test('the matchmaker offers a way to begin', async ({ page, world }) => {
  await signIn(page, world, 'alex');
  await openScreen(page, 'MatchMakerScreen');
  await heading(page, 'Hi! I’m Maya Okafor, your matchmaker.');
  await press(page, /^Start using our digital tools/);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
