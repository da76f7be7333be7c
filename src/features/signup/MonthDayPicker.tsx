import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dateText, daysToCome, MONTHS } from './days';

interface MonthDayPickerProps {
  /** Hears of every tap. A new month has no day yet. */
  setSelectedDate: (date: string | null, month: number, year: number) => void;
}

/** Picks a day from today to the end of the year; today is the first choice. */
export function MonthDayPicker({ setSelectedDate }: MonthDayPickerProps) {
  const [today] = useState(() => new Date());
  const [month, setMonth] = useState(today.getMonth());
  const [date, setDate] = useState<string | null>(dateText(today.getDate()));

  const select = (newDate: string | null, newMonth: number) => {
    setMonth(newMonth);
    setDate(newDate);
    setSelectedDate(newDate, newMonth, today.getFullYear());
  };

  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Month"
        contentContainerStyle={[styles.strip, styles.months]}
      >
        {MONTHS.slice(today.getMonth()).map((name, index) => {
          const itsMonth = today.getMonth() + index;
          const isSelected = itsMonth === month;
          return (
            <Press key={name} role="radio" aria-checked={isSelected} onPress={() => select(null, itsMonth)}>
              <Text face="manropeExtraBold" size="TextH2" color={isSelected ? 'mainPink' : 'mainPink20'}>
                {name}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
      <ScrollView
        key={month}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Day"
        contentContainerStyle={styles.strip}
      >
        {daysToCome(month, today).map((day) => {
          const isSelected = day.date === date;
          return (
            <Press
              key={day.date}
              role="radio"
              aria-checked={isSelected}
              onPress={() => select(day.date, month)}
              style={[styles.day, isSelected && styles.selectedDay]}
            >
              <Text face="manropeBold" size="TextH3" color={isSelected ? 'secondaryText' : 'highContrast'}>
                {day.date}
              </Text>
              <Text face="manropeMedium" size="overlineTextS" color="lowContrast" style={styles.weekday}>
                {day.label}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8, paddingHorizontal: 24, paddingBottom: 16 },
  months: { gap: 16 },
  day: {
    width: 96,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  selectedDay: { borderColor: colors.mainPink20 },
  weekday: { textTransform: 'uppercase' },
});
