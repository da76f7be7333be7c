import { Platform } from 'react-native';

/** The percentage to draw, and what a screen reader is told of it. Of nothing, nothing is done: 0 / 0 counts as 0. */
export function progressOf(percent: number, label?: string) {
  const value = percent > 0 ? Math.min(100, percent) : 0;
  const rounded = Math.round(value);
  const says = {
    accessible: Platform.OS !== 'android', // see `says`
    role: 'progressbar',
    'aria-label': label ?? `${rounded}% done`,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': rounded,
    'aria-valuetext': `${rounded}%`,
  } as const;
  return { value, says };
}
