import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { StyleSheet, View } from 'react-native';

type WeekSliderProps = {
  /** Newest first. */
  weeks: readonly WeekEntry[];
  index: number;
  onChange: (id: WeekEntry['id']) => void;
};

/** Leads from week to week. */
export function WeekSlider({ weeks, index, onChange }: WeekSliderProps) {
  // A date stays in one line.
  const nameOf = (time: string | undefined) => formatTime(time ?? '', 'MMMM\u00a0DD');
  const arrow = (label: string, name: 'chevron-left' | 'chevron-right', target: WeekEntry | undefined) => (
    <Press aria-label={label} disabled={!target} onPress={() => target && onChange(target.id)} style={styles.arrow}>
      <Icon name={name} size={24} color={target ? 'highContrast' : 'neutral50Icon'} />
    </Press>
  );
  return (
    <Card flush>
      <View style={styles.row}>
        {arrow('Older week', 'chevron-left', weeks[index + 1])}
        <Text
          role="heading"
          aria-level={2}
          aria-live="polite"
          face="manropeBold"
          size="entryTitle"
          center
          style={styles.name}
        >
          {nameOf(weeks[index]?.startDateTime)}&nbsp;- {nameOf(weeks[index]?.endDateTime)}
        </Text>
        {arrow('Newer week', 'chevron-right', weeks[index - 1])}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingHorizontal: 4, paddingVertical: 8 },
  name: { flex: 1 },
  arrow: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
