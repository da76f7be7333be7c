import type { KelvoContext, SundayCheckIn, WeekEntry } from 'ov-mobile-shared/src/api/records';

/** This week's check-in. One that is held of a week that is over is not it. */
export const currentCheckIn = (checkIn: SundayCheckIn | null, now = Date.now()) =>
  checkIn && Date.parse(checkIn.endDateTime) > now ? checkIn : null;

/** How many of the check-in's three parts are done; nothing once it is finished. */
export function partsDone(checkIn: SundayCheckIn | null): number | undefined {
  if (!checkIn) return 0;
  const { progress, mindAndBody, plan, sundayCheckInStatus } = checkIn;
  const done = [progress, mindAndBody, plan].filter((part) => part?.status === 'COMPLETED').length;
  return done === 3 || sundayCheckInStatus === 'COMPLETED' ? undefined : done;
}

/** How near the member is to the reward, in percent, as they said last. */
export const rewardProgress = (weeks: readonly WeekEntry[]) =>
  weeks.find(({ progress }) => progress?.rewardProgress >= 1)?.progress.rewardProgress ?? 0;

export function planCount(context: KelvoContext | null) {
  const items = context?.plan?.planItemsContexts ?? [];
  return { total: items.length, completed: items.filter(({ status }) => status === 'COMPLETED').length };
}
