/*
 * Answers what a member has done so far: an overview of recent entries and totals, the report on
 * one questionnaire, and the answers of one completion. All of it is read from the state of the
 * member who asks, and nothing is changed. Completions are kept newest first, and the scores rely
 * on that order.
 */
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { type Handlers, pageOf } from '../core/handlers.ts';
import { checkSelf, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { timeSince } from './activities.ts';
import type { Questionnaire } from './records.ts';
import { memberOf } from './state.ts';

/**
 * Searches only the member's own questionnaires, so an id that belongs to somebody else's ends in
 * the same refusal as an unknown one. `refuse` doesn't return, so callers can use the result
 * without a check.
 */
function findQuestionnaire(world: World, memberId: Id, dctId: Id | undefined): Questionnaire {
  const found = memberOf(world, memberId).questionnaires.find((one) => one.dctId === dctId);
  return found ?? refuse('This questionnaire could not be found.', 'NOT_FOUND');
}

export const activityHandlers = {
  USER_ACTIVITY({ world, memberId, params, query }) {
    checkSelf(params.userId, memberId);
    const { activities, questionnaires, riskTags, learning, connections } = memberOf(world, memberId);
    // One page number and size cut all the lists of this answer alike, while the totals count the
    // whole lists.
    const page = <T>(list: T[]) => pageOf(list, query.pageNumber, query.pageSize);
    return {
      recentActivities: page(activities).map((activity) => ({
        ...activity,
        activityTimeDifference: timeSince(activity.activityTime),
      })),
      totalRecentActivities: activities.length,
      outcomeCompleted: {
        outcomeCompletedList: page(questionnaires).map(({ dctId, title, scorable, completions }) => {
          // With a single completion `before` is the same one, so the difference is 0 rather than
          // the full score. A latest score of 9 after a 12 gives -3; without completions both
          // numbers are 0.
          const [latest, before = latest] = completions;
          return {
            refId: dctId,
            title,
            scorable,
            colorCode: latest?.colorCode ?? '#0092f1',
            latestDCTScore: latest?.score ?? 0,
            differenceDCTScore: (latest?.score ?? 0) - (before?.score ?? 0),
          };
        }),
      },
      riskTags: { riskTagList: page(riskTags).map((title) => ({ title })) },
      totalEducationRead: learning.completed.length,
      totalCompletedAppointments: world.appointments.bookings.filter(
        (booking) => booking.memberId === memberId && booking.appointment.status === 'FULFILLED',
      ).length,
      totalCompletedConversations: connections.active.filter(({ progress }) => progress?.completed).length,
      walletBalance: world.billing.accounts.of(memberId).balance,
    };
  },

  GET_DCT_REPORT_VIEW({ world, memberId, params, query }) {
    checkSelf(params.userId, memberId);
    const { title, scorable, completions } = findQuestionnaire(world, memberId, query.dctId);
    // The last in the list is the first attempt and the front one the present state; after one
    // attempt both scores are equal. The answers are left out of the list and come from
    // `OUTCOME_DETAIL`, by the `refId` of a completion.
    return {
      dctTitle: title,
      scorable,
      initialScore: completions.at(-1)?.score ?? 0,
      currentScore: completions[0]?.score ?? 0,
      totalAttempt: completions.length,
      DCTCompletionsList: pageOf(completions, query.pageNumber, query.pageSize).map(({ answers, ...rest }) => rest),
    };
  },

  OUTCOME_DETAIL({ world, memberId, params: { contextId, dctId } }) {
    const { completions } = findQuestionnaire(world, memberId, dctId);
    const completion = completions.find(({ refId }) => refId === contextId);
    // A completion with an empty list of answers is still found; only a missing one is refused.
    return { outcomeDetailsList: completion?.answers ?? refuse('These answers could not be found.', 'NOT_FOUND') };
  },
} satisfies Partial<Handlers>;
