import { Image } from 'expo-image';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { useEffect, useState } from 'react';
import type { FilmStillProps } from './FilmStill.web';

/** The first picture of a film, once it can be had. */
export function FilmStill({ uri, style }: FilmStillProps) {
  const [still, setStill] = useState<VideoThumbnail>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: an uploaded film gets another address, and stays the same
  useEffect(() => {
    let hasLeft = false;
    const player = createVideoPlayer({ uri });
    player
      .generateThumbnailsAsync(0, { maxWidth: 480 })
      .then(([first]) => {
        if (!hasLeft) setStill(first);
      })
      .catch(() => {}) // it is shown without
      .finally(() => player.release());
    return () => {
      hasLeft = true;
    };
  }, []);
  return still && <Image source={still} style={style} contentFit="cover" />;
}
