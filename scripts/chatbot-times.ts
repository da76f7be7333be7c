// How long a member waits for a chatbot, from "Continue" to the next question at rest.
import type { Browser, Page } from '@playwright/test';
import { openTabs } from './open-tabs.ts';

/** The chatbot takes a moment to think, and its question slides in. */
const MEANT = 1000 + 350;

/** Presses "Continue" and gives what the app adds to the back end's answer and to what is meant, in milliseconds. */
const ownTime = (page: Page) =>
  page.evaluate(async (meant) => {
    const buttons = [...document.querySelectorAll<HTMLElement>('[role=button], button')];
    const before = document.querySelector('h1');
    const start = performance.now();
    buttons.find((button) => button.textContent === 'Continue')?.click();
    // A question at rest takes the focus.
    while (document.activeElement === before || document.activeElement?.tagName !== 'H1')
      await new Promise(requestAnimationFrame);
    const whole = performance.now() - start;
    const answer = performance
      .getEntriesByType('resource')
      .findLast(({ name }) => name.includes('processUserResponse'));
    return whole - meant - (answer?.duration ?? 0);
  }, MEANT);

/** The times of two answers in a world of their own. */
export async function timeAnswers(browser: Browser, port: string): Promise<number[]> {
  const page = await openTabs(browser, 'chatbot-times', port);
  await page.getByRole('tab', { name: 'Chats' }).click();
  await page.getByRole('button', { name: 'Sleep check' }).click();
  await page.getByRole('radio', { name: 'Get Started' }).click();
  const times = [await ownTime(page)];
  await page.getByRole('textbox').fill('At seven');
  times.push(await ownTime(page));
  await page.close();
  return times;
}
