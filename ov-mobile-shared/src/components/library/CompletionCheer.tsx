import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { useNativeDriver } from '../motion/useFollow';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useTold } from '../text/useTold';

/** Lies over everything for a moment, and takes the touches meanwhile. */
export function CompletionCheer() {
  const [size] = useState(() => new Animated.Value(0.4));
  const reduced = useReducedMotion();
  useTold('Completed');
  useEffect(() => {
    if (reduced) size.setValue(1);
    else Animated.spring(size, { toValue: 1, speed: 12, bounciness: 14, useNativeDriver }).start();
  }, [size, reduced]);
  return (
    <View role="status" aria-label="Completed" aria-live="polite" accessible style={styles.layer}>
      <Animated.View style={[styles.bubble, { transform: [{ scale: size }] }]}>
        <Icon name="check" size={64} color="white" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accents.loaderVeil,
  },
  bubble: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    borderBottomRightRadius: 16,
    backgroundColor: colors.successText,
  },
});
