import { View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { type SweepProps, sweepOf } from './sweepStyle';

/** The browser moves it by itself, and rests when it is out of sight. */
export function Sweep({ from, to, duration, veil }: SweepProps) {
  const at = (x: number) => ({ transform: [{ translateX: x }] });
  const motion = {
    animationKeyframes: [{ from: at(from), to: at(to) }],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
  return <View style={[sweepOf(veil), useReducedMotion() ? at(from) : (motion as ViewStyle)]} />;
}
