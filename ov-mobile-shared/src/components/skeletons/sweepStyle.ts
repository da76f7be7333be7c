import type { ViewStyle } from 'react-native';
import { accents } from '../../styles/colors';

export type SweepProps = { from: number; to: number; duration: number; veil: string };

const WIDTH = 1300;

/** A veil over the shapes, with a gap in its middle through which they show darker. At 0 the gap is at the left edge. */
export const sweepOf = (veil: string): ViewStyle => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: -WIDTH / 2,
  width: WIDTH,
  pointerEvents: 'none',
  backgroundImage: `linear-gradient(to right, ${veil} 42%, ${accents.noVeil} 50%, ${veil} 58%)`,
});
