import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { colors } from '../../styles/colors';
import { useNativeDriver } from '../motion/useFollow';
import { useReducedMotion } from '../motion/useReducedMotion';

/** Up to ten are drawn one by one; the eleventh stage stands for every other number. */
const STAGES = 11;
const stageOf = (count: unknown) =>
  typeof count === 'number' && Number.isInteger(count) && count > 0 && count < STAGES ? count : STAGES;

/** Where the things lie in their bowl, from the bottom up. */
const PLACES = [
  [60, 92],
  [84, 92],
  [108, 92],
  [132, 92],
  [72, 74],
  [96, 74],
  [120, 74],
  [84, 56],
  [108, 56],
  [96, 38],
] as const;

interface CountDrawingProps {
  count: unknown;
  size?: number;
}

/** A bowl of treats, one for each article read. */
export const TreatAnimation = (props: CountDrawingProps) => <Bowl {...props} color={colors.warningIcon} />;

/** A basket of balls, one for each conversation held. */
export const BallAnimation = (props: CountDrawingProps) => <Bowl {...props} color={colors.mainPink} />;

function Bowl({ count, size = 160, color }: CountDrawingProps & { color: string }) {
  const stage = stageOf(count);
  const [sway] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const move = (toValue: number) => Animated.timing(sway, { toValue, duration: 900, useNativeDriver });
    const motion = Animated.loop(Animated.sequence([move(1), move(-1), move(0)]));
    motion.start();
    return () => motion.stop();
  }, [sway, isStill]);
  const rotate = sway.interpolate({ inputRange: [-1, 1], outputRange: ['-3deg', '3deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Svg width={size} height={size} viewBox="0 0 192 192">
        {PLACES.slice(0, stage).map(([x, y]) => (
          <Circle key={`${x} ${y}`} cx={x} cy={y} r={12} fill={color} />
        ))}
        {stage === STAGES && <Circle cx={96} cy={20} r={12} fill={color} />}
        <Path d="M32 100h128l-14 56a16 16 0 0 1-16 12H62a16 16 0 0 1-16-12z" fill={colors.mainBlue} />
        <Path d="M96 100h64l-14 56a16 16 0 0 1-16 12H96z" fill={colors.darkerBlue} />
      </Svg>
    </Animated.View>
  );
}
