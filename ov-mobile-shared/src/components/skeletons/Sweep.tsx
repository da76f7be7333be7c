import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useSeen } from '../motion/useSeen';
import { type SweepProps, sweepOf } from './sweepStyle';

/** Runs off the logic thread, and only while somebody can see it. */
export function Sweep({ from, to, duration, veil }: SweepProps) {
  const [position] = useState(() => new Animated.Value(from));
  const seen = useSeen();
  const reduced = useReducedMotion();
  const moves = seen && !reduced;
  useEffect(() => {
    if (!moves) return;
    const motion = Animated.loop(
      Animated.timing(position, { toValue: to, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    motion.start();
    return () => motion.stop();
  }, [position, to, duration, moves]);
  return <Animated.View style={[sweepOf(veil), { transform: [{ translateX: position }] }]} />;
}
