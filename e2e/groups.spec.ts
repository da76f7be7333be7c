import type { Page } from '@playwright/test';
import { enterAs } from './enter';
import { leaveSheet } from './leaveSheet';
import { openScreen } from './openScreen';
import { expect, test } from './world';

// The browser has a camera and a microphone of its own, and lets the page have them.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

const openChat = (page: Page, channelUrl: string, name: string) =>
  openScreen(page, 'LiveChatWindow', {
    connection: { connectionId: channelUrl, channelUrl, name, type: 'CHAT_GROUP' },
  });

/** It covers what is to be pressed next. */
async function closeToast(page: Page, text: string) {
  await expect(page.getByText(text)).toBeVisible();
  await button(page, 'Close').click();
}

test('joins a group, and leaves it from the page that lies over its chat', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await expect(button(page, /^Joined Sober Sundays/)).toBeVisible();
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_ALL_GROUP_DETAILS', kind: 'refusal', times: 1 });
  await button(page, 'See all: Groups').click();
  await button(page, 'Retry').click();
  await button(page, /^Book and Tea.* 6 group members/).click();
  // The organizer has a place of her own.
  await expect(page.getByText('5 group members').filter({ visible: true })).toBeVisible();
  const gone = { kind: 'refusal', code: 'NOT_FOUND', text: 'It has just ended.' };
  for (const endpoint of ['JOIN_PUBLIC_GROUP', 'GET_GROUP_DETAILS'])
    await world.sandbox('/sandbox/failure', { endpoint, ...gone });
  await button(page, 'Join group').click();
  await closeToast(page, gone.text);
  await button(page, 'Join group').click();
  await closeToast(page, 'Group joined successfully');

  await page.getByRole('tab', { name: 'My groups' }).click();
  await button(page, /^Joined Book and Tea/).click();
  await expect(page.getByRole('textbox', { name: /^Message/ })).toBeVisible();
  await button(page, 'Book and Tea').click();
  await button(page, 'More').click();
  await button(page, 'Leave group').click();
  await closeToast(page, 'You are no longer participant of book and tea group');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await openScreen(page, 'GroupDetailScreen', { channelUrl: 'group-winter-swimmers' });
  await closeToast(page, 'This group does not exist anymore.');
  await button(page, 'See all: Groups').click();
  await page.getByRole('tab', { name: 'My groups' }).click();
  await expect(button(page, /^Joined Sober Sundays/)).toBeVisible();
  await expect(page.getByText('Book and Tea').filter({ visible: true })).toHaveCount(0);
});

test('leads past the rules into a call, to a gift from the wallet and a prize', async ({ page, world }) => {
  await page.clock.install();
  await enterAs(page, world, 'alex');
  await openChat(page, 'group-sober-sundays', 'Sober Sundays');
  await button(page, /^A Group session has been started/).click();
  await expect(page.getByText('One person speaks, the others listen.')).toBeVisible();
  await world.sandbox('/sandbox/failure', { endpoint: 'START_OR_JOIN_GROUP_CALL', kind: 'silence', times: 1 });
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('startOrJoinCall'));
  await button(page, 'I Agree').click();
  await lost;
  const joined = page.waitForResponse(/startOrJoinCall/);
  await page.clock.runFor(2000);
  await joined;

  await page.clock.runFor(2000);
  await expect(page.getByText('Waiting for others to join')).toBeVisible();
  await page.clock.runFor(9000);
  for (const name of ['Rosa', 'Theo']) await expect(page.getByRole('img', { name })).toBeVisible();
  await page.getByRole('switch', { name: 'Camera' }).click();
  await expect(page.getByRole('img', { name: 'Your camera is off' })).toBeVisible();
  await page.getByRole('switch', { name: 'Camera' }).click();
  // Whoever reads a message meanwhile finds the call again.
  await world.sandbox('/sandbox/event', { group: 'Chats', event: 'A contact writes' });
  await page.getByRole('status').getByRole('button').first().click();
  await expect(page.getByRole('textbox', { name: /^Message/ })).toBeVisible();
  await button(page, 'Back').last().click();
  await button(page, 'End call').click();

  await expect(page.getByRole('radio', { name: '$20' })).toBeChecked();
  await page.getByRole('textbox', { name: /^Your contribution/ }).fill('$7.50');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('radio', { name: '$20' }).click();
  await page.getByRole('radio', { name: '$20' }).click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('radio', { name: '$20' }).click();
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /^My Wallet/ }).click();
  await button(page, /^Pay From Wallet/i).click();

  await expect(heading(page, 'Amazing Contribution')).toBeVisible();
  await page.evaluate(() => {
    Math.random = () => 0.015; // draws 2 dollars
  });
  await button(page, 'Continue').click();
  await expect(heading(page, 'Let’s see your prize')).toBeVisible();
  await page.clock.runFor(5000);
  await button(page, 'Thanks Quibly!').click();
  await page.getByRole('tab', { name: /Progress report/ }).click();
  await expect(page.getByText('$102.5 account balance')).toBeVisible();
});

