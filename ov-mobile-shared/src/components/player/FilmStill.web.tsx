import { createElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

export interface FilmStillProps {
  uri: string;
  style?: StyleProp<ImageStyle>;
}

/** A browser draws the film at rest. */
export function FilmStill({ uri, style }: FilmStillProps) {
  return createElement('video', {
    src: `${uri}#t=0.1`,
    preload: 'metadata',
    muted: true,
    tabIndex: -1,
    'aria-hidden': true,
    style: { objectFit: 'cover', ...(StyleSheet.flatten(style) as object) },
  });
}
