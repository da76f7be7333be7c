import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export const drawing = readFileSync(join(import.meta.dirname, '../../assets/pictures/quibly.svg'), 'utf8');

const still = drawing
  .replace(/<\/?svg[^>]*>/g, '')
  .replace(/<g id="mouth-open"[\s\S]*?<\/g>/, '')
  .replace(/ data-pivot="[^"]*"/g, '')
  .replace(/>\s+</g, '><')
  .trim();

type Pose = Partial<Record<'head' | 'ear-left' | 'ear-right' | 'tail', number>>;
const pivots = { head: '117 150.2', 'ear-left': '88.2 51.2', 'ear-right': '145.8 51.2', tail: '158.4 204.2' };

/** The mascot as a part of another picture, each part turned by some degrees from its drawn pose. */
export function quibly(pose: Pose = {}): string {
  let text = still;
  for (const [id, pivot] of Object.entries(pivots)) {
    const turned = pose[id as keyof Pose] ?? 0;
    text = text.replace(new RegExp(`<g id="${id}"(?: transform="rotate\\((-?[\\d.]+)[^"]*")?>`), (_all, drawn = 0) => {
      const angle = Number(drawn) + turned;
      return angle ? `<g transform="rotate(${angle} ${pivot})">` : '<g>';
    });
  }
  return text.replace(/ id="[^"]*"/g, '');
}
