import { Image, type ImageStyle, type StyleProp } from 'react-native';

export type PlatformImageProps = {
  source: number | { uri: string };
  style?: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain';
  /** What it shows, in words. A picture without words is decoration, and screen readers pass over it. */
  label?: string;
  onError?: () => void;
};

/** The browser does all this by itself. */
export function PlatformImage({ source, style, fit = 'cover', label, onError }: PlatformImageProps) {
  return (
    <Image source={source} style={style} resizeMode={fit} aria-hidden={!label} aria-label={label} onError={onError} />
  );
}
