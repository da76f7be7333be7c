import type { ElementHandle, Locator, Page } from '@playwright/test';
import { expect, test } from './world.ts';

async function open(page: Page, name: string) {
  await page.goto('/gallery');
  await page.getByRole('button', { name, exact: true }).click();
}

/** The first of these elements that stands in the middle of the screen: what the member reads. */
async function read(page: Page, selector: string) {
  const found = await page.evaluateHandle(
    (rows) =>
      Array.from(document.querySelectorAll(rows)).find((row) => {
        const { top } = row.getBoundingClientRect();
        return top > 300 && top < 600;
      }),
    selector,
  );
  return found as ElementHandle<Element>;
}

/** Without scrolling to it, as Playwright does. */
const press = (button: HTMLElement) => button.click();

/** Scrolls what lies in the middle of the screen, at once: a wheel would go on turning. */
const scroll = (page: Page, distance: number) =>
  page.evaluate(async (by) => {
    let box = document.elementFromPoint(200, 450);
    while (box && !/auto|scroll/.test(getComputedStyle(box).overflowY)) box = box.parentElement;
    box?.scrollBy(0, by);
    await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
  }, distance);

const scrollTo = (page: Page, end: Locator, step = 600) =>
  expect(async () => {
    await scroll(page, step);
    await expect(end).toBeInViewport({ timeout: 300 });
  }).toPass();

const topOf = async (row: ElementHandle) => Math.round((await row.boundingBox())?.y ?? Number.NaN);

test('a list goes on by itself, can be asked again, and keeps the place when something new comes', async ({ page }) => {
  await page.clock.install();
  await open(page, 'Lists');
  const entry = (number: number) => page.getByText(`Entry ${number}`, { exact: true });
  await expect(entry(1)).toBeVisible();
  await scrollTo(page, page.getByText('The rest didn’t load.'));
  await page.getByRole('button', { name: 'Retry' }).click();
  await scrollTo(page, entry(20));

  const row = await read(page, '[role=listitem]');
  const top = await topOf(row);
  await page.getByRole('button', { name: 'Refresh' }).evaluate(press);
  await expect(entry(0)).toBeAttached();
  await expect.poll(async () => Math.abs((await topOf(row)) - top)).toBeLessThan(5);

  await page.getByRole('tab', { name: 'Failure' }).click();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000)); // the answer waits from here on
  await retry.evaluate(press);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
});

test('a talk opens at its newest message, and stays where one reads it', async ({ page }) => {
  await open(page, 'Messages');
  const messages = page.getByText('Printed and on the fridge.');
  await expect(messages.last()).toBeInViewport();
  await scroll(page, -1500);
  const row = await read(page, '[dir=auto]');
  const top = await topOf(row);
  await page.getByRole('button', { name: 'A message comes in' }).evaluate(press);
  await scroll(page, 0);
  expect(await topOf(row)).toBeCloseTo(top, -1);
  await scrollTo(page, page.getByText('Good morning. How was the first week?').last(), 1500);
});
