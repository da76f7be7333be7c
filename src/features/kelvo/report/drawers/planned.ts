import type { Id, KelvoContext, PlanItemType } from 'ov-mobile-shared/src/api/records';

/** What the plan's items of a kind refer to. */
export const plannedIds = (context: KelvoContext | null, type: PlanItemType): Id[] =>
  (context?.plan?.planItemsContexts ?? []).flatMap(({ planItem }) =>
    planItem.type === type && planItem.referenceId ? [planItem.referenceId] : [],
  );
