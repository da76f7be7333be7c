// What the programme suggests, and how far the member is with it.

import { chatbotIds, groupIds, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Appointment, Id, KelvoContext, PlanItemType } from 'ov-mobile-shared/src/api/records.ts';
import { isMissed } from '../appointments/course.ts';
import { serviceOfId } from '../appointments/services.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import type { PlanItem, Programme } from './records.ts';

type ItemContext = KelvoContext['plan']['planItemsContexts'][number];
type Status = ItemContext['status'];
type Suggestion = [type: PlanItemType, name: string, referenceId?: Id, planToken?: number];

export const planOf = (suggestions: Suggestion[]): PlanItem[] =>
  suggestions.map(([type, name, referenceId, planToken], index) => ({
    planItem: {
      id: `plan-${index + 1}`,
      name,
      type,
      ...(referenceId && { referenceId }),
      ...(planToken && { planToken }),
    },
    priority: false,
  }));

/** What everybody finds in a new plan. */
export const suggestedPlan = () =>
  planOf([
    ['SERVICE', 'Have a first conversation', 'first-conversation', 3],
    ['PROVIDER_TYPE', 'Meet a therapist', 'Therapist', 1],
    ['GROUP', 'Look in on Book and Tea', groupIds.bookAndTea, 1],
    ['EDUCATION', 'Read “Start smaller than you think”', 'article-start-smaller', 1],
    ['TOPIC', 'Learn about sleep', 'topic-sleep', 3],
    ['CONVERSATION', 'Find your coping skills', chatbotIds.copingSkills, 1],
    ['ACTIVITY', 'Do one thing that you enjoy'],
  ]);

/** Items refer to services, providers, kinds of providers, groups and so on: here by the item's type. */
export type References = Record<PlanItemType, Id[]>;

export const referencesOf = (
  appointments: Appointment[],
): Pick<References, 'SERVICE' | 'PROVIDER' | 'PROVIDER_TYPE'> => ({
  SERVICE: appointments.flatMap(({ serviceId }) => serviceOfId(serviceId)?.id ?? []),
  PROVIDER: appointments.map(({ participantId }) => participantId),
  PROVIDER_TYPE: appointments.flatMap(({ participantId }) =>
    providers.filter(({ id }) => id === participantId).map(({ designation }) => designation),
  ),
});

/** An item without a reference stands for anything of its kind. */
export const isAmong = ({ planItem: { type, referenceId } }: PlanItem, references: Partial<References>): boolean => {
  const known = references[type] ?? [];
  return referenceId ? known.includes(referenceId) : known.length > 0;
};

/** Gives the plan's items their status, the furthest that applies. */
export function withStatus(
  world: World,
  memberId: Id,
  { plan, activities, topics, paidItems }: Programme,
): ItemContext[] {
  const { learning, connections } = memberOf(world, memberId);
  const appointments = world.appointments.bookings
    .filter((booking) => booking.memberId === memberId)
    .map(({ appointment }) => appointment);
  const chatbots = connections.active.filter(
    ({ type, connectionId }) => type === 'CHAT_BOT' && connectionId !== chatbotIds.mascot,
  );
  const groups = [...world.members.groups.values()].filter(({ members }) =>
    members.some(({ userId }) => userId === memberId),
  );
  const names = (some: typeof activities) => some.map(({ activity }) => activity.name);

  const reached: [Status, Partial<References>][] = [
    [
      'COMPLETED',
      {
        ...referencesOf(appointments.filter(({ status }) => status === 'FULFILLED')),
        GROUP: groups.map(({ channelUrl }) => channelUrl),
        EDUCATION: learning.completed,
        TOPIC: topics.map(({ entryId }) => entryId),
        CONVERSATION: chatbots.filter(({ progress }) => progress?.completed).map(({ connectionId }) => connectionId),
        ACTIVITY: names(activities.filter(({ checkIns }) => checkIns.length > 0)),
      },
    ],
    ['IN_PROGRESS', { CONVERSATION: chatbots.map(({ connectionId }) => connectionId) }],
    [
      'SCHEDULED',
      {
        ...referencesOf(appointments.filter((one) => one.status === 'BOOKED' && !isMissed(one))),
        ACTIVITY: names(activities.filter(({ schedules }) => schedules.length > 0)),
      },
    ],
  ];
  return plan.map((item) => ({
    ...item,
    // What was done once stays done, also when the group is left or the chatbot begun anew.
    status: paidItems.includes(item.planItem.id)
      ? 'COMPLETED'
      : (reached.find(([, references]) => isAmong(item, references))?.[0] ?? 'NOT_STARTED'),
  }));
}

export const completedItems = (world: World, memberId: Id, programme: Programme): ItemContext[] =>
  withStatus(world, memberId, programme).filter(({ status }) => status === 'COMPLETED');

/** What was completed for the first time brings its tokens. */
export function payCompletedItems(world: World, memberId: Id, programme: Programme): void {
  const { paidItems } = programme;
  for (const { planItem } of completedItems(world, memberId, programme)) {
    if (paidItems.includes(planItem.id)) continue;
    paidItems.push(planItem.id);
    setTokens(programme, programme.tokens + (planItem.planToken ?? 0));
  }
}

export function setTokens(programme: Programme, tokens: number): void {
  const count = tokens - programme.tokens;
  if (count > 0) programme.tokensEarned.push({ count, at: new Date().toISOString() });
  programme.tokens = tokens;
}
