// The moving pictures of the two tiles that lead to the library and to the progress report. One layer for each part.
import { objects } from '../../sandbox/src/media/art/objects.ts';
import { arch, bubble, fold, pill, place, svg } from '../../sandbox/src/media/art/shapes.ts';
import { type Motion, move } from './motions.ts';
import { animate } from './quibly-loading.mjs';

interface Tile {
  frames: number;
  /** What lies on top comes first. The last part is still. */
  parts: { name: string; drawing: string }[];
  tracks: Motion['tracks'];
}

const [width, height, rate] = [177, 127, 60];
const part = (id: string, x: number, y: number, drawing: string) =>
  `<g id="${id}" data-pivot="${x} ${y}">${drawing}</g>`;

/** Rises and comes back, `lag` frames after the others. */
const rise = (frames: number, lag: number, to: number): [number, number][] => [
  [0, 0],
  [10 + lag, 0],
  [50 + lag, to],
  [94 + lag, 0],
  [frames, 0],
];

const star = 'M0-17L-5-6-16-5-8 3-10 14 0 8z';
const cup = 'M0-18H-15V-6A15 15 0 0 0-4 8V14H-11V20H0z';

export const tiles: Record<string, Tile> = {
  'learning-library': {
    frames: 136,
    parts: [
      { name: 'Blue', drawing: part('blue', 52, 32, bubble(52, 32, 13, 'blue')) },
      { name: 'Green', drawing: part('green', 88, 24, bubble(88, 24, 13, 'green')) },
      { name: 'Yellow', drawing: part('yellow', 124, 32, bubble(124, 32, 13, 'amber')) },
      { name: ' Image', drawing: place(objects.book, 16.5, 8, 0.6) },
    ],
    tracks: {
      blue: { lift: rise(136, 0, 8) },
      green: { lift: rise(136, 12, 8) },
      yellow: { lift: rise(136, 24, 8) },
    },
  },
  'progress-report': {
    frames: 158,
    parts: [
      { name: 'Star', drawing: part('star', 44, 46, place(fold(star, 'amber', 0), 44, 46)) },
      { name: 'Trophy', drawing: part('trophy', 88, 28, place(fold(cup, 'pink', 0), 88, 28)) },
      {
        name: ' Image',
        drawing:
          arch(26, 72, 36, 42, 'sky') +
          arch(70, 54, 36, 60, 'blue') +
          arch(114, 84, 36, 30, 'steel') +
          pill(14, 112, 148, 8, 'blue'),
      },
    ],
    tracks: {
      star: { lift: rise(158, 0, 6), rotate: rise(158, 0, 24) },
      trophy: { lift: rise(158, 20, 6) },
    },
  },
};

const whole = ({ parts }: Tile) =>
  svg(
    width,
    height,
    parts
      .map(({ drawing }) => drawing)
      .reverse()
      .join(''),
  );

/** As a still picture, as an animation for phones and as one for browsers. */
export function drawTile(tile: Tile): { still: string; json: string; moving: string } {
  const { frames, parts, tracks } = tile;
  const layers = parts.map(({ name, drawing }, place) => ({
    ...animate(svg(width, height, drawing), { name, frames, tracks }).layers[0],
    ind: place + 1,
  }));
  const document = { v: '5.1.20', fr: rate, ip: 0, op: frames, w: width, h: height, assets: [], layers };
  const still = whole(tile);
  return { still, json: JSON.stringify(document), moving: move(still, { name: '', frames, tracks, rate }) };
}
