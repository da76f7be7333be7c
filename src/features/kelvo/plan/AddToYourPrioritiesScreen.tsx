import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Sign } from 'ov-mobile-shared/src/components/rows/PlanItem';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { connectKelvo } from '../../../store/kelvo/connector';
import { PlanItemCard } from '../parts/PlanItemCard';
import { usePlanEdits } from './usePlanEdits';

const usePlan = connectKelvo(({ kelvo }) => ({ items: kelvo.kelvoContext?.plan?.planItemsContexts }));

/** Lets the member choose what comes first. Each press is saved at once. */
export function AddToYourPrioritiesScreen({ navigation }: ScreenProps) {
  const { items = [] } = usePlan();
  const { togglePriority } = usePlanEdits();
  return (
    <Page onBack={() => navigation.goBack()}>
      <View style={styles.words}>
        <Text role="heading" face="serifProBold" size="TextH3">
          Add to your priorities
        </Text>
        <Text size="lead" color="mediumContrast">
          We recommend choosing 1-3 items to focus on in the first week. These will appear in a shorter list
        </Text>
      </View>
      <View style={styles.items}>
        {items.map((item) => {
          const isPriority = item.priority === true;
          const { name, id } = item.planItem;
          return (
            <PlanItemCard
              key={id}
              item={item}
              button={
                <Sign
                  kind={isPriority ? 'remove' : 'add'}
                  label={`${isPriority ? 'Remove from' : 'Add to'} priorities: ${name}`}
                  onPress={() => togglePriority(item)}
                />
              }
            />
          );
        })}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ words: { gap: 8, paddingBottom: 24 }, items: { gap: 8 } });