test('in an anonymous group’s call nobody is seen before they choose to be', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'GroupRulesAcceptScreen', { connection: { channelUrl: 'group-quiet-courage' } });
  const unseen = page.getByRole('img', { name: 'Your camera is off' });
  await expect(unseen).toBeVisible();
  await page.getByRole('switch', { name: 'Camera' }).click();
  await expect(unseen).toBeHidden();
});

test('leads back from a call that is refused or gets no answer', async ({ page, world }) => {
  await page.clock.install();
  await enterAs(page, world, 'alex');
  await openChat(page, 'group-evening-walkers', 'Evening Walkers');
  const message = page.getByRole('textbox', { name: /^Message/ });
  await expect(message).toBeVisible();
  // Its admin has nothing to accept.
  const openCall = () =>
    openScreen(page, 'GroupRulesAcceptScreen', { connection: { channelUrl: 'group-evening-walkers' } });
  const fail = (failure: object) =>
    world.sandbox('/sandbox/failure', { endpoint: 'START_OR_JOIN_GROUP_CALL', ...failure });
  await fail({ kind: 'refusal', text: 'The call is full' });
  await openCall();
  await expect(page.getByText('The call is full')).toBeVisible();
  await expect(message).toBeVisible();

  await page.route(/startOrJoinCall/, () => {}, { times: 1 });
  const asked = page.waitForRequest(/startOrJoinCall/);
  await openCall();
  await asked;
  await page.clock.runFor(31_000);
  await expect(page.getByText(/Unable to join group session|connectivity/)).toBeVisible();
  await expect(message).toBeVisible();

  // Who goes back before the call has begun is not in it.
  await fail({ kind: 'hold' });
  const joined = page.waitForResponse(/startOrJoinCall/);
  await openCall();
  await button(page, 'Back').last().click();
  await world.sandbox('/sandbox/failure/release', {});
  await joined;
  await expect(page.getByText('A Group session has been started')).toBeHidden();
});

