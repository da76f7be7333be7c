import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { toDate } from 'ov-mobile-shared/src/services/times';

type Topic = NonNullable<WeekEntry['mindAndBody']>['questionsAnswers'][number];
export type Outcome = Topic['weeklyOutcomes'][number]['weeklyOutcome'];

/** Whether a week is the one that runs: on this device, from Sunday on. */
export function isThisWeek({ startDateTime }: Pick<WeekEntry, 'startDateTime'>, now = new Date()): boolean {
  const sundayIn = (weeks: number) =>
    new Date(now.getFullYear(), now.getMonth(), now.getDate() - now.getDay() + 7 * weeks);
  const start = toDate(startDateTime);
  return start >= sundayIn(0) && start < sundayIn(1);
}

export interface Dot {
  /** Nothing where there is no week yet. */
  outcome?: Outcome;
  /** The week that the report shows. */
  isShown: boolean;
}
const DOTS = 12;

/** The newest weeks of a topic, oldest first, and room for those to come. */
export function dotsOf({ weeklyOutcomes = [] }: Partial<Topic>, week: WeekEntry): Dot[] {
  const weeks = [...weeklyOutcomes]
    .sort((one, other) => toDate(one.startDateTime).getTime() - toDate(other.startDateTime).getTime())
    .slice(-DOTS);
  return Array.from({ length: DOTS }, (_, place) => {
    const one = weeks[place];
    const isShown = one?.startDateTime === week.startDateTime && one.endDateTime === week.endDateTime;
    return { outcome: one?.weeklyOutcome, isShown };
  });
}

/** More topics went better than worse. */
export function isBetter(topics: readonly Topic[]): boolean {
  const count = (outcome: Topic['currentWeekOutcome']) =>
    topics.filter(({ currentWeekOutcome }) => currentWeekOutcome === outcome).length;
  return count('BETTER') > count('WORSE');
}
