import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { TextScale } from './Text';

/** How much larger than drawn texts show, whoever sees to it. */
export const useTextScale = () => useContext(TextScale) * useWindowDimensions().fontScale;

/** After how many lines a text is cut: for larger texts there are more. */
export function useLines() {
  const scale = useTextScale();
  return (lines?: number) => lines && lines * Math.max(1, Math.ceil(scale));
}
