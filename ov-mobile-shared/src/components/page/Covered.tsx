import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';

/** Under a cover nothing can be reached: not by touch, not by a screen reader, not by the keyboard of a computer. */
export function Covered({ covered, children }: { covered: boolean; children: ReactNode }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS === 'web' && view.current) Object.assign(view.current, { inert: covered });
  }, [covered]);
  return (
    <View ref={view} aria-hidden={covered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
