import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { TextScale } from './Text';

/** After how many lines a text is cut: for larger texts there are more. */
export function useLines() {
  const scale = useContext(TextScale) * useWindowDimensions().fontScale;
  return (lines?: number) => lines && lines * Math.max(1, Math.ceil(scale));
}
