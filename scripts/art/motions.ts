// Quibly's motions besides listening, and how they are written for the browser, which needs no player for them.
import { loading } from './quibly-loading.mjs';

/**
 * Keys stand in rising order of frames, from 0 to the motion's `frames`.
 */
type Key = [frame: number, value: number];
/**
 * A property without keys isn't animated and keeps its drawn state.
 */
type Track = Partial<Record<'rotate' | 'lift' | 'open' | 'show', Key[]>>;
export interface Motion {
  name: string;
  frames: number;
  /** Frames in a second. */
  rate?: number;
  /**
   * Filed under the id of a group in the drawing. An id that the drawing lacks has no effect.
   */
  tracks: Partial<Record<string, Track>>;
}

/** Looks up, lifts an ear, wags and settles. */
// biome-ignore format: a line for each part of him
const greeting: Motion = {
  name: 'Quibly greets',
  frames: 90,
  tracks: {
    head: { rotate: [[0, 0], [14, 8], [44, 8], [62, 0], [90, 0]], lift: [[0, 0], [14, 5], [44, 5], [62, 0], [90, 0]] },
    'ear-left': { rotate: [[0, 0], [17, 22], [47, 22], [65, 0], [90, 0]] },
    eyes: { open: [[0, 100], [50, 100], [53, 22], [57, 100], [90, 100]] },
    tail: { rotate: [[0, 0], [6, 22], [12, 0], [18, 22], [24, 0], [30, 22], [36, 0], [42, 22], [50, 0], [90, 0]] },
  },
};

/**
 * Heights of the open mouth in percent, five frames apart: 13 values reach from frame 0 to 60,
 * where the open mouth is hidden again. Change their number and the `show` keys have to follow.
 */
const syllables = [40, 90, 50, 100, 45, 80, 55, 100, 40, 85, 50, 75, 40];
/** Says a sentence, closes his mouth and waits for the answer. */
// biome-ignore format: a line for each part of him
const talking: Motion = {
  name: 'Quibly talks',
  frames: 90,
  tracks: {
    mouth: { show: [[0, 100], [5, 100], [6, 0], [59, 0], [60, 100], [90, 100]] },
    'mouth-open': { show: [[0, 0], [5, 0], [6, 100], [59, 100], [60, 0], [90, 0]], open: [...syllables.map((open, n): Key => [n * 5, open]), [90, 40]] },
    head: { rotate: [[0, 0], [16, 5], [34, -2], [52, 4], [72, 0], [90, 0]], lift: [[0, 0], [16, 2], [34, 0], [52, 2], [72, 0], [90, 0]] },
    'ear-left': { rotate: [[0, 0], [19, 6], [37, 0], [55, 6], [75, 0], [90, 0]] },
    'ear-right': { rotate: [[0, 0], [62, 0], [78, 8], [90, 0]] },
    eyes: { open: [[0, 100], [64, 100], [67, 22], [71, 100], [90, 100]] },
    tail: { rotate: [[0, 0], [22, 12], [44, 0], [67, 12], [90, 0]] },
  },
};

/**
 * The keys become the file names of the animations.
 */
export const motions: Record<string, Motion> = {
  'quibly-loading': loading,
  'quibly-greeting': greeting,
  'quibly-talking': talking,
};

/** The drawing with its tracks as CSS key frames. */
export function move(drawing: string, { frames, tracks, rate = 30 }: Motion): string {
  const rules: string[] = [];
  // Does two things: stores the key frames in `rules` and returns the animation value that refers
  // to them by name.
  const rule = (id: string, property: string, keys: Key[], value: (drawn: number) => string) => {
    const name = `${id}-${property}`;
    // Frame 14 of 90 becomes 15.56%.
    const steps = keys.map(
      ([frame, drawn]) => `${Math.round((frame / frames) * 1e4) / 100}%{${property}:${value(drawn)}}`,
    );
    rules.push(`@keyframes ${name}{${steps.join('')}}`);
    // 90 frames at a rate of 30 last 3s. The curve is the same as `ease` in the Lottie form.
    return `${name} ${Math.round((frames / rate) * 100) / 100}s cubic-bezier(.45,0,.35,1) infinite`;
  };
  // A group with a track is written anew with just its id and opacity. Its transform attribute is
  // dropped, since the CSS below takes over the pose.
  const moving = drawing.replace(/<g ([^>]*)>/g, (whole, text: string) => {
    const a = Object.fromEntries(Array.from(text.matchAll(/([\w-]+)="([^"]*)"/g), ([, key, value]) => [key, value]));
    const track = tracks[a.id];
    if (!track) return whole;
    const pose = Number(/rotate\((-?[\d.]+)/.exec(a.transform)?.[1] ?? 0);
    // Turn, lift and height use separate CSS properties, so they run side by side. The pose is
    // added to each turn because an animated `rotate` replaces the fixed one: pose -10 and turn 8
    // give -2deg. Lift is negated, as y grows downwards.
    const motion = [
      track.rotate && rule(a.id, 'rotate', track.rotate, (turn) => `${pose + turn}deg`),
      track.lift && rule(a.id, 'translate', track.lift, (up) => `0 ${-up}px`),
      track.open && rule(a.id, 'scale', track.open, (high) => `1 ${high / 100}`),
      track.show && rule(a.id, 'opacity', track.show, (percent) => `${percent / 100}`),
    ].filter(Boolean);
    // A pivot "117 120" becomes "117px 120px". Each group with a track therefore needs a
    // `data-pivot`.
    const origin = a['data-pivot'].replace(' ', 'px ');
    rules.push(
      `#${a.id}{transform-origin:${origin}px;${pose ? `rotate:${pose}deg;` : ''}animation:${motion.join(',')}}`,
    );
    return `<g id="${a.id}"${a.opacity ? ` opacity="${a.opacity}"` : ''}>`;
  });
  // The first closing bracket is taken as the end of the svg tag, which puts the style sheet right
  // inside it; the drawing has to begin with that tag.
  return moving.replace('>', `><style>${rules.join('')}</style>`).replace(/>\s+</g, '><');
}
