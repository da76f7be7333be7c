/*
 * Pairs a secondary button for reading about a service with a main one for scheduling it; both
 * only call back to the parent.
 */
import { Pair } from '../buttons/Pair';
import { PrimaryButton } from '../buttons/PrimaryButton';

/** What can be done with a chosen service. */
export function ScheduleButtons({ onLearnMore, onSchedule }: { onLearnMore: () => void; onSchedule: () => void }) {
  return (
    <Pair>
      <PrimaryButton look="second" text="Learn more" iconName="info" onPress={onLearnMore} />
      <PrimaryButton look="main" text="Schedule" iconName="calendar" onPress={onSchedule} />
    </Pair>
  );
}
