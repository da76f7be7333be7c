// Photographs every page of the gallery at two widths, with texts as drawn and larger, into `dist/gallery`.
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { answers, findBrowser, root, start } from './tools.ts';

const widths = [320, 390];
const folder = join(root, 'dist', 'gallery');
const port = process.env.PORT ?? '8093';
const address = `http://localhost:${port}`;

/** The whole page in one picture. */
async function photograph(page: Page, name: string, width: number): Promise<void> {
  // What scrolls inside a box adds nothing to the height of the document, so the tallest content
  // of any div counts. At 1500 the viewport becomes 1580 high, and one screenshot holds it all.
  const height = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('div'), (box) => box.scrollHeight)),
  );
  await page.setViewportSize({ width, height: height + 80 });
  await page.waitForTimeout(400); // for pictures to arrive and movements to end
  await page.screenshot({ path: join(folder, `${name}.png`) });
  await page.setViewportSize({ width, height: 800 });
}

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const bundler = start('expo', ['start', '--localhost', '--port', port], { BROWSER: 'none', CI: '1' }, 'ignore');
const browser = await chromium.launch({ executablePath: findBrowser() });
try {
  // Waiting inside the `try` means that a bundler which never answers still gets ended below,
  // together with the browser.
  await answers(`${address}/status`);
  const page = await browser.newPage({ viewport: { width: 375, height: 800 }, deviceScaleFactor: 2 });
  const open = async (width: number) => {
    await page.setViewportSize({ width, height: 800 });
    await page.goto(`${address}/gallery`);
    await page.getByRole('heading', { name: 'Gallery' }).waitFor({ timeout: 120_000 });
  };
  await open(375);
  // Read once, before the loops: each name serves both to find its button and to name its
  // pictures, such as `Name 320.png` and `Name 320 larger.png`.
  const names = await page.getByRole('button').allTextContents();
  for (const width of widths)
    for (const name of names)
      for (const size of ['', ' larger']) {
        // The last round ended on a page opened from the list, so the gallery is loaded again
        // before the next button is looked for.
        await open(width);
        if (size) await page.getByRole('switch', { name: 'Larger text' }).click();
        await page.getByRole('button', { name, exact: true }).click();
        await photograph(page, `${name} ${width}${size}`, width);
      }
  console.log(`${names.length} pages in ${folder}`);
} finally {
  await browser.close();
  bundler.kill();
}
