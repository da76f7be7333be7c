import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { leaveSheet } from './leaveSheet';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });
const back = (page: Page) => button(page, 'Back').last().click();
const happens = (world: World, group: string, event: string) =>
  world.sandbox('/sandbox/event', { group, event, member: 'alex' });
const fails = (world: World, endpoint: string, kind = 'refusal') =>
  world.sandbox('/sandbox/failure', { endpoint, kind, times: 1, text: 'Not just now' });

async function openConnections(page: Page) {
  await page.getByRole('tab', { name: /Chats/ }).click();
  await button(page, 'Connections').click();
  await expect(heading(page, 'Connections')).toBeVisible();
}

/** Answers a new request, and tells whose it was. */
async function answer(page: Page, world: World, text: string) {
  await happens(world, 'Chats', 'Somebody would like to connect');
  await button(page, 'Close').click();
  await openConnections(page);
  const options = page.getByRole('button', { name: /^Options for/ });
  await expect(options).toHaveCount(1);
  const name = (await options.getAttribute('aria-label'))?.replace('Options for ', '') ?? '';
  await options.click();
  await button(page, text).click();
  await expect(page.getByRole('tab', { name: 'Pending' })).toHaveCount(0);
  await back(page);
  return name;
}

test('requests are answered, and connections are found, looked at, ended and asked for again', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'alex');
  const [accepted, rejected] = [await answer(page, world, 'YES, ACCEPT'), await answer(page, world, 'REJECT')];
  await openConnections(page);

  const find = async (name: string) => {
    await button(page, 'Search').last().click();
    await page.getByPlaceholder('Search Connections').fill(name);
  };
  await find(rejected);
  await expect(heading(page, 'You Have No Active connections')).toBeVisible();
  await page.getByPlaceholder('Search Connections').fill(accepted);
  await expect(button(page, `Options for ${accepted}`)).toBeVisible();

  for (const [name, shown] of [
    ['Maya Okafor', 'Approach'],
    ['Leila Haddad', 'Backstory'],
    ['Jonah', 'How you can help:'],
    ['Sleep check', 'About chatbot'],
    ['Helen Brandt', 'Helen Brandt'],
  ] as const) {
    await page.getByPlaceholder('Search Connections').fill(name);
    await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    await expect(heading(page, shown)).toBeVisible();
    await back(page);
    await find(name);
  }

  await page.getByPlaceholder('Search Connections').fill('Jonah');
  await button(page, 'Options for Jonah').click();
  await button(page, 'Remove from connections').click();
  await page.getByRole('tab', { name: 'Past' }).click();
  await button(page, 'Options for Jonah').click();
  await button(page, 'Connect').click();
  await button(page, 'YES').click();
  await expect(toast(page, 'Connection request sent')).toBeVisible();
});

test('no list is empty before the contacts are there', async ({ page, world }) => {
  const link = await world.signInLink('alex');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_CONNECTIONS', kind: 'hold' });
  const otherList = page.waitForResponse(/groups\/all/);
  await enterBy(page, link);
  await (await otherList).finished();
  for (const [name, title] of [
    ['ChatBotActivity', 'Chatbots'],
    ['AddMembersScreen', 'Group Members'],
    ['GroupActivityScreen', 'Groups'],
  ] as const) {
    await openScreen(page, name);
    await expect(heading(page, title)).toBeVisible();
    await expect(page.getByRole('heading', { name: /^No / })).toHaveCount(0);
  }
  await world.sandbox('/sandbox/failure/release', {});
  await expect(page.getByRole('button', { name: /^Sober Sundays/ })).toBeVisible();
});

