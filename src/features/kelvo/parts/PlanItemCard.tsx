import type { KelvoContext } from 'ov-mobile-shared/src/api/records';
import { PlanItem } from 'ov-mobile-shared/src/components/rows/PlanItem';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import type { ReactNode } from 'react';
import { PLAN_STATUS } from '../../../services/constants/kelvo';

export type PlanItemContext = KelvoContext['plan']['planItemsContexts'][number];
type Status = PlanItemContext['status'];

const looks: Record<Status, { color: Color; textColor: Color }> = {
  IN_PROGRESS: { color: 'mainBlue', textColor: 'primaryText' },
  SCHEDULED: { color: 'warningIcon', textColor: 'warningText' },
  NOT_STARTED: { color: 'highContrast', textColor: 'highContrast' },
  COMPLETED: { color: 'successIcon', textColor: 'successText' },
};

/** Of the strip and the words of an item. What is not known looks like what has not begun. */
export const lookOf = (status: Status) => looks[status] ?? looks.NOT_STARTED;

type PlanItemCardProps = {
  item: PlanItemContext;
  /** Takes the place of its status, in words. */
  status?: string;
  reward?: string;
  color?: Color;
  onPress?: () => void;
  /** A `Sign`, or the button to its actions. */
  button?: ReactNode;
};

/** An entry of the member's plan. */
export function PlanItemCard({ item, status, reward, color, onPress, button }: PlanItemCardProps) {
  const { planItem } = item;
  const look = lookOf(item.status);
  return (
    <PlanItem
      title={planItem.name}
      status={status ?? PLAN_STATUS[item.status]?.value}
      reward={reward ?? tokensText(planItem.planToken)}
      color={color ?? look.color}
      textColor={color ? 'mediumContrast' : look.textColor}
      onPress={onPress}
      button={button}
    />
  );
}

const tokensText = (tokens: number | null | undefined) =>
  tokens ? `+${tokens} ${tokens > 1 ? 'Tokens' : 'Token'}` : undefined;
