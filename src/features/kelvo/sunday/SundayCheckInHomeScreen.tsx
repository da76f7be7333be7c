import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Band } from 'ov-mobile-shared/src/components/page/Band';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Lines } from 'ov-mobile-shared/src/components/rows/Lines';
import { View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { SectionRow } from './SectionRow';
import { useWeek } from './useWeek';
import { isDone, isWeekDone } from './weekly';

/** A week's check-in: its three sections, and the token at its end. */
export function SundayCheckInHomeScreen({ navigation }: ScreenProps) {
  const { checkIn, isLoading, isFinishing, begin, finish } = useWeek(navigation);
  return (
    <Page
      isLoading={isLoading}
      opening={
        <Band
          colors={['checkInFrom', 'checkInTo']}
          onBack={() => navigation.goBack()}
          heading="Sunday check-in"
          text="How was your week? What will you tackle in the week to come? Check-in on progress and revisit your plan."
        />
      }
    >
      <Lines indent={100}>
        <SectionRow
          picture="ProgressSundayCheckIn"
          title="Progress"
          text="Are you getting closer to your reward?"
          isDone={isDone(checkIn?.progress)}
          onPress={() => begin('Progress')}
        />
        <SectionRow
          picture="BrainMindandBody"
          title="Mind & Body"
          text="How are you feeling mentally and physically?"
          isDone={isDone(checkIn?.mindAndBody)}
          onPress={() => begin('Mind & Body')}
        />
        <SectionRow
          picture="PlanSundayCheckIn"
          title="Plan"
          text="Set your intentions for the week ahead."
          isDone={isDone(checkIn?.plan)}
          onPress={() => begin('Plan')}
        />
      </Lines>
      {checkIn && isWeekDone(checkIn) && (
        <View style={{ marginTop: 24 }}>
          <PrimaryButton text="Finish check-in" isLoading={isFinishing} onPress={finish} />
        </View>
      )}
    </Page>
  );
}
