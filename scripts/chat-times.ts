// From the tap on a card to the first message of a chat that was open before, beside opening a screen that has next to
// nothing on it.
import type { Browser, Page } from '@playwright/test';
import { openScreen } from '../e2e/openScreen.ts';
import { openTabs } from './open-tabs.ts';

const ROUNDS = 9;

/** Does what leads to a text, and gives the milliseconds from there until it shows. */
async function timeTo(page: Page, text: string, act: () => Promise<unknown>) {
  await page.evaluate(() => {
    performance.clearMarks();
    addEventListener('click', () => performance.mark('opening'), { capture: true, once: true });
  });
  const shown = page.evaluate(async (words) => {
    const isShown = (one: HTMLElement) => one.textContent === words && one.offsetParent !== null;
    while (![...document.querySelectorAll<HTMLElement>('[dir=auto]')].some(isShown))
      await new Promise(requestAnimationFrame);
    return performance.now();
  }, text);
  await act();
  const end = await shown;
  const start = await page.evaluate(() => performance.getEntriesByName('opening')[0]?.startTime ?? 0);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: /^Chats/ }).waitFor();
  return end - start;
}

export async function timeChats(browser: Browser, port: string) {
  const page = await openTabs(browser, 'chat-times', port);
  await page.getByRole('tab', { name: /^Chats/ }).click();
  const openChat = () => page.getByRole('button', { name: /Maya Okafor/ }).click();
  const openEmpty = () => openScreen(page, 'NewChatUiItemsScreen');
  const chat: number[] = [];
  const empty: number[] = [];
  for (let round = 0; round <= ROUNDS; round++) {
    chat.push(await timeTo(page, 'Six! After weeks of four o’clock. What was different?', openChat));
    empty.push(await timeTo(page, 'Archive', openEmpty));
  }
  await page.close();
  // The first time their code is loaded, and the messages are.
  return { chat: chat.slice(1), empty: empty.slice(1) };
}
