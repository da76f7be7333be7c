import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

/** What a week brought. */
export function Earned({ week }: { week: WeekEntry }) {
  const tokens = week.tokensEarned ?? 0;
  return (
    <View style={styles.row}>
      <Box text={`${tokens} token${tokens > 1 ? 's' : ''}`} />
      <Box text={`$ ${week.dollarsEarned ?? 0}`} />
    </View>
  );
}

const Box = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <Card>
      <View accessible>
        <Text face="manropeExtraBold" size="TextH4" center>
          {text}
        </Text>
        <Text size="small" color="lowContrast" center>
          Earned this week
        </Text>
      </View>
    </Card>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 12 },
  box: { flex: 1, flexDirection: 'row' },
});
