import { Image } from 'expo-image';
import type { PlatformImageProps } from './PlatformImage.web';

/** Keeps what it has loaded on the phone, and draws SVG files sharp at any size. */
export function PlatformImage({ source, style, fit = 'cover', label, onError }: PlatformImageProps) {
  return (
    <Image
      source={source}
      style={style}
      contentFit={fit}
      accessible={!!label}
      accessibilityLabel={label}
      onError={onError}
    />
  );
}
