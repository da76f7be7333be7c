import type { Page } from '@playwright/test';
import { enterAs, enterBy } from './enter';
import { leaveSheet } from './leaveSheet';
import { expect, test, type World } from './world';

const happen = (world: World, event: string, target?: string) =>
  world.sandbox('/sandbox/event', { group: 'Chats', event, target });

/** The list of chats lies beneath the open one. */
const bubble = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
/** A person's card begins with whether they are there. */
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^((On|Off)line )?${name}`) });
const field = (page: Page) => page.getByRole('textbox', { name: /^Message / });

async function openChats(page: Page, world: World) {
  await enterAs(page, world, 'alex');
  await page.getByRole('tab', { name: /^Chats/ }).click();
}

async function openChat(page: Page, world: World, name: string) {
  await openChats(page, world);
  await scrollTo(page, name);
  await card(page, name).click();
  await expect(field(page)).toBeEditable();
}

/** Rows are drawn, and pages loaded, as one comes near them. */
async function scrollTo(page: Page, name: string) {
  await expect(card(page, 'Maya Okafor').or(card(page, name)).first()).toBeVisible();
  await page.mouse.move(200, 400);
  await expect(async () => {
    if (await card(page, name).isVisible()) return;
    await page.mouse.wheel(0, 400);
    throw new Error(`${name} is not there yet`);
  }).toPass({ intervals: [100] });
}

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

async function attach(page: Page, name: string) {
  await (await beginToAttach(page))(name);
}
/** Opens the browser's file dialog, and gives the answer to it. */
async function beginToAttach(page: Page) {
  await page.getByRole('button', { name: 'Send an Attachment' }).click();
  const dialog = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select from gallery' }).click();
  const chooser = await dialog;
  return async (name: string) => {
    await chooser.setFiles({ name, mimeType: 'image/png', buffer: PICTURE });
    await page.getByRole('button', { name: 'Use photo' }).click();
  };
}
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('lists every conversation once, and by a filter those of the last page too', async ({ page, world }) => {
  await openChats(page, world);
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('checkbox', { name: 'Chatbots' }).click();
  await leaveSheet(page);
  await expect(card(page, 'All questions')).toBeVisible();
  await expect(card(page, 'Jonah')).toBeHidden();

  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('checkbox', { name: 'Chatbots' }).click();
  await leaveSheet(page);
  await scrollTo(page, 'All questions');
  const cards = await page.getByRole('listitem').allInnerTexts();
  expect(new Set(cards).size).toBe(cards.length);

  await page.getByRole('tab', { name: 'Archived' }).click();
  await expect(card(page, 'Breathing')).toContainText('Chatbot completed');
  await expect(card(page, 'Eleanor Price')).not.toContainText('Chatbot completed');
});

test('loses and doubles nothing that is written', async ({ page, world, context }) => {
  await openChat(page, world, 'Maya Okafor');
  await field(page).fill('Thank you');
  await page.getByRole('button', { name: 'Send', exact: true }).dblclick();
  await expect(bubble(page, 'Of course. That’s what I’m here for.')).toBeVisible();

  // The first is taken once the invitation has been accepted, the others are not.
  for (const text of ['/refuse', '/pending', '/fail']) {
    await write(page, text);
    await expect(bubble(page, text)).toHaveCount(1);
  }
  const unsent = page.getByRole('button', { name: /Not sent/ });
  await expect(unsent).toHaveCount(2);

  await context.setOffline(true);
  await write(page, 'From the subway');
  await expect(page.getByText('Sending...')).toBeVisible();
  await page.waitForTimeout(5000);
  await context.setOffline(false);
  await expect(page.getByText('Sending...')).toBeHidden({ timeout: 30_000 });
  while ((await unsent.count()) > 2) await unsent.last().click();
  await expect(bubble(page, 'From the subway')).toHaveCount(1);

  await attach(page, 'sunrise.png');
  await expect(bubble(page, 'Thank you for showing me. I’ll have a good look at it.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Picture' })).toHaveCount(1);
  await attach(page, 'fail.png');
  await expect(page.getByText(/^(Unable to send attachment|Media storage service failed)/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Picture' })).toHaveCount(2);
  await expect(unsent).toHaveCount(3);

  await page.reload();
  await page.getByRole('tab', { name: /^Chats/ }).click();
  await card(page, 'Maya Okafor').click();
  await expect(bubble(page, 'From the subway')).toHaveCount(1);
  await expect(unsent).toHaveCount(2);
});

test('what is written and read on one phone is so on the other', async ({ page, world, browser }) => {
  await openChat(page, world, 'Maya Okafor');
  const other = await browser.newPage();
  await enterBy(other, (await world.sandbox<{ link: string }>('/sandbox/link', { member: 'alex' })).link);
  await other.getByRole('tab', { name: /^Chats/ }).click();
  await write(page, 'For Maya alone');
  await expect(card(other, 'Maya Okafor')).toContainText('For Maya alone');
  // The care team's contact has the id of whoever wrote this.
  await scrollTo(other, 'Care Team');
  await card(other, 'Care Team').click();
  await write(other, 'For the care team');
  await expect(bubble(other, 'For the care team')).toBeVisible();
  await expect(bubble(other, 'For Maya alone')).toBeHidden();
  await expect(bubble(page, 'For the care team')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await card(page, 'Care Team').click();
  await expect(bubble(page, 'For the care team')).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await other.getByRole('button', { name: 'Back' }).click();
  await happen(world, 'A contact writes', 'jonah');
  for (const phone of [page, other]) await expect(card(phone, 'Jonah')).toHaveAccessibleName(/unread/);
  await card(page, 'Jonah').click();
  await expect(card(other, 'Jonah')).not.toHaveAccessibleName(/unread/);
  await other.context().close();
});

test('whoever has put the phone away is told of an answer, though its chat is open', async ({ page, world }) => {
  await openChat(page, world, 'Maya Okafor');
  const turn = (visibility: string) =>
    page.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  const notification = page.getByRole('button', { name: /New message from Maya Okafor/ });
  await happen(world, 'A contact writes', 'maya-okafor');
  await expect(bubble(page, 'I was just thinking of you. How is your day?')).toHaveCount(1);
  await expect(notification).toBeHidden();
  await turn('hidden');
  await happen(world, 'A contact writes', 'maya-okafor');
  await expect(notification).toBeVisible();
});

test('a notification leads to its own chat, whatever is being written to somebody else', async ({ page, world }) => {
  await openChat(page, world, 'Maya Okafor');
  const choose = await beginToAttach(page);
  await field(page).fill('For Maya alone');
  await happen(world, 'A contact writes', 'jonah');
  await page.getByRole('button', { name: /New message from Jonah/ }).click();
  await expect(page.getByRole('heading', { name: 'Jonah' })).toBeVisible();
  await expect(field(page)).toHaveValue('');
  // The gallery was still open.
  await choose('sunrise.png');
  await write(page, 'For Jonah');
  await expect(bubble(page, 'For Jonah')).toBeVisible();
  const picture = page.getByRole('button', { name: 'Picture' }).filter({ visible: true });
  await expect(picture).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(field(page)).toHaveValue('For Maya alone');
  await expect(bubble(page, 'For Jonah')).toHaveCount(0);
  await expect(picture).toHaveCount(1);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card(page, 'Maya Okafor')).not.toContainText('For');
});

test('keeps everybody unknown in an anonymous group', async ({ page, world }) => {
  await openChat(page, world, 'Quiet Courage');
  await expect(page.getByText('Morning Lark')).toBeVisible();
  await expect(page.getByText(/Ines|Lucia|Hannah/).filter({ visible: true })).toHaveCount(0);
  const pictures = page.locator('img').filter({ visible: true });
  const addresses = await pictures.evaluateAll((all) => all.map((one) => (one as HTMLImageElement).src));
  expect(addresses.filter((address) => address.includes('/people/'))).toEqual([]);
});

test('names nobody of an anonymous group that a notification opens before the contacts are there', async ({
  page,
  world,
}) => {
  const link = await world.signInLink('alex');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_CONNECTIONS', kind: 'hold', times: 100 });
  await enterBy(page, link);
  const notification = page
    .getByRole('status')
    .getByRole('button', { name: /Quiet Courage/ })
    .first();
  await expect(async () => {
    await happen(world, 'Somebody writes in a group', 'group-quiet-courage');
    await expect(notification).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 30_000 });
  await notification.click();
  await expect(page.getByText('Morning Lark').first()).toBeVisible();
  await expect(page.getByText(/Ines|Lucia|Hannah/).filter({ visible: true })).toHaveCount(0);
});

test('follows what others begin and end', async ({ page, world }) => {
  await openChat(page, world, 'Sober Sundays');
  await write(page, '/call');
  await expect(page.getByText('A Group session has been started')).toBeVisible();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Leave Group' }).click();
  await page.getByRole('button', { name: 'YES, LEAVE' }).click();
  await expect(card(page, 'Jonah')).toBeVisible();
  await expect(card(page, 'Sober Sundays')).toBeHidden();

  await card(page, 'Jonah').click();
  await write(page, '/bye');
  await expect(page.getByText(/You're disconnected/i)).toBeVisible();
  await expect(page.getByRole('tab', { name: /^Chats/ })).toBeVisible();
});

test('waits for the chat service', async ({ page, world }) => {
  await openChats(page, world);
  await expect(card(page, 'Jonah')).toBeVisible();
  await happen(world, 'A contact writes', 'jonah');
  const notification = page.getByRole('button', { name: /New message from Jonah/ });
  await expect(notification).toBeVisible();
  await world.sandbox('/sandbox/trouble', { chatClosed: true });
  await expect(page.getByText(/Chat Service/)).toBeVisible();
  await card(page, 'Maya Okafor').click();
  await expect(page.getByText('Please wait until chat service is connected')).toBeVisible();
  await notification.click();
  await expect(page.getByText('Connecting...')).toBeVisible();
  await world.sandbox('/sandbox/trouble', { chatClosed: false });
  await expect(bubble(page, 'I was just thinking of you. How is your day?')).toBeVisible();
});