test('a tapped notification leads past the rules too, and a call that fails leads back', async ({ page, world }) => {
  await page.clock.install();
  await enterAs(page, world, 'alex');
  const happen = (event: string, target?: string) =>
    world.sandbox('/sandbox/event', { group: 'Groups', event, target });
  await happen('All group calls end');
  await happen('A group call starts', 'group-sober-sundays');
  await page.getByText('Sober Sundays is on a call').click();
  await button(page, "I don't agree").click();
  // Rules that are newer than what its chat knows hold too.
  const connection = { channelUrl: 'group-sober-sundays', rulesEnabled: false };
  await openScreen(page, 'GroupRulesAcceptScreen', { connection });
  await button(page, "I don't agree").click();

  await openScreen(page, 'GroupDetailScreen', { channelUrl: 'group-new-parents' });
  await button(page, 'Join group').click();
  await expect(page.getByText('Group joined successfully')).toBeVisible();
  await openScreen(page, 'GroupRulesAcceptScreen', { connection: { channelUrl: 'group-new-parents' } });
  await expect(page).toHaveURL(/GroupCallScreen/);
  await page.clock.runFor(4000); // this group never gets through
  await expect(page.getByText(/^Unable to join group session/)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a call with the care team ends without a question for money', async ({ page, world }) => {
  await page.clock.install();
  await enterAs(page, world, 'alex');
  const joined = page.waitForRequest(/startOrJoinCall\?isDirectCall=true/);
  await openScreen(page, 'GroupRulesAcceptScreen', { connection: { channelUrl: 'careteam-alex' } });
  await joined;
  await page.clock.runFor(2000);
  await button(page, 'End call').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  // Nor does it lead anywhere when the answer comes after the member has left.
  await page.getByRole('tab', { name: /^Chats/ }).click();
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_GROUP_DETAILS', kind: 'hold' });
  const answered = page.waitForResponse(/\/profile\/group\//);
  await openScreen(page, 'GroupDonationScreen', { connection: { channelUrl: 'careteam-alex' } });
  await page.goBack();
  await world.sandbox('/sandbox/failure/release', {});
  await answered;
  await page.clock.runFor(500);
  await expect(page).toHaveURL('/chatContactList');
});

async function enterCard(page: Page, number: string) {
  await page.getByLabel('Cardholder Name').fill('Nora Lind');
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Expiration').fill('12/40');
  await page.getByLabel('CVC').fill('123');
  await page.getByLabel('Billing zip').fill('12345');
  await button(page, 'Add card').click();
}

test('begins a monthly contribution; a card that was refused is not asked for again', async ({ page, world }) => {
  await enterAs(page, world, 'nora');
  await page.getByRole('tab', { name: /Progress report/ }).click();
  await button(page, /No Monthly Contributions/).click();
  await button(page, 'Continue').click();
  await enterCard(page, '4000000000000341');
  await expect(button(page, 'Continue')).toBeEnabled();
  await button(page, 'Continue').click();
  await expect(page.getByRole('radio', { name: /0341/ })).toBeChecked();
  await page.getByRole('radio', { name: 'New card' }).click();
  await button(page, 'Pay $10').click();
  await enterCard(page, '4242424242424242');
  await expect(heading(page, 'My contributions')).toBeVisible();
  await expect(page.getByText('$10', { exact: true })).toBeVisible();
});

test('resumes a paused contribution with another amount, and pauses it', async ({ page, world }) => {
  await enterAs(page, world, 'sam');
  await world.sandbox('/sandbox/failure', { endpoint: 'GET_SUBSCRIPTION', kind: 'fault', times: 1 });
  await openScreen(page, 'MyContributionScreen');
  await button(page, 'Retry').click();
  await button(page, /Resume contribution/).click();
  await button(page, 'More').click();
  await button(page, 'Contribute $6 monthly').click();
  // Whether it runs can be looked up.
  await world.sandbox('/sandbox/failure', { endpoint: 'APP_SUBSCRIPTION_PAYMENT', kind: 'lost', times: 1 });
  await button(page, 'Pay $6').click();
  await button(page, /^\$6 .*Change contribution/).click();
  await button(page, 'I don’t want to contribute').click();
  await expect(button(page, /Contribution paused/)).toBeVisible();
});

test('gives to the community after a session, or does not', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const open = () => openScreen(page, 'CommunityPaymentScreen', { appointment: { appointmentId: 'appointment-soon' } });
  await open();
  await button(page, 'Continue').click();
  // The wallet stays chosen when it holds too little by then: no card pays in its place.
  await page.getByRole('radio', { name: /^My wallet/ }).click();
  await leaveSheet(page);
  await page.getByRole('textbox', { name: 'Your contribution' }).fill('130');
  await button(page, 'Continue').click();
  await expect(button(page, 'Pay $130')).toBeDisabled();
  await leaveSheet(page);
  await page.getByRole('textbox', { name: 'Your contribution' }).fill('10');
  await button(page, 'Continue').click();
  await page
    .getByRole('radio', { name: /^Saved card/ })
    .first()
    .click();
  await world.sandbox('/sandbox/failure', { endpoint: 'PAY_GENERIC_VIA_CARD', kind: 'refusal', text: 'Not today' });
  await button(page, 'Pay $10').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await page.getByRole('radio', { name: /^My wallet/ }).click();
  const paid = page.waitForRequest(/wallet\/generic\/pay/);
  await button(page, 'Pay $10').click();
  expect((await paid).postDataJSON()).toMatchObject({ amount: '10', reference: 'appointment-soon' });
  await expect(heading(page, 'Keep up the great work!')).toBeVisible();

  await open();
  await button(page, 'No, Thanks').click();
  await expect(heading(page, 'Keep up the great work!')).toBeVisible();
});

test('makes a group of chosen people', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'CreateGroupScreen');
  await page.getByLabel('Group Name').fill('Early Birds');
  await button(page, 'Continue').click();
  await button(page, 'Search').click();
  await page.getByTestId('search-field').fill('maya');
  await page.getByRole('checkbox', { name: /^Maya Okafor/ }).click();
  await button(page, 'Cancel').click();
  await page.getByRole('checkbox', { name: /^Daniel Reyes/ }).click();
  // It is made once, whatever becomes of the answer.
  await world.sandbox('/sandbox/failure', { endpoint: 'CREATE_GROUP', kind: 'lost', times: 1 });
  const made = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/profile/group'),
  );
  await button(page, 'Create Group').click();
  expect((await made).postData()).toContain(
    '{"groupName":"Early Birds","selectedConnections":["maya-okafor","daniel-reyes"]}',
  );
  await expect(page.getByText('New chat group created.')).toBeVisible();
  await page.getByRole('tab', { name: /Chats/ }).click();
  await expect(page.getByText('Early Birds').filter({ visible: true }).first()).toBeVisible();
});

/** Nothing in the app leads there. */
const hidden: [string, Parameters<typeof openScreen>[1], string | undefined, object?][] = [
  ['the second page of a group', 'NewGroupDetailsScreen', 'Sober Sundays'],
  ['what went to the community', 'GroupPayItForwardScreen', "Congrats! You've sent $2"],
  ['a gift to a group as it may become', 'NewGroupContributionScreen', 'Contribute to the group'],
  ['the thanks for it', 'NewContributionDoneScreen', 'Amazing contribution!'],
  ['the thanks of the sign-up', 'onBoardingContributionScreen', 'Thank you for paying it forward!'],
  ['the offer of the sign-up', 'SubscriptionRequiredScreen', 'Join our mission', {}],
  [
    'a gift after a group',
    'CommunityPaymentScreen',
    'Thanks for participating in the Sober Sundays',
    { connection: { channelUrl: 'group-sober-sundays', name: 'Sober Sundays' } },
  ],
];
test('opens what no control leads to', async ({ page, world }) => {
  await enterAs(page, world, 'nora');
  for (const [what, screen, title = '', params] of hidden)
    await test.step(what, async () => {
      await openScreen(page, screen, params);
      await expect(heading(page, title).filter({ visible: true })).toBeVisible();
    });
});
