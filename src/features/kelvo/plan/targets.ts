import type { Id, PlanItemType } from 'ov-mobile-shared/src/api/records';
import type { PlanItemContext } from '../parts/PlanItemCard';

export interface PlanItemTarget {
  /** After "View ". */
  title: string;
  method: () => void;
}

/** What opens each kind of plan item: the thing that it refers to, or without a reference all of its kind. */
export type TargetTable = Record<PlanItemType, (referenceId?: Id) => void>;

const names: Record<PlanItemType, [one: string, all?: string]> = {
  SERVICE: ['Service'],
  PROVIDER: ['Provider'],
  PROVIDER_TYPE: ['Provider'],
  GROUP: ['Group'],
  TOPIC: ['Topic'],
  EDUCATION: ['Education Content'],
  ACTIVITY: ['Activity', 'Activities'],
  CONVERSATION: ['Conversation'],
};

/** What an item leads to. One of a kind that is not known leads nowhere. */
export function targetOf(
  { planItem: { type, referenceId } }: PlanItemContext,
  open: TargetTable,
): PlanItemTarget | undefined {
  const words = names[type];
  if (!words) return undefined;
  const [one, all = `${one}s`] = words;
  return { title: referenceId ? one : all, method: () => open[type](referenceId || undefined) };
}
