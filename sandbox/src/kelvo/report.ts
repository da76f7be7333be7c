// The figures of a week, worked out from what the member did in it.

import type { Answered, Id, Iso, WeekEntry } from 'ov-mobile-shared/src/api/records.ts';
import { isMissed } from '../appointments/course.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import { isAmong, type References, referencesOf } from './plan.ts';
import type { Programme, Week } from './records.ts';
import { addMissedWeeks, headOf } from './weeks.ts';

type Outcome = 'POSITIVE' | 'NEGATIVE' | 'NONE';
interface Dated {
  week: Week;
  head: ReturnType<typeof headOf>;
}

/** By a word that only this question has: what the report calls it. */
const keywords: Record<string, string> = {
  slept: 'Slept well',
  concentrating: 'Concentrating well',
  eating: 'Eating well',
  accomplished: 'Felt accomplished',
  energized: 'Felt energized',
  relaxed: 'Felt relaxed',
  worries: 'In control of worries',
  interest: 'Interest in things',
  hopeful: 'Hopeful',
  physically: 'Physically comfortable',
};
/** The dots that the report has room for. */
const WEEKS_SHOWN = 12;

const outcomeOf = (one: Dated | undefined, word: string): Outcome => {
  const found = one?.week.mindAndBody.questionsAnswers?.find(({ question }) => question.includes(word));
  return found ? (found.answer ? 'POSITIVE' : 'NEGATIVE') : 'NONE';
};

function compare(now: Outcome, before: Outcome): Outcome | 'BETTER' | 'WORSE' {
  if (now === 'POSITIVE' && before === 'NEGATIVE') return 'BETTER';
  if (now === 'NEGATIVE' && before === 'POSITIVE') return 'WORSE';
  return now;
}

const answerTo = (word: string, answers: Answered[]) =>
  answers.find(({ question }) => question.includes(word))?.answers[0]?.name;

const count = (completedCount: number, totalCount: number) => ({ completedCount, totalCount });

function activityFigures(
  { activities }: Programme,
  { endDateTime }: Dated['head'],
  isWithin: (time: Iso | null | undefined) => boolean,
) {
  const checkIns = activities
    .flatMap(({ activity, checkIns }) => checkIns.map((checkIn) => ({ ...checkIn, activity })))
    .filter(({ checkInDate }) => isWithin(checkInDate))
    .sort((a, b) => b.checkInDate.localeCompare(a.checkInDate));
  const planned = activities.map(({ schedules }) => {
    const schedule = schedules.find(({ since }) => since <= endDateTime)?.schedule;
    return schedule?.type === 'RECURRING' ? schedule.days.length : Number(isWithin(schedule?.scheduledAt));
  });
  const answered = (word: string, wanted: string) =>
    checkIns.filter(({ questionAnswers }) => answerTo(word, questionAnswers) === wanted).length;
  return {
    overallStats: count(
      checkIns.length,
      planned.reduce((sum, times) => sum + times, 0),
    ),
    towardsGoal: count(answered('reward', 'Yes'), checkIns.length),
    aligned: count(answered('aligns', 'Aligned'), checkIns.length),
    activityCheckIns: checkIns.map(({ activity: { name, icon }, checkInDate, questionAnswers }) => {
      const aligned = answerTo('aligns', questionAnswers);
      return {
        activity: { name, icon },
        checkInDate,
        pleasure: Number(answerTo('pleasure', questionAnswers) ?? 0),
        ...(aligned === 'Aligned' && { aligned: 'POSITIVE' as const }),
        ...(aligned === 'Not Aligned' && { aligned: 'NEGATIVE' as const }),
      };
    }),
  };
}

/** The newest of these weeks, compared with those before it. */
const mindAndBodyFigures = (weeks: Dated[]) => ({
  questionsAnswers: Object.entries(keywords).map(([word, keyword]) => ({
    keyword,
    currentWeekOutcome: compare(outcomeOf(weeks[0], word), outcomeOf(weeks[1], word)),
    weeklyOutcomes: weeks.map((one) => ({
      startDateTime: one.head.startDateTime,
      endDateTime: one.head.endDateTime,
      weeklyOutcome: outcomeOf(one, word),
    })),
  })),
});

/** All weeks of a member, newest first. */
export function weekEntries(world: World, memberId: Id): WeekEntry[] {
  const programme = world.kelvo.of(memberId);
  const { timeZone, activities: journal, connections } = memberOf(world, memberId);
  const { history } = world.billing.accounts.of(memberId);
  addMissedWeeks(programme, timeZone);
  const weeks = programme.weeks.map((week) => ({ week, head: headOf(week, memberId, timeZone) }));
  const appointments = world.appointments.bookings
    .filter((booking) => booking.memberId === memberId)
    .map(({ appointment }) => appointment)
    .filter((one) => one.status !== 'CANCELLED' && !isMissed(one));
  const chatbots = connections.active.filter(({ type }) => type === 'CHAT_BOT');

  return weeks.map(({ week, head }, index) => {
    const isWithin = (time: Iso | null | undefined) => !!time && time >= head.startDateTime && time <= head.endDateTime;
    const noted = (action: string) =>
      journal.filter(({ activityActionType, activityTime }) => activityActionType === action && isWithin(activityTime));
    const ids = (action: string) => noted(action).flatMap(({ reference }) => reference ?? []);
    const sessions = appointments.filter(({ startTime }) => isWithin(startTime));
    const held = sessions.filter(({ status }) => status === 'FULFILLED');
    const activity = activityFigures(programme, head, isWithin);
    const answers = week.mindAndBody.questionsAnswers ?? [];
    const done: References = {
      ...referencesOf(held),
      GROUP: [...ids('JOINED_GROUP'), ...ids('JOINED_GROUP_SESSION')],
      TOPIC: programme.topics.filter(({ completedAt }) => isWithin(completedAt)).map(({ entryId }) => entryId),
      EDUCATION: ids('CONTENT_MARKED_AS_COMPLETE'),
      CONVERSATION: ids('CONVERSATION_COMPLETED'),
      ACTIVITY: activity.activityCheckIns.map((checkIn) => checkIn.activity.name),
    };
    // A week in which the member neither answered nor checked in has nothing to tell of either.
    const isQuiet = answers.length === 0 && activity.activityCheckIns.length === 0;
    return {
      ...head,
      progress: { rewardProgress: week.progress.rewardProgress ?? 0 },
      planCount: count(programme.plan.filter((item) => isAmong(item, done)).length, programme.plan.length),
      tokensEarned: programme.tokensEarned.reduce((sum, { count: some, at }) => sum + (isWithin(at) ? some : 0), 0),
      dollarsEarned: history
        .filter(({ paymentCategory, paidAt }) => paymentCategory === 'PRIZES' && isWithin(paidAt))
        .reduce((sum, { amount }) => sum + amount, 0),
      mindAndBodyCount: Math.round((100 * answers.filter(({ answer }) => answer).length) / (answers.length || 1)),
      activityCount: activity.activityCheckIns.length,
      ...(answers.length > 0 && { mindAndBody: mindAndBodyFigures(weeks.slice(index, index + WEEKS_SHOWN)) }),
      ...(!isQuiet && { activity }),
      appointmentCount: count(held.length, sessions.length),
      groupSessionCount: noted('JOINED_GROUP_SESSION').length,
      chatBotCount: count(done.CONVERSATION.length, chatbots.length),
    };
  });
}