test('a provider is got to know, connected with, written to and left', async ({ page, world, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await enterAs(page, world, 'alex');
  const meet = async () => {
    await page.getByRole('button', { name: /^First conversation/ }).click();
    await page.getByRole('button', { name: /^Priya Raman/ }).click();
  };
  await meet();
  await expect(page.getByText('She let me be quiet.')).toBeVisible();
  await button(page, 'Connect').click();
  await expect(toast(page, 'Connection request sent')).toBeVisible();
  await expect(button(page, 'Connect')).toHaveCount(0);
  await expect(button(page, 'Book Appointment')).toBeVisible();

  const choose = async (option: string) => {
    await button(page, 'More').last().click();
    await page.getByRole('dialog').getByRole('button', { name: option, exact: true }).click();
  };
  await choose('Go to chat');
  await expect(page.getByPlaceholder(/Message Priya/)).toBeVisible();
  await back(page);
  await meet();
  await choose('Recommend');
  await expect(toast(page, 'Link copied')).toBeVisible();
  await choose('Disconnect');
  await expect(button(page, 'Connect')).toBeVisible();
});

test('matchmakers are chosen from a conversation, and asked before they are left', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ChatBotActivity');
  await page.getByRole('button', { name: 'All questions' }).click();
  await button(page, 'Close').click();
  await button(page, 'Options').click();
  await button(page, 'Find Matchmakers').click();
  await button(page, 'CONTACT ORVANTA').click();
  await expect(button(page, 'Text Orvanta')).toBeVisible();
  await leaveSheet(page);

  await button(page, 'Owen Carter').click();
  await expect(page.getByText('You’ve been matched with')).toBeVisible();
  await back(page);
  await button(page, 'Leila Haddad').click();
  await page.getByRole('button', { name: /^Film/ }).click();
  await expect(page.getByRole('button', { name: /^Play Leila/ })).toBeVisible();
  await button(page, 'Disconnect').click();
  await expect(
    heading(
      page,
      'Are you sure you want to disconnect? This will also cancel all your appointments with Leila Haddad.',
    ),
  ).toBeVisible();
  await button(page, 'YES, DISCONNECT').click();
  await expect(button(page, 'CONNECT WITH MATCHMAKER')).toBeVisible();
});

test('whoever is barred from booking meets the notice on every way there', async ({ page, world }) => {
  const link = await world.signInLink('alex');
  await happens(world, 'Appointments', 'Booking is turned off');
  await enterBy(page, link);
  const isStopped = async () => {
    await expect(page.getByText(/your ability to book appointments in the app is turned off/)).toBeVisible();
    await page.goBack();
  };
  await openScreen(page, 'ProviderDetailScreen');
  await button(page, 'Book Appointment').click();
  await isStopped();
  await page
    .getByRole('button', { name: /Full evaluation/ })
    .last()
    .click();
  await page.getByRole('dialog').getByRole('button', { name: 'Book Appointment' }).click();
  await isStopped();
  await openScreen(page, 'MatchMakerDetailScreen');
  await button(page, 'Request Appointment').click();
  await isStopped();
});

test('a chatbot is started once, however often its page is come from', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  let assignments = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/conversation/assign')) assignments++;
  });
  await openScreen(page, 'ChatBotListScreen');
  await page.getByRole('radio', { name: /Missing article/ }).click();
  await button(page, 'Learn more').click();
  for (let times = 0; times < 2; times++) {
    await button(page, 'Start chatbot').last().click();
    await expect(button(page, 'Close')).toBeVisible();
    await page.goBack();
  }
  expect(assignments).toBe(1);
});

test('the care team is looked at from its chat, and one of them written to', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'LiveChatWindow', {
    connection: { connectionId: 'alex', type: 'CARE_TEAM', name: 'Care Team' },
  });
  await button(page, 'Care Team').click();
  await page
    .getByRole('button', { name: /Maya Okafor/ })
    .last()
    .click();
  await button(page, 'Go to chat').click();
  await expect(page.getByPlaceholder(/Message Maya/)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('tab', { name: /^Progress report/ }).click();
  await page.getByRole('button', { name: /^Care team/ }).click();
  await page
    .getByRole('button', { name: /Maya Okafor/ })
    .last()
    .click();
  await button(page, 'View past appointments').click();
  await expect(page.getByRole('tab', { name: 'Past' })).toHaveAttribute('aria-selected', 'true');
});

