import { View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { type SweepProps, sweep } from './sweepStyle';

/** The browser moves it by itself, and rests when it is out of sight. */
export function Sweep({ from, to, duration }: SweepProps) {
  const at = (x: number) => ({ transform: [{ translateX: x }] });
  const motion = {
    animationKeyframes: [{ from: at(from), to: at(to) }],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
  return <View style={[sweep, useReducedMotion() ? at(from) : (motion as ViewStyle)]} />;
}
