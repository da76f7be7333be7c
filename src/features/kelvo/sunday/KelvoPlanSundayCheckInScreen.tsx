import type { Id } from 'ov-mobile-shared/src/api/records';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Sign } from 'ov-mobile-shared/src/components/rows/PlanItem';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '../../../services/outcome';
import type { ScreenProps } from '../../../services/routing';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import { PlanItemCard } from '../parts/PlanItemCard';
import { SoftGround } from '../parts/SoftGround';
import { useProgramme } from '../parts/useProgramme';
import { closeWeek } from './weekly';

const useStore = connectKelvo(({ kelvo }) => ({ hasOnBoarding: !!kelvo.kelvoOnBoardingContext }));

/** The member chooses what comes first in the week ahead. */
export function KelvoPlanSundayCheckInScreen({ navigation }: ScreenProps) {
  const { context, status, loadAgain } = useProgramme();
  const { hasOnBoarding, ...store } = useStore();
  const { busyWith, run } = useTask();
  const [changed, setChanged] = useState<Readonly<Record<Id, boolean>>>({});
  const items = (context?.plan?.planItemsContexts ?? []).map((item) => ({
    ...item,
    priority: changed[item.planItem.id] ?? item.priority === true,
  }));
  const priorities = items.filter(({ priority }) => priority);

  const savePriorities = async (): Promise<boolean> => {
    const saved = await new Promise<Outcome>((onEnd) =>
      store.updateKelvoContext((draft) => {
        for (const item of draft.plan.planItemsContexts) item.priority = changed[item.planItem.id] ?? item.priority;
      }, onEnd),
    );
    // What was refused must not look as if it were saved.
    if (saved.kind === 'refused') store.fetchKelvoContext();
    if (saved.kind !== 'done') return false;
    store.saveProfileElements([
      {
        profileElementKey: 'Kelvo Plan item priorities',
        type: 'USER_DEFINED_VALUES',
        profileElementValue: priorities.map(({ planItem }) => planItem.name),
        method: 'ALL_RESPONSES_AND_NO_DUPLICATES',
      },
    ]);
    if (hasOnBoarding)
      store.updateKelvoOnBoardingContext({
        kelvoOnBoardingContext(draft) {
          draft.marker = '';
        },
      });
    return true;
  };

  const save = async () => {
    if (items.length && !priorities.length) return navigation.goBack();
    if (items.length && !(await savePriorities())) return;
    const { kind } = await new Promise<Outcome>((onEnd) =>
      store.updateKelvoSundayCheckin(
        {
          kelvoSundayCheckIn(draft) {
            draft.plan.status = 'COMPLETED';
            closeWeek(draft);
          },
        },
        onEnd,
      ),
    );
    if (kind === 'done') navigation.goBack();
  };

  const press = () => void run(save);
  return (
    <Page
      onBack={() => navigation.goBack()}
      backdrop={<SoftGround />}
      status={status}
      onRetry={loadAgain}
      footer={
        <Pair>
          <PrimaryButton look="second" text="Add priorities" onPress={press} />
          <PrimaryButton text="Continue" isLoading={!!busyWith} onPress={press} />
        </Pair>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3" style={styles.title}>
        What plan items do you want to prioritize for next week?
      </Text>
      <View style={styles.items}>
        {items.map((item) => {
          const { id, name, planToken } = item.planItem;
          const toggle = () => !busyWith && setChanged({ ...changed, [id]: !item.priority });
          return (
            <PlanItemCard
              key={id}
              item={item}
              reward={`+${planToken ?? 1}`}
              color="neutral50Icon"
              onPress={toggle}
              button={
                item.priority ? (
                  <Sign kind="chosen" label={`Chosen: ${name}`} onPress={toggle} />
                ) : (
                  <Sign kind="add" label={`Choose ${name}`} onPress={toggle} />
                )
              }
            />
          );
        })}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: 24 },
  items: { gap: 8 },
});
