import { Fragment } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

// Browsers make room for the keyboard themselves.
export const KeyboardProvider = Fragment;
export const AboveKeyboard = Fragment;
export const KeyboardRoom = View;
export const useKeyboardOpen = () => false;
export const KeyboardGround = (_: { color: string }) => null;

export function KeyboardScroll({ footerHeight, ...rest }: ScrollViewProps & { footerHeight: number }) {
  return <ScrollView {...rest} />;
}
