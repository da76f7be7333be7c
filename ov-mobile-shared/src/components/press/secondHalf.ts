interface Tap {
  x: number;
  y: number;
  /** In milliseconds, as the system tells it: the app may have been busy since. */
  time: number;
}

const INTERVAL = 350;
const REACH = 40;

let views = 0;
let latest: (Tap & { views: number }) | undefined;

/** Another screen or sheet lies under the finger now. */
export const viewChanged = () => {
  views++;
};

/**
 * Whether a tap is the second half of a double tap whose first half opened or closed something. It was not meant for
 * what lies there now, and does nothing. `isRepeat` is for systems that count taps themselves.
 */
export function isSecondHalf(tap: Tap, isRepeat = latest && isNear(tap, latest)): boolean {
  const seen = isRepeat && latest ? latest.views : views;
  latest = { ...tap, views: seen };
  return seen !== views;
}

const isNear = (one: Tap, other: Tap) =>
  one.time - other.time < INTERVAL && Math.hypot(one.x - other.x, one.y - other.y) < REACH;
