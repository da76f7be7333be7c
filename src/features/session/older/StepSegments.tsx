import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

const PLACES = [1, 2, 3, 4, 5];

/** How far the member has come, of five: 3.75 fills the fourth to three quarters. */
export function StepSegments({ filled }: { filled: number }) {
  return (
    <View accessible role="img" aria-label={`Step ${Math.ceil(filled)} of 5`} style={styles.row}>
      {PLACES.map((place) => (
        <View key={place} style={styles.segment}>
          <View style={[styles.filled, { width: `${100 * Math.min(1, Math.max(0, filled - place + 1))}%` }]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  segment: { width: 16, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.mainBlue20 },
  filled: { flex: 1, backgroundColor: colors.mainBlue },
});
