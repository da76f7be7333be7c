import { createHash } from 'node:crypto';
import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Locator, type Page, test } from '@playwright/test';
import axe from 'axe-core';

const LEFT_OUT = [
  'select', // the browser's own list lies unseen over the field that shows its value
  '[role=img][aria-label] [aria-hidden=true]', // what a drawing with a name is made of: the reels of a prize
];

const options: axe.RunOptions = {
  resultTypes: ['violations'],
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  rules: {
    // A name may say more clearly what stands there in signs: "Visa ending in 4242".
    'label-content-name-mismatch': { enabled: false },
    // Browsers by now let the arrow keys scroll whatever scrolls.
    'scrollable-region-focusable': { enabled: false },
  },
};

/** What is wrong with a page for those who use it by screen reader or keyboard, in words that lead to it. */
export async function faultsOf(page: Page): Promise<string[]> {
  await page.evaluate(`window.axe || (() => { ${axe.source} })()`);
  const { violations } = await page.evaluate<Pick<axe.AxeResults, 'violations'>>(
    `axe.run({ exclude: ${JSON.stringify(LEFT_OUT)} }, ${JSON.stringify(options)})`,
  );
  const found = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary = '' }) => `${id}: ${failureSummary.split('\n')[1]?.trim()} ${plain(html)}`),
  );
  const silent = await page.locator(':is(button, a, [role=button]) :is(h1, h2, [role=heading])').allTextContents();
  return [...new Set([...found, ...silent.map((text) => `a heading in a button is read as none: ${text}`)])];
}

/** An element without its looks. */
const plain = (html: string) => html.replace(/ (?:class|style)="[^"]*"/g, '').slice(0, 200);

/** What the page shows: its headings, and what is open over it. While it waits, tests may be in a hurry: then nothing. */
const screenOf = (page: Page) =>
  page.evaluate(() => {
    if (document.querySelector('[aria-busy=true], [role=progressbar]:not([aria-valuenow])')) return '';
    return Array.from(document.querySelectorAll('[role=heading], h1, h2, [role=dialog]'))
      .filter((one) => one.checkVisibility({ checkOpacity: true }))
      .map((one) => one.getAttribute('aria-label') ?? one.textContent)
      .join(' | ');
  });

const known = new Set<string>();
/** Stands there once a screen was found to be without a fault, for the other workers of this run. */
const markOf = (screen: string) =>
  join(test.info().project.outputDir, 'screens', createHash('md5').update(screen).digest('hex'));

/** Looks once at every screen on which a test presses something, and at the one where it ends. */
export async function watchScreens(page: Page, faults: string[]) {
  const look = async () => {
    const screen = await screenOf(page);
    if (!screen || known.has(screen) || existsSync(markOf(screen))) return;
    known.add(screen);
    const found = await faultsOf(page);
    if (found.length === 0) mkdirSync(markOf(screen), { recursive: true });
    // What came or went meanwhile is no part of it: a banner that tells of the line, or another screen.
    else if ((await screenOf(page)) !== screen) known.delete(screen);
    else faults.push(...found.map((fault) => `${screen}\n  ${fault}`));
  };
  type Press = (this: Locator, ...options: Parameters<Locator['click']>) => Promise<void>;
  const locators = Object.getPrototypeOf(page.locator('html')) as { click: Press };
  const { click } = locators;
  locators.click = async function (...options) {
    await this.waitFor({ timeout: options[0]?.timeout });
    await look();
    return click.apply(this, options);
  };
  return async () => {
    locators.click = click;
    if (!page.isClosed()) await look();
  };
}
