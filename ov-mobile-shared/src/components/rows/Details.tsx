import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { Lines } from './Lines';

type DetailsProps = {
  rows: readonly (readonly [name: string, value?: string | number | null])[];
  /** Each value below its name, as in a record. */
  stacked?: boolean;
};

/** What, and how much: a name and its value on each line. Empty values are left out. */
export function Details({ rows, stacked = false }: DetailsProps) {
  const filled = rows.filter(([, value]) => value || value === 0);
  if (!filled.length) return null;
  return (
    <Lines>
      {filled.map(([name, value]) => (
        <View key={name} accessible style={stacked ? styles.stacked : styles.row}>
          {stacked ? (
            <Text size="small" color="lowContrast">
              {name}
            </Text>
          ) : (
            <Text face="manropeBold" size="note">
              {name}
            </Text>
          )}
          <Text size="note" color={stacked ? 'highContrast' : 'mediumContrast'} style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </Lines>
  );
}

const styles = StyleSheet.create({
  // A long value goes below its name.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  value: { flexShrink: 1 },
  stacked: { paddingHorizontal: 16, paddingVertical: 10 },
});
