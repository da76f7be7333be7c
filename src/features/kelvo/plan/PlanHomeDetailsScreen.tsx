import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { Band } from 'ov-mobile-shared/src/components/page/Band';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { View } from 'react-native';
import { CONNECTIONS_SEGMENTS_OPTIONS } from '../../../services/constants/kelvo';
import type { ScreenProps } from '../../../services/routing';
import { connectKelvo } from '../../../store/kelvo/connector';
import { NoPriorities } from './NoPriorities';
import { PlanItems, type PlanSegment } from './PlanItems';
import { PlanSection } from './PlanSection';
import { sectionsOf } from './planSections';

export interface PlanDetailsParams {
  /** Off, it opens with the priorities. */
  seeFullPlan?: boolean;
}

const { FULL_PLAN, PRIORITY } = CONNECTIONS_SEGMENTS_OPTIONS;
const segments = [
  { title: 'Full Plan', segmentId: FULL_PLAN },
  { title: 'Priority', segmentId: PRIORITY },
] as const;

const usePlan = connectKelvo(({ kelvo }) => ({ items: kelvo.kelvoContext?.plan?.planItemsContexts }));

/** The whole plan, or its priorities alone. */
export function PlanHomeDetailsScreen({ route, navigation }: ScreenProps<PlanDetailsParams | undefined>) {
  const { items = [] } = usePlan();
  const [segment, setSegment] = useState<PlanSegment>(FULL_PLAN);
  const [isAboutOpen, setIsAboutOpen] = useState(false);
  const sections = sectionsOf(items);
  const priorities = sections.flatMap(({ data }) => data).filter(({ priority }) => priority === true);
  return (
    <Page
      opening={
        <Band
          colors={['planBandFrom', 'planTo']}
          onBack={() => navigation.goBack()}
          right={<IconButton name="info" label="About your plan" color="white" onPress={() => setIsAboutOpen(true)} />}
          heading="Plan"
          text="Have a bias towards action – let’s see something happen now. You can break that big plan into small steps and take the first step right away."
        />
      }
    >
      <CommonSegmentHeader
        onBand
        segments={segments}
        segmentChanged={setSegment}
        setTabControl={(setActiveTab) => {
          if (route.params?.seeFullPlan === false) setActiveTab(PRIORITY);
        }}
      />
      {segment === FULL_PLAN ? (
        sections.map((section) => <PlanSection key={section.title} {...section} />)
      ) : priorities.length ? (
        <View style={{ marginTop: 24 }}>
          <PlanItems items={priorities} segment={PRIORITY} />
        </View>
      ) : (
        <NoPriorities buttonText={items.length ? 'Add your priorities' : undefined} />
      )}
      <AboutPlan isOpen={isAboutOpen} onClosed={() => setIsAboutOpen(false)} />
    </Page>
  );
}

const AboutPlan = (props: { isOpen: boolean; onClosed: () => void }) => (
  <BottomSheet {...props} label="About your plan">
    <Text role="heading" face="serifProBold" size="TextH4" center>
      It’s time to check out your plan! We put together recommendations based on your responses. This is your starting
      point.
    </Text>
    <Text size="note">
      {'You can customize your plan to ensure it aligns with your expectations and abilities.\n' +
        'If you have any questions about modifying your plan, message your Matchmaker. They’re here to help.'}
    </Text>
  </BottomSheet>
);
