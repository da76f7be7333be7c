import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';

type ProgressBarsProps = {
  totalBars: number;
  /** The current step, counted from 0. */
  index: number;
  /** Without room of its own around it. */
  inHeader?: boolean;
};

/** Which step of a few this is. */
export function ProgressBars({ totalBars, index, inHeader = false }: ProgressBarsProps) {
  return (
    <View
      accessible
      role="img"
      aria-label={`Step ${index + 1} of ${totalBars}`}
      style={[styles.row, !inHeader && styles.alone]}
    >
      {Array.from({ length: totalBars }, (_, step) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
        <View key={step} style={[styles.bar, step === index && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  alone: { marginTop: 60, marginBottom: 10 },
  bar: { width: 16, height: 4, marginHorizontal: 4, borderRadius: 8, backgroundColor: colors.mainBlue20 },
  current: { width: 24, backgroundColor: colors.mainBlue },
});
