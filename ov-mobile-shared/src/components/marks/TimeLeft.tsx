import { StyleSheet, View } from 'react-native';
import { Card } from '../cards/Card';
import { Text } from '../text/Text';
import { useSecondsLeft } from './useSecondsLeft';

/** Days, hours and minutes until a moment; on the last day the seconds too. Nothing once it is past. */
export function TimeLeft({ until }: { until: number }) {
  const left = useSecondsLeft(until);
  if (left < 0) return null;
  const days = Math.floor(left / 86_400);
  const parts = [
    days > 0 && ([days, 'days'] as const),
    [Math.floor(left / 3600) % 24, 'hours'] as const,
    [Math.floor(left / 60) % 60, 'minutes'] as const,
    days === 0 && ([left % 60, 'seconds'] as const),
  ].filter((part) => part !== false);
  return (
    <Card look="tinted" style={styles.card}>
      <View accessible role="timer" aria-label={parts.map((part) => part.join(' ')).join(', ')} style={styles.parts}>
        {parts.map(([count, unit]) => (
          <View key={unit} style={styles.part}>
            <Text face="manropeBold" size="TextH3" color="primaryText">
              {count}
            </Text>
            <Text size="small" color="mediumContrast">
              {unit}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16 },
  parts: { flexDirection: 'row', justifyContent: 'space-around' },
  part: { alignItems: 'center' },
});
