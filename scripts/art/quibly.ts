import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export const drawing = readFileSync(
  join(import.meta.dirname, '../../ov-mobile-shared/src/assets/pictures/quibly.svg'),
  'utf8',
);

/** The mascot as a part of another picture. His groups keep their names, so that he can move there too. */
export const quibly = drawing
  .replace(/<\/?svg[^>]*>/g, '')
  .replace(/<g id="mouth-open"[\s\S]*?<\/g>/, '')
  .replace(/>\s+</g, '><')
  .trim();
