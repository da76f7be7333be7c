import { type ComponentRef, createContext, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';

export type Part = ComponentRef<typeof View>;

/** Of the page or sheet around: scrolls so far that a part can be seen. */
export const Reveal = createContext((_: Part) => {});

/**
 * For the `ref` of what is chosen or opened: it comes into view then. It may have grown, or the footer, by the button that
 * goes on.
 */
export function useRevealed(isOn = false) {
  const part = useRef<Part>(null);
  const wasOn = useRef(isOn);
  const reveal = useContext(Reveal);
  useEffect(() => {
    if (isOn && !wasOn.current && part.current) reveal(part.current);
    wasOn.current = isOn;
  }, [isOn, reveal]);
  return part;
}
