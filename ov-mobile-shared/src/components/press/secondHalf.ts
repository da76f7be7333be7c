interface Tap {
  x: number;
  y: number;
  /** In milliseconds, as the system tells it: the app may have been busy since. */
  time: number;
}

const INTERVAL = 350;
const REACH = 40;
/** So long nobody can have read what has come under the finger: a sheet takes a third of it to come up. */
const UNREAD = 1000;

let views = 0;
let viewedAt = 0;
let latest: (Tap & { views: number }) | undefined;
let isInPlace = false;

/** Another screen or sheet lies under the finger now. */
export const viewChanged = () => {
  views++;
  viewedAt = Date.now();
};

/**
 * Whether a tap is the second half of a double tap whose first half opened or closed something. It was not meant for
 * what lies there now, and does nothing. `isDouble` is for systems that count taps themselves.
 */
export function isSecondHalf(tap: Tap, isDouble?: boolean): boolean {
  isInPlace = isDouble ?? (!!latest && Math.hypot(tap.x - latest.x, tap.y - latest.y) < REACH);
  const isRepeat = isInPlace && !!latest && (isDouble || tap.time - latest.time < INTERVAL);
  const seen = isRepeat && latest ? latest.views : views;
  latest = { ...tap, views: seen };
  return seen !== views;
}

/** Whether what is tapped has only just come to where the finger was already. */
export const isUnread = () => isInPlace && Date.now() - viewedAt < UNREAD;
