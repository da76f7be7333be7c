/*
 * Turns an activity into the props of an `Entry`: an icon by its type, its sentence as the title
 * and its age below.
 */
import type { RecentActivity } from '../../api/records';
import type { Glyph } from '../icon/glyphs';
import { Bubble } from '../marks/Bubble';
import type { EntryProps } from '../rows/Entry';
import { getFormattedActivity } from './reportTexts';

/**
 * Partial, so a type without an icon here gets the general `activity` one.
 */
const icons: Partial<Record<RecentActivity['activityType'], Glyph>> = {
  LOGIN: { name: 'log-in' },
  CONTENT: { name: 'book-open' },
  CONVERSATION: { name: 'message-circle' },
  DCT: { name: 'pie-chart' },
};

/**
 * Only the fields that are read, so less than a full record will do.
 */
type ShownActivity = Pick<
  RecentActivity,
  'activityType' | 'activityDescription' | 'referenceText' | 'activityTimeDifference'
>;

/** Something that a member has done, as an `Entry` shows it. */
export const activityEntry = (activity: ShownActivity): EntryProps => ({
  start: <Bubble {...(icons[activity.activityType] ?? { name: 'activity' })} />,
  title: getFormattedActivity(activity),
  isSentence: true,
  small: activity.activityTimeDifference,
  lines: 2,
});
