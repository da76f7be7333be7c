import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

export type RingProps = { size: number; width: number; part: number; color: string; trackColor: string };

/** The drawing of a progress ring; it fills clockwise from the top. */
export function Ring({ size, width, part, color, trackColor }: RingProps) {
  const circle = { cx: size / 2, cy: size / 2, r: (size - width) / 2, fill: 'none', strokeWidth: width };
  const round = 2 * Math.PI * circle.r;
  return (
    <Svg width={size} height={size} style={[StyleSheet.absoluteFill, { transform: [{ rotate: '-90deg' }] }]}>
      <Circle {...circle} stroke={trackColor} />
      {part > 0 && <Circle {...circle} stroke={color} strokeLinecap="round" strokeDasharray={[round * part, round]} />}
    </Svg>
  );
}
