import { beginIn } from 'ov-mobile-shared/src/components/page/beginIn';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';

/**
 * Begins a screen at its heading, and comes back to what led on from there. Phones do so by themselves: a browser loses
 * the focus with what was pressed.
 */
export function useScreenFocus(isShown: boolean) {
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || !isShown) return;
    return () => {
      left.current = document.activeElement;
    };
  }, [isShown]);
  useEffect(() => {
    if (Platform.OS !== 'web' || !isShown) return;
    let begun: Element | null | undefined;
    // By the first look the screen before it is hidden. A heading may come later, and give way to that of another step.
    const timer = setInterval(() => {
      const { activeElement: focused, body } = document;
      if (focused !== body) begun ??= focused;
      else if (!begun?.isConnected) begun = beginIn(document, left.current);
    }, 100);
    return () => clearInterval(timer);
  }, [isShown]);
}
