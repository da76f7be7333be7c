import { enterAs } from './enter';
import { openScreen } from './openScreen';
import { expect, test } from './world';

test('the member’s own page tells how things stand and leads to all of it', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  const failure = { endpoint: 'GET_SUBSCRIPTION', kind: 'refusal', times: 1 };
  await world.sandbox('/sandbox/failure', failure);
  await page.getByRole('tab', { name: /Progress report/ }).click();
  await expect(page.getByRole('button', { name: /^Care team 5 members/ })).toBeVisible();
  await expect(page.getByText('No Monthly Contributions')).toHaveCount(0);

  await page.getByRole('button', { name: /^Support/ }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  for (const text of ['$15 per month', '$120.5 account balance', '3 groups joined', 'activities total'])
    await expect(page.getByText(text)).toBeVisible();

  // What was given back meanwhile is there at the next look.
  const refund = { group: 'Appointments', event: 'A provider cancels', target: 'appointment-tomorrow' };
  await world.sandbox('/sandbox/event', refund);
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: /Progress report/ }).click();
  await expect(page.getByText('$165.5 account balance')).toBeVisible();

  await page.getByRole('button', { name: /^Activity/ }).click();
  const activities = page.getByRole('listitem').filter({ hasText: /ago|now/ });
  await expect(activities.first()).toBeVisible();
  await world.sandbox('/sandbox/failure', { endpoint: 'USER_ACTIVITY', kind: 'refusal', times: 1 });
  await activities.last().scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: /again|Retry/ }).click();
  await expect(async () => {
    await activities.last().scrollIntoViewIfNeeded();
    expect(await activities.count()).toBeGreaterThan(20);
  }).toPass();
  await page
    .getByRole('button', { name: /^Details: You scheduled/ })
    .first()
    .click();
  await expect(page.getByRole('dialog', { name: 'Appointment scheduled' })).toContainText('session');
});

test('a questionnaire’s scores lead to its answers', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await openScreen(page, 'ProgressReportSeeAllScreen', { section: 'OUTCOMES', title: 'Outcomes' });
  await page
    .getByRole('button', { name: /How have you been/ })
    .first()
    .click();
  await page.getByRole('button', { name: /^See All/ }).click();
  await world.sandbox('/sandbox/failure', { endpoint: 'OUTCOME_DETAIL', kind: 'fault', times: 1 });
  await page.getByRole('button', { name: /, 20/ }).first().click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Q', { exact: true }).first()).toBeVisible();
  for (const [section, text] of [
    ['RISK_TAGS', 'Tags'],
    ['ASSIGNED_CONTENT', 'Assigned'],
  ]) {
    await openScreen(page, 'ProgressReportSeeAllScreenDct', { section, title: text });
    await expect(page.getByRole('heading', { name: text })).toBeVisible();
    await expect(page.getByRole('listitem').nth(1)).toBeVisible();
  }
});

test('from a chatbot conversation a further one is started', async ({ page, world }) => {
  await enterAs(page, world, 'alex');
  await page.getByRole('tab', { name: /Chats/ }).click();
  await openScreen(page, 'TakeAssessmentScreen', { contact: { connectionId: 'all-questions' } });
  await page.getByRole('radio', { name: /^Coping skills/ }).click();
  await page.getByRole('button', { name: 'Start Chatbot' }).click();
  await expect(page.getByRole('alert')).toContainText('Assessment has been added to your conversation queue');
  await expect(page.getByText('Coping skills').first()).toBeVisible();
});
