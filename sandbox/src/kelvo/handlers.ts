/*
 * Answers the calls about the Kelvo programme and its weekly check-ins. Each handler works on what
 * world.kelvo holds for the member and changes it in place. CREATE_KELVO_ON_BOARDING_CONTEXT has
 * to come first, because the other handlers for on-boarding, plan and activities go through
 * begunBy, which refuses until then. The check-in handlers use the list of weeks and do not ask
 * for that start. Bodies are checked before anything is changed, and updates answer with an empty
 * record.
 */
import { makeKelvoOnBoardingContext } from 'ov-mobile-shared/src/api/examples/kelvo.ts';
import { kelvoTypes } from 'ov-mobile-shared/src/api/examples/kelvoProgramme.ts';
import type {
  Id,
  KelvoContext,
  KelvoOnBoardingContext,
  KelvoValueOption,
  SundayCheckIn,
} from 'ov-mobile-shared/src/api/records.ts';
import type { Handlers } from '../core/handlers.ts';
import { check, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import { payCompletedItems, setTokens, suggestedPlan, withStatus } from './plan.ts';
import type { Activity, CheckIn, Programme, Week } from './records.ts';
import { weekEntries } from './report.ts';
import { emptyWeek, headOf, isSameWeek, weeksAgo } from './weeks.ts';

/** The programme of a member who has begun it. */
function begunBy(world: World, memberId: Id): Programme & { onBoarding: KelvoOnBoardingContext } {
  const programme = world.kelvo.of(memberId);
  // Since refuse throws, the cast below holds: onBoarding is there whenever this returns.
  if (!programme.onBoarding) refuse('You have not started the programme yet.', 'NOT_FOUND');
  return programme as Programme & { onBoarding: KelvoOnBoardingContext };
}

/** Activities are told apart by their names. */
function activityOf(programme: Programme, activity: KelvoValueOption): Activity {
  check(activity, { name: '' }, 'The activity');
  const known = programme.activities.find((one) => one.activity.name === activity.name);
  if (known) return known;
  const added = { activity, schedules: [], checkIns: [] };
  // An unknown name is added on the spot, so an activity can be scheduled or checked in without
  // being sent in a context first.
  programme.activities.push(added);
  return added;
}

/** Whatever else was noted of them since the app read them is gone. */
const asSent = ({ activities }: Programme, sent: KelvoContext['activities']): Activity[] =>
  sent.map(({ activity, schedule, checkIns }) => {
    const known = activities.find((one) => one.activity.name === activity.name);
    // Index 0 is the newest schedule. Of three known ones a single one remains, with the sent
    // content but the start time of the newest; an activity not known before starts now.
    const since = known?.schedules[0]?.since ?? new Date().toISOString();
    return { activity, schedules: schedule ? [{ schedule, since }] : [], checkIns: (checkIns ?? []) as CheckIn[] };
  });

function currentWeek(world: World, memberId: Id): Week | undefined {
  const { timeZone } = memberOf(world, memberId);
  // The member's time zone decides where the week turns. Until a check-in is created for this week
  // the result is undefined.
  return world.kelvo.of(memberId).weeks.find(({ weekly }) => isSameWeek(weekly, Date.now(), timeZone));
}

export const kelvoHandlers = {
  GET_KELVO_TYPES_LIST: () => [...kelvoTypes],
  GET_KELVO_TYPE: ({ query }) =>
    kelvoTypes.find(({ id }) => id === query.kelvoTypeId) ?? refuse('This part is not known.', 'NOT_FOUND'),

  CREATE_KELVO_ON_BOARDING_CONTEXT({ world, memberId }) {
    const programme = world.kelvo.of(memberId);
    // A repeated call changes nothing; otherwise it would throw away the progress made and the
    // plan.
    if (programme.onBoarding) return {};
    programme.onBoarding = makeKelvoOnBoardingContext({ typeInProgressId: kelvoTypes[0].id });
    // All at once: the app sends the whole plan back and would not know of later ones.
    programme.plan = suggestedPlan();
    programme.start = { weekly: weeksAgo(0, memberOf(world, memberId).timeZone) };
    return {};
  },
  GET_KELVO_ON_BOARDING_CONTEXT: ({ world, memberId }) => begunBy(world, memberId).onBoarding,
  UPDATE_KELVO_ON_BOARDING_CONTEXT({ world, memberId, body }) {
    // The samples ask for kinds, not contents: an empty string stands for any text, and an empty
    // list of contexts passes.
    check(body, { kelvoTypesContexts: [{ typeId: '', typeStatus: '', questionsContexts: [{ questionId: '' }] }] });
    const programme = begunBy(world, memberId);
    // Goes through kelvoTypes and not through what was sent, so unknown ids are ignored and one
    // sent twice counts once.
    const completed = ({ kelvoTypesContexts }: KelvoOnBoardingContext) =>
      kelvoTypes.filter(({ id }) =>
        kelvoTypesContexts.some(({ typeId, typeStatus }) => typeId === id && typeStatus === 'COMPLETED'),
      );
    const done = completed(body);
    // The first open part in the table's order: with the first and third of three completed, it is
    // the second. With all completed it is undefined, which empties the two fields below and sets
    // COMPLETED.
    const next = kelvoTypes.find((type) => !done.includes(type));
    // The new record is built before it is assigned, so the marker line still compares with the
    // earlier state. Going from one completed part to two clears the marker; sending the same two
    // again keeps the one sent.
    programme.onBoarding = {
      kelvoTypesContexts: body.kelvoTypesContexts,
      // The next part begins with its introduction.
      marker: done.length > completed(programme.onBoarding).length ? '' : (body.marker ?? ''),
      typeInProgressId: next?.id ?? '',
      typeInProgressName: next?.name ?? '',
      onBoardingStatus: next ? 'IN_PROGRESS' : 'COMPLETED',
    };
    return {};
  },

  GET_KELVO_CONTEXT({ world, memberId }) {
    const programme = begunBy(world, memberId);
    // Not before: the app counts on from what it has seen.
    payCompletedItems(world, memberId, programme);
    // Taken after the payment, so the tokens include what it brought. Schedules are newest first,
    // so the first one is what the app gets to see.
    const { reward, values, tokens, activities } = programme;
    return {
      ...(reward && { reward }),
      values,
      tokens,
      activities: activities.map(({ activity, schedules: [last], checkIns }) => ({
        activity,
        checkIns,
        scheduled: Boolean(last),
        ...(last && { schedule: last.schedule }),
      })),
      plan: { planItemsContexts: withStatus(world, memberId, programme) },
    };
  },
  /** The app sends all it has: what the member chose counts, what the service keeps stays. */
  UPDATE_KELVO_CONTEXT({ world, memberId, body }) {
    check(body, { values: [{ name: '' }], activities: [{ activity: { name: '' } }] });
    const programme = begunBy(world, memberId);
    const { reward, values, activities, plan } = body;
    // Reward and plan may be left out, and check refuses a missing value, so they are checked only
    // when sent.
    if (reward) check(reward, { name: '' });
    if (plan) check(plan, { planItemsContexts: [{ planItem: { id: '' } }] });
    // A missing or unreadable count becomes 0, and 12.7 becomes 12. With 30 tokens held, a sent 20
    // leaves 30 and a sent 40 gives 40; under keepsPlan the sent count is taken as it is.
    const tokens = Math.floor(Number(body.tokens) || 0);
    if (world.trouble.keepsPlan) programme.activities = asSent(programme, activities);
    // Only the prize wheel takes tokens: a lower count is from before the plan brought some.
    setTokens(programme, world.trouble.keepsPlan ? tokens : Math.max(programme.tokens, tokens));
    Object.assign(programme, { values, ...(reward && { reward }) });
    // Adds names not known yet. Without keepsPlan, activities missing from the body stay, and so
    // do the schedules and check-ins of those sent.
    for (const { activity } of activities) activityOf(programme, activity);
    if (!plan) return {};
    // The stored plan leads: with items 1, 2 and 3 stored and 3, 1 and 9 sent, 1 and 3 remain in
    // that order. Only the priority is taken from the body.
    programme.plan = programme.plan.flatMap((item) => {
      const sent = plan.planItemsContexts.find(({ planItem }) => planItem.id === item.planItem.id);
      return sent ? { ...item, priority: sent.priority === true } : [];
    });
    return {};
  },

  SCHEDULE_ACTIVITY({ world, memberId, body }) {
    check(body, { schedule: { type: '', days: [''], timeZoneId: '' } });
    const { schedules } = activityOf(begunBy(world, memberId), body.activity);
    // Answers given for the earlier schedule carry over when none are sent; an empty list counts
    // as sent and replaces them. This has to be read before the new schedule takes index 0.
    const questionAnswers = body.schedule.questionAnswers ?? schedules[0]?.schedule.questionAnswers;
    const schedule = { ...body.schedule, ...(questionAnswers && { questionAnswers }) };
    // Goes in front, because readers take index 0 as the current one. Older schedules stay behind
    // it.
    schedules.unshift({ schedule, since: new Date().toISOString() });
    return {};
  },
  CHECK_IN_ACTIVITY({ world, memberId, body }) {
    check(body, { checkIn: { questionAnswers: [{ question: '', answers: [] }] } });
    // Check-ins are added at the end, oldest first, unlike schedules and weeks.
    activityOf(begunBy(world, memberId), body.activity).checkIns.push({
      checkInDate: new Date().toISOString(),
      questionAnswers: body.checkIn.questionAnswers,
    });
    return {};
  },

  CREATE_SUNDAY_CHECKIN({ world, memberId }) {
    // One check-in for each week: asking again leaves what was already filled in.
    if (currentWeek(world, memberId)) return {};
    world.kelvo.of(memberId).weeks.unshift(emptyWeek(weeksAgo(0, memberOf(world, memberId).timeZone)));
    return {};
  },
  GET_SUNDAY_CHECKIN({ world, memberId, query }): SundayCheckIn {
    // An id also reaches earlier weeks; without one, this week is meant.
    const week = query.id
      ? world.kelvo.of(memberId).weeks.find(({ id }) => id === query.id)
      : currentWeek(world, memberId);
    if (!week) return refuse('There is no check-in for this week yet.', 'NOT_FOUND');
    const { progress, mindAndBody, plan } = week;
    return { ...headOf(week, memberId, memberOf(world, memberId).timeZone), progress, mindAndBody, plan };
  },
  UPDATE_SUNDAY_CHECKIN({ world, memberId, body }) {
    check(body, { id: '', progress: {}, mindAndBody: {}, plan: {} });
    const { progress, mindAndBody, plan } = body;
    // Each answer must be true or false, since the sample holds a boolean.
    if (mindAndBody.questionsAnswers) check(mindAndBody.questionsAnswers, [{ question: '', answer: true }]);
    const week = world.kelvo.of(memberId).weeks.find(({ id }) => id === body.id);
    if (!week) return refuse('We could not find this check-in.', 'NOT_FOUND');
    // The status is worked out at the time of the call, so a week can close between reading and
    // sending. The refusal comes before anything is written.
    if (headOf(week, memberId, memberOf(world, memberId).timeZone).sundayCheckInStatus === 'LOCKED')
      refuse('This week is closed. The next check-in is waiting for you.');
    // The three parts are replaced whole, not merged, and any status but COMPLETED makes the week
    // open again.
    Object.assign(week, { progress, mindAndBody, plan, completed: body.sundayCheckInStatus === 'COMPLETED' });
    return {};
  },
  GET_SUNDAY_CHECKINS: ({ world, memberId }) => weekEntries(world, memberId),
} satisfies Partial<Handlers>;