test('whatever is refused is told, and there is a way on', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const provider = { provider: { userId: 'priya-raman', name: 'Priya Raman', type: 'PRACTITIONER' } };
  await fails(world, 'GET_PROVIDER_PROFILE');
  await openScreen(page, 'ProviderDetailScreen', provider);
  await expect(toast(page, 'Selected provider is not available')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await fails(world, 'GET_PROVIDER_PROFILE', 'fault');
  await openScreen(page, 'ProviderDetailScreen', provider);
  for (const call of ['GET_FEEDBACK_SUMMARY', 'GET_PROVIDER_SERVICES', 'CONNECT', 'SHARE_LINK'])
    await fails(world, call);
  await button(page, 'Retry').click();
  await expect(heading(page, 'Approach')).toBeVisible();
  await expect(toast(page, 'Not just now')).toBeVisible();
  const retry = button(page, 'Retry');
  for (const left of [3, 2, 1]) {
    await expect(retry).toHaveCount(left);
    await retry.last().click();
  }
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
  await expect(heading(page, 'Recent Reviews')).toBeVisible();
  await button(page, 'Connect').click();
  await expect(toast(page, 'Unable to connect at the moment. please try again later')).toBeVisible();
  await expect(button(page, 'Connect')).toBeVisible();

  await fails(world, 'ALL_MATCH_MAKERS');
  await openScreen(page, 'ProviderListScreen');
  await expect(button(page, 'CONTACT ORVANTA')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(button(page, 'Leila Haddad')).toBeVisible();
});

test('an answer that is refused later leaves the connections to be used', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await happens(world, 'Chats', 'Somebody would like to connect');
  await button(page, 'Close').click();
  await openConnections(page);
  await fails(world, 'PROCESS_PENDING_CONNECTIONS');
  let send = () => {};
  await page.route('**/pending/process', (route) => {
    send = () => void route.continue();
  });
  const options = page.getByRole('button', { name: /^Options for/ });
  await options.click();
  await button(page, 'YES, ACCEPT').click();
  await openScreen(page, 'MemberProfileScreen');
  await expect(heading(page, 'Jonah')).toBeVisible();
  send();
  await expect(toast(page, 'Not just now')).toBeVisible();
  await back(page);
  await expect(options).toBeVisible();
});

test('a provider is found by code, and learns as much as the member allows', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ProviderSearch');
  const code = page.getByRole('textbox', { name: 'Provider Code' });
  await code.fill('NOCODE');
  await code.press('Enter');
  await expect(page.getByText('Please try again and make sure the code is correct.')).toBeVisible();
  await code.fill(' MAYA01 ');
  await code.press('Enter');
  await expect(button(page, 'GO TO CHAT')).toBeVisible();

  await openScreen(page, 'ProviderAccessScreen', {
    providerInfo: { userId: 'maya-okafor', name: 'Maya Okafor', type: 'PRACTITIONER' },
  });
  await page.getByRole('radio', { name: /No Access/ }).click();
  await fails(world, 'ALLOW_PROVIDER_ACCESS');
  await button(page, 'SELECT NO ACCESS LEVEL').click();
  await expect(toast(page, 'Not just now')).toBeVisible();
  await button(page, 'SELECT NO ACCESS LEVEL').click();
  await expect(heading(page, 'Approach')).toBeVisible();
});

test('a friend is invited once name and address are there', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'InvitationScreen', { invitationType: 'MEMBER' });
  await page.getByRole('textbox', { name: 'Name' }).fill('Ada Byron');
  await button(page, 'INVITE MEMBER').click();
  await expect(toast(page, 'Invalid email address')).toBeVisible();
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@example.com');
  await page.getByRole('checkbox', { name: 'Stay Connected?' }).click();
  await button(page, 'INVITE MEMBER').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('reviews come page by page, up to the last', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ReviewDetailScreen');
  await expect(page.getByText('I felt heard from the first minute.')).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('No more reviews')).toBeVisible({ timeout: 300 });
  }).toPass();
});

test('a thousand connections are searched as one types', async ({ page }) => {
  await page.goto('/gallery');
  await button(page, 'Connections').click();
  const rows = page.getByTestId('Navigate-to-connection');
  await expect(rows.first()).toBeVisible();
  await page.mouse.move(200, 500);
  for (let times = 0; times < 5; times++) {
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(200);
    expect(await rows.count()).toBeLessThanOrEqual(40);
  }
  await button(page, 'Search').click();
  await page.getByPlaceholder('Search Connections').fill('Maya 77');
  await expect(rows).toHaveCount(2);
});
