import { AVATAR_COLOR_ARRAY } from './pictures';

/** The library's shelf of what was assigned to the member. */
export const SEGMENT_RECOMMENDED_CATEGORY = { categoryName: 'Recommended For You' } as const;

/** Gradients of the topics, by position. */
export const COLOR_ARRAY = [
  ['#1ed0de', '#50abf1', '#6078ea'],
  ['#1edeae', '#12B783', '#068e56'],
  ['#fbeb4b', '#F08B23', '#e73500'],
  ['#d97eff', '#A63BF2', '#7a00e7'],
] as const;

/** How much of a topic is read, by position: the bar, and the same darker for the number beside it. */
export const PROGRESSBAR_COLOR_ARRAY = AVATAR_COLOR_ARRAY;
export const PROGRESS_TEXT_COLOR_ARRAY = ['#7a00e7', '#C23A4E', '#A136D1', '#1B7D18', '#B35400'] as const;
