import type { Page } from '@playwright/test';
import { openScreen } from './openScreen';
import { expect, test, type World } from './world';

const fault = (endpoint: string, times: number) => ({ endpoint, kind: 'fault', times });

/** Opens the library as Alex, who has read some of it. `isDown` keeps its articles back, and what he has read. */
async function openLibrary(page: Page, world: World, isDown = false) {
  await page.goto(await world.signInLink('alex'));
  await world.sandbox('/sandbox/trouble', { contentDown: isDown });
  if (isDown) await world.sandbox('/sandbox/failure', fault('GET_MARKED_EDUCATIONAL_CONTENT', 2));
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('tab', { name: /Learning library/ }).click();
}

const topic = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** Lies over the page for a moment. */
const cheer = (page: Page) => page.getByRole('status', { name: 'Completed' });

test('reads a topic through while the back end is slow', async ({ page, world }) => {
  await openLibrary(page, world);
  await expect(topic(page, 'Worry and stress')).toContainText('1 of 4 articles read');
  const held = { endpoint: 'MARK_AS_COMPLETE_EDUCATIONAL_CONTENT', kind: 'hold', times: 9 };
  await world.sandbox('/sandbox/failure', held);
  await topic(page, 'Worry and stress').click();
  await page.getByRole('button', { name: /^Ten minutes for worrying/ }).click();
  for (const name of ['Ten minutes for worrying', 'Breathe out for longer', 'Five things you can see']) {
    await expect(title(page, name)).toBeVisible();
    await button(page, 'Next').click();
  }
  await expect(title(page, 'What worry is trying to do')).toBeVisible();
  await expect(cheer(page)).toBeHidden();
  await button(page, 'Back').click();
  await world.sandbox('/sandbox/failure/release', {});
  await expect(page.getByText('4 of 4', { exact: true })).toBeVisible();
  await button(page, 'Back').click();
  await expect(topic(page, 'Worry and stress')).toContainText('4 of 4 articles read');
  await page.reload();
  await page.getByRole('tab', { name: /Learning library/ }).click();
  await expect(topic(page, 'Worry and stress')).toContainText('4 of 4 articles read');
});

test('keeps a favorite and shares it, and tells when a completion was refused', async ({ page, world, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openLibrary(page, world);
  await topic(page, 'Sleep').click();
  await page.getByRole('button', { name: /^One wake-up time/ }).click();
  await button(page, 'Add to favorites').click();
  await expect(page.getByRole('button', { name: 'Add to favorites', pressed: true })).toBeVisible();

  await world.sandbox('/sandbox/failure', {
    ...{ endpoint: 'MARK_AS_COMPLETE_EDUCATIONAL_CONTENT', kind: 'refusal', times: 1 },
    ...{ text: 'Not today', code: 'VALIDATION_FAILURE' },
  });
  await button(page, 'Mark As Complete').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(cheer(page)).toBeHidden();
  await button(page, 'Mark As Complete').click();
  await expect(page.getByText('Marked As Complete')).toBeVisible();

  await button(page, 'Share article').click();
  await expect(page.getByText('Link copied')).toBeVisible();
  const shared = await page.context().newPage();
  await shared.goto(await page.evaluate(() => navigator.clipboard.readText()));
  await expect(shared.getByText('One wake-up time').first()).toBeVisible();
  await shared.close();

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  const favorites = page.getByRole('button', { name: /^Favorites/ });
  await expect(favorites).toContainText('4 articles');
  await favorites.click();
  await page.getByRole('button', { name: /^One wake-up time/ }).click();
  await page.getByRole('button', { name: 'Add to favorites', pressed: true }).click();
  await expect(page.getByRole('button', { name: 'Add to favorites', pressed: false })).toBeVisible();
});

test('searches the whole library page by page, for the word that was typed last', async ({ page, world }) => {
  await openLibrary(page, world);
  await button(page, 'Search').click();
  const field = page.getByRole('textbox', { name: 'Search Learning Library' });
  await field.fill('the');
  const found = page.getByTestId(/^education-content-article/);
  await expect(found.first()).toBeVisible();
  for (let row = 0; row < 26; row++) await found.nth(row).scrollIntoViewIfNeeded();
  await expect(found).toHaveCount(26);
  expect(new Set(await found.allTextContents()).size).toBe(26);

  await field.fill('');
  await field.pressSequentially('craving', { delay: 20 });
  await expect(found.first()).toContainText('A craving is a wave');
  await found.first().click();
  await button(page, 'Back').click();
  await expect(field).toHaveValue('craving');
  await button(page, 'Cancel').click();
  await expect(title(page, 'Learning Library')).toBeVisible();
  await button(page, 'Search').click();
  await field.press('Escape');
  await expect(title(page, 'Learning Library')).toBeVisible();
});

test('passes an article that is gone, and shows what is assigned meanwhile', async ({ page, world }) => {
  await openLibrary(page, world);
  const recommended = page.getByRole('button', { name: /^Recommended/ });
  await expect(recommended).toContainText('2 articles');
  await recommended.click();
  await page.getByRole('button', { name: /^One wake-up time/ }).click();
  await expect(title(page, 'One wake-up time')).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText('No Education Content Found')).toBeVisible();
  await expect(cheer(page)).toBeHidden();
  await button(page, 'Next').click();
  await expect(title(page, 'Breathe out for longer')).toBeVisible();

  await button(page, 'Back').click();
  await expect(page.getByText('1 of 2', { exact: true })).toBeVisible();
  await button(page, 'Back').click();
  await world.sandbox('/sandbox/event', { group: 'Learning', event: 'An article is assigned' });
  await expect(recommended).toContainText('3 articles');
  await recommended.click();
  await expect(page.getByRole('button', { name: /^Five things you can see/ })).toBeVisible();
});

