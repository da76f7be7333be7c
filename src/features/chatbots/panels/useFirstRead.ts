import type { TextHandle } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** For the question of a panel: a screen reader and the keyboard begin there when the panel has come. */
export function useFirstRead() {
  const title = useRef<TextHandle>(null);
  useEffect(() => {
    if (!title.current) return;
    if (Platform.OS === 'web') (title.current as unknown as HTMLElement).focus({ preventScroll: true });
    else AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
  }, []);
  return title;
}
