import { type ComponentProps, Fragment } from 'react';
import { ScrollView, View } from 'react-native';

// Browsers make room for the keyboard themselves.
export const KeyboardProvider = Fragment;
export const AboveKeyboard = Fragment;
export const KeyboardRoom = View;
export const useKeyboardOpen = () => false;
export const KeyboardGround = (_: { color: string }) => null;

export function KeyboardScroll({
  footerHeight,
  ...rest
}: ComponentProps<typeof ScrollView> & { footerHeight: number }) {
  return <ScrollView {...rest} />;
}
