import type { ElementHandle, Page } from '@playwright/test';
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

const topOf = async (row: ElementHandle) => Math.round((await row.boundingBox())?.y ?? Number.NaN);

test('a list goes on by itself, can be asked again, and keeps the place when something new comes', async ({ page }) => {
  await open(page, 'Lists');
  const entry = (number: number) => page.getByText(`Entry ${number}`, { exact: true });
  await expect(entry(1)).toBeVisible();
  await page.mouse.move(200, 500);
  const scroll = async () => page.mouse.wheel(0, 600);
  await expect(async () => {
    await scroll();
    await expect(page.getByText('The rest didn’t load.')).toBeVisible({ timeout: 300 });
  }).toPass();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(async () => {
    await scroll();
    await expect(entry(20)).toBeVisible({ timeout: 300 });
  }).toPass();

  const row = await read(page, '[role=listitem]');
  const top = await topOf(row);
  await page.getByRole('button', { name: 'Refresh' }).evaluate(press);
  await expect(entry(0)).toBeAttached();
  await expect.poll(async () => Math.abs((await topOf(row)) - top)).toBeLessThan(5);

  await page.getByRole('tab', { name: 'Failure' }).click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
});

test('a talk opens at its newest message, and stays where one reads it', async ({ page }) => {
  await open(page, 'Messages');
  const talk = page.getByText('Today', { exact: true }).first();
  await expect(talk).toBeInViewport();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -1500);
  await page.waitForTimeout(300);
  const row = await read(page, '[dir=auto]');
  const top = await topOf(row);
  await page.getByRole('button', { name: 'A message comes in' }).evaluate(press);
  await page.waitForTimeout(300);
  expect(await topOf(row)).toBeCloseTo(top, -1);
});
