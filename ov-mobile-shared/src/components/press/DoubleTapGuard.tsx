import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { isSecondHalf } from './secondHalf';

/** Keeps the second half of a double tap from what the first half opened. Sheets and dialogs are within its reach too. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  return (
    <View onStartShouldSetResponderCapture={takesTouch} style={styles.fill}>
      {children}
    </View>
  );
}

const takesTouch = ({ nativeEvent: { pageX, pageY, timestamp, touches } }: GestureResponderEvent) =>
  touches.length < 2 && isSecondHalf({ x: pageX, y: pageY, time: timestamp });

const styles = StyleSheet.create({ fill: { flex: 1 } });
