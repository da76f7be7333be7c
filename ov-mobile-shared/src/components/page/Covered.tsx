import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { beginIn } from './beginIn';

/**
 * Under a cover nothing can be reached: not by touch, not by a screen reader, not by the keyboard of a computer. When it
 * goes, a browser has the focus where it was, or at the heading.
 */
export function Covered({ covered, children }: { covered: boolean; children: ReactNode }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const left = useRef<Element>(null);
  // What covers it may itself have led to that: a sheet, which has the focus while it goes.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const page = view.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      left.current = target as Element;
    };
    page.addEventListener('focusin', remember);
    return () => page.removeEventListener('focusin', remember);
  }, []);
  useEffect(() => {
    if (Platform.OS !== 'web' || !covered || !view.current) return;
    const page = view.current as unknown as HTMLElement;
    page.inert = true;
    return () => {
      page.inert = false;
      if (document.activeElement === document.body) beginIn(page, left.current);
    };
  }, [covered]);
  return (
    <View ref={view} aria-hidden={covered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
