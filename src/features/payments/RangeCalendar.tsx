import type { Day } from 'ov-mobile-shared/src/api/records';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime, toDate } from 'ov-mobile-shared/src/services/times';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface Range {
  from?: Day;
  to?: Day;
}

interface RangeCalendarProps {
  range: Range;
  onChange: (range: Range) => void;
}

const WEEK = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const dayText = (date: Date): Day => formatTime(date, 'YYYY-MM-DD');

/** A browser's click without a pointer. Keys can't be held: with them a second, later day is the last one. */
const isByKey = (event: object) => 'detail' in event && event.detail === 0;

/** The whole weeks that a month lies in. */
function weeksOf(month: Date): Day[][] {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  const before = new Date(year, index, 1).getDay();
  const weekCount = Math.ceil((before + new Date(year, index + 1, 0).getDate()) / 7);
  return Array.from({ length: weekCount }, (_, week) =>
    WEEK.map((_name, day) => dayText(new Date(year, index, 1 - before + week * 7 + day))),
  );
}

/** Picks days from one to another: a press chooses the first, a long one the last. */
export function RangeCalendar({ range: { from, to }, onChange }: RangeCalendarProps) {
  const [month, setMonth] = useState(() => toDate(to ?? from ?? dayText(new Date())));
  const move = (months: number) => setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
  const chooseLast = (day: Day) => {
    if (!from) onChange({ from: day });
    else if (day <= from) AlertUtil.showErrorMessage(`please select date greater than ${from}`);
    else onChange({ from, to: day });
  };

  const arrow = (label: string, name: 'chevron-left' | 'chevron-right', months: number) => (
    <Press aria-label={label} onPress={() => move(months)} style={styles.arrow}>
      <Icon name={name} size={24} color="primaryIcon" />
    </Press>
  );
  const drawDay = (day: Day) => {
    const isIn = day === from || (!!from && !!to && day > from && day <= to);
    const isOther = toDate(day).getMonth() !== month.getMonth();
    return (
      <Press
        key={day}
        aria-label={formatTime(day, 'MMMM D')}
        isOn={isIn}
        onPress={({ nativeEvent }) => {
          if (isByKey(nativeEvent) && from && !to && day > from) onChange({ from, to: day });
          else onChange({ from: day });
        }}
        onLongPress={() => chooseLast(day)}
        style={[styles.day, isIn && styles.in, day === from && styles.first, (day === to || !to) && styles.last]}
      >
        <Text
          face={isIn ? 'manropeBold' : isOther ? undefined : 'manropeMedium'}
          color={isIn ? 'white' : isOther ? 'lowContrast' : 'highContrast'}
        >
          {formatTime(day, 'D')}
        </Text>
      </Press>
    );
  };

  return (
    <View>
      <View style={styles.row}>
        {arrow('Month before', 'chevron-left', -1)}
        <Text role="heading" aria-live="polite" face="manropeBold" size="TextH5" center style={styles.name}>
          {formatTime(month, 'MMMM YYYY')}
        </Text>
        {arrow('Next month', 'chevron-right', 1)}
      </View>
      <View aria-hidden style={styles.row}>
        {WEEK.map((name) => (
          <View key={name} style={styles.day}>
            <Text size="small" color="mediumContrast">
              {name}
            </Text>
          </View>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={week[0]} style={[styles.row, styles.week]}>
          {week.map(drawDay)}
        </View>
      ))}
      <Text size="small" color="mediumContrast" center style={styles.hint}>
        Press the first day, then hold the last one.
      </Text>
    </View>
  );
}

const ROUND = 22;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  week: { marginBottom: 4 },
  name: { flex: 1 },
  arrow: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  day: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  in: { backgroundColor: colors.mainBlue },
  first: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  last: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  hint: { marginTop: 4 },
});
