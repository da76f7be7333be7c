import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** On a phone motion runs off the logic thread; a browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';

/** A value that moves to `to` whenever that changes; it starts there, or at `from`. */
export function useFollow(to: number, duration = 200, from = to): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));
  const reduced = useReducedMotion();
  useEffect(() => {
    const motion = Animated.timing(value, {
      toValue: to,
      duration: reduced ? 0 : duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [value, to, duration, reduced]);
  return value;
}
