import { column } from 'ov-mobile-shared/src/components/page/column';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { DayPicker } from 'ov-mobile-shared/src/components/times/DayPicker';
import type { MonthsProps } from 'ov-mobile-shared/src/components/times/MonthPager';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { ScrollView, StyleSheet } from 'react-native';

interface MonthDayPickerProps {
  /** "YYYY-MM-DD". */
  value: string | null;
  /** A new month has no day yet. */
  onChange: (day: string | null) => void;
}

/** Picks a day of the next twelve months, whose names stand in a row. */
export const MonthDayPicker = (props: MonthDayPickerProps) => <DayPicker {...props} Months={MonthStrip} tone="pink" />;

const MonthStrip = ({ months, month, onChange }: MonthsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="radiogroup"
    aria-label="Month"
    contentContainerStyle={styles.months}
  >
    {months.map((one) => (
      <Press key={one} role="radio" aria-checked={one === month} onPress={() => onChange(one)}>
        <Text face="manropeExtraBold" size="TextH2" color={one === month ? 'mainPink' : 'lowContrast'}>
          {formatTime(one, 'MMMM')}
        </Text>
      </Press>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  months: { gap: 16, paddingHorizontal: column.paddingHorizontal, paddingBottom: 8 },
});
