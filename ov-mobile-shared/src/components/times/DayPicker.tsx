import { type ComponentRef, type ComponentType, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatTime } from '../../services/times';
import { pick } from '../choices/pick';
import { column } from '../page/column';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { daysFrom, monthsFrom } from './days';
import { MonthPager, type MonthsProps } from './MonthPager';

type DayPickerProps = {
  /** "YYYY-MM-DD"; null while no day is chosen. */
  value: string | null;
  /** Hears null when another month is opened: it has no day yet. */
  onChange: (day: string | null) => void;
  /** Hears of another month by its first day on offer. */
  onMonth?: (first: string) => void;
  /** Days without a free time can't be picked. */
  isFull?: (day: string) => boolean;
  /** How many months there are, this one included. Up to 12 need no year beside their names. */
  monthCount?: number;
  /** What switches the month. */
  Months?: ComponentType<MonthsProps>;
  tone?: 'blue' | 'pink';
};

/** From one day to the next. */
const STEP = 72;

/** Picks a day from today on. It runs to both edges of the page. */
export function DayPicker(props: DayPickerProps) {
  const { value, onChange, onMonth, isFull, monthCount = 12, Months = MonthPager, tone = 'blue' } = props;
  const [today] = useState(() => formatTime(new Date(), 'YYYY-MM-DD'));
  const months = monthsFrom(today, monthCount);
  const [month, setMonth] = useState(months.findLast((first) => value && first <= value) ?? today);
  const days = daysFrom(month);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const firstFree = days.findIndex((day) => !isFull?.(day));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each month has a strip of its own
  useEffect(() => {
    if (firstFree > 0) strip.current?.scrollTo({ x: firstFree * STEP, animated: false });
  }, [month, firstFree]);
  return (
    <View style={styles.wide}>
      <Months
        months={months}
        month={month}
        onChange={(opened) => {
          setMonth(opened);
          onMonth?.(opened);
          onChange(null);
        }}
      />
      <ScrollView
        key={month}
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Day"
        contentContainerStyle={[column, styles.days]}
      >
        {days.map((day, place) => {
          const isChosen = day === value;
          const isOff = isFull?.(day) ?? false;
          const weekday = day === today ? 'Today' : formatTime(day, 'ddd');
          const color = isChosen ? (tone === 'blue' ? 'primaryText' : 'darkerPink') : undefined;
          return (
            <Press
              key={day}
              role="radio"
              testId={`Select-${place + 1}`}
              aria-checked={isChosen}
              aria-label={`${formatTime(day, 'DD')} ${weekday}${isOff ? ', no free time' : ''}`}
              disabled={isOff}
              onPress={() => onChange(day)}
              style={[pick.tile, isOff && pick.off, isChosen && pick[tone]]}
            >
              <Text face="manropeBold" size="TextH4" color={color ?? (isOff ? 'lowContrast' : 'highContrast')}>
                {formatTime(day, 'DD')}
              </Text>
              <Text
                size="captionText"
                color={color ?? (isOff ? 'lowContrast' : 'mediumContrast')}
                style={styles.weekday}
              >
                {weekday}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -column.paddingHorizontal },
  days: { width: 'auto', maxWidth: 'none', gap: 8, paddingVertical: 8 },
  weekday: { textTransform: 'uppercase' },
});
