import type { ViewStyle } from 'react-native';
import { accents } from '../../styles/colors';

export type SweepProps = { from: number; to: number; duration: number };

const WIDTH = 1300;
const { skeletonVeil: veil, skeletonVeilOpen: open } = accents;

/** A veil over the shapes, with a gap in its middle through which they show darker. At 0 the gap is at the left edge. */
export const sweep: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: -WIDTH / 2,
  width: WIDTH,
  pointerEvents: 'none',
  backgroundImage: `linear-gradient(to right, ${veil} 42%, ${open} 50%, ${veil} 58%)`,
};
