import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { useState } from 'react';
import { View } from 'react-native';
import { CONNECTIONS_SEGMENTS_OPTIONS } from '../../../services/constants/kelvo';
import { lookOf, PlanItemCard, type PlanItemContext } from '../parts/PlanItemCard';
import { useKept } from '../parts/useKept';
import type { PlanItemTarget } from './targets';
import { usePlanEdits } from './usePlanEdits';
import { usePlanTargets } from './usePlanTargets';

const { PRIORITY, FULL_PLAN } = CONNECTIONS_SEGMENTS_OPTIONS;
export type PlanSegment = typeof PRIORITY | typeof FULL_PLAN;

type PlanItemsProps = {
  items: readonly PlanItemContext[];
  /** What the list is: the priorities, or all there is. */
  segment: PlanSegment;
};

/** Entries of the plan. A press opens what one is about; its button offers more. */
export function PlanItems({ items, segment }: PlanItemsProps) {
  const targetOf = usePlanTargets();
  const [openId, setOpenId] = useState<string>();
  const selected = items.find(({ planItem }) => planItem.id === openId);
  return (
    <View style={{ gap: 8 }}>
      {items.map((item) => (
        <PlanItemCard
          key={item.planItem.id}
          item={item}
          onPress={targetOf(item)?.method}
          button={
            <IconButton
              name="more-horizontal"
              label={`Options: ${item.planItem.name}`}
              color={lookOf(item.status).textColor}
              onPress={() => setOpenId(item.planItem.id)}
            />
          }
        />
      ))}
      <PlanItemModal
        selected={selected && { item: selected, target: targetOf(selected) }}
        segment={segment}
        closeModal={() => setOpenId(undefined)}
      />
    </View>
  );
}

type PlanItemModalProps = {
  selected: { item: PlanItemContext; target: PlanItemTarget | undefined } | undefined;
  segment: PlanSegment;
  closeModal: () => void;
};

/** What can be done with an entry of the plan. */
function PlanItemModal({ selected, segment, closeModal }: PlanItemModalProps) {
  const { remove, togglePriority } = usePlanEdits();
  const shown = useKept(selected);
  if (!shown) return null;
  const { item, target } = shown;
  const isPriority = item.priority === true;
  const closing = (act: () => void) => () => {
    closeModal();
    act();
  };
  return (
    <BottomSheet isOpen={!!selected} onClosed={closeModal} title={item.planItem.name}>
      <TransactionSingleActionItem
        title="Remove from plan"
        tone="bad"
        iconName="trash-2"
        onPress={closing(() => remove(item))}
      />
      {(segment === PRIORITY || !isPriority) && (
        <TransactionSingleActionItem
          title={`${isPriority ? 'Remove from' : 'Add to'} Priorities`}
          tone={isPriority ? 'bad' : 'good'}
          iconName={isPriority ? 'minus-circle' : 'plus-circle'}
          onPress={closing(() => togglePriority(item))}
        />
      )}
      {target && (
        <TransactionSingleActionItem
          title={`View ${target.title}`}
          tone="blue"
          iconName="arrow-right"
          onPress={closing(target.method)}
        />
      )}
    </BottomSheet>
  );
}
