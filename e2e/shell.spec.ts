import type { Page, Request } from '@playwright/test';
import { screenParams } from '../phone/screenParams';
import { enterBy } from './enter';
import { navigationOf, openScreen } from './openScreen';
import { expect, test, type World } from './world';

const welcome = 'Feel better, drink less, use less, or quit entirely.';

/** Signs a member in and goes on to the tabs. */
async function enter(page: Page, world: World, member: string) {
  await page.goto(await world.signInLink(member));
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
}

const happen = (world: World, group: string, event: string) => world.sandbox('/sandbox/event', { group, event });

test('starts at sign-up, and goes on with a session after a reload', async ({ page, world }) => {
  await page.goto('/');
  await expect(page.getByText(welcome)).toBeVisible();

  await enter(page, world, 'nora');
  await page.getByRole('tab', { name: 'Chats' }).click();
  await expect(page).toHaveURL('/chatContactList');
  await page.goBack();
  await expect(page).toHaveURL('/ServiceListScreen');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('leads from the member’s screens to the sign-in ones, and not back', async ({ page, world }) => {
  await enter(page, world, 'nora');
  await openScreen(page, 'SettingsScreen');
  await expect(page).toHaveURL('/SettingsScreen');
  await openScreen(page, 'MagicLinkScreen');
  await expect(page.getByRole('textbox', { name: /mail/i })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/MagicLinkScreen');
  await expect(page.getByRole('textbox', { name: /mail/i })).toBeVisible();
});

test('keeps the session while the back end is away, and ends it when it is refused', async ({ page, world }) => {
  await enter(page, world, 'nora');
  await world.sandbox('/sandbox/failure', { endpoint: 'REFRESH_AUTH_TOKEN', times: 1, kind: 'fault', status: 500 });
  await page.reload();
  await expect(page.getByText('Failed to connect to internet.')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await world.sandbox('/sandbox/failure', { endpoint: 'REFRESH_AUTH_TOKEN', times: 1, kind: 'unauthorized' });
  await page.reload();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('textbox', { name: /mail/i })).toBeVisible();
});

test('says that the service can’t be reached, and tries again', async ({ page, world }) => {
  let isAway = true;
  await page.route(`${world.origin}/`, (route) =>
    isAway && !route.request().isNavigationRequest() ? route.abort() : route.fallback(),
  );
  await page.goto('/');
  const dialog = page.getByRole('dialog', { name: 'Connection Error' });
  await expect(dialog.getByRole('heading')).toBeFocused();
  await page.setViewportSize({ width: 320, height: 240 }); // as little room as very large texts leave
  await page.getByRole('button', { name: 'Dismiss' }).click();
  isAway = false;
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(welcome)).toBeVisible();
});

test('follows a link of another member, and goes on as before after a refused one', async ({ page, world }) => {
  await enter(page, world, 'nora');
  const { link } = await world.sandbox<{ link: string }>('/sandbox/link', { member: 'alex' });
  await page.goto(link);
  await expect(page.getByText('Grace Whitfield')).toBeVisible();

  await page.goto('/accessToken?refused');
  await expect(page.getByText('Grace Whitfield')).toBeVisible();
  await expect(page).not.toHaveURL(/refused/);
});

const notifications = [
  ['Chats', 'A contact writes', 'LiveChatWindow'],
  ['Chats', 'Somebody writes in a group', 'LiveChatWindow'],
  ['Chats', 'Somebody would like to connect', 'MemberProfileScreen|ProviderDetailScreen'],
  ['Appointments', 'A provider confirms', 'NewApptDetailsScreen'],
  ['Appointments', 'A provider cancels', 'ServiceListScreen'],
  ['Groups', 'A group call starts', 'GroupRulesAcceptScreen'],
  ['Groups', 'Somebody joins', 'GroupDetailScreen'],
] as const;

test('opens what a tapped notification is about', async ({ page, world }) => {
  await enter(page, world, 'alex');
  // The next call is then that of a group with rules.
  await happen(world, 'Groups', 'All group calls end');
  for (const [group, event, screen] of notifications)
    await test.step(event, async () => {
      await happen(world, group, event);
      await page.getByRole('status').getByRole('button').first().click();
      await expect(page).toHaveURL(new RegExp(`/(${screen})$`));
      if (screen !== 'ServiceListScreen') await page.goBack();
      await expect(page).toHaveURL('/ServiceListScreen');
    });
});

test('opens what is tapped early once the tabs are there, and above a sheet', async ({ page, world }) => {
  const tap = () => page.getByRole('status').getByRole('button').first().click();
  await page.goto(await world.signInLink('alex'));
  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(goOn).toBeVisible();
  await expect(() => happen(world, 'Chats', 'A contact writes')).toPass();
  await tap();
  await goOn.click();
  await expect(page).toHaveURL('/LiveChatWindow');
  await page.goBack();
  await expect(page).toHaveURL('/ServiceListScreen');

  await openScreen(page, 'ConsentScreen');
  for (const place of [0, 1, 2]) await page.getByRole('checkbox').nth(place).click();
  await goOn.click();
  const sheet = page.getByRole('heading', { name: 'Informed consent of the patient' });
  await expect(sheet).toBeVisible();
  await happen(world, 'Groups', 'Somebody joins');
  await tap();
  await expect(page).toHaveURL('/GroupDetailScreen');
  await expect(sheet).toBeHidden();

  // What lies over a screen may be a running session: the screen opens anew, above it.
  await happen(world, 'Chats', 'A contact writes');
  await tap();
  await expect(page).toHaveURL('/LiveChatWindow');
  await openScreen(page, 'SettingsScreen');
  await happen(world, 'Chats', 'Somebody writes in a group');
  await tap();
  await expect(page).toHaveURL('/LiveChatWindow');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL('/SettingsScreen');
});

test('marks the tabs behind which something is new', async ({ page, world }) => {
  await enter(page, world, 'nora');
  const badges = [
    ['Chats', 'A contact writes', 'Chats'],
    ['Learning', 'An article is assigned', 'Learning library'],
  ] as const;
  for (const [group, event, tab] of badges) {
    await expect(page.getByRole('tab', { name: tab, exact: true })).toBeVisible();
    await happen(world, group, event);
    await expect(page.getByRole('tab', { name: `${tab}, something new` })).toBeVisible();
  }
});

test('loads once the network is back what was missed, and nothing anew when the tabs come back', async ({
  page,
  world,
}) => {
  const link = await world.signInLink('alex');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_CONNECTIONS', times: 1, kind: 'fault', status: 500 });
  await page.goto(link);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('tab', { name: 'Appointments, something new' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Chats', exact: true })).toBeVisible();
  await expect(page.getByText('Hi Alex!')).toBeVisible();
  await page.context().setOffline(true);
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  const placeOf = async (text: string) => (await page.getByText(text).first().boundingBox())?.y ?? 0;
  expect(await placeOf('Hi Alex!')).toBeGreaterThan((await placeOf('No Internet Connection')) + 20);
  await page.context().setOffline(false);
  await expect(page.getByRole('tab', { name: 'Chats, something new' })).toBeVisible();

  await happen(world, 'Appointments', 'Reminder, a day before');
  await page.getByRole('status').getByRole('button').first().click();
  await expect(page).toHaveURL('/NewApptDetailsScreen');
  // The details load what they show.
  const counts = [0];
  const isQuiet = async () => {
    counts.unshift(await page.evaluate(() => performance.getEntriesByType('resource').length));
    return counts[0] === counts[1];
  };
  await expect.poll(isQuiet, { intervals: [1000] }).toBe(true);
  const loads: string[] = [];
  page.on('request', (request) => loads.push(request.url()));
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(loads.filter((url) => url.includes('/rest/'))).toEqual([]);
});

test('the library’s tab shows all of it, also after an article was to be chosen for somebody', async ({
  page,
  world,
}) => {
  await enter(page, world, 'nora');
  const library = page.getByRole('tab', { name: /^Learning library/ });
  const favorites = page.getByText('Favorites', { exact: true });
  await openScreen(page, 'SectionListScreen', { forAssignment: true });
  await expect(page.getByText(/articles read/).first()).toBeVisible();
  await expect(favorites).toBeHidden();
  await page.getByRole('tab', { name: 'Home' }).click();
  await library.click();
  await expect(favorites).toBeVisible();
});

test('goes back to nothing that a reset has ended', async ({ page, world }) => {
  await enter(page, world, 'nora');
  await openScreen(page, 'SettingsScreen');
  await openScreen(page, 'EnterPhoneScreen');
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(page).toHaveURL('/ServiceListScreen');
  await page.goBack();
  await expect(page).not.toHaveURL(/EnterPhone|Settings/);
});

test('one screen that fails leaves the others alone', async ({ page, world }) => {
  await enter(page, world, 'alex');
  await openScreen(page, 'SessionCostScreen', {});
  await expect(page.getByRole('heading', { name: /^Something went wrong/ })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
});

test('every screen opens when null comes for all that may be left out', async ({ page, world }) => {
  test.slow();
  const link = await world.signInLink('alex');
  await world.sandbox('/sandbox/trouble', { nulls: true });
  await enterBy(page, link);
  const waiting = new Set<Request>();
  page.on('request', (request) => /\/(rest|content|_expo)\//.test(request.url()) && waiting.add(request));
  page.on('requestfinished', (request) => waiting.delete(request));
  page.on('requestfailed', (request) => waiting.delete(request));

  for (const tab of await page.getByRole('tab').all()) await tab.click();
  // Each stays below the next one, where it goes on loading.
  await openScreen(page, 'SettingsScreen');
  const navigation = await navigationOf(page);
  const opened = await navigation.evaluate(async (shown, params: Partial<Record<string, object>>) => {
    const names = shown?.getState().routeNames.filter((name) => name !== 'tabView') ?? [];
    for (const name of names) {
      shown?.dispatch({ type: 'NAVIGATE', payload: { name, params: params[name] ?? {} }, source: undefined });
      await new Promise(requestAnimationFrame);
    }
    return names;
  }, screenParams);
  expect(opened.length).toBeGreaterThan(100);
  await expect(page).toHaveURL(`/${opened.at(-1)}`);
  await expect.poll(() => waiting.size).toBe(0);
  await expect(page.getByText(/^Something went wrong\. We/)).toHaveCount(0);
  expect(await page.locator('#root').textContent()).not.toMatch(/.{30}\b(null|undefined|NaN)\b/);
});
