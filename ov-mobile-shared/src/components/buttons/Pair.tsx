import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two buttons or answers side by side; one below the other when their words need it. */
export function Pair({ children }: { children: ReactNode }) {
  return (
    <View style={styles.pair}>{Children.map(children, (one) => one && <View style={styles.one}>{one}</View>)}</View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  one: { flexGrow: 1, minWidth: '46%', maxWidth: '100%' },
});
