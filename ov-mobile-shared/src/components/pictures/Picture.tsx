import type { ImageStyle, StyleProp } from 'react-native';
import { PlatformImage } from './PlatformImage';
import { type PictureName, pictures } from './pictures';

/** A number for a square, or its width and height. */
export type PictureSize = number | readonly [width: number, height: number];

type PictureProps = {
  name: PictureName;
  size: PictureSize;
  /** Only where the picture alone carries a meaning. */
  label?: string;
  style?: StyleProp<ImageStyle>;
};

export function Picture({ name, size, label, style }: PictureProps) {
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  return <PlatformImage source={pictures[name]} fit="contain" label={label} style={[{ width, height }, style]} />;
}
