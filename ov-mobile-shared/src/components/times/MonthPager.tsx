import { StyleSheet, View } from 'react-native';
import { formatTime } from '../../services/times';
import { Icon } from '../icon/Icon';
import { column } from '../page/column';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export type MonthsProps = {
  /** Each by its first day that is on offer. */
  months: readonly string[];
  month: string;
  onChange: (month: string) => void;
};

/** The name of the month between the ways to the one before and the next. */
export function MonthPager({ months, month, onChange }: MonthsProps) {
  const place = months.indexOf(month);
  const arrow = (label: string, name: 'chevron-left' | 'chevron-right', target: string | undefined) => (
    <Press aria-label={label} disabled={!target} onPress={() => target && onChange(target)} style={styles.arrow}>
      <Icon name={name} size={24} color={target ? 'primaryIcon' : 'neutral50Icon'} />
    </Press>
  );
  return (
    <View style={[column, styles.row]}>
      {arrow('Month before', 'chevron-left', months[place - 1])}
      <Text role="heading" aria-live="polite" face="manropeBold" size="TextH5" center style={styles.name}>
        {formatTime(month, 'MMMM')}
      </Text>
      {arrow('Next month', 'chevron-right', months[place + 1])}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  arrow: { width: 44, minHeight: 44, marginHorizontal: -10, alignItems: 'center', justifyContent: 'center' },
});