test('loads what could not be loaded before', async ({ page, world }) => {
  await openLibrary(page, world, true);
  await expect(page.getByText('That didn’t load')).toBeVisible();
  await expect(page.getByText('Unable to load contentful')).toHaveCount(1);
  await world.sandbox('/sandbox/trouble', { contentDown: false });
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: /Learning library/ }).click();
  await expect(topic(page, 'Family life')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Recommended/ })).toContainText('2 articles');

  await world.sandbox('/sandbox/failure', fault('CONTENT_QUERY', 1));
  await page.getByRole('button', { name: /^Favorites/ }).click();
  const favorites = page.getByTestId(/^education-content-\d/);
  await expect(favorites).toHaveCount(2);
  await button(page, 'Retry').click();
  await expect(favorites).toHaveCount(3);
});

test('has pages that nothing leads to yet', async ({ page, world }) => {
  await openLibrary(page, world);
  await expect(topic(page, 'Sleep')).toBeVisible();
  const article = (id: string, title: string) => ({ sys: { id: `article-${id}` }, fields: { title, slug: id } });
  const fields = { name: 'Rest', slug: 'rest', educationOrder: [article('a-kind-no', 'A kind no')] };
  const category = { categoryName: 'Body', categorySlug: 'body', categoryTopics: [{ sys: { id: 'rest' }, fields }] };
  await openScreen(page, 'TopicListScreen', { category, forAssignment: true });
  await topic(page, 'Rest').click();
  await button(page, 'ASSIGN').click();
  await expect(button(page, 'ASSIGNED')).toBeDisabled();
  await button(page, 'Back').click();
  await expect(title(page, 'Body')).toBeVisible();

  await openScreen(page, 'FeedbackScreen', { entryId: 'article-a-kind-no', nextEntryId: 'article-my-first-month' });
  await button(page, 'Yes').click();
  await expect(page.getByText('Your feedback has been submitted')).toBeVisible();
  await expect(title(page, 'Members tell: my first month')).toBeVisible();

  await openScreen(page, 'EducationReadDetailsScreen');
  await page.getByRole('button', { name: /^One small thing/ }).click();
  await expect(title(page, 'One small thing')).toBeVisible();
});
