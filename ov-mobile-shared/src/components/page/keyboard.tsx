import type { ComponentProps, ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardStickyView,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Scrolls the field that is being filled in above the keyboard and what stands on it. */
export function KeyboardScroll({
  ref,
  footerHeight,
  ...rest
}: ComponentProps<typeof ScrollView> & { footerHeight: number }) {
  const itsRef = ref as Ref<KeyboardAwareScrollViewRef>; // a scroll view that can do one thing more
  return <KeyboardAwareScrollView ref={itsRef} bottomOffset={footerHeight + 16} {...rest} />;
}

/** Stands at the bottom of the screen, or on the keyboard while that is open. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <KeyboardStickyView offset={{ opened: bottom }}>{children}</KeyboardStickyView>;
}

export const useKeyboardOpen = () => useKeyboardState(({ isVisible }) => isVisible);

/** The ground of what stands on the open keyboard: it then covers what scrolls. */
export function KeyboardGround({ color }: { color: string }) {
  const isOpen = useKeyboardOpen();
  return isOpen && <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />;
}

/** Grows by the height of the keyboard at its lower end, so that its content moves up. */
export function KeyboardRoom(props: ViewProps) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
