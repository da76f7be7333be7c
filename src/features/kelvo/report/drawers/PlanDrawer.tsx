/*
 * Shows how much of the plan was done in the week as a bar, then lists the items whose status is
 * completed. The bar is fed by the count passed in and the list by the plan in the store, so the
 * two need not have the same number.
 */
import type { Count } from 'ov-mobile-shared/src/api/records';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { PlanItem, Sign } from 'ov-mobile-shared/src/components/rows/PlanItem';
import { StyleSheet, View } from 'react-native';
import { connectKelvo } from '../../../../store/kelvo/connector';

/**
 * The context or the plan may be missing; the chain then gives undefined, which the component
 * turns into an empty list.
 */
const usePlan = connectKelvo(({ kelvo }) => ({ items: kelvo.kelvoContext?.plan?.planItemsContexts }));

/** How much of the plan the member did, and what of it is done by now. */
export function PlanDrawer({ count: { completedCount, totalCount } }: { count: Count }) {
  const { items = [] } = usePlan();
  // Nothing is drawn at zero, not even an empty bar. The heading in Drawers gives its own text for
  // that case.
  if (!completedCount) return null;
  // Left unrounded: 3 of 8 is 37.5. The bar changes its color at 100.
  const percent = (completedCount / totalCount) * 100;
  // An item worth 1 reads "1 token earned", one worth 5 "5 tokens earned". Zero or no tokens
  // leaves the status out.
  return (
    <>
      <ProgressBar
        percent={percent}
        text={`${completedCount}/${totalCount} completed`}
        hasNumber
        color={percent < 100 ? 'mainPink' : 'successIcon'}
        height={10}
      />
      <View style={styles.items}>
        {items
          .filter(({ status }) => status === 'COMPLETED')
          .map(({ planItem: { id, name, planToken } }) => (
            <PlanItem
              key={id}
              title={name}
              status={planToken ? `${planToken} token${planToken > 1 ? 's' : ''} earned` : undefined}
              color="successIcon"
              textColor="successText"
              button={<Sign kind="chosen" label="Completed" />}
            />
          ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ items: { gap: 8, marginTop: 12, paddingBottom: 12 } });
