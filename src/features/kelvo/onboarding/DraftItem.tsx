import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Sign } from 'ov-mobile-shared/src/components/rows/PlanItem';
import { StyleSheet, View } from 'react-native';
import { PlanItemCard, type PlanItemContext } from '../parts/PlanItemCard';

export type PlanStep = 'review' | 'choose' | 'summary';
type DraftItemProps = { item: PlanItemContext; step: PlanStep; onPress: () => void };

/** An item that is suggested, chosen from, or in the end only shown. */
export function DraftItem({ item, step, onPress }: DraftItemProps) {
  const { name, planToken } = item.planItem;
  const button = {
    review: <Sign kind="remove" label={`Remove ${name}`} onPress={onPress} />,
    choose: item.priority ? (
      <Sign kind="chosen" label={`Chosen: ${name}`} onPress={onPress} />
    ) : (
      <Sign kind="add" label={`Choose ${name}`} onPress={onPress} />
    ),
    summary: (
      <View aria-hidden style={styles.sign}>
        <Icon name="more-horizontal" size={24} color="highContrast" />
      </View>
    ),
  };
  return (
    <PlanItemCard
      item={item}
      status="Not started"
      reward={`+${planToken ?? 1} token`}
      color="neutral50Icon"
      onPress={step === 'summary' ? undefined : onPress}
      button={button[step]}
    />
  );
}

const styles = StyleSheet.create({ sign: { width: 44, alignItems: 'center' } });
