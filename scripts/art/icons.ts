/*
 * Renders the app's icons and splash picture as PNG by letting Chromium paint SVG text on a
 * canvas. A table gives each icon its SVG, size, margin and ground; `drawIcons` sends the entries
 * one after another through a single browser page and returns the bytes under their names.
 * One-coloured icons take two steps that belong together: the SVG is first recoloured to black and
 * white, then the page turns brightness into opacity.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findProgram } from '../tools.ts';
import { drawing } from './quibly.ts';

const head = readFileSync(
  join(import.meta.dirname, '../../ov-mobile-shared/src/assets/pictures/quibly-head.svg'),
  'utf8',
);
const ground = '#EBF4FC';

/** What the system paints in one colour of its own: white stays, black is cut out. */
const stencil = (svg: string) =>
  svg
    .replace(/fill="#(0374DD|025DB3)"/g, 'fill="#fff" stroke="#000" stroke-width="10"')
    .replace(/#(DD0374|111C24)/g, '#000')
    .replace(/#(0374DD|FADFC6|F3CDAD|FFF5EC|FDE9D8)/g, '#fff');

/**
 * Handed whole to the browser page, so the fields have to be plain data that can be serialised.
 */
interface Icon {
  svg: string;
  size: number;
  /** How much of the square the drawing fills. */
  part?: number;
  ground?: string;
  /**
   * Set together with an SVG recoloured by the function `stencil`, as brightness becomes opacity.
   */
  stencil?: boolean;
}

// Android cuts its own form out of the layers and keeps the inner 60 % whole.
const icons: Record<string, Icon> = {
  icon: { svg: head, size: 1024, ground },
  'icon-foreground': { svg: drawing, size: 1024, part: 0.6 },
  'icon-monochrome': { svg: stencil(drawing), size: 1024, part: 0.6, stencil: true },
  'icon-web': { svg: head, size: 96 },
  ic_stat_onesignal_default: { svg: stencil(head), size: 96, stencil: true },
  splash: { svg: drawing, size: 600 },
};

/** The icons as PNG files, by name. */
export async function drawIcons(): Promise<[name: string, png: Buffer][]> {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? findProgram('chromium', 'chromium-browser', 'google-chrome'),
  });
  const page = await browser.newPage();
  const files: [string, Buffer][] = [];
  for (const [name, icon] of Object.entries(icons)) {
    // This function runs inside the page and can't reach this module's variables; whatever it
    // needs has to come in through `icon`.
    const png = await page.evaluate(async ({ svg, size, part = 1, ground, stencil }) => {
      const image = new Image();
      // Width and height are written into the svg tag, so that the picture is loaded at its final
      // size rather than scaled up.
      image.src = `data:image/svg+xml,${encodeURIComponent(svg.replace('<svg', `<svg width="${size}" height="${size}"`))}`;
      await image.decode();
      const canvas = new OffscreenCanvas(size, size);
      const context = canvas.getContext('2d');
      if (!context) throw new Error('No canvas');
      if (ground) {
        context.fillStyle = ground;
        context.fillRect(0, 0, size, size);
      }
      // The margin on each side: size 1024 with part 0.6 leaves 204.8 and draws a square of 614.4.
      const edge = (size * (1 - part)) / 2;
      context.drawImage(image, edge, edge, size * part, size * part);
      if (stencil) {
        const pixels = context.getImageData(0, 0, size, size);
        // Four bytes a pixel. Red stands for brightness, which is enough for grey tones: opaque
        // white keeps opacity 255, black gets 0, a grey of 128 gets 128. Brightness is read before
        // the colour is overwritten with white.
        for (let at = 0; at < pixels.data.length; at += 4) {
          const light = pixels.data[at] ?? 0;
          pixels.data[at + 3] = ((pixels.data[at + 3] ?? 0) * light) / 255;
          pixels.data.fill(255, at, at + 3);
        }
        context.putImageData(pixels, 0, 0);
      }
      // Sent back as a plain array of numbers, which survives the way out of the page; a Buffer is
      // made of it there.
      return Array.from(new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer()));
    }, icon);
    files.push([name, Buffer.from(png)]);
  }
  await browser.close();
  return files;
}
