import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { viewChanged } from 'ov-mobile-shared/src/components/press/secondHalf';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { AskSheet } from '../parts/AskSheet';
import { SoftGround } from '../parts/SoftGround';
import type { PartParams } from '../questions/useCourse';
import { DraftItem, type PlanStep } from './DraftItem';
import { usePlanDraft } from './usePlanDraft';

const words: Record<PlanStep, { title: string; text: string }> = {
  review: {
    title: 'We’ve put together an outline of a plan for you based on your previous responses.',
    text: "This plan list is a starting point. Take a look. Are there any suggestions that you know you don't want to do? Then remove them now. If not, let's keep going!",
  },
  choose: {
    title: 'What would you like to focus on this week?',
    text: 'We recommend choosing 1-3 items to focus on in the first week. These will appear in a shorter list.',
  },
  summary: {
    title: 'Here is your priorities list for this week.',
    text: 'You’ve unlocked a new home screen which includes your Kelvo plan. You’re ready to jump in!',
  },
};

/** The member makes the suggested plan their own: what goes, and what comes first. */
export function KelvoPlanOnboardingScreen({ route, navigation }: ScreenProps<PartParams>) {
  const { status, loadAgain, items, ...draft } = usePlanDraft(route.params.kelvoTypeData);
  const [step, setStep] = useState<PlanStep>('review');
  const [removing, setRemoving] = useState<string>();
  const [isPrompted, setIsPrompted] = useState(false);
  const priorities = items.filter(({ priority }) => priority);

  const show = (next: PlanStep) => {
    viewChanged();
    setStep(next);
  };

  const finish = () => {
    setIsPrompted(false);
    draft.save();
    navigation.navigate(Screens.KELVO_REWARD_POINT_SCREEN, route.params);
  };
  const goOn = () => {
    if (step === 'summary' || !items.length) finish();
    else if (step === 'review') show('choose');
    else if (priorities.length) show('summary');
    else setIsPrompted(true);
  };
  const goBack = () => {
    if (step === 'review') return navigation.goBack();
    if (step === 'choose') draft.chooseNone();
    show(step === 'summary' ? 'choose' : 'review');
  };
  useSystemBack(goBack);

  const button = <PrimaryButton text="Continue" onPress={goOn} />;
  return (
    <>
      <Page
        key={step}
        onBack={goBack}
        backdrop={<SoftGround />}
        status={status}
        onRetry={loadAgain}
        footer={step === 'summary' && button}
      >
        <View style={styles.words}>
          <Text role="heading" face="serifProBold" size="TextH3">
            {words[step].title}
          </Text>
          <Text size="lead" color="mediumContrast">
            {words[step].text}
          </Text>
        </View>
        <View style={styles.items}>
          {(step === 'summary' ? priorities : items).map((item) => (
            <DraftItem
              key={item.planItem.id}
              item={item}
              step={step}
              onPress={() => (step === 'review' ? setRemoving(item.planItem.id) : draft.toggle(item.planItem.id))}
            />
          ))}
        </View>
        {step !== 'summary' && <View style={styles.button}>{button}</View>}
      </Page>
      <AskSheet
        isOpen={!!removing}
        title="Are you sure you want to permanently remove this item from your plan?"
        secondText="Yes"
        onSecond={() => {
          if (removing) draft.remove(removing);
          setRemoving(undefined);
        }}
        mainText="No"
        onMain={() => setRemoving(undefined)}
        onClosed={() => setRemoving(undefined)}
      />
      <AskSheet
        isOpen={isPrompted}
        title="Practice adding plan items to your short list."
        text="Highlighting your priorities can help ensure you’re focusing your time and energy on what matters."
        secondText="Not now"
        onSecond={finish}
        mainText="Select Plan Item"
        onMain={() => setIsPrompted(false)}
        onClosed={() => setIsPrompted(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  words: { gap: 8, paddingBottom: 24 },
  items: { gap: 8 },
  button: { marginTop: 24 },
});
