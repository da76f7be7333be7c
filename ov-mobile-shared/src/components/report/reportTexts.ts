import type { RecentActivity } from '../../api/records';
import { formatTime, toDate } from '../../services/times';

/** What the hub counts. A counter without a value yet is left out of its line. */
export interface ReportCounts {
  pointsEarned?: number;
  walletBalance?: number;
  /** undefined: not known yet; null: none. */
  subscriptionAmount?: number | null;
  subscriptionPaused?: boolean;
  careTeamMembers?: number;
  totalBookedAppointments: number;
  totalPastAppointments: number;
  groupsJoined: number;
  completedChatBots: number;
  totalEducationRead: number;
  totalActivitiesCount?: number;
}

export function contributionText({ subscriptionAmount, subscriptionPaused }: ReportCounts) {
  if (subscriptionAmount === undefined) return '';
  if (subscriptionPaused) return 'Contributions paused';
  return subscriptionAmount ? `$${subscriptionAmount} per month` : 'No Monthly Contributions';
}

export const pointsText = (points = 0) => `${points} point${points > 1 ? 's' : ''} earned`;
export const careTeamText = (people?: number) =>
  people === undefined ? '' : `${people} ${people === 1 ? 'member' : 'members'}`;
export const activitiesText = (count?: number) =>
  `${count ?? ''} ${count === 1 ? 'activity total' : 'activities total'}`;

export const DAY = 'MMMM D, YYYY';

/** What was done, in a sentence. A moment in it is told as its day. */
export function getFormattedActivity(
  activity: Pick<RecentActivity, 'activityDescription'> & { referenceText?: string | null },
) {
  const referenceText = activity.referenceText ?? '';
  const isMoment =
    /^\d{4}-\d{2}-\d{2}T.*\.\d{3}Z$/.test(referenceText) && !Number.isNaN(toDate(referenceText).getTime());
  // A function: in a text, "$&" would stand for what is replaced.
  return activity.activityDescription.replace('%s', () => (isMoment ? formatTime(referenceText, DAY) : referenceText));
}
