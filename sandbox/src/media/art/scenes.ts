import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { hill } from './nature.ts';
import { bust, type Person } from './portraits.ts';
import { arch, colours, disc, dot, grounds, line, night, place, svg } from './shapes.ts';

/** The mascot, whose parts are groups that can move. */
export const quibly = readFileSync(join(import.meta.dirname, '../assets/quibly.svg'), 'utf8').replace(
  /<\/?svg[^>]*>/g,
  '',
);

const box = (width: number, height: number, fill: string) => `<path d="M0 0h${width}v${height}H0z" fill="${fill}"/>`;
/** Parts of things that would be lost on a ground. */
const lostOn: Partial<Record<string, string>> = { '#FFEBCB': colours.light[0], '#E3EBF0': colours.white[1] };

/** Two grounds for a picture: in front, and behind its thing. */
function pair(thing: string, n: number): [front: string, back: string] {
  const fit = grounds.filter((fill) => !thing.includes(lostOn[fill] ?? fill));
  const pick = (at: number) => fit[at % fit.length] ?? grounds[0];
  return [pick(n), pick(n + 1 + (n % (fit.length - 1)))];
}
const flat = (shape: string, fill: string) => shape.replace(/(fill|stroke)="[^"]*"/g, `$1="${fill}"`);

/** A thing on the ground bubble: icons and tiles. */
export const icon = (thing: string, n: number) =>
  svg(
    240,
    240,
    `<path d="M120 20a100 100 0 0 1 100 100v76a24 24 0 0 1-24 24h-76a100 100 0 0 1 0-200z" fill="${pair(thing, n)[0]}"/>${thing}`,
  );

/** Cover of an article: the thing right of the middle, air on its left. It stays whole when the sides are cut off. */
export function cover(thing: string, n: number): string {
  const [front, behind] = pair(thing, n);
  // One sun or moon is enough.
  const sun = thing.includes(colours.light[0]) ? '' : disc(88, 64, 18, 'light');
  const back = [
    flat(arch(142, 24, 148, 176, 'white'), behind),
    flat(hill(236, 200, 150, 'white') + hill(50, 200, 84, 'white'), behind) + sun,
    flat(disc(216, 100, 96, 'white') + disc(64, 150, 22, 'white'), behind),
  ][n % 3];
  return svg(360, 200, box(360, 200, front) + back + place(thing, 126, 12, 0.76));
}

/** Cover of a topic: at night, so that white letters can stand on it. */
export const nightCover = (thing: string, n: number) =>
  svg(
    360,
    200,
    box(360, 200, night) +
      [36, 92, 148, 214, 318].map((x, at) => dot(x, 22 + ((at * 37 + n * 23) % 60), 2.5, '#8FC4F2')).join('') +
      flat(hill(110 + (n % 4) * 30, 262, 150, 'blue'), '#014A91') +
      hill(238, 300, 150, 'blue') +
      flat(arch(174, 34, 104, 134, 'white'), pair(thing, n)[0]) +
      place(thing, 164, 46, 0.52) +
      line('M170 170h112', '#8FC4F2', 8),
  );

/** Three people in front of their windows: groups. The one in the middle survives a round crop. */
export function gathering([left, middle, right]: Person[], n: number): string {
  const [front, behind] = pair('', n);
  return svg(
    360,
    240,
    box(360, 240, front) +
      flat(arch(12, 62, 104, 178, 'white') + arch(244, 62, 104, 178, 'white'), behind) +
      flat(arch(116, 26, 128, 214, 'white'), '#FFFFFF') +
      place(left ? bust(left) : '', -12, 92, 0.64) +
      place(right ? bust(right) : '', 218, 92, 0.64) +
      place(middle ? bust(middle) : '', 84, 48, 0.8) +
      line('M0 236h360', '#0374DD', 10),
  );
}

/** A thing in the middle of a broad picture that may be cropped round or to a strip: chatbots. */
export function badge(thing: string, n: number): string {
  const [front, behind] = pair(thing, n);
  return svg(360, 240, box(360, 240, front) + flat(disc(180, 120, 104, 'white'), behind) + place(thing, 70, 10, 0.92));
}

export const mascot = () => svg(360, 240, box(360, 240, '#EBF4FC') + place(quibly, 76, 18, 0.88));

/** Its head alone stands for chatbots without a picture, whatever the crop. */
export const mascotHead = () => svg(240, 240, box(240, 240, '#EBF4FC') + place(quibly, -18, 2, 1.18));

/** A quiet picture that a question is written on: the thing stands at its foot. */
export function backdrop(thing: string, n: number): string {
  const [front, behind] = pair(thing, n);
  const hills = flat(hill(180, 240, 110, 'white') + hill(30, 240, 60, 'white'), behind);
  return svg(240, 240, box(240, 240, front) + hills + place(thing, 130, 130, 0.46));
}

/** What the weekly questions about mind and body are illustrated with, in their order. */
export const mindAndBody = ['moon', 'book', 'apple', 'mountain', 'bike', 'boat', 'umbrella', 'kite', 'sunrise', 'bath'];

/** Someone without a picture of their own. */
export const someone = () =>
  svg(
    240,
    240,
    box(240, 240, grounds[2]) +
      flat(disc(120, 92, 44, 'white'), '#9BAAB6') +
      flat(hill(120, 240, 84, 'white'), '#9BAAB6'),
  );

/** What the mascot talks about in each film. */
export const films = {
  hello: 'bubble',
  'kelvo-home': 'path',
  'kelvo-reward': 'gift',
  'kelvo-values': 'compass',
  'kelvo-activities': 'kite',
  'kelvo-mind-and-body': 'tree',
  'kelvo-plan': 'calendar',
} as const;

/** One picture of a film. Its middle may be shown alone, in a round frame. */
export function filmStill(thing: string, n: number, mascot = quibly): string {
  const [front, behind] = pair(thing, n);
  return svg(
    360,
    200,
    box(360, 200, front) +
      flat(disc(180, 110, 108, 'white'), behind) +
      place(thing, 180, 10, 0.36) +
      place(mascot, 72, 56, 0.62),
  );
}
