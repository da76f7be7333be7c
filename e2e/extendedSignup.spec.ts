import type { RouteName } from '../src/services/Screens.ts';
import { openScreen } from './openScreen.ts';
import { expect, test } from './world.ts';

type Opened = [screen: RouteName, heading: string | RegExp, params?: object];

const systemConfig = {
  contexts: [
    { label: 'A loss', isExclusive: false },
    { label: 'Nothing of this', isExclusive: true },
  ],
  usageTimePlan: [{ label: 'In the evening', isExclusive: false }],
};
const beforeSignIn: Opened[] = [
  ['PersonalizedWelcomeScreen', /^Welcome, Kim!/, { nickname: 'Kim' }],
  ['SelectGoalsScreen', 'We can help with a lot. Where should we start?'],
  ['LifeEventsScreen', 'Can you give us more context?', { systemConfig }],
  ['RealPersonScreen', 'You’ll be connected to a real person in the app.'],
  ['TimeOfDayScreen', 'When do you plan on using Orvanta Health services?', { systemConfig }],
  ['EnterDateOfBirthScreen', /what’s your date of birth/],
  ['EnterZipCodeScreen', 'We’re happy to help you with that.'],
  ['EmergencyServiceScreen', 'Orvanta is not an emergency service.'],
];
const signedIn: Opened[] = [
  ['EnterEmailScreen', /Please confirm your email/],
  ['PatientInformationScreen', 'Before we get started we need some information.'],
  ['ConsentScreen', 'Before we get started we need some information.'],
  ['AccessAndQualityScreen', /We’re excited you’re here/],
  ['ProfileImageScreen', 'Upload a profile picture'],
  ['DifficultiesScreen', /Life can be difficult/],
  ['ProviderInterestScreen', 'Is there something we can help you with right away?'],
  ['ContributionGateScreen', 'Our community is here to support each other.'],
  ['EnterProviderCodeScreen', /Do you already have a provider/],
];

test('opens the further screens of sign-up', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Feel better' })).toBeVisible();
  for (const [screen, name, params] of beforeSignIn) {
    await openScreen(page, screen, params);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
});

test('opens the further screens of the onboarding and the intake', async ({ page, world }) => {
  await page.goto(await world.signInLink('nora'));
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  for (const [screen, name, params] of signedIn) {
    await openScreen(page, screen, params);
    await expect(page.getByRole('heading', { name }).last()).toBeVisible();
    await expect(page).toHaveURL(`/${screen}`);
  }
});

test('finds a provider by code, and looks an edited code up again', async ({ page, world }) => {
  await page.goto(await world.signInLink('nora'));
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await openScreen(page, 'EnterProviderCodeScreen');
  const code = page.getByRole('textbox', { name: 'Provider Code' });
  await code.fill('MAYA01');
  await code.press('Tab');
  await expect(page.getByText('You’re now connected with Maya Okafor, Therapist.')).toBeVisible();
  await code.fill('NOCODE');
  await code.press('Tab');
  await expect(page.getByRole('heading', { name: /Do you already have a provider/ })).toBeVisible();
  await expect(page).toHaveURL('/EnterProviderCodeScreen');
});
