import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { DayPicker } from 'ov-mobile-shared/src/components/times/DayPicker';
import { SlotPicker } from 'ov-mobile-shared/src/components/times/SlotPicker';
import { formatTime, toDate } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { MonthDayPicker } from '../signup/MonthDayPicker';
import { Sample } from './parts';

const isWeekend = (day: string) => toDate(day).getDay() % 6 === 0;
const slots = [10, 11, 13, 14, 16].map((hour) => ({
  start: `2027-03-01T${hour}:00`,
  end: `2027-03-01T${hour + 1}:00`,
}));

export function TimesPage() {
  const [day, setDay] = useState<string | null>(() => formatTime(new Date(), 'YYYY-MM-DD'));
  const [start, setStart] = useState(slots[1]?.start);
  return (
    <>
      <Sample name={`DayPicker, nothing free on weekends: ${day}`}>
        <DayPicker value={day} onChange={setDay} isFull={isWeekend} />
      </Sample>
      <Sample name="SlotPicker">
        <Text role="heading" face="manropeBold" size="TextH5">
          {slots.length} Time Slots Available
        </Text>
        <SlotPicker slots={slots} value={start} onChange={(slot) => setStart(slot.start)} />
      </Sample>
      <Sample name="few">
        <SlotPicker slots={slots.slice(0, 3)} value={start} onChange={(slot) => setStart(slot.start)} />
      </Sample>
      <Sample name="MonthDayPicker of the sign-up">
        <MonthDayPicker value={day} onChange={setDay} />
      </Sample>
    </>
  );
}
