import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { beginIn } from './beginIn';

/**
 * Under a cover nothing can be reached: not by touch, not by a screen reader, not by the keyboard of a computer. When it
 * goes, a browser has the focus where it was, or at the heading.
 */
export function Covered({ covered, children }: { covered: boolean; children: ReactNode }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS !== 'web' || !covered || !view.current) return;
    const page = view.current as unknown as HTMLElement;
    const left = document.activeElement;
    page.inert = true;
    return () => {
      page.inert = false;
      if (document.activeElement === document.body) beginIn(page, left);
    };
  }, [covered]);
  return (
    <View ref={view} aria-hidden={covered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
