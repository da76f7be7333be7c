import type { Schedule } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TimeWheels } from 'ov-mobile-shared/src/components/fields/TimeWheels';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { SheetPlace } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { DayPicker } from 'ov-mobile-shared/src/components/times/DayPicker';
import { useMinute } from 'ov-mobile-shared/src/components/times/useMinute';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import type { Activity } from '../parts/ActivityTile';
import { useCatchUp } from '../parts/useCatchUp';
import { MonthChips } from './MonthChips';
import { elementOf, isComplete, type Planned, toSchedule } from './planned';

type ScheduleSheetProps = SheetPlace & {
  activity: Activity;
  /** The back end has the schedule. The sheet waits for whatever else is to be done. */
  onSchedulePress: (schedule: Schedule) => unknown;
};

const segments = [
  { title: 'Once', segmentId: 'once' },
  { title: 'Recurring', segmentId: 'recurring' },
] as const;
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const useStore = connectKelvo(() => ({}));

/** Gives an activity its time: once, or every week. What was chosen stays when the sheet is closed. */
export function KelvoScheduleOnceOrRecurringModal({ activity, onSchedulePress, ...place }: ScheduleSheetProps) {
  const { fetchKelvoContext, saveProfileElements } = useStore();
  const catchUp = useCatchUp();
  const { busyWith, run } = useTask();
  const today = formatTime(new Date(useMinute()), 'YYYY-MM-DD');
  const [chosen, setPlanned] = useState<Planned>(() => ({
    isRecurring: false,
    day: today,
    weekdays: [],
    time: { hour: '10', minute: '30', midday: 'am' },
  }));
  const planned = { ...chosen, day: chosen.day && chosen.day < today ? today : chosen.day };
  const change = (changes: Partial<Planned>) => setPlanned((now) => ({ ...now, ...changes }));

  const schedule = () =>
    run(async () => {
      if (!(await catchUp())) return;
      const wanted = toSchedule(planned, activity.schedule?.questionAnswers);
      const body = { activity: activity.activity, schedule: wanted };
      if (!(await ask(() => ConversationService.scheduleActivity(body)))) return;
      saveProfileElements([elementOf(activity.activity.name, wanted)]);
      fetchKelvoContext();
      await onSchedulePress(wanted);
    });

  return (
    <BottomSheet
      {...place}
      title="Schedule this activity"
      maxShare={0.95}
      isTall
      footer={
        <PrimaryButton
          text="Schedule"
          disabled={!isComplete(planned)}
          isLoading={!!busyWith}
          onPress={() => void schedule()}
        />
      }
    >
      <CommonSegmentHeader
        segments={segments}
        segmentChanged={(segment) => change({ isRecurring: segment === 'recurring' })}
      />
      {planned.isRecurring ? (
        <Weekdays chosen={planned.weekdays} onChange={(weekdays) => change({ weekdays })} />
      ) : (
        <DayPicker key={today} value={planned.day} onChange={(day) => change({ day })} Months={MonthChips} />
      )}
      <View style={styles.time}>
        <TimeWheels value={planned.time} onChange={(time) => change({ time })} />
      </View>
    </BottomSheet>
  );
}

type WeekdaysProps = { chosen: readonly string[]; onChange: (weekdays: string[]) => void };

const Weekdays = ({ chosen, onChange }: WeekdaysProps) => (
  <View>
    {WEEKDAYS.map((name) => {
      const day = name.toUpperCase();
      const isOn = chosen.includes(day);
      return (
        <ControlRow
          key={day}
          flat
          kind="switch"
          testId="day-toggle"
          title={name}
          isOn={isOn}
          onPress={() => onChange(isOn ? chosen.filter((one) => one !== day) : [...chosen, day])}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ time: { flexGrow: 1, justifyContent: 'center' } });
