/*
 * Lets the user pick a day and then one of its free times. The parent loads the slots of a month
 * and is told through `onMonth` when another is wanted; this component keeps only the chosen day
 * and the chosen start. Everything else is derived on each render: slots still ahead, days that
 * have any, times of the current day, and finally the slot that `onNext` receives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Slot } from '../../appointments/schedule';
import { formatTime } from '../../services/times';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { FailedState } from '../marks/FailedState';
import { Page } from '../page/Page';
import { Picture } from '../pictures/Picture';
import { ContentLoader } from '../skeletons/ContentLoader';
import { Text } from '../text/Text';
import { DayPicker } from '../times/DayPicker';
import { SlotPicker } from '../times/SlotPicker';
import { useMinute } from '../times/useMinute';

type SelectDateTimeV2ComponentProps = {
  /** The free times of the month that shows; nothing while they are awaited. */
  slots?: readonly Slot[];
  hasFailed: boolean;
  onRetry: () => void;
  /** Hears of another month by its first day on offer. */
  onMonth: (first: string) => void;
  /** The chosen time is being booked. */
  isLoading: boolean;
  onNext: (slot: Slot) => void;
  backClicked: () => void;
};

/**
 * The result is compared with the day strings of `DayPicker`, both in `isFull` and as its value,
 * so the two must use the same format.
 */
const dayOf = ({ start }: Slot) => formatTime(start, 'YYYY-MM-DD');

/** A day and one of its free times, as they are on this device. */
export function SelectDateTimeV2Component(props: SelectDateTimeV2ComponentProps) {
  const { slots, hasFailed, onRetry, onMonth, isLoading, onNext, backClicked } = props;
  const now = useMinute();
  // Until the member has chosen, the first day with a free time is.
  const [chosenDay, setChosenDay] = useState<string | null>();
  // Only the start is kept, not the slot. It is looked up again among the current day's times, so
  // changing the day or letting the time pass withdraws the slot and the Next button without any
  // reset.
  const [start, setStart] = useState<string>();
  // A slot must start strictly later than now: at 10:00, slots at 9:30 and 10:00 are dropped and
  // 10:30 stays. While `slots` is undefined this is an empty list.
  const free = slots?.filter((one) => Date.parse(one.start) > now) ?? [];
  const freeDays = new Set(free.map(dayOf));
  // Undefined means no choice yet and null means that the picker reported no day, so only the
  // former falls back to the first free slot. That slot is the earliest only if `slots` arrives in
  // order of time.
  const day = chosenDay === undefined ? free[0] && dayOf(free[0]) : chosenDay;
  const times = free.filter((one) => dayOf(one) === day);
  const slot = times.find((one) => one.start === start);

  // The order of the cases matters. Failure is tested before loading, because `slots` is missing
  // in both; slots that are already there are still used after a failure. With slots loaded, a
  // current day without times comes next, then no day while others are free, and last a month with
  // nothing left.
  return (
    <Page
      onBack={backClicked}
      title="Request Appointment"
      isLoading={isLoading}
      footer={slot && <PrimaryButton text="Next" onPress={() => onNext(slot)} />}
    >
      <Text role="heading" face="serifProBold" size="TextH3">
        {'Select Date & Time'}
      </Text>
      <DayPicker value={day ?? null} onChange={setChosenDay} onMonth={onMonth} isFull={(one) => !freeDays.has(one)} />
      {times.length > 0 ? (
        <>
          <Text role="heading" aria-live="polite" face="manropeBold" size="TextH5" style={styles.count}>
            {`${times.length} Time Slots Available`}
          </Text>
          <SlotPicker slots={times} value={start} onChange={(one) => setStart(one.start)} />
        </>
      ) : hasFailed && !slots ? (
        <FailedState onRetry={onRetry} />
      ) : !slots ? (
        <ContentLoader type="slots" numItems={6} />
      ) : day ? (
        <Nothing picture="time-day" text="No time slot available for this day. Try to select another day." />
      ) : free.length > 0 ? (
        <Nothing picture="calendar" text="Please pick a date from the list" />
      ) : (
        <Nothing picture="time-day" text="No time slot available this month. Try to select another month." />
      )}
    </Page>
  );
}

function Nothing({ picture, text }: { picture: 'time-day' | 'calendar'; text: string }) {
  return (
    <View style={styles.nothing}>
      <Text face="serifProBold" size="TextH4" center style={styles.words}>
        {text}
      </Text>
      <Picture name={picture} size={160} />
    </View>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: 24, marginBottom: 12 },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  words: { maxWidth: 300 },
});
